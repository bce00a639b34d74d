namespace Lumetto.Yiro;

/// <summary>Where the older manifest and its bundles lie.</summary>
public static class AudioAssetBundleUtil
{
    public const string AUDIO_MANIFEST_FILE_NAME = "audiomanifest.bin";
    public const string AM_PROTOCOL_MATCHING_PATTERN = "am://(.+?)/(.+)";
    public const string AM2_PROTOCOL_MATCHING_PATTERN = "am://(.+?)/(.+?)/(.+)";

    public static string DEFAULT_ROOT => YiroCfg.App.GetString("am_assetbundle_path") is { Length: > 0 } path ? path : "app/audio";

    /// <summary>What "~" stands for in front of a path.</summary>
    public static string ABPathForAssetBundle => Folders.Streaming;

    public static string GetABPath(string? baseUrl, string relativePath)
    {
        if (string.IsNullOrEmpty(baseUrl)) throw new ArgumentNullException(nameof(baseUrl));
        // Trimming makes "~audio" and "~/audio" the same folder.
        if (baseUrl[0] == '~') baseUrl = PathUtil.Build(ABPathForAssetBundle, baseUrl[1..].TrimStart('/'));
        return PathUtil.Build(baseUrl, BasicEntry.Ins.IsIOSPlatform ? "ios" : "android", relativePath);
    }
}
