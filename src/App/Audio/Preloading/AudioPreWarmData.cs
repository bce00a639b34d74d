namespace Lumetto.Yiro;

/// <summary>A sound loaded ahead, ready to play without delay.</summary>
public class AudioPreWarmData(string key, bool isAsync)
{
    public bool IsLoading { get; private set; } = isAsync;
    public string Key { get; } = key;
    public AudioClip? Clip { get; private set; }
    public AudioSource? Source { get; private set; }
    public bool IsEmpty => Clip == null;

    public void SetData(AudioSource source, AudioClip? clip)
    {
        Clip = clip;
        Source = source;
        IsLoading = false;
    }

    /// <summary>A sound that plays from its source, if that isn't taken already.</summary>
    public AudioData CreateAudioData(AudioChannel channel, int priority = 0)
    {
        bool isFree = Source != null && Source.Get<AudioMonitor>() is { IsFree: true };
        return new(Key, channel, isFree ? Source : null, priority);
    }

    /// <summary>Gives its source up. The clip stays with the loader.</summary>
    public void Unload()
    {
        if (Source != null) Source.Object.DestroyNow();
    }
}
