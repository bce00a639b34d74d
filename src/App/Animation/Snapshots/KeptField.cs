namespace Lumetto.CodingTools;

/// <summary>A field of a captured state, to read it and to set it.</summary>
delegate ref TValue KeptField<TInfo, TValue>(TInfo state);
