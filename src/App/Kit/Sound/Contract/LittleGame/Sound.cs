namespace Lumetto.Zorbly.LittleGame;

/// <summary>A sound that a <see cref="SoundManager"/> plays.</summary>
public class Sound : ListedSound<SoundManager, Sound>
{
    public Sound SetVolume(float value)
    {
        if (audioSource != null) audioSource.Volume = value;
        return this;
    }

    public AudioClip? GetClip() => clip;
}
