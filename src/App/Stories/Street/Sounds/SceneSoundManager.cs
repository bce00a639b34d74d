/*
 * Finds a scene's voice clips by name and changes its background music, either at once or by a
 * crossfade between two sources. Both ways remember the clip that was playing, which lets
 * BackToLastBGM return to it. Debug builds count the voices found and report them against the
 * list.
 */
using Lumetto.Yiro;
using Zorbly.Street;

namespace Lumetto.Zorbly.Mellowby;

/// <summary>A street scene's voices, and its music.</summary>
public class SceneSoundManager : Singleton<SceneSoundManager>
{
    public List<AudioClip> VoiceClips = [];

    readonly ClipUses voices = new();
    /// <summary>
    /// The source that plays now, replaced by each fade. While it is null, requests to change the
    /// music do nothing.
    /// </summary>
    AudioSource? _bgmAudioSource;
    AudioClip? _lastBGM;

    public IReadOnlyDictionary<AudioClip, int> VoiceUses => voices.Uses;

    public AudioClip? Find(string name)
    {
        var clip = VoiceClips.Find(clip => clip.Name == name);
        if (clip is not null && BasicEntry.Ins.IsDebugBuild) voices.Note(clip);
        return clip;
    }

    public void ChangeBGM(AudioClip? changedClip)
    {
        if (_bgmAudioSource == null) return;
        // Must be read before the clip is overwritten. BackToLastBGM passes through here too, so
        // the two clips trade places.
        _lastBGM = _bgmAudioSource.Clip;
        _bgmAudioSource.Clip = changedClip;
        _bgmAudioSource.Play();
    }

    /// <summary>Twice in a row changes there and back.</summary>
    public void BackToLastBGM()
    {
        if (_lastBGM != null) ChangeBGM(_lastBGM);
    }

    public void FadeChangeBGM(AudioClip? changedClip, float fadeTime)
    {
        if (_bgmAudioSource is not { } old) return;
        _lastBGM = old.Clip;
        old.VolumeTo(0, fadeTime);
        var next = Add<AudioSource>();
        next.Clip = changedClip;
        next.Loop = true;
        next.Volume = 0;
        next.Play();
        _bgmAudioSource = next; // from now on, or a second change meanwhile would leave two playing
        // The old source lives on until the new one has reached full volume, so both are heard
        // during the fade.
        next.VolumeTo(1, fadeTime).OnEnd(() => old.Destroy());
    }

    public void TestSoundUse()
    {
        if (BasicEntry.Ins.IsDebugBuild) voices.Report("人声", VoiceClips, Scenes.Active.Name + ": ");
    }

    public void OnDestory() => TestSoundUse();

    protected override void OnCreated()
    {
        // Registers this as the scene's instance.
        base.OnCreated();
        _bgmAudioSource = Get<AudioSource>();
    }

    protected override void OnQuit() => TestSoundUse();
}
