using SkiaSharp;

namespace Studio;

/// <summary>
/// A flat picture made of clay, drawn with x to the right. It can be taken in any size.
/// </summary>
public sealed record PictureDesign(string Name, Shape Clay, PictureFrame Frame)
{
    /// <summary>Usual height in pixels, for a screen 1080 high.</summary>
    public int Height { get; init; } = 256;

    /// <summary>For stretched pictures: how many of those pixels belong to each edge.</summary>
    public int Border { get; init; }

    /// <summary>Degrees it leans back into the light.</summary>
    public float Lean { get; init; }

    public SKBitmap Take(int? height = null)
    {
        int rows = height ?? Height;
        // Models are seen from the front, where their right is on our left.
        var mesh = Kiln.BakeFine(Clay.Mirror(), 40000);
        var shot = new Shot((int)MathF.Round(rows * Frame.Width / Frame.Height), rows)
        {
            Frame = (new(-Frame.X, Frame.Y, 0), Frame.Height), Smoothness = 4, Down = -Lean,
        };
        return Photographer.Take([new(mesh.Positions, mesh.Normals, mesh)], shot);
    }
}
