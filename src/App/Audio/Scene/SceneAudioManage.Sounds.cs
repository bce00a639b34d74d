/*
 * Plays a scene's sound effects on one main source and, while that is busy, on temporary child
 * objects with a source each. A sound is given as a clip, by its name or by its description.
 * Requests pass through PlaySound, which may silence everything first, to PlayBeside, which picks
 * the source; PlaySoundCoroutine goes to PlayBeside directly. Temporary objects are found again by
 * their names, for stopping and for volume changes, and EndsWithSound removes them when their
 * sound is over.
 */
using Lumetto.Framework.ExtensionMethods;

public partial class SceneAudioManage
{
    /// <summary>
    /// Part of each temporary object's name, followed by "-" and the clip's name. Stopping and
    /// SoundSources tell these children from others by it.
    /// </summary>
    const string FurtherSound = "临时音效播放";

    /// <param name="isNeedWait">Lets the same sound play on instead of starting it again.</param>
    public AudioClip? PlaySound(string audioName, bool isNeedWait, bool loop = false, float pitch = 1, float volume = 1)
    {
        var clip = SoundToPlay(audioName);
        PlaySound(clip, isNeedWait, loop, pitch, volume);
        return clip;
    }

    /// <summary>The same beside all other sounds, even where they exclude each other.</summary>
    public AudioClip? PlaySoundCoroutine(string audioName, bool isNeedWait, bool loop = false, float pitch = 1, float volume = 1)
    {
        var clip = SoundToPlay(audioName);
        if (clip != null) PlayBeside(clip, isNeedWait, loop, pitch, volume);
        return clip;
    }

    public void PlaySoundForDescription(string description, bool isNeedWait, bool loop = false, float pitch = 1, float volume = 1) =>
        PlaySound(Described(soundAudios, description), isNeedWait, loop, pitch, volume);

    /// <summary>Gives the sound's length in seconds.</summary>
    public float PlaySoundForAssetbundle(Bundle assetbundle, string description, bool isNeedWait, bool loop = false, float pitch = 1, float volume = 1)
    {
        var clip = DescribedIn(assetbundle, description, NoClip + description);
        PlaySound(clip, isNeedWait, loop, pitch, volume);
        // The clip's own length, whatever the pitch: 3 seconds at pitch 2 still give 3. Without a
        // clip it is 0.
        return clip == null ? 0 : clip.Length;
    }

    public void PlaySound(AudioClip? clip, bool isNeedWait, bool loop = false, float pitch = 1, float volume = 1)
    {
        // Checked before MakeSilence, so that a missing clip doesn't cut off what is playing.
        if (clip == null) return;
        MakeSilence();
        PlayBeside(clip, isNeedWait, loop, pitch, volume);
    }

    public AudioClip? GetSound(string audioName)
    {
        var clip = ClipNamed(soundAudios, audioName);
        if (clip == null) DebugBuild.LogError(NoClip + audioName);
        return clip;
    }

    public AudioClip? GetSoundClip(string description)
    {
        if (RowOf(description) is { } row) return ClipNamed(soundAudios, row.audioName);
        DebugBuild.LogError(NoRow + " " + description);
        return null;
    }

    /// <summary>Empty when only the clip is missing.</summary>
    public string? GetSoundClipName(string description)
    {
        if (RowOf(description) is { } row) return ClipNamed(soundAudios, row.audioName)?.Name ?? "";
        DebugBuild.LogError(NoRow + " " + description);
        return null;
    }

    /// <summary>Stops the main sound; those beside it play on.</summary>
    public void StopSound()
    {
        soundAudioSource.Stop();
        soundAudioSource.SetData(AudioSourceExtension.StopMark, true);
    }

    public void StopSound(string clipName)
    {
        // The main source needs the exact name, and then children are left alone. Otherwise each
        // temporary object whose name contains clipName goes.
        if (soundAudioSource.Clip is { } clip && clip.Name == clipName) StopSound();
        else DestroyChildren(name => name.Contains(FurtherSound) && name.Contains(clipName));
    }

    public void StopAllSound()
    {
        StopSound();
        DestroyChildren(static name => name.Contains(FurtherSound));
    }

    /// <summary>Gives all other sounds a volume until one has played through; then <paramref name="backAction"/> follows.</summary>
    public void SetOtherSoundVolume(string nowPlayAudioName, float volume = 0, Action? backAction = null)
    {
        // An unknown name changes no volume, and backAction isn't called.
        if (ClipNamed(soundAudios, nowPlayAudioName) is null)
        {
            DebugBuild.Log("---------SetOtherSoundVolume----当前播放的音效为null------");
            return;
        }
        foreach (var source in SoundSources())
        {
            if (source.Clip is not { } clip) continue;
            if (clip.Name != nowPlayAudioName) source.Volume = volume;
            else this.InvokeWaitForSeconds(Restore, clip.Length);
        }

        void Restore()
        {
            // The sources are gathered afresh, since temporary ones may have come or gone during
            // the wait. Volumes return to 1, not to what they were before.
            foreach (var source in SoundSources())
                if (source.Clip is { } clip && clip.Name != nowPlayAudioName) source.Volume = 1;
            backAction?.Invoke();
        }
    }

    AudioClip? SoundToPlay(string audioName)
    {
        var clip = GetSound(audioName);
        // A missing table row is only logged; the clip plays all the same.
        if (clip != null && RowNamed(audioName) is null) DebugBuild.LogError(NoRow + audioName);
        return clip;
    }

    /// <summary>The main one first, then those beside it.</summary>
    IEnumerable<AudioSource> SoundSources() => Transform.Children.Where(static child => child.Object.Name.Contains(FurtherSound))
        .Select(static child => child.Get<AudioSource>()).OfType<AudioSource>().Prepend(soundAudioSource);

    void MakeSilence()
    {
        // When canPlaySound is false, voices and sounds all stop before the new one, which then
        // finds the main source idle.
        if (canPlaySound) return;
        StopAllVoice();
        StopAllSound();
    }

    void PlayBeside(AudioClip clip, bool isNeedWait, bool loop, float pitch, float volume)
    {
        if (loop) soundAudioSource.SetData(AudioSourceExtension.StopMark, false);
        if (!soundAudioSource.IsPlaying)
        {
            Start(soundAudioSource);
            return;
        }
        // While the main source plays "a", a request for "b" makes a new child. A second "b" finds
        // that child, and another "a" matches the main source; both then depend on isNeedWait.
        var beside = Transform.Children.FirstOrDefault(child => child.Object.Name.Contains(clip.Name))?.Get<AudioSource>();
        if (beside is null && soundAudioSource.Clip?.Name != clip.Name)
        {
            var further = new SceneObject(FurtherSound + "-" + clip.Name, Transform);
            Start(further.Add<AudioSource>());
            // Added after the start, because it destroys the object as soon as it sees a source
            // neither playing nor paused.
            further.Add<EndsWithSound>();
        }
        else if (!isNeedWait)
        {
            // Starts the same clip over with the loop, pitch and volume it already had; those of
            // this call aren't applied.
            var playing = beside ?? soundAudioSource;
            playing.Play(playing.Clip);
        }

        void Start(AudioSource source)
        {
            source.Loop = loop;
            source.Pitch = pitch;
            source.Volume = volume;
            source.Play(clip);
        }
    }
}
