/*
 * Static calls do nothing unless the scene has an instance; otherwise they load a clip by folder
 * and name and hand it to the guarded one-shots of AudioSourceExtension. Repetitions are steered
 * by a stop mark stored on the source: Stop sets it, and starting a new loop clears it.
 */
using Lumetto.Framework.ExtensionMethods;

/// <summary>Plays built-in sounds once, in scenes that hold one.</summary>
public class SoundPlayer : Lumetto.Zorbly.Singleton<SoundPlayer>
{
    const string Folder = "音效";

    AudioSource audioSource = null!;

    /// <summary>
    /// A bool as second argument selects this overload, so Play("a", false) uses the default folder
    /// and doesn't wait.
    /// </summary>
    public static void Play(string name, bool isNeedWait, string prefix = Folder, bool loop = false) => Play(name, prefix, isNeedWait, loop);

    /// <param name="isNeedWait">Not while the same sound can still be heard.</param>
    public static void Play(string name, string prefix = Folder, bool isNeedWait = true, bool loop = false)
    {
        if (Instance is { } player) player.PlayOneShot(name, prefix, isNeedWait, loop);
    }

    /// <summary>Keeps the clip for the next time.</summary>
    public static void PlayNoUnload(string name, string prefix = Folder, bool isNeedWait = true, bool loop = false)
    {
        if (Instance is { } player) player.PlayOneShotNoUnload(name, prefix, isNeedWait, loop);
    }

    /// <summary>Ends what plays, repetitions too.</summary>
    public static void Stop()
    {
        if (isNullOfInstance) return;
        Instance.audioSource.Stop();
        // Stopping the source only silences the current round. The timer of that round still
        // fires, and the mark keeps it from starting another.
        Instance.audioSource.SetData(AudioSourceExtension.StopMark, true);
    }

    public void PlayOneShot(string name, string prefix, bool isNeedWait, bool loop = false)
    {
        if (Find(name, prefix, loop) is { } clip) audioSource.PlayOneShotEx(clip, 1, isNeedWait, loop);
    }

    public void PlayOneShotNoUnload(string name, string prefix, bool isNeedWait, bool loop = false)
    {
        if (Find(name, prefix, loop) is { } clip) audioSource.PlayOneShotExNoUnload(clip, 1, isNeedWait, loop);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        audioSource = Object.GetOrAdd<AudioSource>();
        audioSource.PlayOnStart = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        audioSource.DeleteAll();
    }

    /// <summary>
    /// Clears the mark only for a loop whose clip was found. Left over from an earlier Stop, it
    /// would end the new loop after one round. A missing clip gives null, and the callers then play
    /// nothing.
    /// </summary>
    AudioClip? Find(string name, string prefix, bool loop)
    {
        var clip = Resources.Load<AudioClip>(prefix + "/" + name);
        if (clip == null) Log.Error("找不到音效: " + name);
        else if (loop) audioSource.SetData(AudioSourceExtension.StopMark, false);
        return clip;
    }
}
