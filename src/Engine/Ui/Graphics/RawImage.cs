namespace Engine;

/// <summary>Shows any texture, such as what a camera draws.</summary>
public sealed class RawImage : Graphic, ISized
{
    [Authored] Texture? texture;
    [Authored] Rect uv = new(0, 0, 1, 1);

    public Texture? Texture { get => texture; set => Change(ref texture, value); }

    /// <summary>The part of the texture that is seen.</summary>
    public Rect Uv { get => uv; set => Change(ref uv, value); }

    float ISized.PreferredWidth => texture?.Width ?? 0;
    float ISized.PreferredHeight => texture?.Height ?? 0;

    public void UseNativeSize()
    {
        if (texture != null) Box.Size = new(texture.Width, texture.Height);
    }

    private protected override void Build(FlatMesh mesh, in CanvasScale canvas) => mesh.Add(texture, Box.Rect, uv, Color);
}
