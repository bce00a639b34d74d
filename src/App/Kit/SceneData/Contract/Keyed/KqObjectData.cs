namespace Lumetto.CodingTools;

/// <summary>A single value under a key.</summary>
public sealed class KqObjectData(string key) : KqSlot
{
    public string Key = key;

    public KqObjectData() : this("") { }
}
