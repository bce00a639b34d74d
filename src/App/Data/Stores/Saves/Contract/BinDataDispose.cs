namespace Lumetto.JypTools;

/// <inheritdoc/>
public class BinDataDispose : CodingTools.BinDataDispose, IDataDispose;
