namespace Engine;

/// <summary>
/// Keeps many sounds at once below the speakers' limit: loud moments are turned down for a while, and what the first
/// instant still lets through is bent, never cut. Quieter sound passes untouched.
/// </summary>
struct Limiter()
{
    const float Ceiling = 0.95f;
    const float Attack = 1f / 48;      // per frame: 1 ms down
    const float Release = 1f / 9600;   // per frame: 0.2 s up

    float gain = 1;

    public void Apply(Span<float> stereo)
    {
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            float peak = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            float wanted = peak > Ceiling ? Ceiling / peak : 1;
            gain += (wanted - gain) * (wanted < gain ? Attack : Release);
            if (gain > 0.9999f && wanted == 1) gain = 1;
            stereo[i] = Bend(stereo[i] * gain);
            stereo[i + 1] = Bend(stereo[i + 1] * gain);
        }
    }

    static float Bend(float value)
    {
        float over = (Math.Abs(value) - Ceiling) / (1 - Ceiling);
        return over <= 0 ? value : MathF.CopySign(Ceiling + (1 - Ceiling) * over / (1 + over), value);
    }
}
