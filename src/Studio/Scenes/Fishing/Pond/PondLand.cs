using static Studio.Clay;

namespace Studio.Fishing;

/// <summary>The meadow around the pond, shaped at its own place: the middle of the pond has x 0, and its water lies at 0.</summary>
static class PondLand
{
    const int grass = 0x7bd04f, light = 0x8fdc60, sand = 0xffe3a3, shallow = 0x86e0ea;

    /// <summary>It is modelled so much smaller: shade in clay reaches as far as a finger, not as a valley.</summary>
    public const float Size = 10;

    public static readonly Func<ModelDesign>[] All =
    [
        () => new ModelDesign("PondMeadow").Part("Meadow", Painted().Scale(1 / Size), 5000),
        () => new ModelDesign("PondHills")
            .Part("Near", Ball(At(-13, -8.7f, -23), At(19, 9.3f, 9), 0xa2e3a6).Add(Ball(At(17, -8.5f, -24), At(21, 9.4f, 9), 0xa2e3a6), 0.5f).Scale(1 / Size), 500)
            .Part("Far", Ball(At(2, -9, -36), At(25, 10.7f, 10), 0xbdeecb).Scale(1 / Size), 400),
    ];

    static readonly Shape pond = Ball(At(0, 0.2f, 1.9f), At(4.75f, 7, 5.1f), shallow);

    static readonly Shape land = Box(At(0, -2.3f, -2), At(26, 2.5f, 12), 0.05f, grass)
        .Add(Ball(At(-7, -3.4f, -11), At(16, 4.3f, 7), grass), 1.2f)
        .Add(Ball(At(11, -3.2f, -11), At(17, 4, 7), grass), 1.2f)
        .Cut(pond, 0.2f);

    /// <summary>Grass with lighter spots, a beach, and shallows where it goes under water.</summary>
    static Shape Painted()
    {
        var beach = Ball(At(0, 0.2f, 1.9f), At(5.4f, 5, 5.7f), 0);
        return land.Tint(Together(Ball(At(-7, 0.6f, -8), At(5, 2, 1.6f), 0), Ball(At(8, 0.6f, -7.4f), At(5, 2, 1.4f), 0)), light, 1)
            .Tint(beach, sand)
            .Tint(Box(At(0, -5, 0), At(60, 4.98f, 60), 0.01f, 0), shallow)
            .Cut(Box(At(0, -10.2f, 0), At(60, 8, 60), 0.01f, 0), 0.02f);
    }

    /// <summary>Where something stands.</summary>
    public static Vector3 Ground(float x, float z) => land.Touch(At(x, 6, z), -Vector3.UnitY);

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

        static bool IsWater(float x, float z) => pond.Distance(new(x + cell / 2, 0, z + cell / 2)) < 0;

        void Add(Vector3 one, Vector3 next, Vector3 side) => corners.AddRange([one, next, one + side, one + side, next, next + side]);
    }
}
