namespace Lumetto.Yiro;

/// <summary>A named set of sounds, one collection or one for each language.</summary>
public class AudioDataset : Asset
{
    public string id = "";
    public bool isLocalizedDataset;
    public AudioDataDetailCollection[] dataset = [];

    public AudioClip? GetClip(string key) => GetClipFromAudioDataField(dataset.FirstOrDefault(), key);

    public AudioClip? GetClipFromAudioDataField(AudioDataDetailCollection? collection, string key) =>
        collection?.clips.FirstOrDefault(clip => clip.key == key)?.val;
}
