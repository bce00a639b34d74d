namespace Lumetto.Zorbly.LittleGame;

/// <summary>The clips of a small game, each under the name of a member of the game's enumerations, and its voices in other languages.</summary>
public class SoundConfig : Asset
{
    public float _bgSoundVolume = 1;
    public List<Config> _voiceList = [], _soundList = [], _musiceList = [];

    /// <summary>Tried out in development builds.</summary>
    public string _testLanguage = "";
    public List<LanguageAudioClip> _languageAudioClipList = [];

    // What the tool that writes the enumerations was told.
    public string _savePath = "", _nameSpace = "", _fileName = "";
    public bool _isResources;
    public string _voiceEnumType = "VoiceType", _soundEnumType = "SoundType", _musiceEnumType = "MusiceType";
    public int _choseLanguage;
    public List<string> _languageTypeList = ["zht", "en"];

    [Serializable]
    public sealed class Config(AudioClip? audioClip, string resourcesPath, string desc)
    {
        public AudioClip? _audioClip = audioClip;
        public string _desc = desc, _resourcesPath = resourcesPath;

        public Config() : this(null, "", "") { }
    }

    [Serializable]
    public sealed class LanguageAudioClip(string language)
    {
        public string _language = language;

        /// <summary>Each replaces the voice of the same name.</summary>
        public List<AudioClip> _audioClipList = [];

        public LanguageAudioClip() : this("") { }
    }
}
