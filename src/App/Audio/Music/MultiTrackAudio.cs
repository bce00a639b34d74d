/*
 * Loads all tracks, starts them together at volume 0 and lets only the one at currentTrackIndex
 * rise. SetData has to come before the component starts, as Begin reads the channel and the list
 * then; until Begin has filled tracks, commands to them do nothing. One clock, currentFadeTime,
 * serves switching, playing, pausing and stopping, and OnFrame moves it on through Fade. Pause and
 * Stop leave their final command in fadeComplete, which runs at the end of the fade unless a new
 * fade up drops it.
 */
namespace Lumetto.Yiro;

/// <summary>Layers of one piece of music that play together to the sample. One is heard, the others wait in silence.</summary>
public class MultiTrackAudio : Component
{
    public enum PlayState { NotPlaying = 0, Playing = 1, Stopping = 2 }

    AudioChannel channel = null!;
    IList<AudioPlayOptions> playOptionsList = [];
    AudioPreWarmData[] prewarmDataList = [];
    AudioData[]? tracks;
    MultiTrackAudioOptions options = new();
    Action? fadeComplete;
    float currentFadeTime;
    int currentTrackIndex;
    /// <summary>
    /// Pause and Stop leave this at Stopping even after their fade has ended; Play and UnPause set
    /// it back to Playing. NotPlaying holds only until the tracks are loaded.
    /// </summary>
    PlayState playState;

    /// <summary>The tracks are loaded and play.</summary>
    public bool Initialized => tracks is not null;
    public bool Disposed { get; private set; }

    /// <summary>Level of the track that is heard.</summary>
    public float Volume
    {
        get => tracks is null ? 0 : tracks[currentTrackIndex].Volume;
        set
        {
            options.targetVolume = value;
            // During a fade only the target changes, and Fade works towards it from the next frame
            // on, without a jump.
            if (tracks is not null && !IsFading) tracks[currentTrackIndex].Volume = value;
        }
    }

    public bool Mute
    {
        get => tracks is [var first, ..] && first.Mute;
        set => Each(track => track.Mute = value);
    }

    bool IsFading => currentFadeTime < options.fadeDuration;

    /// <summary>Takes the fades out of the list, since the tracks rise and fall together here.</summary>
    public void SetData(AudioChannel channel, IList<AudioPlayOptions> playOptionsList, MultiTrackAudioOptions? options = null)
    {
        // Writes into the caller's own list, so that list must allow its entries to be replaced.
        for (int i = 0; i < playOptionsList.Count; i++) playOptionsList[i] = playOptionsList[i] with { FadeOptions = null };
        this.channel = channel;
        this.playOptionsList = playOptionsList;
        this.options = options ?? new();
    }

    public void SwitchTrack(int trackIndex)
    {
        // A switch before loading has ended is dropped; options.initTrackIndex then chooses the
        // first track.
        if (Disposed || tracks is null || trackIndex < 0 || trackIndex >= tracks.Length) return;
        currentTrackIndex = trackIndex;
        currentFadeTime = 0;
    }

    /// <summary>Brings all tracks to the position of the audible one.</summary>
    public MultiTrackAudio SyncTracks()
    {
        if (Disposed || tracks?[currentTrackIndex].Source is not { } heard) return this;
        float position = heard.Position;
        return Each(track =>
        {
            if (track.IsLoaded) track.Source!.Position = position;
            track.Play();
        });
    }

    /// <summary>
    /// Ignored while a stop is under way, so that the pending end command of Stop isn't replaced by
    /// a pause.
    /// </summary>
    public MultiTrackAudio Pause(bool immediate = false) =>
        playState == PlayState.Playing ? FadeDown(static track => track.Pause(immediate: true), immediate) : this;

    public MultiTrackAudio UnPause()
    {
        if (Disposed || tracks is null || playState == PlayState.Playing) return this;
        Each(static track => track.UnPause());
        return FadeUp();
    }

    /// <summary>Ends all tracks after falling silent, or at once by force. They can be played again.</summary>
    public MultiTrackAudio Stop(bool force = false) => FadeDown(static track => track.Stop(force: true), force);

