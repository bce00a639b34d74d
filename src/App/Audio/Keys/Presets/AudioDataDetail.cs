namespace Lumetto.Yiro;

/// <summary>One sound of a set.</summary>
[Serializable]
public class AudioDataDetail
{
    public string key = "";
    public AudioClip? val;
}
