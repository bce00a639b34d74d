namespace Lumetto.Zorbly.Mellowby;

/// <summary>A list of sounds as a file of its own.</summary>
public class SoundObject : Asset
{
    public List<AudioClip> SoundClips = [];
}
