namespace Zorbly.Runner;

/// <summary>Rockets that lead from lane to lane like a melody: each one caught sounds higher than the one before.</summary>
/// <param name="celebrate">Follows when all are caught.</param>
public sealed class RocketRow(Action celebrate)
{
    /// <summary>Steps of a scale on which any two tones sound well together.</summary>
    static readonly float[] scale = [0.75f, 0.84f, 1, 1.125f, 1.26f, 1.5f, 1.68f, 2];

    /// <summary>A row that is as good as caught, and long enough to need some steering, earns a word.</summary>
    const float good = 0.6f;
    const int least = 4;

    int caught;

    public int Count { get; set; }

    /// <summary>The pitch of the next one.</summary>
    public float Catch()
    {
        float pitch = scale[Math.Min(caught, scale.Length - 1)];
        if (++caught == Count) celebrate();
        if (caught == Math.Max(least, (int)(Count * good))) RunnerSound.Praise();
        return pitch;
    }
}
