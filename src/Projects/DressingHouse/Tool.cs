namespace DressingHouse;

/// <summary>Something to paint with: a colour, the rainbow, a stamp, or a sponge that brings out a pattern.</summary>
[Serializable]
public sealed class Tool
{
    public Button? Button;
    public Color Color = Color.White;
    public bool IsRainbow;

    /// <summary>The shape that it stamps. Null for a brush.</summary>
    public Sprite? Stamp;

    /// <summary>What comes out of the cloth under a sponge, one after the other.</summary>
    public List<Sprite> Patterns = [];
}
