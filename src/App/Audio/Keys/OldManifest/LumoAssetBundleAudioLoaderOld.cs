/*
 * Puts an InnerLoader behind the key handling of LumoAudioLoaderBase: both synchronous Load
 * methods go to LoadClipByKey, and the overrides supply the clip and tell whether a key depends on
 * the language. Unloading goes straight to InnerLoader, which holds the open bundles.
 */
namespace Lumetto.Yiro.Internal;

/// <summary>Loads "am://" keys by the older manifest.</summary>
public class LumoAssetBundleAudioLoaderOld(string? codeName) : LumoAudioLoaderBase, IAudioLoader, IAudioUnload
{
    public LumoAssetBundleAudioLoaderOld() : this(null) { }

    public LocalAudioAssetBundleLoader InnerLoader { get; } = new(codeName);
    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => LoadClipByKey(key, AudioMaster.LocalizedKey?.GetKey());
    public AudioClip? Load(string? key, string? lang) => LoadClipByKey(key, lang);
    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotSupportedException();
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotSupportedException();

    public void Unload(string name) => InnerLoader.Unload(name);
    public void Unload(IEnumerable<string> names) => InnerLoader.Unload(names);
    public void UnloadAll() => InnerLoader.UnloadAllAssetBundles();

    protected override AudioClip? LoadAudio(string key, string? lang) => InnerLoader.Load(key, lang);

    protected override bool CheckIsLocalizedAudio(string key)
    {
        if (!AMProtocolUtil.IsKey(key)) return key.Contains('$');
        // Asks the manifest without opening a bundle. A key whose group isn't found counts as not
        // localized, while a localized group that lacks the language still gives true.
        InnerLoader.GetConfigSubDataByProtocol(key, AudioMaster.LocalizedKey?.GetKey(), out _, out _, out _, out bool isLocalized);
        return isLocalized;
    }
}
