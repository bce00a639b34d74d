using static Studio.Clay;

namespace Studio;

/// <summary>The round world of the loading scenes, with a road around its belly. Its zero is in its middle.</summary>
static class LittlePlanet
{
    /// <summary>In the scene. It is modelled so much smaller as <see cref="HomeLand.Size"/> says, for the same reason.</summary>
    public const float Radius = 6;

    const float modelled = Radius / HomeLand.Size;

    public static ModelDesign Create()
    {
        var ball = Ball(default, modelled, 0x7bd04f);
        return Props.Prop("LittlePlanet", ball.Tint(Box(default, At(1, 1, 0.085f), 0.02f, 0), 0xffe3a3), 1400);
    }

    /// <summary>A place on the ground, and which way is up there.</summary>
    /// <param name="along">Degrees along the road, from the top on.</param>
    /// <param name="beside">Degrees away from the road, into the picture.</param>
    public static (Vector3 Place, Vector3 Up) Ground(float along, float beside)
    {
        var (sin, cos) = MathF.SinCos(along * MathF.PI / 180);
        var (far, near) = MathF.SinCos(beside * MathF.PI / 180);
        var up = new Vector3(sin * near, cos * near, far);
        return (up * Radius, up);
    }
}
