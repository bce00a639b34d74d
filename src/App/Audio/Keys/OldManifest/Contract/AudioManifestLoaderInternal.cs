namespace Lumetto.Yiro.Internal;

/// <summary>Reads the manifest from inside the app's package, if that is where it lies.</summary>
public class AudioManifestLoaderInternal : DefaultAudioManifestLoader
{
    public override byte[]? Load(string path)
    {
        Log.Info("AudioManifestLoaderInternal is running");
        path = path.Replace('\\', '/');
        string file = LmFileUtil.StreamingAssetsParsePath(path, out bool isPacked);
        if (!isPacked) return base.Load(path);
        if (AndroidStreamingAssetSyncLoader.LoadFile(file) is { Length: > 0 } bytes) return bytes;
        LogMissing(path);
        return null;
    }
}
