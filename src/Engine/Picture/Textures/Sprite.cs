namespace Engine;

/// <summary>A part of a texture that is drawn as one thing.</summary>
public sealed class Sprite : Asset
{
    public Sprite(Texture texture, Rect? rect = null, Vector2? pivot = null, float pixelsPerUnit = 100, Vector4 border = default)
    {
        Texture = texture;
        Rect = rect ?? new(0, 0, texture.Width, texture.Height);
        Pivot = pivot ?? new(0.5f, 0.5f);
        PixelsPerUnit = pixelsPerUnit;
        Border = border;
    }

    public Texture Texture { get; }

    /// <summary>In pixels of the texture, from its bottom left.</summary>
    public Rect Rect { get; }

    /// <summary>The point that lies on the object's position: (0, 0) is the bottom left of the sprite, (1, 1) the top right.</summary>
    public Vector2 Pivot { get; }
    public float PixelsPerUnit { get; }

    /// <summary>Edges that keep their size when the sprite is stretched, in pixels: left, bottom, right, top.</summary>
    public Vector4 Border { get; }

    /// <summary>Its part of the texture in texture coordinates.</summary>
    public Rect Uv => new(Rect.X / Texture.Width, Rect.Y / Texture.Height, Rect.Width / Texture.Width, Rect.Height / Texture.Height);

    /// <summary>Where it lies in the space of its object, in units.</summary>
    public Rect Area => new(-Pivot.X * Rect.Width / PixelsPerUnit, -Pivot.Y * Rect.Height / PixelsPerUnit, Rect.Width / PixelsPerUnit, Rect.Height / PixelsPerUnit);
}
