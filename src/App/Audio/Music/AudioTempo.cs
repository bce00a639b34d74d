namespace Lumetto.Yiro;

/// <summary>Calls in step with a sound that plays, at each beat or bar. It goes with its sound.</summary>
public class AudioTempo : Component
{
    public enum TriggerMode { EveryBeat = 0, EveryBar = 1 }

    /// <summary>Seconds by which the event of a beat comes late.</summary>
    const float Lateness = 0.06f;

    float _triggerTime;
    int _lastBeat, _meterType = 4;

    /// <summary>Gets the number of the beat or bar, from 0 on.</summary>
    public event Action<int>? OnTempo;

    public AudioData? CurrentData { get; private set; }
    public bool Disposed { get; private set; }

    public void SetData(AudioData? ad, float bpm, int meterType = 4, TriggerMode triggerMode = TriggerMode.EveryBar)
    {
        if (Disposed) return;
        (CurrentData, _meterType) = (ad, meterType);
        _triggerTime = 60 / bpm * (triggerMode == TriggerMode.EveryBar ? meterType : 1);
        SyncTime(0).SyncTempo();
    }

    /// <summary>Counts on from a time of the sound, in seconds.</summary>
    /// <param name="offset">Tells the beat at that time too.</param>
    public AudioTempo SyncTime(float t, bool offset = true)
    {
        _lastBeat = BeatAt(t) - (offset ? 1 : 0);
        return this;
    }

    /// <summary>Counts on from where the sound is, or from a time in seconds.</summary>
    public AudioTempo SyncTempo(float time = -1) => Tell(audio => SyncTime(time == -1 ? audio.Source!.Position : time));

    /// <summary>Lets the sound go on just before a beat or bar.</summary>
    public void GoTo(int num, TriggerMode mode) => Tell(audio =>
    {
        float time = _triggerTime * num * (mode == TriggerMode.EveryBar ? _meterType : 1);
        audio.Source!.Position = time - 0.01f;
        SyncTime(time);
    });

    public AudioTempo Pause(bool immediate = false) => Tell(audio => audio.Pause(immediate));
    public AudioTempo UnPause() => Tell(static audio => audio.UnPause()).SyncTempo();
    public AudioTempo Restart(float delay = 0) => Tell(audio => audio.ReStart(delay)).SyncTempo();
    public AudioTempo Play(float delay = 0) => Tell(audio => audio.Play(delay)).SyncTempo();
    public AudioTempo Stop(bool force = false) => Tell(audio => audio.Stop(force));

    public AudioTempo Dispose()
    {
        if (Disposed) return this;
        Disposed = true;
        CurrentData?.DisposeAudio();
        if (!IsDestroyed) Object.Destroy();
        return this;
    }

    protected override void OnDestroyed() => Disposed = true;

    protected override void OnFrame()
    {
        if (CurrentData is not { Disposed: false, IsEmpty: false } audio)
        {
            Dispose();
            return;
        }
        if (!audio.IsPlaying) return;
        int beat = BeatAt(audio.Source!.Position - Lateness);
        if (beat <= _lastBeat) return;
        _lastBeat = beat;
        OnTempo.Tell(beat);
    }

    /// <summary>The time of a beat belongs to that beat, also where rounding puts it a little before.</summary>
    int BeatAt(float time) => (int)MathF.Floor(time / _triggerTime + 0.001f);

    AudioTempo Tell(Action<AudioData> command)
    {
        if (!Disposed && CurrentData is { IsLoaded: true } audio) command(audio);
        return this;
    }
}
