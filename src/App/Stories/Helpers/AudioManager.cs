/*
 * Plays, fades and stops the sources in _audios, which Find looks up by their index. Instacne
 * gives other code the manager that was created or enabled last. PlayAudio, the fades and
 * ResetAudio set the volume through SetVolume, which ends a running fade first; stopping a sound
 * leaves its volume and fade alone.
 */
using Lumetto.CodingTools;

namespace Vornadel;

/// <summary>Plays a story scene's sounds by their number. An unknown number only gives a line in the log.</summary>
public class AudioManager : KingManager
{
    [Authored] AudioSource[] _audios = [];

    public static AudioManager? Instacne { get; private set; }

    public void PlayAudio(int num)
    {
        if (Find(num) is not { } source) return;
        SetVolume(source, 1);
        source.Play();
    }

    /// <summary>
    /// The number is looked up when the time is over, so a wrong one is logged only then. Unlike
    /// PlayAudio, this keeps the volume that an earlier fade left.
    /// </summary>
    public void PlayAudioInvoke(int num, float invokeTime) => this.InvokeWaitForSeconds(() => Find(num)?.Play(), invokeTime);
    public void StopAudio(int num) => Find(num)?.Stop();
    public void StopAudioInvoke(int num, float invokeTime) => this.InvokeWaitForSeconds(() => StopAudio(num), invokeTime);
    public void PlayNullAudio(int num) { }
    public void StopNullAudio(int num) { }

    public void FadeAudioDown(int num, float targetVolume, float fadeTime) => Fade(num, 1, targetVolume, fadeTime);
    public void FadeAudioUp(int num, float targetVolume, float fadeTime) => Fade(num, 0, targetVolume, fadeTime);

    /// <summary>For the caller to run.</summary>
    public IEnumerator ResetAudio(int num, float fadeTime)
    {
        // Leaves a fade of the same length time to end before the volume goes back to 1.
        yield return Wait.Seconds(fadeTime);
        if (Find(num) is not { } source) yield break;
        SetVolume(source, 1);
        source.Stop();
    }

    protected override void OnCreated() => Instacne = this;
    protected override void OnEnabled() => Instacne = this;

    /// <summary>For developers: the keys 1 to 9 and 0.</summary>
    protected override void OnFrame()
    {
        if (!Platform.IsDebug) return;
        // For i = 0 the key is 1, which plays sound 0; for i = 9, (9 + 1) % 10 is 0, so key 0
        // plays sound 9.
        for (int i = 0; i < 10; i++)
            if (Input.WentDown(Key.Digit0 + (i + 1) % 10)) Find(i)?.Play();
    }

    void Fade(int num, float from, float to, float seconds)
    {
        if (Find(num) is not { } source) return;
        SetVolume(source, from);
        source.Play();
        source.VolumeTo(to, seconds);
    }

    /// <summary>The last call counts: a fade that still runs ends.</summary>
    static void SetVolume(AudioSource source, float volume)
    {
        Tweens.Of(source).Kill();
        source.Volume = volume;
    }

    AudioSource? Find(int num)
    {
        if (num >= 0 && num < _audios.Length) return _audios[num];
        Log.Warning($"{Name} has no sound {num}");
        return null;
    }
}
