using Lumetto.Framework.ExtensionMethods;
using Lumetto.Yiro;

/// <summary>
/// Plays the voices, sounds and music that are authored on it. Game code asks for most of them by a description, which
/// the scene's audio table maps to a clip.
/// </summary>
public partial class SceneAudioManage : Component
{
    const string NoRow = "播放的在音频配置中不存在，请检查该音频是否已被遗弃：", NoClip = "音频缺失：", NotFound = "没有找到相关音频";

    /// <summary>The instance created last.</summary>
    public static SceneAudioManage? Instance;

    [NotAuthored] public List<SceneAudioInfo> audioInfoList = [];
    public List<AudioClip> voiceAudios = [];
    public List<AudioClip> soundAudios = [];
    public List<AudioClip> _bgmAudios = [];

    /// <summary>Otherwise each voice or sound silences all others first.</summary>
    public bool canPlaySound = true;

    /// <summary>Names the audio table; empty for that of the active scene.</summary>
    public string sceneName = "";

    AudioSource _bgmSource = null!, voiceAudioSource = null!, soundAudioSource = null!;

    protected override void OnCreated()
    {
        Instance = this;
        voiceAudioSource = ChildSource("人声语音播放");
        soundAudioSource = ChildSource("音效播放");
        if (Get<AudioSource>() is { } own) _bgmSource = own;
        else
        {
            _bgmSource = Add<AudioSource>();
            _bgmSource.Loop = true;
        }
        if (string.IsNullOrEmpty(sceneName)) sceneName = Scenes.Active.Name;
        ReadTable();
    }

    protected override void OnFrame() => WatchVoice();

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
        soundAudioSource?.DeleteAll();
    }

    void ReadTable()
    {
        if (Resources.Load<TextAsset>("配置/" + sceneName) is not { } table)
        {
            DebugBuild.LogError("场景音频配置 缺失：" + sceneName);
            return;
        }
        audioInfoList = [.. XmlUtility.DeserializeXml<SceneAudioInfo[]>(table.Bytes) ?? []];
        if (audioInfoList.Count == 0) DebugBuild.LogError("场景音频配置 出错：" + sceneName);
    }

    // ---- looking up ----

    SceneAudioInfo? RowOf(string description) => audioInfoList.Find(row => row.audioDescription == description);
    SceneAudioInfo? RowNamed(string name) => audioInfoList.Find(row => row.audioName == name);
    static AudioClip? ClipNamed(List<AudioClip> clips, string? name) => clips.Find(clip => clip != null && clip.Name == name);

    /// <summary>The clip behind a description. What is missing is logged.</summary>
    AudioClip? Described(List<AudioClip> clips, string description)
    {
        if (RowOf(description) is not { } row)
        {
            DebugBuild.LogError(NoRow + " " + description);
            return null;
        }
        var clip = ClipNamed(clips, row.audioName);
        if (clip == null) DebugBuild.LogError(NoClip + description);
        return clip;
    }

    AudioClip? DescribedIn(Bundle assetbundle, string description, string missing)
    {
        if (RowOf(description) is not { audioName: { } name })
        {
            DebugBuild.LogError(NotFound);
            return null;
        }
        var clip = assetbundle.Load<AudioClip>(name);
        if (clip == null) DebugBuild.LogError(missing);
        return clip;
    }

    // ---- sources below this object ----

    AudioSource ChildSource(string name) =>
        Transform.Find(name) is { } child ? child.Object.GetOrAdd<AudioSource>() : new SceneObject(name, Transform).Add<AudioSource>();

    /// <summary>Destroys the matching further sources, and their sound with them.</summary>
    void DestroyChildren(Predicate<string> isMeant)
    {
        for (int i = Transform.ChildCount - 1; i >= 0; i--)
            if (isMeant(Transform[i].Object.Name)) Transform[i].Object.DestroyNow();
    }
}