    public MultiTrackAudio Restart(float delay = 0)
    {
        // Tracks that were paused or are fading down are set to the start first, and then rise
        // again through Play. Tracks in play restart at the levels they have.
        if (playState != PlayState.Playing)
        {
            Each(static track => { if (track.IsLoaded) track.Source!.Position = 0; });
            return Play(delay);
        }
        fadeComplete = null;
        return Each(track => track.ReStart(delay));
    }

    public MultiTrackAudio Play(float delay = 0)
    {
        if (Disposed || tracks is null || playState == PlayState.Playing) return this;
        Each(track => track.Play(delay));
        return FadeUp();
    }

    public void OnFadeComplete()
    {
        // Cleared before it is called, so that the command runs once even if it begins another
        // fade.
        var completed = fadeComplete;
        fadeComplete = null;
        completed?.Invoke();
    }

    public void Dispose()
    {
        if (Disposed) return;
        // Has to come before Disposed is set, because Each does nothing after that.
        Each(static track => track.DisposeAudio());
        Disposed = true;
        fadeComplete = null;
        foreach (var data in prewarmDataList) data.Unload();
        if (!IsDestroyed) Object.Destroy();
    }

    protected override void OnStarted() => StartRoutine(Begin());
    protected override void OnFrame() => Fade(Time.Delta);
    protected override void OnDestroyed() => Disposed = true;

    IEnumerator Begin()
    {
        prewarmDataList = [.. playOptionsList.Select(entry => AudioMaster.LoadAudio(entry.Key ?? "", channel.AudioLoader))];
        while (Array.Exists(prewarmDataList, static data => data.IsLoading)) yield return null;
        // The component may have been destroyed while it waited. An empty list leaves tracks null,
        // since other members read tracks[currentTrackIndex] as soon as it isn't.
        if (Disposed || prewarmDataList.Length == 0) yield break;
        tracks = [.. prewarmDataList.Select((data, i) => channel.Play(data, playOptionsList[i] with { PlayMode = AudioPlayMode.Multiple }))];
        foreach (var track in tracks)
        {
            track.Volume = 0;
            // The tracks have to outlive a stop, as Play can start them again.
            track.AutoDispose = false;
        }
        playState = PlayState.Playing;
        SwitchTrack(options.initTrackIndex);
    }

    MultiTrackAudio FadeUp()
    {
        playState = PlayState.Playing;
        currentFadeTime = 0;
        fadeComplete = null;
        Fade(Time.Delta);
        return this;
    }

    MultiTrackAudio FadeDown(Action<AudioData> end, bool immediate)
    {
        if (Disposed || tracks is null) return this;
        playState = PlayState.Stopping;
        fadeComplete = () => Each(end);
        // At once means that the clock is put at its end: IsFading is then false, and the end
        // command runs within this call.
        currentFadeTime = immediate || options.fadeDuration <= 0 ? options.fadeDuration : 0;
        if (!IsFading) OnFadeComplete();
        return this;
    }

    void Fade(float delta)
    {
        if (Disposed || tracks is null || options.fadeDuration <= 0) return;
        if (!IsFading)
        {
            Silence();
            return;
        }
        currentFadeTime += delta;
        float share = Math.Clamp(currentFadeTime / options.fadeDuration, 0, 1);
        float target = options.targetVolume;
        float level = target * EaseChoice.At(options.fadeOption, share);
        for (int i = 0; i < tracks.Length; i++)
        {
            float volume = tracks[i].Volume;
            // With a target of 0.8 and an eased share of 0.25, level is 0.2: the audible track is
            // raised to at least 0.2 and the others are lowered to at most 0.6. Max and Min keep a
            // track that is already beyond its bound where it is, so a switch in the middle of a
            // fade makes no jump. While stopping, the audible track falls with the rest.
            tracks[i].Volume = playState == PlayState.Playing && i == currentTrackIndex ? Math.Max(volume, level) : Math.Min(volume, target - level);
        }
        if (share >= 1) OnFadeComplete();
    }

    /// <summary>A new volume of the channel reaches all tracks, also the muted ones.</summary>
    void Silence()
    {
        for (int i = 0; i < tracks!.Length; i++)
            if (i != currentTrackIndex && tracks[i].Volume > 0) tracks[i].Volume = 0;
    }

    MultiTrackAudio Each(Action<AudioData> command)
    {
        if (!Disposed && tracks is not null) Array.ForEach(tracks, command);
        return this;
    }
}
