/*
 * Starts sounds on a channel and decides which may play. The overloads by key build an
 * AudioPlayOptions, ask IsAbleToPlay and fetch the clip from the channel's loader, at once or
 * through a callback; ready clips and prewarmed sounds skip that. Once there is a clip, Start asks
 * IsAbleToPlay again, sets up the source and adds the sound to audioDataList. That list and
 * CurrentAudio are the shared state that the next decision reads.
 */
namespace Lumetto.Yiro;

public partial class AudioChannel
{
    // ---- by key ----

    public AudioData Play(string key, bool loop = false) => Play(key, DefaultPlayMode, loop);

    public AudioData Play(string key, AudioPlayMode mode, bool loop = false) => Play(new AudioPlayOptions { Key = key, PlayMode = mode, Loop = loop });

    public AudioData Play(string key, int priority, bool loop = false) => Play(Prioritized(key, priority, loop));

    /// <summary>Gives the empty sound when this one may not start or can't be found.</summary>
    public AudioData Play(AudioPlayOptions options)
    {
        // Asked before the loader, so that a refused sound loads nothing.
        if (!IsAbleToPlay(options)) return AudioData.Empty;
        // The caller gets a sound without a source, which Start fills in when the clip arrives.
        if (AudioLoader is { IsAsyncLoader: true } slow) return PlayWhenLoaded(slow, options, null);
        if (AudioLoader?.Load(options.Key) is { } clip && clip != null) return Start(clip, options, null);
        AudioMaster.LogMissing(options.Key);
        return AudioData.Empty;
    }

    // ---- by key, with the sound handed over once it has started or was refused ----

    public void Play(string key, Action<AudioData>? onComplete, bool loop = false) => Play(key, DefaultPlayMode, onComplete, loop);

    public void Play(string key, AudioPlayMode mode, Action<AudioData>? onComplete, bool loop = false) =>
        Play(new AudioPlayOptions { Key = key, PlayMode = mode, Loop = loop }, onComplete);

    public void Play(AudioPlayOptions options, Action<AudioData>? onComplete)
    {
        // A refused sound takes the other branch even with a slow loader: Play refuses it again,
        // and onComplete gets AudioData.Empty at once.
        if (AudioLoader is { IsAsyncLoader: true } slow && IsAbleToPlay(options)) PlayWhenLoaded(slow, options, onComplete);
        else
        {
            var audio = Play(options);
            onComplete?.Invoke(audio);
        }
    }

    // ---- clips ----

    /// <summary>Its key is the clip's name. One without a name gets a key of its own, because a sound without a key can't be stopped.</summary>
    public AudioData Play(AudioClip clip, AudioPlayOptions options) =>
        Start(clip, options with { Key = string.IsNullOrEmpty(clip.Name) ? $"#{clip.Id}" : clip.Name }, null);

    public AudioData Play(AudioPreWarmData? preWarmData, bool loop = false) => Play(preWarmData, DefaultPlayMode, loop);

    public AudioData Play(AudioPreWarmData? preWarmData, AudioPlayMode mode, bool loop = false) =>
        Play(preWarmData, new AudioPlayOptions { Key = preWarmData?.Key, PlayMode = mode, Loop = loop });

    public AudioData Play(AudioPreWarmData? preWarmData, int priority, bool loop = false) =>
        Play(preWarmData, Prioritized(preWarmData?.Key, priority, loop));

    /// <summary>
    /// Start tests options.Key, so a caller of this overload has to set it; the shorter ones take
    /// it from the prewarmed sound. If Start refuses, it disposes the prepared sound.
    /// </summary>
    public AudioData Play(AudioPreWarmData? preWarmData, AudioPlayOptions options) =>
        preWarmData is { IsEmpty: false } ready ? Start(ready.Clip!, options, ready.CreateAudioData(this, options.Priority)) : AudioData.Empty;

    // ---- who may play ----

    /// <summary>Whether something plays that a new sound has to reckon with. A sound that has ended doesn't count.</summary>
    public bool IsCurrentAudioValid() => CurrentAudio is { IsEmpty: false, HasEnded: false } current && current.Source != null;

    /// <summary>Decides by the play mode. Where only so many of a key may play, this ends the oldest.</summary>
    public bool IsAbleToPlay(AudioPlayOptions options) => options.PlayMode switch
    {
        AudioPlayMode.IgnoreFromAny => !IsCurrentAudioValid(),
        AudioPlayMode.IgnoreFromSameKey => !IsCurrentAudioValid() || CurrentAudio!.Key != options.Key,
        AudioPlayMode.Interrupt => true,
        AudioPlayMode.Priority => !IsCurrentAudioValid() || options.Priority < CurrentAudio!.Priority,
        AudioPlayMode.Multiple => HasRoomFor(options),
        AudioPlayMode.MultipleIgnoreSameKey => CountPlaying(options.Key) == 0,
        _ => false,
    };

