/*
 * Computes a mesh and a texture from arithmetic alone, with no loaded file. Ball lays a grid of
 * points over a sphere, stretches it and joins neighbouring points to triangles; Dot sets each
 * pixel's alpha by its distance from the middle.
 */
namespace Gallery;

/// <summary>Plain lumps to show things on.</summary>
static class Shapes
{
    /// <summary>A ball stretched to these radii, painted by height.</summary>
    public static Mesh Ball(Vector3 radii, int low, int high, int rings = 24)
    {
        int sides = rings * 2;
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var colors = new List<Vector4>();
        var (uvs, triangles) = (new List<Vector2>(), new List<int>());
        for (int ring = 0; ring <= rings; ring++)
            for (int side = 0; side <= sides; side++)
            {
                // Ring 0 is the lower pole, as the height is -cos. The last side repeats the place
                // of the first, so that the texture has its own edge there.
                var (sin, cos) = MathF.SinCos(MathF.PI * ring / rings);
                var (x, z) = MathF.SinCos(MathF.Tau * side / sides);
                var point = new Vector3(x * sin, -cos, z * sin);
                positions.Add(point * radii);
                normals.Add(Vector3.Normalize(point / radii));
                colors.Add(Color.Mix(Color.Hex(low), Color.Hex(high), point.Y + 0.5f));
                uvs.Add(new(1 - (float)side / sides, (float)ring / rings));
                if (ring == rings || side == sides) continue;
                // A row has sides + 1 points: with 24 rings that is 49, so b, the point above a,
                // is a + 49.
                int a = ring * (sides + 1) + side, b = a + sides + 1;
                triangles.AddRange([a, a + 1, b, b, a + 1, b + 1]);
            }
        return new()
        {
            Positions = [.. positions], Normals = [.. normals], Colors = [.. colors], Uvs = [.. uvs], Triangles = [.. triangles],
        };
    }

    /// <summary>A soft round dot, white in the middle and clear at the rim.</summary>
    public static Texture2D Dot(int size = 64)
    {
        var dot = new Texture2D(size, size);
        // Full until three quarters of the way out, then fading: at 7/8 the alpha is (1 - 0.875) *
        // 4 = 0.5.
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
                dot[x, y] = Color.White.WithAlpha(Math.Clamp((1 - new Vector2(x * 2 + 1 - size, y * 2 + 1 - size).Length() / size) * 4, 0, 1));
        return dot;
    }
}
