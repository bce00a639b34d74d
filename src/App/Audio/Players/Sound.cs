/// <summary>A sound that a <see cref="SoundManager"/> plays. The engine's own class of that name is Engine.Sound here.</summary>
public class Sound : ListedSound<SoundManager, Sound>
{
    public Sound SetVolume(float value = 1)
    {
        if (audioSource != null) audioSource.Volume = value;
        return this;
    }
}
