/*
 * Gives the inherited members of a listed sound second names and a volume setter. The properties
 * hold nothing themselves: a write through one changes the field that the base list works with.
 */
namespace Lumetto.Zorbly.LittleGame;

/// <summary>A sound that a <see cref="SoundManager"/> plays.</summary>
public class Sound : ListedSound<SoundManager, Sound>
{
    // The names by which small games know what every listed sound has.
    public string _name { get => name; set => name = value; }
    public AudioClip? _clip { get => clip; set => clip = value; }
    public bool _loop { get => loop; set => loop = value; }
    public Action? _competeAction { get => completed; set => completed = value; }
    public SoundManager _soundControl { get => soundManager; set => soundManager = value; }
    public AudioSource? _audioSource { get => audioSource; set => audioSource = value; }
    public float _playTime { get => playTime; set => playTime = value; }
    public string _id { get => ID; set => ID = value; }
    public bool _isScaleTime { get => isScaleTime; set => isScaleTime = value; }

    /// <summary>
    /// Returns the sound itself so calls can be chained, as PlayMusic does. Without an audio source
    /// the value is dropped, not kept for later.
    /// </summary>
    public Sound SetVolume(float value)
    {
        if (audioSource != null) audioSource.Volume = value;
        return this;
    }

    public AudioClip? GetClip() => clip;
}
