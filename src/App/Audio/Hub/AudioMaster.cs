namespace Lumetto.Yiro;

/// <summary>The hub: every sound of the app plays on one of its channels.</summary>
public static partial class AudioMaster
{
    static readonly List<AudioChannel> channels = [];

    /// <summary>In order of creation.</summary>
    public static IReadOnlyList<AudioChannel> Channels => channels;

    /// <summary>Always empty: each sound gets a new source, which ends with it.</summary>
    public static IReadOnlyList<AudioSource> Pool => [];

    /// <summary>For channels made without one.</summary>
    public static IAudioLoader? DefaultAudioLoader { get; set; }

    /// <summary>Tells loaders the language that the app speaks.</summary>
    public static IAudioLocalizedKey? LocalizedKey { get; set; }

    /// <summary>Shows the line of each sound that starts.</summary>
    internal static bool DisplaysSubtitles { get; set; }

    /// <summary>The older list of sound bundles, if the app still uses that. It can't be changed.</summary>
    public static AudioManifestManagerOld? ManifestManager
    {
        get;
        set => field = field is null ? value : throw new InvalidOperationException("不允许重复设置ManifestManager");
    }

    public static AudioChannel Create(string id, IAudioLoader? audioLoader = null, AudioPlayMode defaultPlayMode = AudioPlayMode.IgnoreFromSameKey)
    {
        if (HasChannel(id)) throw new ArgumentException("声道ID重复");
        Audio.DeviceChanged -= Restart; // once for all channels
        Audio.DeviceChanged += Restart;
        ScriptLibrary.Leaving -= LetGo;
        ScriptLibrary.Leaving += LetGo;
        var channel = new AudioChannel(id, audioLoader, defaultPlayMode);
        channels.Add(channel);
        return channel;
    }

    public static AudioChannel? Get(string id) => channels.Find(channel => channel.ID == id);
    public static bool HasChannel(string id) => Get(id) is not null;

    public static void Destroy(string? id)
    {
        if (id is not null && Get(id) is { } channel) Destroy(channel);
    }

    public static void Destroy(AudioChannel channel)
    {
        if (channels.Remove(channel)) channel.Purge();
    }

    /// <summary>The first sound of that key on any channel.</summary>
    public static AudioData? GetAudioData(string key)
    {
        foreach (var channel in channels)
            if (channel.GetAudio(key) is { } audio) return audio;
        return null;
    }

    /// <summary>Loads a sound with a source of its own, so that it can start at once later.</summary>
    public static AudioPreWarmData LoadAudio(string key, IAudioLoader? loader = null)
    {
        loader ??= DefaultAudioLoader;
        var data = new AudioPreWarmData(key, loader is { IsAsyncLoader: true });
        if (data.IsLoading) loader!.Load(key, clip => data.SetData(GetAudioSource(), clip));
        else if (loader?.Load(key) is { } clip && clip != null) data.SetData(GetAudioSource(), clip);
        else LogMissing(key);
        return data;
    }

    public static void UnloadResources(string name) => UnloadResources([name]);

    public static void UnloadResources(IEnumerable<string> names)
    {
        foreach (var loader in GetAllAudioUnloads()) loader.Unload(names);
    }

    public static void UnloadAllResources()
    {
        foreach (var loader in GetAllAudioUnloads()) loader.UnloadAll();
    }

    /// <summary>The loaders of all channels that can give memory back.</summary>
    public static List<IAudioUnload> GetAllAudioUnloads() => [.. channels.Select(static channel => channel.AudioLoader).OfType<IAudioUnload>().Distinct()];

    /// <summary>Makes the object that a sound plays from. It ends with its scene.</summary>
    internal static AudioSource GetAudioSource()
    {
        var thing = new SceneObject("Audio");
        var source = thing.Add<AudioSource>();
        thing.Add<AudioMonitor>();
        return source;
    }

    internal static void LogMissing(string? key) => Log.Error("无法无法从路径:" + key + "加载音频");

    /// <summary>Channels with a script's own loader end with the script, and so do relationships that it handles.</summary>
    static void LetGo(ScriptSweep sweep)
    {
        foreach (var channel in channels.FindAll(channel => sweep.Holds(channel.OwnLoader)))
        {
            sweep.Note("the channel " + channel.ID);
            Destroy(channel);
        }
        foreach (var relationship in relationships.FindAll(relationship => sweep.Holds(relationship.Handler)))
        {
            sweep.Note("the relationship of " + relationship.Key);
            relationships.Remove(relationship);
        }
    }

    static void Restart() => OnAudioConfigChanged(true);

    internal static void OnAudioConfigChanged(bool deviceChanged)
    {
        foreach (var channel in channels)
            foreach (var audio in channel.AudioDataList) audio.AudioJustReset = true;
    }
}
