using static Studio.Clay;

namespace Studio;

/// <summary>The ground of the home scene, shaped and painted at its own place in the scene.</summary>
static class HomeLand
{
    const int grass = 0x86d957, light = 0x9be56b, sand = 0xffe3a3;

    /// <summary>Where the fish jump.</summary>
    public static readonly Vector3 Pond = At(-3.1f, -0.12f, -1.5f);

    /// <summary>A wide, round hill.</summary>
    public static readonly Shape Lawn = Ball(At(0, -6, 1), At(22, 6, 8.5f), grass)
        .Tint(Ball(At(5, 0, -1.8f), At(3, 1.4f, 1.5f), 0).Add(Ball(At(-6, 0, 0.2f), At(2.6f, 1.4f, 1), 0), 0.001f), light, 1);

    public static readonly Func<ModelDesign>[] All =
    [
        () => Props.Prop("Lawn", Lawn, 1000),
        () => Props.Prop("Road", Lawn.Layer(Rope(0, Bead(-15, -1.4f, 2.2f, 1.4f), Bead(-6, -0.25f, 1.6f, 0.7f), Bead(0, 0, 1.5f, 0.66f), Bead(6, -0.25f, 1.8f, 0.7f), Bead(15, -1.4f, 2.2f, 1.4f)), 0.09f, sand), 700),
        () => Props.Prop("Pond", Lawn.Layer(Ball(Pond, At(1.6f, 1, 0.95f), 0), 0.07f, sand)
            .Tint(Ball(Pond, At(1.38f, 1, 0.76f), 0), 0x4cc4f5)
            .Tint(Ball(Pond + At(-0.4f, 0, 0.25f), At(0.55f, 1, 0.11f), 0).Add(Ball(Pond + At(0.45f, 0, -0.2f), At(0.4f, 1, 0.08f), 0), 0.001f), 0xa5e8ff), 500),
        () => Hills("Hills", Ball(At(-7, -4.2f, 12), At(9, 6.4f, 4), 0x9fe58e), Ball(At(6.5f, -4.5f, 13), At(9.5f, 7.2f, 4), 0x93dd8c)),
        () => Hills("FarHills", Ball(At(0.5f, -7, 24), At(13, 10.1f, 4), 0xb5ecc4), Ball(At(-15, -7, 23), At(11, 9.6f, 4), 0xa9e6c0), Ball(At(16, -7, 23), At(12, 9.3f, 4), 0xa9e6c0)),
    ];

    /// <summary>Each is a part of its own: far away, no hill may throw shade on the next.</summary>
    static ModelDesign Hills(string name, params Shape[] hills)
    {
        var model = new ModelDesign(name);
        for (int i = 0; i < hills.Length; i++) model.Part($"Hill{i}", "Root", default, hills[i], 400);
        return model;
    }

    /// <summary>The ground at a place, and which way is up there.</summary>
    public static (Vector3 Place, Vector3 Up) Ground(float x, float z)
    {
        var place = Lawn.Touch(At(x, 6, z), -Vector3.UnitY);
        return (place, Vector3.Normalize(Lawn.Slope(place, 0.05f)));
    }
}
