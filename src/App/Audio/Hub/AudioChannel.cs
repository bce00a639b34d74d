namespace Lumetto.Yiro;

/// <summary>Sounds that share a volume. The play mode of each new one decides whether it may start and which one gives way.</summary>
public partial class AudioChannel
{
    readonly List<AudioData> audioDataList = [];
    readonly IAudioLoader? loader;

    internal AudioChannel(string id, IAudioLoader? ownLoader, AudioPlayMode defaultPlayMode)
    {
        ID = id;
        OwnLoader = ownLoader;
        loader = ownLoader ?? AudioMaster.DefaultAudioLoader;
        DefaultPlayMode = defaultPlayMode;
    }

    public string ID { get; }

    /// <summary>The loader that it was made with. Null if it took the hub's.</summary>
    internal IAudioLoader? OwnLoader { get; }

    /// <summary>A channel made before the hub had a loader takes the hub's.</summary>
    public IAudioLoader? AudioLoader => loader ?? AudioMaster.DefaultAudioLoader;
    public AudioPlayMode DefaultPlayMode { get; set; }

    /// <summary>The one sound that gives way to the next. Those played beside others never are.</summary>
    public AudioData? CurrentAudio { get; private set; }
    public IReadOnlyList<AudioData> AudioDataList => audioDataList;

    /// <summary>New sounds wait at their beginning.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            foreach (var audio in audioDataList) audio.Volume = value;
        }
    } = 1;

    public bool Mute
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var audio in audioDataList) audio.Mute = value;
        }
    }

    /// <summary>The first sound of that key.</summary>
    public AudioData? GetAudio(string? key) => audioDataList.Find(audio => audio.Key == key);

    public void Pause(bool immediate = false)
    {
        foreach (var audio in audioDataList) audio.Pause(immediate);
        IsPaused = true;
    }

    public void UnPause()
    {
        foreach (var audio in audioDataList) audio.UnPause();
        IsPaused = false;
    }

    public void StopAll(bool force = false, bool callComplete = true)
    {
        foreach (var audio in audioDataList) audio.Stop(force, callComplete);
    }

    /// <summary>Ends every sound here and now. None of them completes.</summary>
    public void Purge()
    {
        while (audioDataList.Count > 0) DisposeAudio(audioDataList[^1]);
    }

    public void DisposeAudio(AudioData audio)
    {
        audioDataList.Remove(audio);
        if (ReferenceEquals(CurrentAudio, audio)) CurrentAudio = null;
        var monitor = audio.Monitor;
        audio.__DisposeData();
        monitor?.Leave();
    }

    public void UnloadResources(string name) => UnloadResources([name]);
    public void UnloadResources(IEnumerable<string> names) => (AudioLoader as IAudioUnload)?.Unload(names);
    public void UnloadAllResources() => (AudioLoader as IAudioUnload)?.UnloadAll();
}
