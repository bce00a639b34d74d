/*
 * Fills the three tables from name to clip once, on creation, then swaps voices for those of the
 * current language. The play methods look clips up here by enumeration member name, so each
 * description in the config has to equal one.
 */
namespace Lumetto.Zorbly.LittleGame;

// The clips, and the voices in the child's language.
public partial class SoundManager
{
    const string chinese = "zh", traditional = "zht", english = "en";

    readonly Dictionary<string, AudioClip?> _voiceDictionary = [], _soundDictionary = [], _musicDictionary = [];

    protected override void OnCreated()
    {
        main = this;
        // An instance made on demand has no config and keeps empty tables and the default volume.
        if (_soundConfig == null) return;
        _bgSoundVolume = _soundConfig._bgSoundVolume;
        // Add throws if two voices share a description.
        foreach (var voice in _soundConfig._voiceList) _voiceDictionary.Add(voice._desc, voice._audioClip);
        foreach (var sound in _soundConfig._soundList) _soundDictionary.Add(sound._desc, sound._audioClip);
        foreach (var music in _soundConfig._musiceList) _musicDictionary.Add(music._desc, music._audioClip);
        Log.Warning("接入露美多框架，这里需给语言赋值，得到当前手机语言");
        if (SystemData.IsDebugBuild && _soundConfig._testLanguage != "") SystemData.LANGUAGE = _soundConfig._testLanguage;
        if (SystemData.LANGUAGE != chinese) Translate(_soundConfig._languageAudioClipList, SystemData.LANGUAGE);
        Log.Info("当前语言:" + SystemData.LANGUAGE);
    }

    protected override void OnDestroyed()
    {
        ClearSound();
        if (ReferenceEquals(main, this)) main = null;
    }

    /// <summary>Languages without voices of their own get the English ones; children who read traditional characters the Chinese.</summary>
    void Translate(List<SoundConfig.LanguageAudioClip> languages, string language)
    {
        var voices = languages.Find(one => one._language == language);
        // With no entry for "fr" the "en" voices are taken; "zht" without one keeps the Chinese.
        if (voices is null && language != traditional) voices = languages.Find(static one => one._language == english);
        if (voices is null) return;
        if (language != traditional && voices._audioClipList.Count != _voiceDictionary.Count) Log.Error("替换的人声和中文的人声个数不对等，请检查！！！");
        // Matches by the clip's own name, not the table's key, which stays; a clip without a match
        // is skipped.
        foreach (var clip in voices._audioClipList)
            if (_voiceDictionary.FirstOrDefault(voice => voice.Value?.Name == clip.Name).Key is { } key) _voiceDictionary[key] = clip;
    }
}
