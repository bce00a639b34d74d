using static Studio.Clay;

namespace Studio;

/// <summary>The ground of the home scene, shaped and painted at its own place in the scene.</summary>
static class HomeLand
{
    const int grass = 0x7bd04f, light = 0x8fdc60, sand = 0xffe3a3;

    /// <summary>Lawn and hills are modelled so much smaller: shade in clay reaches as far as a finger, not as a valley.</summary>
    public const float Size = 10;

    /// <summary>Where the fish jump.</summary>
    public static readonly Vector3 Pond = At(-3.4f, -0.12f, -0.82f);

    /// <summary>A wide, round hill.</summary>
    public static readonly Shape Lawn = Ball(At(0, -6, 1), At(22, 6, 8.5f), grass)
        .Tint(Together(Ball(At(5, 0, -1.8f), At(3, 1.4f, 1.5f), 0), Ball(At(-6, 0, 0.2f), At(2.6f, 1.4f, 1), 0)), light, 1);

    public static readonly Shape
        LeftHill = Ball(At(-8, -5.2f, 17), At(11.5f, 7.8f, 9), 0x8fdb78),
        RightHill = Ball(At(8, -5.4f, 18), At(12, 8.6f, 9), 0x84d37a);

    public static readonly Func<ModelDesign>[] All =
    [
        () => Props.Prop("Lawn", Lawn.Scale(1 / Size), 1000),
        () => Props.Prop("Road", Road(), 700),
        () => Props.Prop("Pond", Pool(), 500),
        () => Hills("Hills", LeftHill, RightHill),
        () => Hills("FarHills",
            Ball(At(0.5f, -9, 38), At(17, 13.4f, 12), 0xa9e6c2),
            Ball(At(-22, -9, 37), At(16, 12.6f, 12), 0x9fe0ba),
            Ball(At(23, -9, 37), At(17, 12.2f, 12), 0x9fe0ba)),
    ];

    static Shape Road()
    {
        var way = Rope(0,
            Bead(-15, -1.4f, 2.2f, 1.4f), Bead(-6, -0.25f, 1.6f, 0.7f), Bead(0, 0, 1.5f, 0.66f),
            Bead(6, -0.25f, 1.8f, 0.7f), Bead(15, -1.4f, 2.2f, 1.4f));
        return Lawn.Layer(way, 0.09f, sand);
    }

    /// <summary>Water with two ripples, and a beach around it.</summary>
    static Shape Pool()
    {
        var ripples = Together(Ball(Pond + At(-0.4f, 0, 0.25f), At(0.55f, 1, 0.11f), 0), Ball(Pond + At(0.45f, 0, -0.2f), At(0.4f, 1, 0.08f), 0));
        return Lawn.Layer(Ball(Pond, At(1.38f, 1, 0.76f), 0), 0.07f, sand)
            .Tint(Ball(Pond, At(1.18f, 1, 0.6f), 0), 0x4cc4f5)
            .Tint(ripples, 0xa5e8ff);
    }

    /// <summary>Each is a part of its own: far away, no hill may throw shade on the next.</summary>
    static ModelDesign Hills(string name, params Shape[] hills)
    {
        var model = new ModelDesign(name);
        for (int i = 0; i < hills.Length; i++) model.Part($"Hill{i}", hills[i].Scale(1 / Size), 700);
        return model;
    }

    /// <summary>The ground at a place, and which way is up there.</summary>
    public static (Vector3 Place, Vector3 Up) Ground(float x, float z, Shape? hill = null)
    {
        hill ??= Lawn;
        var place = hill.Touch(At(x, 6, z), -Vector3.UnitY);
        return (place, Vector3.Normalize(hill.Slope(place, 0.05f)));
    }
}