    /// <summary>
    /// This can end a sound, so ask IsAbleToPlay only when about to play. With 3 allowed and 3
    /// playing, StopOldest ends one; the second test in Start then counts 2 and ends no other.
    /// </summary>
    bool HasRoomFor(in AudioPlayOptions options)
    {
        // A limit of zero or less means no limit.
        if (options.MaxNumAllowed <= 0 || CountPlaying(options.Key) < options.MaxNumAllowed) return true;
        if (options.MaxNumPlayStrategy == AudioMaxNumPlayStrategy.PreventNewest) return false;
        // A lambda can't capture an in parameter, hence the copy.
        string? key = options.Key;
        // Start appends, so the first match is the oldest. There is one, because the count has
        // reached a limit above zero.
        audioDataList.Find(audio => audio.Key == key && !audio.HasEnded)!.DisposeAudio();
        return true;
    }

    /// <summary>
    /// A sound with AutoDispose off stays in the list after its end, so HasEnded has to be checked.
    /// One that still waits for its clip isn't in the list and doesn't count.
    /// </summary>
    int CountPlaying(string? key)
    {
        int count = 0;
        foreach (var audio in audioDataList)
            if (audio.Key == key && !audio.HasEnded) count++;
        return count;
    }

    // ---- the start ----

    AudioData PlayWhenLoaded(IAudioLoader slow, AudioPlayOptions options, Action<AudioData>? onComplete)
    {
        var pending = new AudioData(options.Key, this, null, options.Priority);
        // The caller may dispose the pending sound while the clip loads; then the clip isn't
        // started. Disposing clears pending.Key, so the callback reads options.Key.
        slow.Load(options.Key, clip =>
        {
            if (clip == null)
            {
                AudioMaster.LogMissing(options.Key);
                pending.DisposeAudio();
            }
            else if (!pending.Disposed) Start(clip, options, pending);
            // Called on success and failure alike. After a missing clip or a refusal the sound is
            // already disposed.
            onComplete?.Invoke(pending);
        });
        return pending;
    }

    /// <param name="prepared">A sound that waited for its clip, or one with a source of its own.</param>
    AudioData Start(AudioClip clip, in AudioPlayOptions options, AudioData? prepared)
    {
        // Another sound may have started while the clip loaded, and clips and prewarmed sounds
        // arrive here untested.
        if (!IsAbleToPlay(options))
        {
            prepared?.DisposeAudio();
            return AudioData.Empty;
        }
        bool isAlone = options.PlayMode is not (AudioPlayMode.Multiple or AudioPlayMode.MultipleIgnoreSameKey);
        // Sounds of the two Multiple modes never become CurrentAudio, so they play on here. The
        // one that gives way doesn't raise Complete.
        if (isAlone) CurrentAudio?.DisposeAudio();

        var source = prepared?.Source;
        if (source == null) source = AudioMaster.GetAudioSource();
        // Has to be set before AudioData loads the source, because Length is read from the clip
        // then.
        source.Clip = clip;
        source.Loop = options.Loop;
        if (options.SpatialSettings.SpatialBlend > 0) options.SpatialSettings.ApplyTo(source);
        source.Volume = Volume;
        source.Mute = Mute;

        var audio = prepared ?? new AudioData(options.Key, this, source, options.Priority);
        if (prepared is not null) audio.Load(source);
        if (isAlone) CurrentAudio = audio;
        // Listed before Begin, which runs a first update: if that ends the sound, DisposeAudio
        // must find it here and in CurrentAudio to remove it.
        audioDataList.Add(audio);
        audio.Monitor!.Begin(audio, options, IsPaused);
        // The line is looked up by the last part of the key in lower case: "Voice/Hello" gives
        // "hello".
        if (AudioMaster.DisplaysSubtitles) Subtitles.Instance.ShowAudioSubtitles(Path.GetFileName(options.Key ?? "").ToLowerInvariant());
        AudioMaster.Relate(this, audio);
        return audio;
    }

    /// <summary>
    /// Replaces the channel's DefaultPlayMode. Against a current sound of priority 2, a new one of
    /// 1 starts, while another 2 is refused.
    /// </summary>
    static AudioPlayOptions Prioritized(string? key, int priority, bool loop) =>
        new() { Key = key, PlayMode = AudioPlayMode.Priority, Priority = priority, Loop = loop };
}
