namespace X_Basic;

/// <summary>A sound that an <see cref="XSoundManager"/> plays.</summary>
public class XSound : ListedSound<XSoundManager, XSound>
{
    /// <summary>Seconds, as <see cref="PlayPercent"/> left them. The sound ends with its clip all the same.</summary>
    public float clip_Length;

    /// <summary>Gives nothing when the sound is over.</summary>
    public XSound? SetVolume(float value = 1)
    {
        if (audioSource == null) return null;
        audioSource.Volume = value;
        return this;
    }

    public XSound PlayPercent(float percent = 1)
    {
        clip_Length *= percent;
        DebugBuild.Log("new clipLength:" + clip_Length);
        return this;
    }
}
