namespace App.Tests.Audio;

/// <summary>Hears what the game plays, and measures it.</summary>
sealed class Ears
{
    readonly List<float> left = [];

    public Ears() => Engine.Audio.Rendered += samples =>
    {
        for (int i = 0; i < samples.Length; i += 2) left.Add(samples[i]);
    };

    /// <summary>The last sample of the last frame.</summary>
    public float Level => left[^1];

    public float LoudestSince(float seconds) => left.Skip((int)(seconds * Mixer.Rate)).Max(Math.Abs);

    /// <summary>The largest jump from one sample to the next, which is what an ear takes for a click.</summary>
    public float LargestStep => left.Zip(left.Skip(1), static (a, b) => Math.Abs(b - a)).Max();

    /// <summary>Seconds from the first sound to the last.</summary>
    public float Heard
    {
        get
        {
            int first = left.FindIndex(static sample => sample != 0), last = left.FindLastIndex(static sample => sample != 0);
            return first < 0 ? 0 : (last + 1 - first) / (float)Mixer.Rate;
        }
    }
}
