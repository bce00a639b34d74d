/*
 * Turns a sound's key and a language into a clip, and only synchronously: both overloads with a
 * callback throw. LoadAudio first asks the packed voices if the key begins with "am" and the build
 * is international, then strips the path and searches the scene's clips by name through FindClip.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Finds clips among those of the game's scene; in builds for other countries, first among the packed voices.</summary>
public sealed class GameAudioLoader : LumoAudioLoaderBase, IAudioLoader
{
    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => LoadClipByKey(key, AudioMaster.LocalizedKey?.GetKey());
    public AudioClip? Load(string? key, string? lang) => LoadClipByKey(key, lang);
    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotImplementedException();
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotImplementedException();

    protected override AudioClip? LoadAudio(string key, string? lang)
    {
        if (key.StartsWith("am", StringComparison.Ordinal) && GameAudio.IsInternational)
        {
            if (FindPacked(key, lang) is { } clip) return clip;
            Log.Error(key + "找不到国际化音频，播国内的");
        }
        // Without a slash LastIndexOf gives -1 and the key stays whole; one that ends in
        // "/vyx2501001" becomes "vyx2501001", which still matches because FindClip ignores case.
        key = key[(key.LastIndexOf('/') + 1)..];
        // The "$" takes the language as it came, while the folder is reduced to two: "zht"
        // searches "zh", and "fr" or null searches "en".
        return FindClip(key.Replace("$", lang, StringComparison.Ordinal), lang is "zh" or "zht" ? "zh" : "en");
    }

    /// <summary>In the child's language, else in English.</summary>
    static AudioClip? FindPacked(string key, string? lang)
    {
        if (SceneAudioABManage._instance == null || SceneAudioABManage.AudioChannelPlayVoice.AudioLoader is not { } packed) return null;
        var clip = packed.Load(key, lang);
        return clip == null && lang != "en" ? packed.Load(key, "en") : clip;
    }

    /// <summary>Voices are there once in each language; another one is better than none.</summary>
    static AudioClip? FindClip(string name, string? lang)
    {
        AudioClip? other = null;
        foreach (var clip in GameAudioManage.Instance.AudioClips)
        {
            if (clip == null || !clip.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) continue;
            // A clip outside "/voice/" is taken at once, whatever the language; a voice must lie
            // in the folder of lang.
            if (!clip.Source.Contains("/voice/", StringComparison.Ordinal) || clip.Source.Contains($"/{lang}/", StringComparison.Ordinal)) return clip;
            other ??= clip;
        }
        return other;
    }

    protected override bool CheckIsLocalizedAudio(string key) => key.Contains('$', StringComparison.Ordinal);
}
