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

    bool IsFree => Source != null && Source.Get<AudioMonitor>() is { IsFree: true };

    /// <summary>A sound that plays from its source, if that isn't taken already.</summary>
    public AudioData CreateAudioData(AudioChannel channel, int priority = 0) => new(Key, channel, IsFree ? Source : null, priority);

    /// <summary>Gives its source up, unless a sound plays from it and will take it along. The clip stays with the loader.</summary>
    public void Unload()
    {
        if (IsFree) Source!.Object.DestroyNow();
    }
}
