/// <summary>Plays effects and background music from one object of the scene. A sound is known by its clip's name.</summary>
public class SoundController : Component
{
    static SceneObject? sounds;
    static AudioSource? lastSource;
    static Bundle? soundBundle;

    static IEnumerable<AudioSource> Sources => sounds == null ? [] : sounds.GetAll<AudioSource>().Where(static source => !source.IsDestroyed);

    public static void Init()
    {
        if (sounds == null) sounds = new("Sounds");
    }

    public static void SetSoundAssetBundle()
    {
        if (soundBundle == null) soundBundle = Bundle.Load(Path.Combine(Folders.Persistent, "sounds.bundle"));
    }

    /// <summary>What was taken from it stays.</summary>
    public static void UnLoadSoundAssetBundle()
    {
        if (soundBundle == null) return;
        soundBundle.Unload(withAssets: false);
        soundBundle = null;
    }

    /// <param name="time">Seconds before it starts.</param>
    /// <param name="isImmidiatelyDestroy">Takes the place of the same sound, instead of giving way to it.</param>
    public static void PlayYinXiao(AudioClip? audioClip, float time, bool isImmidiatelyDestroy, bool isLoop = false)
    {
        Init();
        if (audioClip != null && MakeRoom(audioClip.Name, isImmidiatelyDestroy)) Start(audioClip, time, isLoop, 0);
    }

    public static AudioClip? PlayYinXiao(string str_path, string soundName, float time, bool isImmidiatelyDestroy, bool isAssetBundleLoad = false,
        bool isLoop = false)
    {
        Init();
        float rest = Sources.Any() ? 0.1f : 0;
        if (!MakeRoom(soundName, isImmidiatelyDestroy)) return null;
        var clip = !isAssetBundleLoad ? Resources.Load<AudioClip>(str_path + soundName) : soundBundle == null ? null : soundBundle.Load<AudioClip>(soundName);
        if (clip != null) Start(clip, time, isLoop, rest);
        return clip;
    }

    /// <summary>Gives way to a sound of that name.</summary>
    public static void PlaySound(AudioClip? clips, string soundName, float time)
    {
        Init();
        if (clips != null && Find(soundName) is null) Start(clips, time, isLoop: false, Sources.Any() ? 0.5f : 1);
    }

    /// <summary>Only when the first sound there is another one, or none is there at all.</summary>
    public static void PlayBackGroundMusic(string soundName, bool isLoop)
    {
        Init();
        if (Sources.Any())
        {
            var first = Sources.FirstOrDefault(static source => source.Clip != null);
            if (first is null || first.Clip!.Name == Path.GetFileName(soundName)) return;
        }
        var clip = Resources.Load<AudioClip>(soundName);
        if (clip == null) return;
        var source = sounds!.Add<AudioSource>();
        source.Clip = clip;
        source.PlayOnStart = true;
        source.Loop = isLoop;
        source.Play();
    }

    public static void SetSoundVolume(string soundName, float volume)
    {
        foreach (var source in Sources)
            if (IsNamed(source, soundName)) source.Volume = volume;
    }

    /// <param name="isImmidiatelyDestroy">Otherwise it may play on for its length and <paramref name="time"/> seconds.</param>
    /// <param name="isPhysics">At the end of the frame.</param>
    public static void DestroySounds(string soundName, float time, bool isImmidiatelyDestroy, bool isPhysics = false)
    {
        if (Find(soundName) is not { } source) return;
        if (!isImmidiatelyDestroy) DestroyLater(source, source.Clip!.Length + time);
        else if (isPhysics) source.Destroy();
        else source.DestroyNow();
    }

    /// <summary>All of them, the music too.</summary>
    public static void DestorySoundsExceptBGMusic()
    {
        foreach (var source in Sources) source.DestroyNow();
    }

    /// <summary>Plays clips joined by "+" as one. Pieces with "&amp;" bring their own path.</summary>
    public static void PlayCombineAudioClip(string path, string audioName, bool isLoop = false)
    {
        var clip = audioName.Contains('+') ? AudioUtility.Combine(audioName.Split('+').Select(PathOf)) : Resources.Load<AudioClip>(path + audioName);
        if (lastSource == null) lastSource = Camera.Main is { } camera ? camera.Add<AudioSource>() : null;
        if (lastSource == null) return;
        lastSource.Play(clip);
        lastSource.Loop = isLoop;

        string PathOf(string piece)
        {
            string full = piece.Contains('&') ? GetSpecialPathAndName(piece) : path + piece;
            Log.Info(full);
            return full;
        }
    }

    /// <summary>"&amp;数字=3" is in the folder of sums, "&amp;=3" says its path itself.</summary>
    public static string GetSpecialPathAndName(string str_special)
    {
        string[] pieces = str_special.Split('=');
        string name = pieces.Length > 1 ? pieces[1] : "";
        return pieces[0] == "&数字" ? "算术/" + name : name;
    }

    static AudioSource? Find(string soundName) => Sources.FirstOrDefault(source => IsNamed(source, soundName));
    static bool IsNamed(AudioSource source, string soundName) => source.Clip != null && source.Clip.Name == soundName;

    static bool MakeRoom(string soundName, bool force)
    {
        if (Find(soundName) is not { } playing) return true;
        if (force) playing.DestroyNow();
        return force;
    }

    /// <param name="rest">Seconds that the source outlives its sound.</param>
    static void Start(AudioClip clip, float time, bool isLoop, float rest)
    {
        lastSource = sounds!.Add<AudioSource>();
        lastSource.Clip = clip;
        lastSource.Loop = isLoop;
        lastSource.Play(time);
        if (!isLoop) DestroyLater(lastSource, clip.Length + time + rest);
    }

    /// <summary>Sounds last as long in slow or quick game time, so real seconds count.</summary>
    static void DestroyLater(AudioSource source, float seconds) => Tweens.DelayedCall(seconds, () => source.Destroy(), source);
}
