namespace Lumetto.Yiro;

/// <summary>Looks after one sound in every frame: lets it rise and fall, and notices its end.</summary>
public class AudioMonitor : Component
{
    public enum FadeMode { None = 0, FadeIn = 1, FadeOut = 2 }

    struct FadeData
    {
        public FadeMode Mode;
        public float Time, Elapsed, Target;
        public object? Option;
        public Action? Completed;
    }

    /// <summary>Seconds before the last sample from which on a sound counts as ended. They are still heard.</summary>
    const float LastMoment = 0.05f;

    readonly List<Ducking> duckings = [];
    AudioSource? source;
    FadeData fade;
    bool endsSilently;
    float lastTime, level;

    public AudioData? Data { get; private set; }
    public AudioFadeOptions? FadeOptions { get; set; }

    /// <summary>Its end was reported, and it wasn't played again.</summary>
    internal bool HasEnded { get; private set; }
    internal bool IsFree => Data is null && !HasEnded;

    /// <summary>As it is heard, 0 to 1; -1 without a source.</summary>
    public float Volume
    {
        get => source == null ? -1 : source.Volume;
        set
        {
            level = Math.Clamp(value, 0, 1);
            ApplyVolume();
        }
    }

    public bool Mute
    {
        get => source != null && source.Mute;
        set { if (source != null) source.Mute = value; }
    }

    /// <summary>Takes a sound over and starts it. On a paused channel it waits at its beginning.</summary>
    internal void Begin(AudioData data, in AudioPlayOptions options, bool paused)
    {
        Data = data;
        FadeOptions = options.FadeOptions;
        ReStart(options.Delay);
        if (paused) source?.Pause();
        UpdateImmediately();
    }

    public void Play(float delay = 0)
    {
        if (source == null) return;
        endsSilently = HasEnded = false;
        source.Play(delay);
        InitFadeIn();
    }

    public void ReStart(float delay = 0)
    {
        if (source == null) return;
        source.Position = 0;
        Play(delay);
    }

    public void Pause(bool immediate = false)
    {
        if (source == null) return;
        if (immediate) source.Pause();
        else InitFadeOut(source.Pause);
    }

    public void UnPause()
    {
        // A channel tells all its sounds to go on: a sound that never stopped must not dip.
        if (source == null || source.IsPlaying && fade.Mode != FadeMode.FadeOut) return;
        source.Unpause();
        InitFadeIn();
    }

    public void Stop(bool force = false, bool callComplete = true)
    {
        if (source == null) return;
        endsSilently = !callComplete;
        if (force) source.Stop();
        else InitFadeOut(source.Stop);
    }

    public void MarkAsCrossSceneAudio() => Object.Keep();

    /// <summary>Lowers the sound until the ducking is over.</summary>
    internal void Duck(Ducking ducking)
    {
        if (duckings.Count == 0) level = Volume;
        ducking.Begin(level, Volume);
        duckings.Add(ducking);
    }

    /// <summary>Its handle is gone, and so is the sound, except for its last moment, which is still heard.</summary>
    internal void Leave()
    {
        Data = null;
        FadeOptions = null;
        if (!IsDestroyed && !(HasEnded && IsWithin(LastMoment))) Object.DestroyNow();
    }

    protected override void OnCreated() => source = Get<AudioSource>();
    protected override void OnFrame() => UpdateImmediately();
    protected override void OnDestroyed() => Data?.DisposeAudio();

    public void UpdateImmediately()
    {
        if (source == null) return;
        if (Data is null)
        {
            if (HasEnded && !source.IsPlaying) Object.Destroy();
            return;
        }
        // A sound that is still fading in would start to fade out from silence, and never be heard.
        if (fade.Mode == FadeMode.None && FadeOptions is { FadeOutTime: > 0 } options && IsWithin(options.FadeOutTime)) InitFadeOut();
        Fade();
        Duck();
        if (source.IsPlaying && source.Position > 0) lastTime = source.Position;
        if (Data.AudioJustReset)
        {
            Data.AudioJustReset = false;
            if (!IsStopped || HasEnded) return;
            source.Position = lastTime;
            source.Play();
            return;
        }
        if (!IsWithin(LastMoment) && !IsStopped) HasEnded = false;
        else if (!HasEnded) OnAudioComplete(!endsSilently);
    }

    public void OnAudioComplete(bool callComplete = true)
    {
        if (Data is not { Disposed: false } data) return;
        HasEnded = true;
        if (callComplete) data.RaiseComplete();
        data.RaiseOver();
        if (data.AutoDispose) data.DisposeAudio();
    }

    bool IsStopped => !source!.IsPlaying && source.Position == 0;

    /// <summary>Whether a sound that is being heard, not waiting or held, has at most so many seconds left.</summary>
    bool IsWithin(float seconds) =>
        !source!.Loop && source.IsPlaying && source.Position > 0 && source.Pitch > 0 && source.Clip != null
        && source.Clip.Length - source.Position <= seconds;

    void InitFadeIn()
    {
        fade = default;
        if (FadeOptions is not { } options) return;
        Volume = options.FadeInTime > 0 ? 0 : options.FadeInVolume;
        if (options.FadeInTime > 0)
            fade = new() { Mode = FadeMode.FadeIn, Time = options.FadeInTime, Option = options.FadeInOption, Target = options.FadeInVolume };
    }

    void InitFadeOut(Action? completed = null)
    {
        fade = default;
        if (FadeOptions is { FadeOutTime: > 0 } options)
            fade = new() { Mode = FadeMode.FadeOut, Time = options.FadeOutTime, Option = options.FadeOutOption, Target = Math.Max(0, Volume), Completed = completed };
        else completed?.Invoke();
    }

    void Fade()
    {
        bool isWaiting = fade.Mode == FadeMode.FadeIn && source!.IsPlaying && source.Position == 0;
        if (fade.Mode == FadeMode.None || isWaiting) return;
        var (from, to) = fade.Mode == FadeMode.FadeIn ? (0f, fade.Target) : (fade.Target, 0f);
        fade.Elapsed += Time.Delta;
        float share = Math.Clamp(fade.Elapsed / fade.Time, 0, 1);
        Volume = from + (to - from) * EaseChoice.At(fade.Option, share);
        if (share < 1) return;
        var completed = fade.Completed;
        fade = default;
        completed?.Invoke();
    }

    void Duck()
    {
        if (duckings.Count == 0) return;
        foreach (var ducking in duckings) ducking.Step(Time.Delta);
        ApplyVolume();
        duckings.RemoveAll(static ducking => ducking.IsOver);
    }

    /// <summary>Several that lower it at once don't add up.</summary>
    void ApplyVolume()
    {
        if (source == null) return;
        float lowest = level;
        foreach (var ducking in duckings) lowest = Math.Min(lowest, ducking.Lower(level));
        source.Volume = lowest;
    }
}
