namespace Lumetto.Yiro;

/// <summary>Finds the clip of a key. A slow one answers later through the callback, on the main thread.</summary>
public interface IAudioLoader
{
    bool IsAsyncLoader { get; }

    /// <summary>In the app's language.</summary>
    AudioClip? Load(string? key);
    AudioClip? Load(string? key, string? lang);
    void Load(string? key, Action<AudioClip?> onComplete);
    void Load(string? key, string? lang, Action<AudioClip?> onComplete);
}
