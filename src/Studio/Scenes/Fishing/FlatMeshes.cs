/*
 * Builds flat, level meshes and a handful of materials in code and stores them in the pack by
 * path. AddFlatMeshes is the way in: it calls Grid, Ring and Cloth for the meshes, and its local
 * Water for the two water materials. The three builders collect corners and triangles and end in
 * Finish, which gives one shared normal and white vertex colours; Ring then adds texture
 * coordinates and Cloth replaces the colours. The shaders and the stripes picture are fetched from
 * the same pack, so they must be obtainable before this runs.
 */
namespace Studio.Fishing;

/// <summary>Water and rings: flat things with texture coordinates, drawn by shaders of their own.</summary>
static class FlatMeshes
{
    public static void AddFlatMeshes(this Pack pack)
    {
        pack.Add("meshes/WaterSheet", Grid(2, 40));
        // With an inner radius of 0 the inner corners fall together in the centre, so half of the
        // triangles have no area and the rest form a full disc.
        pack.Add("meshes/FlatDisc", Ring(0, 0.14f));
        pack.Add("meshes/FlatRing", Ring(0.07f, 0.09f));

        pack.Add("meshes/Cloth", Cloth());

        pack.Add("materials/PondWater", Water(0x2fb6dc, 0x9fe4ee, 7, -8));
        pack.Add("materials/ShopWater", Water(0x58b9bd, 0xffdcae, 1, 9));
        pack.Add("materials/MixWater", new Material(pack.Get<Shader>("shaders/MixWater")));
        pack.Add("materials/DistantClay", new Material(pack.Get<Shader>("shaders/DistantClay")));
        // White, though the evening sun stands behind it.
        pack.Add("materials/BacklitClay", new Material("Clay") { Color = new(1.3f, 1.3f, 1.35f) });
        var ring = new Material(pack.Get<Shader>("shaders/MixRing"));
        var stripes = pack.Get<Sprite>("pictures/Stripes").Texture;
        // Ring lets u run from 0 to 8, so a picture laid around it has to repeat; clamped, it
        // would show its edge column from u 1 onwards.
        stripes.Wrap = TextureWrap.Repeat;
        ring.SetTexture("_MainTex", stripes);
        pack.Add("materials/MixRing", ring);

        // From and to go into one vector in the order given, and neither is sure to be the
        // smaller: the pond passes 7 and -8, the shop 1 and 9.
        Material Water(int near, int far, float from, float to)
        {
            var water = new Material(pack.Get<Shader>("shaders/PondWater")) { Color = Color.Hex(near) };
            water.SetColor("_Far", Color.Hex(far));
            water.SetVector("_Reach", new(from, to, -0.8f, 0));
            return water;
        }
    }

    /// <summary>A level square around zero.</summary>
    static Mesh Grid(int cells, float reach)
    {
        // The 2f keeps the division out of whole numbers. With 2 cells and reach 40 the steps are
        // -40, 0 and 40.
        var steps = Enumerable.Range(0, cells + 1).Select(step => (step * 2f / cells - 1) * reach).ToArray();
        // Here z is the outer loop and x the inner one, which the index formula below relies on.
        var places = from z in steps from x in steps select new Vector3(x, 0, z);
        var triangles = new List<int>();
        for (int z = 0; z < cells; z++)
            for (int x = 0; x < cells; x++)
            {
                // With 2 cells, x 1 and z 0 give a = 1 and b = 4, the corner one row further along
                // z; the triangles are then 1, 4, 2 and 2, 4, 5.
                int a = z * (cells + 1) + x, b = a + cells + 1;
                triangles.AddRange([a, b, a + 1, a + 1, b, b + 1]);
            }
        return Finish([.. places], [.. triangles], Vector3.UnitY);
    }

    /// <summary>Between two radii, lying on the ground. Its picture runs around it.</summary>
    static Mesh Ring(float inner, float outer)
    {
        const int sides = 40;
        var positions = new List<Vector3>();
        var uvs = new List<Vector2>();
        var triangles = new List<int>();
        // One step more than there are sides: the last pair lies on the first but has u 8 instead
        // of 0, or the picture would run backwards across the last side.
        for (int i = 0; i <= sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            foreach (float radius in (float[])[inner, outer])
            {
                positions.Add(new(sin * radius, 0, cos * radius));
                uvs.Add(new(i * 8f / sides, radius == inner ? 0 : 1));
            }
            // Pair i holds corners 2i (inner) and 2i + 1 (outer), so the first side, at i = 1,
            // becomes 0, 1, 2 and 2, 1, 3.
            if (i > 0) triangles.AddRange([i * 2 - 2, i * 2 - 1, i * 2, i * 2, i * 2 - 1, i * 2 + 1]);
        }
        var mesh = Finish([.. positions], [.. triangles], Vector3.UnitY);
        mesh.Uvs = [.. uvs];
        return mesh;
    }

    /// <summary>A checked tablecloth, as in every good kitchen.</summary>
    static Mesh Cloth()
    {
        const int columns = 21, rows = 9;
        const float cell = 0.055f;
        var positions = new List<Vector3>();
        var colors = new List<Vector4>();
        var triangles = new List<int>();
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                // Both even gives 0, one odd gives 1, both odd gives 2. As 21 and 9 are odd, the
                // four corner cells get the first colour.
                var color = Paint.Rgb((row % 2 + column % 2) switch { 0 => 0x6cc9c4, 1 => 0xb6e6e0, _ => 0xfffdf6 });
                // Each cell has four corners of its own, as shared ones would blend the colours of
                // neighbours.
                int first = positions.Count;
                foreach (var (x, z) in ((int, int)[])[(0, 0), (0, 1), (1, 0), (1, 1)])
                {
                    // Taking off half the count centres the cloth: x runs from -10.5 to 10.5
                    // cells, which is 0.5775 to either side.
                    positions.Add(new((column + x - columns / 2f) * cell, 0, (row + z - rows / 2f) * cell));
                    colors.Add(new(color, 1));
                }
                triangles.AddRange([first, first + 1, first + 2, first + 2, first + 1, first + 3]);
            }
        var cloth = Finish([.. positions], [.. triangles], Vector3.UnitY);
        cloth.Colors = [.. colors];
        return cloth;
    }

    static Mesh Finish(Vector3[] positions, int[] triangles, Vector3 normal) => new()
    {
        Positions = positions, Triangles = triangles,
        Normals = Array.ConvertAll(positions, _ => normal), Colors = Array.ConvertAll(positions, static _ => Vector4.One),
    };
}
