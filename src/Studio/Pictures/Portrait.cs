using SkiaSharp;

namespace Studio;

/// <summary>A flat picture of models, one over the other, on a ground of clay if it has one.</summary>
public sealed record Portrait(string Name, int Height)
{
    public PictureDesign? Ground { get; init; }

    public Sitter[] Models { get; init; } = [];

    public SKBitmap Take()
    {
        var picture = new SKBitmap(Height, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        if (Ground != null)
        {
            // A little lower, so that what stands on it may look over its rim.
            int size = (int)(Height * 0.88f);
            using var ground = Ground.Take(size);
            canvas.DrawBitmap(ground, (Height - size) / 2, Height - size, SKSamplingOptions.Default);
        }
        foreach (var (model, view, x, y, height) in Models)
        {
            int size = (int)(Height * height * 1.1f);
            using var seen = Photographer.Take(model, view with { Width = size, Height = size, Margin = 0.05f, Smoothness = 4 });
            canvas.DrawBitmap(seen, (int)(Height * x) - size / 2, (int)(Height * y) - size / 2, SKSamplingOptions.Default);
        }
        return picture;
    }
}
