namespace Engine;

/// <summary>
/// A picture that can be drawn. Texture coordinates run from (0, 0) at the bottom left to (1, 1) at the top right,
/// and the first row of pixels is the bottom one; so pictures from files and rendered ones need no special cases.
/// </summary>
public abstract class Texture : Asset
{
    public abstract int Width { get; }
    public abstract int Height { get; }

    public TextureWrap Wrap { get; set { if (field != value) { field = value; IsLookStale = true; } } }
    public TextureFilter Filter { get; set { if (field != value) { field = value; IsLookStale = true; } } } = TextureFilter.Smooth;

    private protected bool IsLookStale = true;

    /// <summary>Its number on the graphics card, up to date.</summary>
    internal abstract uint Uploaded();
}
