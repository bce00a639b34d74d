namespace Lumetto.Yiro.Internal;

/// <summary>Loads clips by key.</summary>
public abstract class LumoAudioLoaderBase
{
    protected abstract AudioClip? LoadAudio(string key, string? lang);

    /// <summary>Whether there is a clip for each language behind the key.</summary>
    protected abstract bool CheckIsLocalizedAudio(string key);

    /// <summary>In just that language; traditional Chinese is spoken like simplified.</summary>
    public AudioClip? LoadClipByKey(string? key, string? lang)
    {
        if (string.IsNullOrEmpty(key)) return null;
        var clip = LoadAudio(key, lang);
        return clip == null && lang == "zht" && CheckIsLocalizedAudio(key) ? LoadAudio(key, "zh") : clip;
    }
}
