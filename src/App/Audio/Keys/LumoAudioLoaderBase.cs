namespace Lumetto.Yiro.Internal;

/// <summary>Loads clips by key. A voice that doesn't speak the app's language speaks another rather than none.</summary>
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

    /// <summary>In the app's language, else in English, else in Chinese.</summary>
    protected AudioClip? LoadClipByKey(string? key)
    {
        string? lang = AudioMaster.LocalizedKey?.GetKey();
        var clip = LoadClipByKey(key, lang);
        if (clip != null || string.IsNullOrEmpty(key) || !CheckIsLocalizedAudio(key)) return clip;
        if (lang != "en") clip = LoadAudio(key, "en");
        return clip == null && lang is not ("zh" or "zht") ? LoadAudio(key, "zh") : clip;
    }
}
