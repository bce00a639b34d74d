using SkiaSharp;

namespace Studio;

/// <summary>Takes flat pictures of clay with a transparent ground. Needs no graphics card, and the same clay gives the same pixels.</summary>
public static class Photographer
{
    /// <summary>How far the lens stands off, in heights of the picture: far enough for calm, nearly flat shapes.</summary>
    const float lens = 5;

    public static SKBitmap Take(IEnumerable<PosedMesh> meshes, Shot shot)
    {
        // The model faces +z and the lens looks along +z: so it is turned around first.
        var view = Quaternion.Normalize(Quaternion.Concatenate(ShapeVerbs.Angles(0, 180 + shot.Turn, 0), ShapeVerbs.Angles(-shot.Down, 0, 0)));
        var seen = meshes.Select(each => new PosedMesh(
            Array.ConvertAll(each.Positions, point => Vector3.Transform(point, view)),
            Array.ConvertAll(each.Normals, normal => Vector3.Transform(normal, view)),
            each.Mesh)).ToArray();

        Vector3 middle;
        float height;
        if (shot.Frame is { } frame) (middle, height) = (Vector3.Transform(frame.Middle, view), frame.Height);
        else
        {
            Vector3 low = new(float.MaxValue), high = new(float.MinValue);
            foreach (var point in seen.SelectMany(each => each.Positions)) (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            middle = (low + high) / 2;
            height = MathF.Max(high.Y - low.Y, (high.X - low.X) * shot.Height / shot.Width) / (1 - 2 * shot.Margin);
        }

        int smooth = shot.Smoothness, width = shot.Width * smooth, rows = shot.Height * smooth;
        var rasterizer = new Rasterizer(width, rows);
        foreach (var (positions, normals, mesh) in seen)
        {
            var corners = Array.ConvertAll(positions, point =>
            {
                var at = (point - middle) / height;
                float near = lens / (lens + at.Z);
                return new Vector3(width / 2f + at.X * near * rows, rows / 2f - at.Y * near * rows, at.Z);
            });
            rasterizer.Add(corners, normals, mesh);
        }
        return rasterizer.Draw(smooth);
    }
}
