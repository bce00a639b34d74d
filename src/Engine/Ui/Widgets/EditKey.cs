namespace Engine;

/// <summary>Keys that change a text without writing a letter.</summary>
public enum EditKey { Back, Delete, Left, Right, Home, End, Enter }
