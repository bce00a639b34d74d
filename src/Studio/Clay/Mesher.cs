namespace Studio;

/// <summary>Turns clay into meshes. The same shape always gives the same meshes.</summary>
public static class Mesher
{
    /// <summary>One mesh for each number of triangles, which must fall: a detailed one, then coarser ones.</summary>
    /// <param name="origin">The point that becomes the meshes' own zero: their joint.</param>
    /// <param name="around">What else keeps light away, such as the head around an eye.</param>
    /// <param name="bones">Joints that bend the mesh, with their places in the model; none for a stiff one.</param>
    public static Mesh[] Build(Shape shape, int[] triangles, Vector3 origin = default, Shape? around = null,
        IReadOnlyList<(string Name, Vector3 Place)>? bones = null)
    {
        int fine = Math.Clamp(triangles[0] * 4, 2500, 24000);
        var thinner = new Thinner(Wrap(shape, fine, out float cell));
        return Array.ConvertAll(triangles, count =>
        {
            thinner.ThinTo(count);
            var (positions, colors, corners) = thinner.Result();
            return Finish(shape, positions, colors, corners, cell * MathF.Sqrt(fine / (float)count) * 0.3f, origin, around, bones);
        });
    }

    /// <summary>An evenly fine mesh for pictures, where triangles cost nothing.</summary>
    public static Mesh BuildFine(Shape shape, int triangles)
    {
        var surface = Wrap(shape, triangles, out float cell);
        return Finish(shape, [.. surface.Positions], [.. surface.Colors], [.. surface.Triangles], cell, default, null, null);
    }

    static ClaySurface Wrap(Shape shape, int triangles, out float cell)
    {
        // The number of triangles grows with the square of the fineness, so a rough try tells the right cell.
        var size = shape.High - shape.Low;
        cell = MathF.Pow(size.X * size.Y * size.Z, 1 / 3f) / 18;
        foreach (int wanted in (int[])[Math.Min(triangles, 3000), triangles])
            cell *= MathF.Sqrt(Math.Max(ClaySurface.Wrap(shape, cell).Triangles.Count / 3, 20) / (float)wanted);
        var surface = ClaySurface.Wrap(shape, cell);
        surface.Relax(shape);
        surface.SplitAtColors(shape);
        return surface;
    }

    static Mesh Finish(Shape shape, Vector3[] positions, Vector3[] paints, int[] triangles, float step, Vector3 origin, Shape? around,
        IReadOnlyList<(string Name, Vector3 Place)>? bones)
    {
        var normals = new Vector3[positions.Length];
        var colors = new Vector4[positions.Length];
        Parallel.For(0, positions.Length, i =>
        {
            var slope = shape.Slope(positions[i], step);
            normals[i] = slope.LengthSquared() > 1e-8f ? Vector3.Normalize(slope) : Vector3.UnitY;
            colors[i] = new(paints[i], Shade.Openness(shape, around, positions[i], normals[i]));
        });
        var mesh = new Mesh { Normals = normals, Colors = colors, Triangles = triangles };
        if (bones != null) SkinWeights.Give(mesh, shape, positions, origin, bones);
        mesh.Positions = Array.ConvertAll(positions, position => position - origin);
        return mesh;
    }
}
