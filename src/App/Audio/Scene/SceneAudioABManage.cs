using Lumetto.Yiro;

/// <summary>Plays voices, music and sounds by key, on three channels that outlive it. The one made at home lasts for the whole run.</summary>
public class SceneAudioABManage : Lumetto.Zorbly.Singleton<SceneAudioABManage>
{
    public enum SoundID
    {
        /// <summary>All of them.</summary>
        Null = 0,
        背景音乐 = 1,
        人声 = 2,
        音效 = 3,
    }

    /// <summary>The instance created last.</summary>
    public static SceneAudioABManage? _instance;

    /// <summary>Begins the names of the channels.</summary>
    public string GameName = "";

    // Set from the first instance on.
    public static AudioChannel AudioChannelPlayVoice { get; private set; } = null!;
    public static AudioChannel AudioChannelPlayMusic { get; private set; } = null!;
    public static AudioChannel AudioChannelPlaySound { get; private set; } = null!;

    public AudioData PlaySound(string path, AudioPlayMode audioPlayMode = AudioPlayMode.Multiple)
    {
        var audio = AudioChannelPlaySound.Play(path, audioPlayMode);
        audio.Volume = 1;
        return audio;
    }

    public AudioData PlayMusic(string path, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = true) =>
        AudioChannelPlayMusic.Play(path, audioPlayMode, loop);

    /// <param name="stopAction">Follows after the voice's length, or at once when there is none to be heard.</param>
    /// <param name="audioPlayMode">By default it cuts in.</param>
    public AudioData PlayVoice(string path, Action? stopAction = null, AudioPlayMode audioPlayMode = AudioPlayMode.Interrupt)
    {
        var audio = AudioChannelPlayVoice.Play(path, audioPlayMode);
        if (audio.IsEmpty)
        {
            DebugBuild.LogError("加载不到音频，直接回调");
            stopAction?.Invoke();
        }
        else this.InvokeWaitForSeconds(stopAction, audio.Length);
        return audio;
    }

    /// <summary>Repeats a piece with a rest of <paramref name="cdTime"/> seconds in between.</summary>
    public void PlayBGMForDescriptionCD(string path, float cdTime, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = false) =>
        StartRoutine(Repeat(path, cdTime, audioPlayMode, loop));

    public void PlayVoiceCombineClip(IEnumerable<string> audiosName) => AudioChannelPlayVoice.PlaySequence(audiosName);

    /// <summary>Ends the first sound of that key on each channel.</summary>
    public void DestroySound(string soundName)
    {
        foreach (var channel in Channels(SoundID.Null)) channel.GetAudio(soundName)?.DisposeAudio();
    }

    public void DestroyAllSound(SoundID soundID = SoundID.Null)
    {
        foreach (var channel in Channels(soundID)) channel.Purge();
    }

    /// <summary>Of one channel; all at once have none.</summary>
    public void SetVolume(SoundID soundID, float volume)
    {
        if (soundID != SoundID.Null && Channels(soundID) is [var channel]) channel.Volume = volume;
    }

    public AudioClip? GetVoiceClip(string description) => AudioChannelPlayVoice.AudioLoader?.Load(description);
    public AudioClip? GetSoundClip(string description) => AudioChannelPlaySound.AudioLoader?.Load(description);

    protected override void OnCreated()
    {
        _instance = this;
        AudioChannelPlayVoice ??= AudioMaster.Create(GameName + "Voice", null, AudioPlayMode.Multiple);
        AudioChannelPlayMusic ??= AudioMaster.Create(GameName + "BGM", null, AudioPlayMode.Multiple);
        AudioChannelPlaySound ??= AudioMaster.Create(GameName + "Sound", null, AudioPlayMode.Multiple);
    }

    protected override void OnDestroyed()
    {
        DestroyAllSound();
        if (ReferenceEquals(_instance, this)) _instance = null;
        base.OnDestroyed();
    }

    static AudioChannel[] Channels(SoundID id) => id switch
    {
        SoundID.Null => [AudioChannelPlayMusic, AudioChannelPlayVoice, AudioChannelPlaySound],
        SoundID.背景音乐 => [AudioChannelPlayMusic],
        SoundID.人声 => [AudioChannelPlayVoice],
        SoundID.音效 => [AudioChannelPlaySound],
        _ => [],
    };

    static IEnumerator Repeat(string path, float rest, AudioPlayMode mode, bool loop)
    {
        while (true)
        {
            yield return Wait.Seconds(AudioChannelPlayMusic.Play(path, mode, loop).Length);
            yield return Wait.Seconds(rest);
            yield return null;
        }
    }
}
