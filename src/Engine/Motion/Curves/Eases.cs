namespace Engine;

/// <summary>The curves behind the eases. Each runs from exactly 0 to exactly 1; Back and Elastic leave that range on their way.</summary>
public static class Eases
{
    const float overshoot = 1.70158f, waves = 2 * MathF.PI / 3;

    /// <summary>How far the motion is after this share of its time.</summary>
    public static float At(this Ease ease, float time)
    {
        if (time <= 0) return 0;
        if (time >= 1) return 1;
        if (ease == Ease.Linear) return time;
        // Three of each family: in, out and both.
        int family = ((int)ease - 1) / 3;
        return (((int)ease - 1) % 3) switch
        {
            0 => In(family, time, both: false),
            1 => 1 - In(family, 1 - time, both: false),
            _ => time < 0.5f ? In(family, 2 * time, both: true) / 2 : 1 - In(family, 2 - 2 * time, both: true) / 2,
        };
    }

    /// <summary>The value on its way between two others.</summary>
    public static float Between(this Ease ease, float from, float to, float time) => from + (to - from) * ease.At(time);

    static float In(int family, float t, bool both) => family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => MathF.Pow(2, 10 * t - 10),
        6 => 1 - MathF.Sqrt(1 - t * t),
        7 => Back(t, both ? overshoot * 1.525f : overshoot),
        8 => Elastic(t, both ? waves / 1.5f : waves, both ? 11.125f : 10.75f),
        _ => 1 - Bounce(1 - t),
    };

    static float Back(float t, float over) => t * t * ((over + 1) * t - over);

    static float Elastic(float t, float wave, float shift) => -MathF.Pow(2, 10 * t - 10) * MathF.Sin((10 * t - shift) * wave);

    static float Bounce(float t)
    {
        const float height = 7.5625f, span = 2.75f;
        if (t < 1 / span) return height * t * t;
        if (t < 2 / span) return height * (t -= 1.5f / span) * t + 0.75f;
        if (t < 2.5f / span) return height * (t -= 2.25f / span) * t + 0.9375f;
        return height * (t -= 2.625f / span) * t + 0.984375f;
    }
}
