/*
 * Static calls go through au, which creates the manager on first use, and end in the instance
 * methods. Play requests run into an empty method, while stop requests act on the manager's own
 * source, matched by clip name, and on child objects, matched by object name.
 */
namespace Slinkvale;

/// <summary>Stops sounds by their keys, for the whole run. No key has a clip in this app, so it starts none.</summary>
public class AudioManager : KSingleton<AudioManager>
{
    AudioSource defaultAud = null!;

    static AudioManager au
    {
        get
        {
            if (Instance == null) new SceneObject("[Audio Manager]").Add<AudioManager>();
            return Instance!;
        }
    }

    public static void Play(string key, bool loop = false, float delay = -1) => au.PlayAudio(key, loop, delay);
    public static void Play(string key, AudioPlayMode mode, bool loop = false, float delay = -1) => au.PlayAudio(key, mode, loop, delay);

    /// <param name="stopAllWithSameKey">Otherwise only the sound that began last.</param>
    public static void Stop(string key, bool stopAllWithSameKey = true) => au.StopAudio(key, stopAllWithSameKey);
    public static void StopAll() => au.StopAllAudio();

    public static AudioClip? GetAudioClip(string key) => null;

    public void PlayAudio(string key, bool loop = false, float delay = -1) => PlayAudio(key, AudioPlayMode.Normal, loop, delay);
    public void PlayAudio(string key, AudioPlayMode mode, bool loop = false, float delay = -1) { }

    public void StopAudio(string key, bool stopAllWithSameKey = true)
    {
        if (defaultAud.Clip is { } clip && clip.Name == key) StopDefault();
        // Walks backwards because DestroyNow shortens the child list. It also meets the last child
        // first: with children a, b, a and stopAllWithSameKey false, only index 2 goes.
        for (int i = Transform.ChildCount - 1; i >= 0; i--)
        {
            if (Transform[i].Object.Name != key) continue;
            Transform[i].Object.DestroyNow();
            if (!stopAllWithSameKey) return;
        }
    }

    /// <summary>
    /// The loop relies on DestroyNow lowering ChildCount at once; a destroy put off to the end of
    /// the frame would never let it finish.
    /// </summary>
    public void StopAllAudio()
    {
        StopDefault();
        while (Transform.ChildCount > 0) Transform[Transform.ChildCount - 1].Object.DestroyNow();
    }

    protected override void OnCreated()
    {
        defaultAud = Object.GetOrAdd<AudioSource>();
        // A second manager gets its source but is neither registered nor kept across scenes.
        if (Instance != null) return;
        base.OnCreated();
        Object.Keep();
        defaultAud.PlayOnStart = false;
    }

    void StopDefault()
    {
        if (defaultAud.IsPlaying) defaultAud.Clip = null;
    }
}
