/*
 * Checks the older kind of manifest, a JSON text that leads from group names to bundle files in a
 * folder beside it. The constructor writes the manifest and three small bundles into a temporary
 * folder and puts a new manifest manager in place; the tests then load keys through the old loader
 * or read a manifest directly. A clip's Source names its bundle and file, which shows where a key
 * has led.
 */
using System.Text;
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace App.Tests.Audio;

public class OldManifestTests
{
    /// <summary>
    /// "effects" and "same" share one bundle, while "lost" and "none" name files that are not
    /// written. "effects" is not marked as localized, so English gets its first entry and not
    /// "none".
    /// </summary>
    const string Manifest = """
        {"prefix": "game", "dataList": [
            {"name": "Voice", "isLocalizedData": true, "subDataList": [{"key": "zh", "assetBundleUrl": "voice_zh"}, {"key": "en", "assetBundleUrl": "voice_en"}]},
            {"name": "effects", "subDataList": [{"key": "zh", "assetBundleUrl": "effects"}, {"key": "en", "assetBundleUrl": "none"}]},
            {"name": "same", "subDataList": [{"assetBundleUrl": "effects"}]},
            {"name": "lost", "subDataList": [{"assetBundleUrl": "lost"}]}]}
        """;

    readonly string content = TempFolder.Make(), folder;

    public OldManifestTests()
    {
        Folders.Content = content;
        folder = Path.Combine(Folders.Streaming, "app/audio");
        Directory.CreateDirectory(Path.Combine(folder, "android"));
        File.WriteAllText(Path.Combine(folder, "audiomanifest.bin"), Manifest, Encoding.UTF8); // with its mark, as some tools write it
        byte[] sound = PackedTones.File(0.01f);
        // The same file lies in each bundle, so only the bundle name in Source tells the clips
        // apart.
        foreach (string bundle in (string[])["voice_zh", "voice_en", "effects"])
            File.WriteAllBytes(Path.Combine(folder, "android", bundle), BundleFile.Write(bundle, new Dictionary<string, byte[]> { ["assets/hi.wav"] = sound }));
        AudioMaster.LocalizedKey = new LumoAudioLocalizedKey();
        // The manager is static, so a new one keeps the manifest of an earlier test from
        // answering.
        AudioMaster.ManifestManager = new();
    }

    /// <summary>
    /// Null comes from a language without an entry, a missing file, a foreign prefix and a missing
    /// bundle, and each of these must leave an error. French finds no entry although its prefix
    /// matches.
    /// </summary>
    [GameTheory]
    [InlineData("am://voice/hi", SystemLanguage.English, "voice_en:assets/hi.wav")]
    [InlineData("am://voice/hi", SystemLanguage.ChineseTraditional, "voice_zh:assets/hi.wav")]
    [InlineData("am://GAME/voice/hi", SystemLanguage.French, null)]
    [InlineData("am://effects/hi", SystemLanguage.English, "effects:assets/hi.wav")]
    [InlineData("am://effects/ha", SystemLanguage.English, null)]
    [InlineData("am://other/effects/hi", SystemLanguage.English, null)]
    [InlineData("am://lost/hi", SystemLanguage.English, null)]
    public void KeysLeadToBundles(string key, SystemLanguage language, string? expected)
    {
        using var log = new LogRecorder();
        Device.Language = language;
        Assert.Equal(expected, new LumoAssetBundleAudioLoaderOld().Load(key)?.Source);
        if (expected is null) Assert.NotEmpty(log.Errors);
    }

    [GameFact]
    public void ABundleOpensOnceAndClosesByTheNameOfItsGroup()
    {
        using var log = new LogRecorder();
        var loader = new LumoAssetBundleAudioLoaderOld();
        // The unloading below goes through AudioMaster, which learns of the loader by this
        // channel.
        AudioMaster.Create("test", loader);
        var clip = loader.Load("am://effects/hi");
        Assert.Same(clip, loader.Load("am://same/hi"));
        // The bundle was opened through "effects", so unloading "same" leaves it open and the same
        // clip comes back.
        AudioMaster.UnloadResources("same");
        Assert.Same(clip, loader.Load("am://effects/hi"));
        AudioMaster.UnloadResources("EFFECTS");
        // Closing the bundle spares a clip already handed out; the next load opens the bundle
        // again and makes another.
        Assert.False(clip!.IsDestroyed);
        Assert.NotSame(clip, loader.Load("am://effects/hi"));
        AudioMaster.UnloadAllResources();
        Assert.NotNull(loader.Load("am://effects/hi"));
        log.HasNoErrors();
        Assert.Throws<InvalidOperationException>(() => AudioMaster.ManifestManager = null);
    }

    [GameTheory, InlineData(""), InlineData("no json"), InlineData("{\"dataList\": []}")]
    public void AManifestWithoutGroupsIsNone(string text)
    {
        using var log = new LogRecorder();
        string path = Path.Combine(folder, "other.bin");
        File.WriteAllBytes(path, Encoding.UTF8.GetBytes(text));
        Assert.Null(AudioManifestManagerOld.LoadFromLocalPath(path, new DefaultAudioManifestLoader()));
        // An empty file is passed over without this complaint, while valid JSON with no groups is
        // reported like broken text. Other errors are filtered out.
        Assert.Equal(text == "" ? [] : ["读取到的manifest不是有效的json字符串"], log.Errors.Where(static line => line.StartsWith("读取", StringComparison.Ordinal)));
    }
}
