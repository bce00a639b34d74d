namespace Lumetto.CodingTools;

/// <summary>How an object looks inside, where a cut lays it open.</summary>
public sealed class UvMapper : Component
{
    public Color Color = Color.White;

    /// <summary>The part of the object's texture that lies on the cut, in texture coordinates.</summary>
    public Rect Picture;
}
