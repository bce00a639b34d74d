/*
 * Loads all entries of playOptions through the channel's loader, then chains them: PlayNext starts
 * a sound and subscribes itself to its Complete, which brings the following one. SetData has to be
 * called before the component starts, because Begin reads the channel and the list then. nextIndex
 * is the entry to play after the current one, and StopSequence steers the chain by moving it.
 */
namespace Lumetto.Yiro;

/// <summary>Loads a list of sounds, then plays one after the other without a gap. What can't be loaded is passed over.</summary>
public class AudioSequence : Component
{
    public enum StopStrategy
    {
        /// <summary>The current sound may fade out.</summary>
        Normal = 0,
        StopImmeditate = 1,
        /// <summary>Cuts to the last sound.</summary>
        PlayLastSound = 2,
    }

    readonly List<AudioPreWarmData> preWarmDataList = [];
    AudioChannel channel = null!;
    IReadOnlyList<AudioPlayOptions> playOptions = [];
    int nextIndex;

    public AudioData? CurrentAudio { get; private set; }

    /// <summary>It is destroyed after its last sound.</summary>
    public bool AutoDispose { get; set; }
    public bool Disposed { get; private set; }

    /// <summary>
    /// The count is compared too: before Begin has run, preWarmDataList is empty, and Exists alone
    /// would report that nothing is loading.
    /// </summary>
    bool IsLoading => preWarmDataList.Count < playOptions.Count || preWarmDataList.Exists(static data => data.IsLoading);

    public AudioSequence SetData(AudioChannel channel, IReadOnlyList<AudioPlayOptions> playOptions)
    {
        if (!Disposed)
        {
            this.channel = channel;
            this.playOptions = playOptions;
        }
        return this;
    }

    public AudioSequence PauseCurrent(bool immediate = false) => Tell(audio => audio.Pause(immediate));
    public AudioSequence UnPauseCurrent() => Tell(static audio => audio.UnPause());
    public AudioSequence RestartCurrent(float delay = 0) => Tell(audio => audio.ReStart(delay));
    public AudioSequence PlayCurrent(float delay = 0) => Tell(audio => audio.Play(delay));

    /// <summary>Goes on to the next sound.</summary>
    public AudioSequence StopCurrent(bool force) => Tell(audio => audio.Stop(force));

    public AudioSequence RestartSequence()
    {
        if (Disposed || IsLoading) return this;
        CurrentAudio?.DisposeAudio();
        nextIndex = 0;
        PlayNext();
        return this;
    }

    public AudioSequence StopSequence(StopStrategy strategy)
    {
        if (Disposed) return this;
        // With five sounds and the second playing, nextIndex is 2. PlayLastSound moves it to 4 and
        // forces the current sound to end; the other strategies move it to 5, where PlayNext finds
        // nothing left. If the last sound already plays, it isn't played again. A call during
        // loading counts as well, since Begin starts from the moved index.
        bool keepLast = strategy == StopStrategy.PlayLastSound && nextIndex < playOptions.Count;
        nextIndex = keepLast ? playOptions.Count - 1 : playOptions.Count;
        return StopCurrent(keepLast || strategy == StopStrategy.StopImmeditate);
    }

    public void Dispose()
    {
        if (Disposed) return;
        // Set before the sound is disposed, so that a PlayNext called from there starts nothing.
        Disposed = true;
        CurrentAudio?.DisposeAudio();
        foreach (var data in preWarmDataList) data.Unload();
        if (!IsDestroyed) Object.Destroy();
    }

    protected override void OnStarted() => StartRoutine(Begin());
    protected override void OnDestroyed() => Disposed = true;

    IEnumerator Begin()
    {
        foreach (var options in playOptions) preWarmDataList.Add(AudioMaster.LoadAudio(options.Key ?? "", channel.AudioLoader));
        while (IsLoading) yield return null;
        PlayNext();
    }

    /// <summary>
    /// Called by Begin, RestartSequence and the Complete of the sound before. A sound at 9.8 of 10
    /// seconds with pitch 2 has 0.1 seconds left, which is added to the next delay so that the two
    /// don't overlap.
    /// </summary>
    void PlayNext()
    {
        // A sound that is about to end is still heard for a moment.
        float rest = CurrentAudio is { IsPlaying: true, Source: { Pitch: > 0 } source } ? (source.Clip!.Length - source.Position) / source.Pitch : 0;
        while (!Disposed && nextIndex < playOptions.Count)
        {
            var options = playOptions[nextIndex];
            var data = preWarmDataList[nextIndex++];
            if (data.IsEmpty) YLog.Error("无法加载及播放:", options.Key);
            var audio = channel.Play(data, options with { PlayMode = AudioPlayMode.Multiple, Delay = options.Delay + rest });
            if (audio.IsEmpty) continue;
            CurrentAudio = audio;
            audio.Complete += PlayNext;
            return;
        }
        if (AutoDispose) Dispose();
    }

    AudioSequence Tell(Action<AudioData> command)
    {
        if (!Disposed && CurrentAudio is { Disposed: false } audio) command(audio);
        return this;
    }
}
