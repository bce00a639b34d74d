using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Yiro;

/// <summary>Loads the clip that the manifest names for an "am://" key, in just the language asked for.</summary>
public class AssetBundleManagerAudioLoader(string? codeName) : IAudioLoader
{
    public AssetBundleManagerAudioLoader() : this(null) { }

    /// <summary>The game that keys mean which name none. What it lacks, they find among the sounds of all.</summary>
    public string? CodeName { get; set; } = codeName;
    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => Load(key, AudioMaster.LocalizedKey?.GetKey());

    public AudioClip? Load(string? key, string? lang)
    {
        if (!AMProtocolUtil.CheckKey(key)) return null;
        if (!AMProtocolUtil.TryResolveProtocol(key, out string? codeName, out string? bundleName, out string? fileName))
        {
            Log.Error("检测到不合法的key:" + key);
            return null;
        }
        string? path = AudioManifestManagerV2.Ins.GetFilePath(codeName ?? CodeName, bundleName, fileName, lang, orShared: codeName is null);
        if (string.IsNullOrEmpty(path)) return null;
        var clip = ResourcesManager.Load<AudioClip>(path);
        if (clip == null) Log.Error("无法从ResourcesManager中加载正确的AudioClip,路径：" + path);
        return clip;
    }

    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotImplementedException();
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotImplementedException();

    /// <summary>Whether there is a clip for each language. False before the first load.</summary>
    public bool IsLocalizedKey(string key) =>
        AMProtocolUtil.TryResolveProtocol(key, out string? codeName, out string? bundleName, out _)
        && AudioManifestManagerV2.Ins.Mainfest?.Find(
            AudioManifestManagerV2.Lower(codeName ?? CodeName), bundleName.ToLowerInvariant(), orShared: codeName is null) is { IsLocalized: true };
}
