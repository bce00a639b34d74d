namespace Lumetto.Zorbly.LittleGame;

/// <summary>
/// Plays the sounds of a small game by the members of its enumerations. The name of the enumeration says whether it is
/// about voices, effects or music.
/// </summary>
public partial class SoundManager : SoundList<SoundManager, Sound>
{
    /// <summary>The kinds, by whose names playing sounds are marked.</summary>
    public enum SoundID { 背景音乐, 人声, 音效 }

    const string voices = "VoiceType", effects = "SoundType";

    public SoundConfig? _soundConfig;
    public float _bgSoundVolume = 0.6f;

    /// <summary>Made without any clips if the scene has none.</summary>
    public static SoundManager Instance => main != null ? main : new SceneObject("声音管理").Add<SoundManager>();

    // ---- play; null when nothing has started ----

    /// <param name="type">A member of the game's enumeration of voices.</param>
    /// <param name="isRepeatType">Off: other voices end first.</param>
    /// <param name="isRepeatSame">Off: not while it plays already.</param>
    public Sound? PlayVoice(Enum type, bool isRepeatType = false, bool isRepeatSame = true)
    {
        if (type.GetType().Name != voices) Log.Error("播放类型不对，应用VoiceType！");
        return Play(_voiceDictionary, type, SoundID.人声, isRepeatType, isRepeatSame);
    }

    public Sound? PlaySound(Enum type, bool isRepeatType = true, bool isRepeatSame = true)
    {
        if (type.GetType().Name != effects) Log.Error("播放类型不对，应用SoundType！");
        return Play(_soundDictionary, type, SoundID.音效, isRepeatType, isRepeatSame);
    }

    /// <summary>Again and again, instead of the music before.</summary>
    public Sound? PlayMusic(Enum type)
    {
        if (type.GetType().Name is voices or effects) Log.Error("播放类型不对，应用MusiceType！");
        return Play(_musicDictionary, type, SoundID.背景音乐, isRepeatType: false, isRepeatSame: true)?.SetVolume(_bgSoundVolume).SetLoop();
    }

    /// <summary>Plays a built-in clip, whose path is the member's description.</summary>
    public Sound? PlayFromResource(Enum type, bool isRepeatSame = true)
    {
        string path = type.GetDescription();
        return Start(Resources.Load<AudioClip>(path), path, KindOf(type), isRepeatSame);
    }

    Sound? Play(Dictionary<string, AudioClip?> table, Enum type, SoundID kind, bool isRepeatType, bool isRepeatSame)
    {
        string name = NameOf(type);
        if (!isRepeatType) DestroyAllSound(kind);
        return name == "" ? null : Start(table[name], name, kind, isRepeatSame);
    }

    Sound? Start(AudioClip? clip, string name, SoundID kind, bool isRepeatSame) =>
        isRepeatSame || !IsPlaying(name) ? Start(clip, name, isScaleTime: false).SetID(kind.ToString()) : null;

    // ---- ask; sounds are found by a part of their name ----

    public List<Sound> GetSounds(string soundName) => SearchSound(soundName);
    public List<Sound> GetSounds(Enum type) => SearchSound(NameOf(type));
    public Sound? GetSound(string soundName) => SearchSound(soundName).LastOrDefault();
    public Sound? GetSound(Enum type) => GetSound(NameOf(type));
    public bool IsPlaying(string soundName) => SearchSound(soundName).Count > 0;
    public bool IsPlaying(Enum type) => IsPlaying(NameOf(type));
    public List<Sound> GetSoundsById(string ID) => SearchSoundByID(ID);

    /// <summary>In seconds.</summary>
    public float GetSoundLength(Enum type) => (KindOf(type) switch
    {
        SoundID.人声 => _voiceDictionary,
        SoundID.音效 => _soundDictionary,
        _ => _musicDictionary,
    })[NameOf(type)]?.Length ?? 0;

    // ---- end ----

    /// <param name="isComplete">Calls what waits for their end.</param>
    public void DestroySound(string soundName, bool isComplete = false)
    {
        if (isComplete) DestorySound(soundName);
        else DestorySoundNoAction(soundName);
    }

    public void DestroySound(Enum type, bool isComplete = false)
    {
        if (NameOf(type) is not "" and var name) DestroySound(name, isComplete);
    }

    /// <summary>Ends the first of them only.</summary>
    public void DestroySound(string soundName, bool isDeletOnce, bool isComplete)
    {
        var sound = SearchSound(soundName)[0];
        if (isComplete) sound.Finish();
        else sound.FinishNoComplete();
    }

    public void DestroyAllSound(SoundID soundID)
    {
        foreach (var sound in SearchSoundByID(soundID.ToString())) DestroySound(sound.name, isComplete: true);
    }
    public void DestroyAllSound() => ClearSound();

    /// <summary>Empty for a number that has no member.</summary>
    static string NameOf(Enum type) => Enum.GetName(type.GetType(), type) ?? "";

    static SoundID KindOf(Enum type) => type.GetType().Name switch { voices => SoundID.人声, effects => SoundID.音效, _ => SoundID.背景音乐 };
}
