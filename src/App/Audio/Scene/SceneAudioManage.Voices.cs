public partial class SceneAudioManage
{
    const string FurtherVoice = "临时语音播放";

    /// <summary>
    /// Holds the callbacks of the voice on the main source only. PlayVoice replaces the lot,
    /// SetOnStoped appends to it, and WatchVoice or StopVoice tells it. An appended callback
    /// therefore lasts until the next PlayVoice on that source.
    /// </summary>
    Action? onStoped;

    /// <summary>Adds to what follows the current voice.</summary>
    public Action? SetOnStoped { set => onStoped += value; }

    /// <summary>
    /// Relies on the voice and sound sources from OnCreated being the sole children at rest. A
    /// voice that speaks beside the main one is a third child, so the count stays above 2 until it
    /// is gone.
    /// </summary>
    public bool VoiceIsStop => (!voiceAudioSource.IsPlaying || voiceAudioSource.Clip == null) && Transform.ChildCount == 2;

    /// <summary>Plays nothing: voices are asked for by description, or by <see cref="PlayVoiceWait"/>.</summary>
    public void PlayVoice(string audioName, Action? stopAction = null, bool isNoStop = false) { }

    /// <param name="isNeedWait">Not while the same voice speaks.</param>
    public void PlayVoiceWait(string audioName, Action? stopAction = null, bool isNoStop = false, bool isNeedWait = false)
    {
        if (RowNamed(audioName) is null)
        {
            DebugBuild.LogError(NotFound);
            return;
        }
        // Waiting means dropping, not queueing: with isNeedWait, a request for the clip that is
        // already playing is ignored together with its stopAction.
        var clip = ClipNamed(voiceAudios, audioName);
        if (clip == null) DebugBuild.LogError(NoClip + audioName);
        else if (!isNeedWait || !voiceAudioSource.IsPlaying || voiceAudioSource.Clip?.Name != clip.Name) PlayVoice(clip, stopAction, isNoStop);
    }

    public void PlayVoiceForDescription(string description, Action? stopAction = null, bool isNoStop = false) =>
        PlayVoice(Described(voiceAudios, description), stopAction, isNoStop);

    /// <summary>Gives the voice's length in seconds.</summary>
    public float PlayVoiceFromAssetBundle(Bundle assetbundle, string description, Action? stopAction = null, bool isNoStop = false)
    {
        var clip = DescribedIn(assetbundle, description, "assetbundle里面没有该资源");
        PlayVoice(clip, stopAction, isNoStop);
        return clip == null ? 0 : clip.Length;
    }

    /// <param name="isNoStop">Speaks beside the current voice instead of taking its place.</param>
    public void PlayVoice(AudioClip? clip, Action? stopAction = null, bool isNoStop = false, float volume = 1)
    {
        // Leaves before anything is silenced, so a clip that wasn't found doesn't disturb the
        // current voice. Its stopAction isn't run either.
        if (clip == null) return;
        MakeSilence();
        if (isNoStop && voiceAudioSource.IsPlaying)
        {
            // The name is the only mark by which StopAllVoice and SetAllVoicePitch find this
            // source again.
            var further = new SceneObject(FurtherVoice, Transform);
            further.Add<AudioSource>().Play(clip);
            further.Add<EndsWithSound>();
            // This voice isn't on the source that WatchVoice looks at, so a timer of the clip's
            // length stands in for the end. onStoped stays with the main voice.
            this.InvokeWaitForSeconds(stopAction, clip.Length);
            return;
        }
        // Assigns instead of adding, so that what was to follow the replaced voice doesn't run at
        // the end of this one.
        onStoped = stopAction;
        voiceAudioSource.Volume = volume;
        voiceAudioSource.Play(clip);
    }

    /// <summary>Speaks one after the other, if all are there. Gives the length of all in seconds.</summary>
    public float PlayVoiceCombineClip(IEnumerable<string> audioNames) => PlayChain(audioNames, name =>
    {
        // Tries the text as a description first, then as a clip name. A name that only the second
        // lookup finds still leaves a log entry from the first.
        var clip = GetVoiceClip(name) ?? GetVoiceClipByName(name);
        if (clip == null) DebugBuild.Log("音频丢失：" + name);
        return clip;
    });

    public float PlayVoiceFromAssetBundleCombineClip(Bundle assetbundle, IEnumerable<string> audioNames) =>
        PlayChain(audioNames, name => DescribedIn(assetbundle, name, "assetbundle里面没有该资源"));

    /// <summary>Speaks one after the other, from a place in the list on.</summary>
    public void PlayListClipHandle(IReadOnlyList<AudioClip> audios, int index)
    {
        // Each clip's callback starts the next; an index equal to the count ends the chain, as
        // does an empty list. A null clip would end it early, because PlayVoice then keeps no
        // callback.
        if (index < audios.Count) PlayVoice(audios[index], () => PlayListClipHandle(audios, index + 1));
    }

    public void StopVoice(bool needCallback = false)
    {
        if (!voiceAudioSource.IsPlaying) return;
        // WatchVoice skips a source without a clip, so it won't tell the callbacks a second time,
        // or at all when needCallback is false.
        voiceAudioSource.Clip = null;
        if (needCallback) onStoped.Tell();
    }

    public void StopAllVoice(bool needCallback = false)
    {
        DebugBuild.LogError("-----------停止所有人声语音---------");
        // Goes before StopVoice, whose callbacks may start new voices that must not be destroyed
        // here.
        DestroyChildren(static name => name == FurtherVoice);
        StopVoice(needCallback);
    }

    public void SetAllVoicePitch(float value)
    {
        voiceAudioSource.Pitch = value;
        foreach (var child in Transform.Children)
            if (child.Object.Name == FurtherVoice && child.Get<AudioSource>() is { } source) source.Pitch = value;
    }

    public AudioClip? GetVoiceClip(string description) => VoiceOf(RowOf(description), description);
    public AudioClip? GetVoiceClipByName(string voiceName) => VoiceOf(RowNamed(voiceName), voiceName);
    /// <summary>
    /// Asks without logging, unlike GetVoiceClip, so it suits a check where absence is normal.
    /// </summary>
    public bool IsHaveVoiceDescription(string description) => RowOf(description) is { } row && ClipNamed(voiceAudios, row.audioName) is not null;

    AudioClip? VoiceOf(SceneAudioInfo? row, string asked)
    {
        if (row is null) DebugBuild.Log(NoRow + " " + asked);
        else if (ClipNamed(voiceAudios, row.audioName) is { } clip) return clip;
        else DebugBuild.LogError(NoClip + asked);
        return null;
    }

    float PlayChain(IEnumerable<string> names, Func<string, AudioClip?> find)
    {
        var clips = new List<AudioClip>();
        foreach (string name in names)
        {
            // All or nothing: one missing clip gives 0 before any is played. Clips of 2 and 3.5
            // seconds give 5.5.
            if (find(name) is not { } clip) return 0;
            clips.Add(clip);
        }
        PlayListClipHandle(clips, 0);
        return clips.Sum(static clip => clip.Length);
    }

    void WatchVoice()
    {
        // Runs each frame. A clip that is set but neither playing nor paused has come to its end.
        if (DataPrefs.pauseStatus || voiceAudioSource.Clip == null || voiceAudioSource.IsPlaying || voiceAudioSource.IsPaused) return;
        // Must come before the callbacks: they may start the next voice, as PlayListClipHandle
        // does, and clearing afterwards would remove its clip.
        voiceAudioSource.Clip = null;
        onStoped.Tell();
    }
}
