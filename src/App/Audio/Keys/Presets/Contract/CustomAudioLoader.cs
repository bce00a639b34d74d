using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Yiro;

/// <summary>Loads "am://" keys from a folder of loose files. The bundle in the key is only a label.</summary>
public class CustomAudioLoader : IAudioLoader, IAudioUnload
{
    public readonly string AM_PROTOCOL_MATCHING_PATTERN = AudioAssetBundleUtil.AM_PROTOCOL_MATCHING_PATTERN;

    readonly string? m_root_dir;
    readonly bool m_islocalized;
    readonly string[] m_extensions = [];

    /// <summary>Finds nothing, for want of a folder.</summary>
    public CustomAudioLoader() { }

    /// <param name="isLocalize">There is a folder for each language below the root.</param>
    /// <param name="extensions">With their dots, the first choice first. Without any, ".ogg".</param>
    public CustomAudioLoader(string root_dir, bool isLocalize, string[]? extensions)
    {
        m_root_dir = root_dir.Replace('\\', '/').TrimEnd('/') + "/";
        m_islocalized = isLocalize;
        m_extensions = extensions is { Length: > 0 } ? extensions : [".ogg"];
    }

    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => Load(key, AudioMaster.LocalizedKey?.GetKey());

    public AudioClip? Load(string? key, string? lang)
    {
        if (!AMProtocolUtil.CheckKey(key)) return null;
        if (AMProtocolUtil.WithoutCodeName.Match(key) is not { Success: true } parts) throw new ArgumentException("不合法的协议");
        string file = parts.Groups[2].Value;
        string path = (m_islocalized ? $"{m_root_dir}{lang}/{file}" : m_root_dir + file).Replace("//", "/");
        foreach (string extension in m_extensions)
            if (ResourcesManager.Load<AudioClip>(path + extension) is { } clip && clip != null) return clip;
        Log.Error(m_islocalized ? $"没有找到{lang}语言的名为: {file}的音频资源" : $"没有找到名为: {file}的音频资源.");
        return null;
    }

    // It keeps nothing, and it has no second way to answer.
    public void Load(string? key, Action<AudioClip?> onComplete) { }
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) { }
    public void Unload(string name) { }
    public void Unload(IEnumerable<string> names) { }
    public void UnloadAll() { }
}
