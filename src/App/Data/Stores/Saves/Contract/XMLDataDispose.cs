namespace Lumetto.JypTools;

/// <inheritdoc/>
public class XMLDataDispose : CodingTools.XMLDataDispose, IDataDispose;
