using Lumetto.Yiro;

namespace App.Tests.Audio;

/// <summary>Loads sounds that a test can foretell. "loud 2.5" lasts that many seconds at a level of 0.5, "soft 1" at 0.1, "wave 1" swings around silence.</summary>
sealed class Tones : IAudioLoader
{
    readonly Dictionary<string, AudioClip> clips = [];
    Action? waiting;

    public bool IsAsyncLoader { get; init; }

    public AudioClip? Load(string? key)
    {
        if (key is null or "missing") return null;
        if (clips.TryGetValue(key, out var clip)) return clip;
        float seconds = key.Split(' ') is [_, var length] ? float.Parse(length, System.Globalization.CultureInfo.InvariantCulture) : 1;
        clip = new(key, (int)(seconds * Mixer.Rate), 1, Mixer.Rate);
        bool isWave = key.StartsWith("wave", StringComparison.Ordinal);
        clip.SetSamples([.. Enumerable.Range(0, clip.Frames).Select(i => isWave ? 0.5f * MathF.Cos(MathF.Tau * 100 * i / Mixer.Rate) : key.StartsWith("soft", StringComparison.Ordinal) ? 0.1f : 0.5f)]);
        return clips[key] = clip;
    }

    public AudioClip? Load(string? key, string? lang) => Load(key);
    public void Load(string? key, Action<AudioClip?> onComplete) => waiting += () => onComplete(Load(key));
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => Load(key, onComplete);

    /// <summary>Everything asked for has arrived.</summary>
    public void Arrive() => waiting?.Invoke();
}
