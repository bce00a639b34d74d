namespace Lumetto.Zorbly.Mellowby;

/// <summary>Plays the voices and effects of the street. It makes itself when first needed and ends with its scene.</summary>
public partial class SoundManager : Component
{
    static SoundManager? main;

    /// <summary>All that were started and haven't ended.</summary>
    [NotAuthored] public List<Sound> soundList = [];

    /// <summary>The folder of the last sound that came from the resources.</summary>
    public string path { get; private set; } = "";

    /// <summary>New sounds are silent.</summary>
    [NotAuthored] public bool isPlayBarrierGame;

    /// <summary>What every loaded source had that was heard, until all sounds come back.</summary>
    readonly Dictionary<AudioSource, float> silenced = [];

    public static SoundManager Main => main == null ? main = new SceneObject(nameof(SoundManager)).Add<SoundManager>() : main;

    // ---- finding ----

    public List<Sound> SearchSound(string soundName) => soundList.FindAll(sound => sound.name == soundName);
    public List<Sound> SearchSoundByType(SoundType soundType) => soundList.FindAll(sound => sound.soundType == soundType);
    public List<Sound> SearchSoundByID(string ID) => soundList.FindAll(sound => sound.ID == ID);
    public List<Sound> SearchSoundByAudioSource(List<Sound> sounds, SceneObject target) => sounds.FindAll(sound => sound.audioSource?.Object == target);
    public bool SoundPlaying(string Soundname) => soundList.Exists(sound => sound.name == Soundname);

    /// <summary>In seconds; 1 if no sound of that name plays.</summary>
    public float GetSoundLength(string name) => soundList.Find(sound => sound.name == name)?.clip?.Length ?? 1;

    // ---- ending; listeners may start or end other sounds ----

    public void DestorySound(string name, SceneObject? targetSceneObject = null)
    {
        var sounds = SearchSound(name);
        if (targetSceneObject != null) sounds = SearchSoundByAudioSource(sounds, targetSceneObject);
        foreach (var sound in sounds) sound.Finish();
    }

    public void DestorySoundByID(string ID) { foreach (var sound in SearchSoundByID(ID)) sound.Finish(); }
    public void DestorySoundNoAction(string name) { foreach (var sound in SearchSound(name)) sound.FinishNoComplete(); }
    public void DestorySoundByType(SoundType soundType) { foreach (var sound in SearchSoundByType(soundType)) sound.FinishNoComplete(); }
    public void DestoryAllSound() { foreach (var sound in soundList.ToArray()) sound.FinishNoComplete(); }

    public void RemoveSound(Sound sound)
    {
        if (!soundList.Remove(sound) || sound.audioSource == null) return;
        sound.audioSource.Stop();
        sound.audioSource.Destroy();
    }

    // ---- volume ----

    /// <summary>Silences everything that makes a sound anywhere, also what began since the last call, or restores all volumes.</summary>
    public void IsStopAllSound(bool isStop)
    {
        Main.isPlayBarrierGame = isStop;
        var silenced = Main.silenced;
        if (isStop)
            foreach (var source in SceneObject.All<AudioSource>().FindAll(static source => source.Volume > 0))
            {
                silenced[source] = source.Volume;
                source.Volume = 0;
            }
        else
        {
            foreach (var (source, volume) in silenced)
                if (source != null) source.Volume = volume;
            // Those that began meanwhile were silent from the start.
            foreach (var sound in Main.soundList)
                if (sound.audioSource is { } source && !silenced.ContainsKey(source)) source.Volume = 1;
            silenced.Clear();
        }
    }

    public void ResetSound(string Soundname, float m_volume) => soundList.Find(sound => sound.name == Soundname)?.SetVolume(m_volume);

    /// <summary>Sounds that have ended complete. One held at pitch 0 hasn't.</summary>
    protected override void OnFrame()
    {
        for (int i = soundList.Count - 1; i >= 0; i--)
        {
            if (i >= soundList.Count) continue; // a completion has ended several
            var sound = soundList[i];
            if (sound.audioSource is { IsPlaying: false } source && source.Pitch != 0) sound.Finish();
        }
    }

    protected override void OnDestroyed()
    {
        if (!ReferenceEquals(main, this)) return;
        foreach (var (source, volume) in silenced)
            if (source != null) source.Volume = volume; // some outlive the scene
        main = null;
    }
}
