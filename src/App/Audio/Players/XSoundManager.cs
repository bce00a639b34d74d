namespace X_Basic;

/// <summary>The list of sounds that scenes start and forget.</summary>
public class XSoundManager : SoundList<XSoundManager, XSound>
{
    /// <summary>Gives nothing without a clip.</summary>
    public XSound? PlaySound(AudioClip? clip, string soundName, bool isScaleTime = false)
    {
        if (clip == null) return null;
        var sound = Start(clip, soundName, isScaleTime);
        sound.clip_Length = clip.Length;
        return sound;
    }

    public XSound? PlayFromResource(string path, string name) => PlaySound(Resources.Load<AudioClip>(path + name), name);
}
