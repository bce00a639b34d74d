namespace Studio;

/// <summary>
/// Paints what lies around a model: each point of its texture gets the colour of the place in space that it belongs to, so
/// patterns have no seams.
/// </summary>
public static class ChartPicture
{
    /// <param name="mesh">One whose first texture coordinates are charts.</param>
    /// <param name="side">Pixels; a power of two.</param>
    /// <param name="paint">The colour at a point of the mesh's own space.</param>
    public static Texture2D Paint(Mesh mesh, int side, Func<Vector3, Color> paint)
    {
        var picture = new Texture2D(side, side);
        var pixels = picture.Pixels;
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            int first = mesh.Triangles[i], second = mesh.Triangles[i + 1], third = mesh.Triangles[i + 2];
            Vector2 a = mesh.Uvs[first] * side, b = mesh.Uvs[second] * side - a, c = mesh.Uvs[third] * side - a;
            float area = b.X * c.Y - b.Y * c.X;
            foreach (int pixel in ChartCover.Under(side, side, a, a + b, a + c))
            {
                var at = new Vector2(pixel % side + 0.5f, pixel / side + 0.5f) - a;
                float toB = (at.X * c.Y - at.Y * c.X) / area, toC = (b.X * at.Y - b.Y * at.X) / area;
                var place = mesh.Positions[first] * (1 - toB - toC) + mesh.Positions[second] * toB + mesh.Positions[third] * toC;
                pixels[pixel] = paint(place) with { a = 1 };
            }
        }
        for (int round = 0; round < Charts.Gap * Math.Max(1, side / Charts.Side); round++) Bleed(pixels, side);
        return picture;
    }

    /// <summary>Colours run one pixel into the gaps, so that smooth and small copies of the picture show no clear rims.</summary>
    static void Bleed(Pixel[] pixels, int side)
    {
        var before = (Pixel[])pixels.Clone();
        for (int i = 0; i < pixels.Length; i++)
        {
            if (before[i].A != 0) continue;
            int x = i % side, y = i / side;
            if (x > 0 && before[i - 1].A != 0) pixels[i] = before[i - 1];
            else if (x + 1 < side && before[i + 1].A != 0) pixels[i] = before[i + 1];
            else if (y > 0 && before[i - side].A != 0) pixels[i] = before[i - side];
            else if (y + 1 < side && before[i + side].A != 0) pixels[i] = before[i + side];
        }
    }
}
