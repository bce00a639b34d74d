/*
 * Joins the base class's language fallback to an inner loader that resolves keys through the
 * manifest. The synchronous loads enter LoadClipByKey, which calls back into LoadAudio and, when a
 * "zht" clip is missing, asks CheckIsLocalizedAudio before it tries "zh".
 */
namespace Lumetto.Yiro.Internal;

/// <summary>Loads "am://" keys from the app's bundles.</summary>
public class LumoAssetBundleAudioLoader(string? codeName) : LumoAudioLoaderBase, IAudioLoader
{
    public LumoAssetBundleAudioLoader() : this(null) { }

    public AssetBundleManagerAudioLoader InnerLoader { get; } = new(codeName);
    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => LoadClipByKey(key, AudioMaster.LocalizedKey?.GetKey());
    public AudioClip? Load(string? key, string? lang) => LoadClipByKey(key, lang);
    /// <summary>
    /// IsAsyncLoader is false, so callers must use the forms that return a clip.
    /// </summary>
    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotSupportedException();
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotSupportedException();

    protected override AudioClip? LoadAudio(string key, string? lang) => InnerLoader.Load(key, lang);
    protected override bool CheckIsLocalizedAudio(string key) => AMProtocolUtil.IsKey(key) && InnerLoader.IsLocalizedKey(key);
}
