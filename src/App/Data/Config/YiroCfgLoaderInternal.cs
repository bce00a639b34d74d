/*
 * Gets the configuration's bytes through the host and decodes them, as UTF-8 unless a byte order
 * mark says otherwise; null or empty bytes are logged as an error and give null.
 */
namespace Lumetto.Yiro.Internal;

/// <summary>Takes the configuration from the app's package.</summary>
public class YiroCfgLoaderInternal : IYiroCfgLoader
{
    public string? Load()
    {
        if (AndroidStreamingAssetSyncLoader.LoadFile(YiroCfg.BUILD_EXPORT_PATH) is { Length: > 0 } bytes)
        {
            using var reader = new StreamReader(new MemoryStream(bytes));
            return reader.ReadToEnd();
        }
        Log.Error("无法读取yiro.cfg");
        return null;
    }
}
