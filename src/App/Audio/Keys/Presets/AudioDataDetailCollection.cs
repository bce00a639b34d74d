namespace Lumetto.Yiro;

/// <summary>The sounds of a set in one language.</summary>
public class AudioDataDetailCollection
{
    public string lang = "";
    public AudioDataDetail[] clips = [];
}
