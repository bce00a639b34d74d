namespace Fernhold;

/// <summary>Kinds of debug symbols. Only the first is read.</summary>
public enum SymbolFormat { PDB, MDB }
