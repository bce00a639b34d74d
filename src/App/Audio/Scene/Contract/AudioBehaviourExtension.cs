using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// Sound as game code asks for it, from any component or none: short sounds, music and voices, each on a channel of its
/// own. What is given is a clip, the name of one of the scene's clips, or a key of the content catalogue. Sounds are found
/// again by the names of their clips.
/// </summary>
public static partial class AudioBehaviourExtension
{
    /// <summary>The catalogue's key of a voice: in the app's language, else in English, else in Chinese.</summary>
    public static string CheckVoiceKey(string key)
    {
        foreach (string language in (ReadOnlySpan<string>)[BasicEntryInternalExt.GetLanguage(), "en"])
            if (ContentCatalogManager.HasKey(language + "/" + key)) return language + "/" + key;
        return "zh/" + key;
    }

    public static AudioData? GetAudio(this Component? component, string key) =>
        AudioManager.Bgm.GetAudio(key) ?? AudioManager.Voice.GetAudio(key) ?? AudioManager.Sound.GetAudio(key);

    public static bool HasAudio(this Component? component, string key) => component.GetAudio(key) is not null;
    public static bool IsPlaying(this Component? component, string key) => component.GetAudio(key) is { IsPlaying: true };
    public static void DestroyAudio(this Component? component, string key) => component.GetAudio(key)?.DisposeAudio();

    public static void DestroyAllAudio(this Component? component, AudioType audioType = AudioType.Null)
    {
        foreach (var channel in Channels(audioType)) channel.Purge();
    }

    public static void PauseAllAudio(this Component? component, AudioType audioType = AudioType.Null, bool immediate = true)
    {
        foreach (var channel in ChannelsToChange(audioType)) channel.Pause(immediate);
    }

    public static void UnPauseAllAudio(this Component? component, AudioType audioType = AudioType.Null)
    {
        foreach (var channel in Channels(audioType)) channel.UnPause();
    }

    public static void SetAudioChannelVolume(this Component? component, AudioType audioType = AudioType.Null, float volume = 1)
    {
        foreach (var channel in ChannelsToChange(audioType)) channel.Volume = volume;
    }

    public static void SetAudioChannelMute(this Component? component, AudioType audioType = AudioType.Null, bool mute = true)
    {
        foreach (var channel in ChannelsToChange(audioType)) channel.Mute = mute;
    }

    /// <summary>For changes that the manager undoes when the scene ends. It is made here if need be.</summary>
    static AudioChannel[] ChannelsToChange(AudioType type)
    {
        _ = AudioManager.Ins;
        return Channels(type);
    }

    static AudioChannel[] Channels(AudioType type) => type switch
    {
        AudioType.Null => [AudioManager.Bgm, AudioManager.Voice, AudioManager.Sound],
        AudioType.Bgm => [AudioManager.Bgm],
        AudioType.Sound => [AudioManager.Sound],
        AudioType.Voice => [AudioManager.Voice],
        _ => [],
    };

    static AudioPlayOptions Options(AudioPlayMode mode, bool loop = false) => new() { PlayMode = mode, Loop = loop };

    /// <summary>Without a clip there is nothing to play.</summary>
    static AudioData Play(AudioChannel channel, AudioClip? clip, AudioPlayOptions options) => clip == null ? AudioData.Empty : channel.Play(clip, options);

    static async Task<AudioClip> LoadAsync(string key)
    {
        var load = ContentCatalogManager.LoadAssetAsync<AudioClip>(key);
        await load;
        return load.Result ?? throw new FileNotFoundException("There is no sound " + key);
    }

    /// <summary>Plays once the clip is there, if it comes.</summary>
    static void WhenLoaded(string key, Action<AudioClip> play)
    {
        var load = ContentCatalogManager.LoadAssetAsync<AudioClip>(key);
        load.Completed += _ =>
        {
            if (load.Result is { } clip) play(clip);
        };
    }

    static AudioClip? LoadSync(string key) => ContentCatalogManager.LoadAssetSync<AudioClip>(key).Result;
    static AudioClip? SceneClip(string audioName) => SceneAudioManager.Ins.GetAudioClip(audioName);
}
