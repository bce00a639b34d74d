namespace Engine;

/// <summary>Shows a sprite, or without one a plain colour.</summary>
public class Image : Graphic, ISized, ITweenTarget<Image>
{
    [Authored] Sprite? sprite;
    [Authored] ImageKind kind;
    [Authored] FillWay fillWay;
    [Authored] float fillAmount = 1;
    [Authored] bool fillsBackward, keepsShape;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            Layouts.IsStale |= !ReferenceEquals(sprite, value);
            Change(ref sprite, value);
        }
    }
    public ImageKind Kind { get => kind; set => Change(ref kind, value); }
    public FillWay FillWay { get => fillWay; set => Change(ref fillWay, value); }

    /// <summary>From 0 to 1. Only filled images heed it.</summary>
    public float FillAmount { get => fillAmount; set => Change(ref fillAmount, Math.Clamp(value, 0, 1)); }

    /// <summary>Fills from the right, from the top, or against the clock.</summary>
    public bool FillsBackward { get => fillsBackward; set => Change(ref fillsBackward, value); }

    /// <summary>Fits the sprite into the rectangle instead of stretching it.</summary>
    public bool KeepsShape { get => keepsShape; set => Change(ref keepsShape, value); }

    /// <summary>The sprite's own size in units.</summary>
    public Vector2 NativeSize => sprite == null ? Vector2.Zero : sprite.Rect.Size * UnitsPerPixel;

    public void UseNativeSize()
    {
        if (sprite != null) Box.Size = NativeSize;
    }

    float ISized.PreferredWidth => NativeSize.X;
    float ISized.PreferredHeight => NativeSize.Y;

    // Sprites say 100 pixels for a unit of the world; that makes one unit here.
    float UnitsPerPixel => 100 / sprite!.PixelsPerUnit;

    /// <summary>The widths of its edges in units (left, bottom, right, top), narrower where there is no room for both.</summary>
    internal Vector4 EdgesFor(in Rect rect)
    {
        if (sprite == null || kind != ImageKind.Sliced) return default;
        var edges = sprite.Border * UnitsPerPixel;
        // Both ways alike, so that round corners stay round.
        return edges * Math.Clamp(MathF.Min(rect.Width / MathF.Max(edges.X + edges.Z, 1e-3f), rect.Height / MathF.Max(edges.Y + edges.W, 1e-3f)), 0, 1);
    }

    /// <summary>What it covers of its rectangle, and with which part of the texture. Not for pictures that fill around their middle.</summary>
    internal (Rect Area, Rect Uv) Shown()
    {
        var rect = Box.Rect;
        var uv = sprite == null ? new(0, 0, 1, 1) : sprite.Uv;
        if (keepsShape && sprite != null)
        {
            float scale = MathF.Min(rect.Width / sprite.Rect.Width, rect.Height / sprite.Rect.Height);
            var size = sprite.Rect.Size * scale;
            rect = new(rect.Center.X - size.X / 2, rect.Center.Y - size.Y / 2, size.X, size.Y);
        }
        if (kind != ImageKind.Filled || fillWay == FillWay.Around) return (rect, uv);
        var share = fillWay == FillWay.Horizontal ? new Vector2(fillAmount, 1) : new Vector2(1, fillAmount);
        var from = fillsBackward ? Vector2.One - share : Vector2.Zero;
        return (Part(rect), Part(uv));

        Rect Part(Rect whole) => new(whole.X + whole.Width * from.X, whole.Y + whole.Height * from.Y, whole.Width * share.X, whole.Height * share.Y);
    }

    private protected override void Build(FlatMesh mesh, in CanvasScale canvas)
    {
        if (kind == ImageKind.Filled && fillAmount <= 0) return;
        var (rect, uv) = Shown();
        if (kind == ImageKind.Sliced && sprite != null && sprite.Border != default) BuildSlices(mesh, rect, uv, EdgesFor(rect));
        else if (kind == ImageKind.Filled && fillWay == FillWay.Around && fillAmount < 1) BuildPie(mesh, rect, uv);
        else mesh.Add(sprite?.Texture, rect, uv, Color);
    }

    void BuildSlices(FlatMesh mesh, Rect rect, Rect uv, Vector4 edges)
    {
        var border = sprite!.Border / new Vector4(sprite.Texture.Width, sprite.Texture.Height, sprite.Texture.Width, sprite.Texture.Height);
        ReadOnlySpan<float> xs = [rect.X, rect.X + edges.X, rect.X + rect.Width - edges.Z, rect.X + rect.Width];
        ReadOnlySpan<float> ys = [rect.Y, rect.Y + edges.Y, rect.Y + rect.Height - edges.W, rect.Y + rect.Height];
        ReadOnlySpan<float> us = [uv.X, uv.X + border.X, uv.X + uv.Width - border.Z, uv.X + uv.Width];
        ReadOnlySpan<float> vs = [uv.Y, uv.Y + border.Y, uv.Y + uv.Height - border.W, uv.Y + uv.Height];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                if (xs[column + 1] <= xs[column] || ys[row + 1] <= ys[row]) continue;
                mesh.Add(sprite.Texture, Rect.Between(new(xs[column], ys[row]), new(xs[column + 1], ys[row + 1])),
                    Rect.Between(new(us[column], vs[row]), new(us[column + 1], vs[row + 1])), Color);
            }
    }

    /// <summary>A piece of the rectangle that begins at twelve o'clock, as triangles about the middle.</summary>
    void BuildPie(FlatMesh mesh, Rect rect, Rect uv)
    {
        const float eighth = MathF.PI / 4;
        float end = fillAmount * MathF.Tau, at = 0;
        while (at < end - 1e-5f)
        {
            // On to the next corner: they lie at every odd eighth of the turn.
            float next = MathF.Min(end, (MathF.Floor((at / eighth + 1 + 1e-4f) / 2) * 2 + 1) * eighth);
            var quad = mesh.Next(sprite?.Texture);
            quad[0] = Corner(new(0.5f));
            quad[1] = Corner(Edge(at));
            quad[2] = quad[3] = Corner(Edge(next));
            at = next;
        }

        Vector2 Edge(float angle)
        {
            var way = new Vector2(fillsBackward ? -MathF.Sin(angle) : MathF.Sin(angle), MathF.Cos(angle));
            return new Vector2(0.5f) + way / MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)) / 2;
        }

        QuadVertex Corner(Vector2 share) =>
            new(new(rect.Min + share * rect.Size, 0), uv.Min + share * uv.Size, Color);
    }
}
