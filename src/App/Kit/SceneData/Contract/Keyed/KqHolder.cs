namespace Lumetto.CodingTools;

/// <summary>One value of a slot, whatever its type.</summary>
[Serializable]
public abstract class KqHolder
{
    internal abstract object? Content { get; set; }
}
