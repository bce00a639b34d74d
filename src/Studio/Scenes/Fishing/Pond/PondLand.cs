using static Studio.Clay;

namespace Studio.Fishing;

/// <summary>The meadow around the pond, shaped at its own place: the middle of the pond has x 0, and its water lies at 0.</summary>
static class PondLand
{
    const int grass = 0x7bd04f, light = 0x8fdc60, sand = 0xffe3a3, shallow = 0x86e0ea;

    /// <summary>It is modelled so much smaller: shade in clay reaches as far as a finger, not as a valley.</summary>
    public const float Size = 10;

    /// <summary>The middle of the water along z, and how far it reaches from there.</summary>
    const float middle = 1.9f, wide = 4.75f, deep = 5.1f;

    /// <summary>The middle of a patch of lilies, so thick that no bait falls there: the wheel would hide the fight.</summary>
    public static readonly Vector2 Lilies = new(-2.6f, 6);

    /// <summary>With a hole whose rim lies below the beach and the grass around it.</summary>
    static readonly Shape meadow = Box(At(0, -2.3f, -2), At(26, 2.5f, 12), 0.05f, grass)
        .Add(Ball(At(-7, -3.4f, -11), At(16, 4.3f, 7), grass), 1.2f)
        .Add(Ball(At(11, -3.2f, -11), At(17, 4, 7), grass), 1.2f)
        .Cut(Ball(At(0, 0, middle), At(wide + 0.3f, 40, deep + 0.3f), 0), 0.02f)
        .Cut(Box(At(0, -9.4f, 0), At(60, 8, 60), 0.01f, 0), 0.02f)
        .Tint(Together(Ball(At(-7, 0.6f, -8), At(5, 2, 1.6f), 0), Ball(At(8, 0.6f, -7.4f), At(5, 2, 1.4f), 0)), light, 1);

    public static readonly Func<ModelDesign>[] All =
    [
        () => new ModelDesign("PondMeadow").Part("Meadow", meadow.Scale(1 / Size), 1100),
        () => new ModelDesign("PondHills")
            .Part("Near", Ball(At(-13, -8.7f, -23), At(19, 9.3f, 9), 0xa2e3a6).Add(Ball(At(17, -8.5f, -24), At(21, 9.4f, 9), 0xa2e3a6), 0.5f).Scale(1 / Size), 500)
            .Part("Far", Ball(At(2, -9, -36), At(25, 10.7f, 10), 0xbdeecb).Scale(1 / Size), 400),
    ];

    /// <summary>The sand around the water, the shallows below it, and the first grass: smoother than clay of so few triangles would be.</summary>
    public static Mesh Beach()
    {
        const int sides = 72;
        // From below the water up and outwards: how far beyond its edge, how high, and how steep.
        Rim[] rims =
        [
            new(-0.5f, -1.7f, 0.5f, shallow), new(-0.03f, -0.04f, 0.6f, shallow), new(-0.03f, -0.04f, 0.7f, sand),
            new(0.05f, 0.13f, 0.8f, sand), new(0.2f, 0.21f, 1, sand), new(0.66f, 0.225f, 1, sand),
            new(0.66f, 0.225f, 1, grass), new(2.2f, 0.215f, 1, grass),
        ];
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var colors = new List<Vector4>();
        var triangles = new List<int>();
        for (int side = 0; side <= sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            foreach (var rim in rims)
            {
                positions.Add(new(sin * (wide + rim.Out), rim.Height, middle + cos * (deep + rim.Out)));
                normals.Add(Vector3.Normalize(new(-sin * (1 - rim.Up), rim.Up, -cos * (1 - rim.Up))));
                colors.Add(new(Paint.Rgb(rim.Color), 1));
            }
            if (side == 0) continue;
            for (int i = 1; i < rims.Length; i++)
            {
                int here = side * rims.Length + i, before = here - rims.Length;
                triangles.AddRange([before - 1, before, here - 1, here - 1, before, here]);
            }
        }
        return new() { Positions = [.. positions], Normals = [.. normals], Colors = [.. colors], Triangles = [.. triangles] };
    }

    /// <summary>Where something stands.</summary>
    public static Vector3 Ground(float x, float z) => meadow.Touch(At(x, 6, z), -Vector3.UnitY);

    /// <summary>
    /// All water that a child sees and can tap, for a collider. Beyond the <paramref name="far"/> end no fish swims: there it stands up
    /// as a low wall, behind which the eye finds the rest, up to the shore.
    /// </summary>
    public static Mesh Water(float far, float near, Vector3 eye)
    {
        const float cell = 0.4f;
        var corners = new List<Vector3>();
        for (float x = -12; x < 12; x += cell)
        {
            for (float z = far; z < near; z += cell)
                if (IsWater(x, z)) Add(new(x, 0, z), new(x, 0, MathF.Min(z + cell, near)), new(cell, 0, 0));
            float shore = far;
            while (IsWater(x, shore)) shore -= cell / 4;
            if (shore < far) Add(new(x, eye.Y * (1 - (eye.Z - far) / (eye.Z - shore)), far), new(x, 0, far), new(cell, 0, 0));
        }
        return new() { Positions = [.. corners], Triangles = [.. Enumerable.Range(0, corners.Count)] };

        static bool IsWater(float x, float z)
        {
            var place = new Vector2(x, z) + new Vector2(cell / 2);
            return ((place - new Vector2(0, middle)) / new Vector2(wide, deep)).Length() < 1 && Vector2.Distance(place, Lilies) > 1;
        }

        void Add(Vector3 one, Vector3 next, Vector3 side) => corners.AddRange([one, next, one + side, one + side, next, next + side]);
    }

    readonly record struct Rim(float Out, float Height, float Up, int Color);
}
