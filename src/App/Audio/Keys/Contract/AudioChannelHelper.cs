/*
 * Fills in what the caller leaves out, the code name first, since the default loader is built with
 * it and the channel's ID begins with it: "sfx" for game "abc" becomes "abc.sfx".
 */
namespace Lumetto.Yiro.Internal;

/// <summary>Makes channels for one game, whose keys needn't name it.</summary>
public static class AudioChannelHelper
{
    public static AudioChannel CreateAssetBundleChannel(
        string id, AudioPlayMode mode = AudioPlayMode.IgnoreFromSameKey, string? codeName = null, IAudioLoader? audioLoader = null)
    {
        if (string.IsNullOrEmpty(codeName)) codeName = YiroCfg.App.CodeName();
        audioLoader ??= YiroCfg.App.DisableAudioMasterV2() ? new LumoAssetBundleAudioLoaderOld(codeName) : new LumoAssetBundleAudioLoader(codeName);
        return AudioMaster.Create($"{codeName}.{id}", audioLoader, mode);
    }
}
