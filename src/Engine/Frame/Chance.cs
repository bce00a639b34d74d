namespace Engine;

/// <summary>The game's one source of chance. The same seed gives the same game.</summary>
public static class Chance
{
    static Random random = new();

    public static int Seed { set => random = new(value); }

    /// <summary>From 0 up to, but not including, 1.</summary>
    public static float Value => random.NextSingle();

    public static float Range(float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>From <paramref name="from"/> up to, but not including, <paramref name="end"/>; <paramref name="from"/> itself when the range is empty.</summary>
    public static int Range(int from, int end) => end > from ? random.Next(from, end) : from;

    public static Vector3 InUnitBall()
    {
        while (true)
        {
            var point = new Vector3(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
            if (point.LengthSquared() <= 1) return point;
        }
    }
}
