namespace Engine.Tests;

/// <summary>Clips whose samples a test can foretell.</summary>
static class Tone
{
    public static AudioClip Sine(float seconds = 1, float pitch = 200, int rate = Mixer.Rate, float volume = 0.5f) =>
        Make((int)(seconds * rate), rate, i => volume * MathF.Sin(MathF.Tau * pitch * i / rate));

    /// <summary>The same value all along: what changes in the output is the mixer's doing.</summary>
    public static AudioClip Level(float value, int frames = Mixer.Rate) => Make(frames, Mixer.Rate, _ => value);

    static AudioClip Make(int frames, int rate, Func<int, float> wave)
    {
        var clip = new AudioClip("tone", frames, 1, rate);
        clip.SetSamples([.. Enumerable.Range(0, frames).Select(wave)]);
        return clip;
    }
}
