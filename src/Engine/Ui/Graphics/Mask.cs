namespace Engine;

/// <summary>Shows what is below it only where its own image is, with the image's soft edge.</summary>
public sealed class Mask : Component
{
    static readonly int texture = Shader.PropertyNumber("_Mask"), toU = Shader.PropertyNumber("_ToU"), toV = Shader.PropertyNumber("_ToV");
    static readonly int part = Shader.PropertyNumber("_Part"), edges = Shader.PropertyNumber("_Edges"), uvEdges = Shader.PropertyNumber("_UvEdges");

    Material? cutter;
    (int Version, Sprite? Sprite, ImageKind Kind) made;

    /// <summary>Whether the image itself is seen, too.</summary>
    public bool ShowsImage = true;

    /// <summary>What draws the elements below.</summary>
    internal Material? Cutter
    {
        get
        {
            if (Object.Get<Image>() is not { Sprite: { } sprite } image) return null;
            cutter ??= new("Masked");
            if (made == (Transform.Version, sprite, image.Kind)) return cutter;
            made = (Transform.Version, sprite, image.Kind);
            var rect = image.Box.Rect;
            Matrix4x4.Invert(Transform.World, out var m);
            // Two dot products take a place in the world to shares of the rectangle.
            cutter.SetVector(toU, new(m.M11 / rect.Width, m.M21 / rect.Width, m.M31 / rect.Width, (m.M41 - rect.X) / rect.Width));
            cutter.SetVector(toV, new(m.M12 / rect.Height, m.M22 / rect.Height, m.M32 / rect.Height, (m.M42 - rect.Y) / rect.Height));
            var uv = sprite.Uv;
            cutter.SetTexture(texture, sprite.Texture);
            cutter.SetVector(part, new(uv.X, uv.Y, uv.Width, uv.Height));
            var border = image.Kind == ImageKind.Sliced ? sprite.Border : default;
            cutter.SetVector(uvEdges, border / new Vector4(sprite.Rect.Width, sprite.Rect.Height, sprite.Rect.Width, sprite.Rect.Height));
            cutter.SetVector(edges, image.EdgesFor(rect) / new Vector4(rect.Width, rect.Height, rect.Width, rect.Height));
            return cutter;
        }
    }

    protected override void OnEnabled() => Canvas.MarkContent();
    protected override void OnDisabled() => Canvas.MarkContent();
}
