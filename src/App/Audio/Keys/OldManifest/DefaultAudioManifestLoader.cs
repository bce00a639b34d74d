/*
 * Returns the whole content of an existing file; a missing one is logged and gives null, which
 * callers must handle.
 */
namespace Lumetto.Yiro;

/// <summary>Reads the manifest as a plain file.</summary>
public class DefaultAudioManifestLoader : IAudioManifestLoader
{
    public virtual byte[]? Load(string path)
    {
        if (File.Exists(path)) return File.ReadAllBytes(path);
        LogMissing(path);
        return null;
    }

    protected static void LogMissing(string path) => Log.Error("在路径: " + path + "找不到audio manifest文件");
}
