using Lumetto.Framework.ExtensionMethods;

/// <summary>Plays clips and built-in sounds straight from a source.</summary>
public static class AudioSourceExtension
{
    /// <summary>Set on a source, it ends the repetitions of a shot.</summary>
    internal const string StopMark = "stop";

    /// <summary>The clips of guarded shots that are still to be heard, one entry for each.</summary>
    static readonly List<AudioClip> clips = [];

    /// <param name="delay">In samples.</param>
    public static void Play(this AudioSource audio, AudioClip? clip, ulong delay = 0)
    {
        audio.Clip = clip;
        audio.Position = 0; // a paused clip would go on instead
        audio.PlayAfterSamples((long)Math.Min(delay, long.MaxValue));
    }

    public static void Play(this AudioSource audio, string path, ulong delay = 0) => audio.Play(Resources.Load<AudioClip>(path), delay);

    public static void PlayOneShot(this AudioSource audio, string path, float volumeScale = 1) =>
        audio.PlayOnce(Resources.Load<AudioClip>(path), volumeScale);

    /// <summary>Plays a clip once, in real time. Afterwards its memory is free, unless someone else holds the clip.</summary>
    /// <param name="isNeedWait">Not while the same clip can still be heard.</param>
    /// <param name="loop">Repeats it until the source is marked to stop.</param>
    public static void PlayOneShotEx(this AudioSource audio, AudioClip? clip, float volumeScale = 1, bool isNeedWait = true, bool loop = false) =>
        PlayGuarded(audio, clip, volumeScale, isNeedWait, loop, unload: true);

    /// <summary>The same in game time, and the clip stays loaded.</summary>
    public static void PlayOneShotExNoUnload(this AudioSource audio, AudioClip? clip, float volumeScale = 1, bool isNeedWait = true, bool loop = false) =>
        PlayGuarded(audio, clip, volumeScale, isNeedWait, loop, unload: false);

    static void PlayGuarded(AudioSource audio, AudioClip? clip, float volumeScale, bool isNeedWait, bool loop, bool unload)
    {
        if (clip == null || isNeedWait && clips.Contains(clip)) return;
        clips.Add(clip);
        PlayRound();

        void PlayRound()
        {
            audio.PlayOnce(clip, volumeScale);
            GlobalSceneObject.Present.InvokeWaitForSeconds(EndRound, clip.Length, ignoreTimeScale: unload);
        }

        void EndRound()
        {
            if (loop && audio != null && !clip.IsDestroyed && !audio.GetData<bool>(StopMark))
            {
                PlayRound();
                return;
            }
            clips.Remove(clip);
            if (unload && !clips.Contains(clip)) Resources.Store.LetGo(clip);
        }
    }
}
