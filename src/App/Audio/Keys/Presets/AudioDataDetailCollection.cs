namespace Lumetto.Yiro;

/// <summary>The sounds of a set in one language.</summary>
[Serializable]
public class AudioDataDetailCollection
{
    public string lang = "";
    public AudioDataDetail[] clips = [];
}
