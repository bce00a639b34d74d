/// <summary>One sound of a <see cref="SoundManager"/>.</summary>
public class Sound : ListedSound<SoundManager, Sound>
{
    public Sound SetVolume(float value = 1)
    {
        if (audioSource != null) audioSource.Volume = value;
        return this;
    }
}
