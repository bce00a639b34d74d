using X_Basic;

namespace Lumetto.Zorbly.X;

// One piece of music at a time.
public partial class XSoundControl
{
    const string music = "背景音乐";

    /// <summary>So long a scene is quiet before its music begins.</summary>
    const float pause = 0.2f;

    Routine? coming;

    /// <param name="bgName">Among the effects.</param>
    public void PlayBgSound(string bgName)
    {
        _bgAudioClip = _soundDictionary[bgName];
        IsPlayBgSound(false);
        IsPlayBgSound(true);
    }

    public void IsPlayBgSound(bool isPlay)
    {
        coming?.Stop();
        if (isPlay) coming = this.InvokeWaitForSeconds(Begin, pause);
        else DestroySound(music);

        void Begin() => Start(_bgAudioClip, music, isRepeat: false, SoundType.背景)?.SetLoop().SetVolume(_bgSoundVolume);
    }

    /// <summary>Plays it once, and at once.</summary>
    public XSound? PlayBgAction(string bgName)
    {
        IsPlayBgSound(false);
        _bgAudioClip = _soundDictionary[bgName];
        return Start(_bgAudioClip, music, isRepeat: true, SoundType.背景)?.SetVolume(_bgSoundVolume);
    }
}
