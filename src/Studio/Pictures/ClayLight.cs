namespace Studio;

/// <summary>
/// The light of our clay: a soft wrapped sun, blue sky above and rosy bounce below, warmth in the shade,
/// a rim and a small highlight. The worlds' standard shader follows the same recipe.
/// </summary>
static class ClayLight
{
    static readonly Vector3 toSun = Vector3.Normalize(new(0.45f, 0.9f, -0.6f));
    static readonly Vector3 toEye = new(0, 0, -1);
    static readonly Vector3 halfway = Vector3.Normalize(toSun + toEye);

    /// <summary>Screen colour of a surface point, seen along +z.</summary>
    public static Vector3 Shine(Vector3 paint, float open, Vector3 normal)
    {
        paint = Power(paint, 2.2f);
        float sun = Math.Clamp((Vector3.Dot(normal, toSun) + 0.35f) / 1.35f, 0, 1);
        sun *= sun * (3 - 2 * sun);
        var soft = Vector3.Lerp(new(open), Vector3.One, paint * 0.5f);
        var sky = Vector3.Lerp(new(0.70f, 0.55f, 0.56f), new(0.80f, 0.90f, 1), normal.Y * 0.5f + 0.5f);
        var light = paint * (sky * 0.62f * soft + new Vector3(1, 0.93f, 0.82f) * (sun * 0.85f * float.Lerp(0.6f, 1, open)));
        light += paint * new Vector3(1, 0.35f, 0.2f) * (0.12f * (1 - sun) * open);
        float rim = 1 - MathF.Max(Vector3.Dot(normal, toEye), 0);
        light += new Vector3(0.8f, 0.9f, 1) * (rim * rim * rim * 0.28f * open);
        light += new Vector3(MathF.Pow(MathF.Max(Vector3.Dot(normal, halfway), 0), 46) * 0.22f);
        light = light / (Vector3.One + light * 0.18f) * 1.12f;
        return Power(Vector3.Clamp(light, Vector3.Zero, Vector3.One), 1 / 2.2f);
    }

    static Vector3 Power(Vector3 value, float power) =>
        new(MathF.Pow(value.X, power), MathF.Pow(value.Y, power), MathF.Pow(value.Z, power));
}
