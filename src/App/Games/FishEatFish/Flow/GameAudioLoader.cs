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
            if (SceneAudioABManage._instance?.GetVoiceClip(key) is { } clip && clip != null) return clip;
            Log.Error(key + "找不到国际化音频，播国内的");
        }
        string name = Path.GetFileName(key).Replace("$", lang);
        return GameAudioManage.Instance.AudioClips.Find(clip => clip != null && string.Equals(clip.Name, name, StringComparison.OrdinalIgnoreCase));
    }

    protected override bool CheckIsLocalizedAudio(string key) => key.Contains('$', StringComparison.Ordinal);
}
