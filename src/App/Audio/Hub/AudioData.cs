namespace Lumetto.Yiro;

/// <summary>One sound on a channel. Once it is over or refused, all commands do nothing.</summary>
public class AudioData
{
    /// <summary>What every refused or failed play gives.</summary>
    public static readonly AudioData Empty = new(null, null, null, 0);

    Action? complete;

    public AudioData(string? key, AudioChannel? channel, AudioSource? source, int priority)
    {
        Key = key;
        if (source != null) Load(source);
        Channel = channel;
        Priority = priority;
    }

    public string? Key { get; private set; }
    public AudioChannel? Channel { get; private set; }

    /// <summary>Seconds; 0 before it is loaded.</summary>
    public float Length { get; private set; }
    public AudioSource? Source { get; private set; }
    internal AudioMonitor? Monitor { get; private set; }

    /// <summary>A smaller number wins.</summary>
    public int Priority { get; }
    public bool Disposed { get; private set; }

    /// <summary>False once it lives on across scenes.</summary>
    public bool IsQualifiedForPooling { get; private set; } = true;

    /// <summary>It is destroyed as soon as it ends. Otherwise it can be played again.</summary>
    public bool AutoDispose { get; set; } = true;

    /// <summary>The sound device was changed: if that stopped the sound, it continues where it was.</summary>
    public bool AudioJustReset { get; set; }

    /// <summary>Raised once for each play that comes to its end.</summary>
    public event Action? Complete
    {
        // The empty one is shared and never ends: it would only collect listeners.
        add { if (!IsEmpty) complete += value; }
        remove => complete -= value;
    }

    /// <summary>It has ended, or was taken away before. May be raised again.</summary>
    internal event Action? Over;

    public bool IsEmpty => string.IsNullOrEmpty(Key);
    public bool IsLoaded => !Disposed && !IsEmpty && Source != null && Source.Clip != null;
    public bool IsPlaying => IsLoaded && Source!.IsPlaying;
    internal bool HasEnded => Monitor is { HasEnded: true };

    public bool IsLoop
    {
        get => IsLoaded && Source!.Loop;
        set { if (IsLoaded) Source!.Loop = value; }
    }

    /// <summary>0 to 1; -1 when there is nothing to hear.</summary>
    public float Volume
    {
        get => IsLoaded ? Monitor!.Volume : -1;
        set { if (IsLoaded) Monitor!.Volume = value; }
    }

    public bool Mute
    {
        get => IsLoaded && Source!.Mute;
        set { if (IsLoaded) Source!.Mute = value; }
    }

    public AudioData Play(float delay = 0)
    {
        if (IsLoaded) Monitor!.Play(delay);
        return this;
    }

    /// <summary>Plays from the beginning.</summary>
    public AudioData ReStart(float delay = 0)
    {
        if (IsLoaded) Monitor!.ReStart(delay);
        return this;
    }

    /// <summary>Falls silent first, if it has a time to fade out, unless that is to be skipped.</summary>
    public AudioData Pause(bool immediate = false)
    {
        if (IsLoaded) Monitor!.Pause(immediate);
        return this;
    }

    public AudioData UnPause()
    {
        if (IsLoaded) Monitor!.UnPause();
        return this;
    }

    /// <summary>Ends after fading out, or at once by force.</summary>
    public AudioData Stop(bool force = false, bool callComplete = true)
    {
        if (IsLoaded) Monitor!.Stop(force, callComplete);
        return this;
    }

    /// <summary>Lets it play on when the scene changes.</summary>
    public AudioData MarkAsCrossSceneAudio()
    {
        if (!IsLoaded) return this;
        Monitor!.MarkAsCrossSceneAudio();
        IsQualifiedForPooling = false;
        return this;
    }

    public WaitForAudioLoaded WaitUntilLoad() => new(this);
    public WaitForAudioComplete WaitForComplete() => new(this);

    public void DisposeAudio() => Channel?.DisposeAudio(this);

    internal void Load(AudioSource source)
    {
        Source = source;
        Monitor = source.Get<AudioMonitor>();
        if (source.Clip != null) Length = source.Clip.Length;
    }

    internal void RaiseComplete() => complete.Tell();
    internal void RaiseOver() => Over?.Invoke();

    internal void __DisposeData()
    {
        Source = null;
        Monitor = null;
        Key = null;
        Channel = null;
        Length = 0;
        complete = null;
        Disposed = true;
        RaiseOver();
        Over = null;
    }
}
