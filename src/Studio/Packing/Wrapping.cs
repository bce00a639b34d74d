namespace Studio;

/// <summary>
/// Gives models texture coordinates: the texture lies around them like wrapping paper, with its middle in front and one seam
/// at the back.
/// </summary>
static class Wrapping
{
    public static Mesh Wrap(Mesh mesh)
    {
        var middle = (mesh.Low + mesh.High) / 2;
        var uvs = mesh.Positions.Select(position => At((position - middle) / Vector3.Max(mesh.High - middle, new(1e-6f)))).ToList();
        var sources = Enumerable.Range(0, uvs.Count).ToList();
        int[] triangles = [.. mesh.Triangles];
        var twins = new Dictionary<int, int>();
        for (int i = 0; i < triangles.Length; i += 3)
        {
            var corners = triangles.AsSpan(i, 3);
            float a = uvs[corners[0]].X, b = uvs[corners[1]].X, c = uvs[corners[2]].X;
            if (MathF.Max(a, MathF.Max(b, c)) - MathF.Min(a, MathF.Min(b, c)) < 0.5f) continue;
            // It lies across the seam: its corners on the left get twins at the right edge.
            foreach (ref int corner in corners)
            {
                if (uvs[corner].X >= 0.5f) continue;
                if (!twins.TryGetValue(corner, out int twin))
                {
                    twin = twins[corner] = uvs.Count;
                    uvs.Add(uvs[corner] with { X = 1 });
                    sources.Add(corner);
                }
                corner = twin;
            }
        }
        var wrapped = mesh.Pick(sources, triangles);
        wrapped.Uvs = [.. uvs];
        return wrapped;
    }

    static Vector2 At(Vector3 way) =>
        new(MathF.Atan2(-way.X, way.Z) / MathF.Tau + 0.5f, MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length()) / MathF.PI + 0.5f);
}
