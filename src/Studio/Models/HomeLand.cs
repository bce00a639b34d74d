using static Studio.Clay;

namespace Studio;

/// <summary>The ground of the home scene, shaped and painted at its own place in the scene.</summary>
static class HomeLand
{
    const int grass = 0x86d957, light = 0x9be56b, sand = 0xffe3a3;

    /// <summary>Where the fish jump.</summary>
    public static readonly Vector3 Pond = At(-3.1f, -0.12f, -1.5f);

    /// <summary>A wide, round lawn with a road from one side to the other and a pond.</summary>
    public static readonly Shape Lawn = Ball(At(0, -6, 1), At(22, 6, 8.5f), grass)
        .Tint(Ball(At(4.6f, 0, -1.6f), At(2.4f, 1, 1.1f), 0).Add(Ball(At(-5.4f, 0, 0.2f), At(2, 1, 0.8f), 0), 0.001f).Add(Ball(At(0.3f, 0, -3), At(2.6f, 2, 0.9f), 0), 0.001f), light)
        .Tint(Rope(0, Bead(-14, -1, 2.2f, 1.4f), Bead(-6, -0.2f, 1.7f, 0.7f), Bead(0, 0, 1.5f, 0.66f), Bead(6, -0.2f, 1.8f, 0.7f), Bead(14, -1, 2.2f, 1.4f)), sand)
        .Tint(Ball(Pond, At(1.55f, 1, 0.86f), 0), sand)
        .Tint(Ball(Pond, At(1.36f, 1, 0.7f), 0), 0x4cc4f5)
        .Tint(Ball(Pond + At(-0.35f, 0, 0.2f), At(0.5f, 1, 0.14f), 0).Add(Ball(Pond + At(0.5f, 0, -0.22f), At(0.34f, 1, 0.09f), 0), 0.001f), 0xa5e8ff);

    public static readonly Func<ModelDesign>[] All =
    [
        () => Props.Prop("Lawn", Lawn, 1600),
        () => Props.Prop("Hills", Ball(At(-7, -4.2f, 12), At(9, 6.4f, 4), 0x9fe58e)
            .Add(Ball(At(6.5f, -4.5f, 13), At(9.5f, 7.2f, 4), 0x93dd8c), 0.05f), 500),
        () => Props.Prop("FarHills", Ball(At(0.5f, -7, 24), At(13, 11.2f, 4), 0xb5ecc4)
            .Add(Ball(At(-15, -7, 23), At(11, 10.4f, 4), 0xa9e6c0), 0.05f).Add(Ball(At(16, -7, 23), At(12, 10, 4), 0xa9e6c0), 0.05f), 500),
    ];

    /// <summary>The ground at a place, and which way is up there.</summary>
    public static (Vector3 Place, Vector3 Up) Ground(float x, float z)
    {
        var place = Lawn.Touch(At(x, 6, z), -Vector3.UnitY);
        return (place, Vector3.Normalize(Lawn.Slope(place, 0.05f)));
    }
}
