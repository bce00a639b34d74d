using X_Basic;

namespace Lumetto.Zorbly.X;

/// <summary>
/// Plays a scene's effects, voices and music by the names of their clips. What plays is found again by a part of its
/// name, or by the mark of its kind.
/// </summary>
public partial class XSoundControl : Singleton<XSoundControl>
{
    public AudioClip? _bgAudioClip;
    public float _bgSoundVolume = 0.6f, _SoundVolume = 0.4f, _VoiceVolume = 0.7f;
    public List<AudioClip> _soundList = [], _voiceList = [];

    readonly Dictionary<string, AudioClip> _soundDictionary = [], _voiceDictionary = [];

    static XSoundManager Player => XSoundManager.Main;

    /// <summary>The mark of a kind; empty for none.</summary>
    public static string GetEnumDescription(SoundType type) => Enum.IsDefined(type) ? type.GetDescription() : "";

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var clip in _soundList) _soundDictionary.Add(clip.Name, clip);
        foreach (var clip in _voiceList) _voiceDictionary.Add(clip.Name, clip);
    }

    // ---- play; null when nothing has started ----

    /// <param name="soundName">Of an effect.</param>
    /// <param name="sound_volume">0 for the usual one.</param>
    /// <param name="isRepeat">Also while it plays already.</param>
    /// <param name="isDieJia">Ends the other effects.</param>
    public XSound? PlaySound(string? soundName, float sound_volume = 0, bool isRepeat = true, bool isDieJia = false)
    {
        if (isDieJia) DestroyAllSound(SoundType.音效);
        if (string.IsNullOrEmpty(soundName)) return null;
        return Start(_soundDictionary[soundName], soundName, isRepeat, SoundType.音效)?.SetVolume(sound_volume == 0 ? _SoundVolume : sound_volume);
    }

    /// <param name="soundName">Empty for that of the clip.</param>
    public XSound? PlayVoice(AudioClip? clip, string? soundName = "", bool isRepeat = true) => Start(clip, soundName, isRepeat, SoundType.人声);

    /// <param name="player_name">For callers.</param>
    /// <param name="voice_volume">0 for the usual one.</param>
    public XSound? PlayVoice(string? soundName, string player_name, float voice_volume = 0)
    {
        if (string.IsNullOrEmpty(soundName)) return null;
        var clip = _voiceDictionary[soundName];
        if (clip != null) return PlayVoice(clip, soundName)?.SetVolume(voice_volume == 0 ? _VoiceVolume : voice_volume);
        DebugBuild.Log("空clip" + soundName);
        return null;
    }

    public XSound? Play(VoiceType type, bool isRepeat = true)
    {
        DestroyAllSound(SoundType.音效);
        return Start(_voiceDictionary[type.GetDescription()], type.GetDescription(), isRepeat, SoundType.音效);
    }

    /// <summary>Marked as a voice, so that it goes on when effects are ended.</summary>
    public XSound? Play(ActionType type, bool isRepeat = true) => Start(_soundDictionary[type.GetDescription()], type.GetDescription(), isRepeat, SoundType.人声);

    static XSound? Start(AudioClip? clip, string? name, bool isRepeat, SoundType type)
    {
        if (clip == null) return null;
        if (string.IsNullOrEmpty(name)) name = clip.Name;
        return isRepeat || !IsPlayingNow(name) ? Player.PlaySound(clip, name)?.SetID(GetEnumDescription(type)) : null;
    }

    // ---- end ----

    /// <param name="isComplete">Calls what waits for their end.</param>
    public void DestroySound(string soundName, bool isComplete = false)
    {
        if (isComplete) Player.DestorySound(soundName);
        else Player.DestorySoundNoAction(soundName);
    }
    public void DestroySound(VoiceType type, bool isComplete = false) => DestroySound(type.GetDescription(), isComplete);
    public void DestroySound(ActionType type, bool isComplete = false) => DestroySound(type.GetDescription(), isComplete);

    public void DestroyAllSound(SoundType type)
    {
        foreach (var sound in GetSoundsById(GetEnumDescription(type)))
        {
            Log.Info(sound.name == "" ? "bbbbbb" : "sound.name:" + sound.name);
            sound.FinishNoComplete();
        }
    }
    public void DestroyAllSound() => Player.ClearSound();

    /// <summary>Was never built.</summary>
    public void DestoryVoice(string player_name) { }

    // ---- ask ----

    public bool IsPlaying(string soundName) => IsPlayingNow(soundName);
    public bool IsPlaying(VoiceType type) => IsPlayingNow(type.GetDescription());
    public bool IsPlaying(ActionType type) => IsPlayingNow(type.GetDescription());

    public XSound? GetSound(VoiceType type) => GetSounds(type).LastOrDefault();
    public XSound? GetSound(ActionType type) => GetSounds(type).LastOrDefault();
    public List<XSound> GetSounds(VoiceType type) => Player.SearchSound(type.GetDescription());
    public List<XSound> GetSounds(ActionType type) => Player.SearchSound(type.GetDescription());
    public List<XSound> GetSoundsById(string id) => Player.SearchSoundByID(id);

    /// <summary>In seconds.</summary>
    public float GetSoundLength(VoiceType type) => _voiceDictionary[type.GetDescription()].Length;
    public float GetSoundLength(ActionType type) => _soundDictionary[type.GetDescription()].Length;

    static bool IsPlayingNow(string name) => Player.SearchSound(name).Count > 0;
}
