namespace Lumetto.Yiro;

/// <summary>
/// Where every sound lies, read from the names of bundles: "audio_master/BUNDLE", "audio_master/GAME/BUNDLE", and one
/// for each language of "audio_master/$BUNDLE/LANGUAGE" and "audio_master/GAME/$BUNDLE/LANGUAGE".
/// </summary>
public class AudioManifestV2
{
    const string Root = "audio_master", Excluded = "__exclude__";

    public List<AudioManifestData> ManifestDataList { get; } = [];

    public AudioManifestData? GetManifestByCodeName(string? codeName) => ManifestDataList.Find(data => data.CodeName == codeName);

    /// <param name="orShared">If the game has none of that name, the one that belongs to no game.</param>
    internal AudioAssetBundleData? Find(string? codeName, string bundleName, bool orShared) =>
        GetManifestByCodeName(codeName)?.GetAssetBundleByName(bundleName)
        ?? (orShared ? GetManifestByCodeName(null)?.GetAssetBundleByName(bundleName) : null);

    /// <summary>Adds a bundle with the paths of its assets, if it holds sounds. The first of several equal ones stays.</summary>
    internal void Add(string name, IEnumerable<string>? assets)
    {
        if (!name.StartsWith(Root, StringComparison.Ordinal) || name.Contains(Excluded)) return;
        string[] parts = name.Split('/');
        bool isLocalized = name.Contains('$');
        int count = parts.Length - (isLocalized ? 1 : 0);
        if (count is not (2 or 3)) return;
        string? codeName = count == 3 ? parts[1] : null;
        string bundleName = isLocalized ? parts[count - 1][1..] : parts[count - 1];

        var game = GetManifestByCodeName(codeName);
        if (game is null) ManifestDataList.Add(game = new(codeName));
        var bundle = game.GetAssetBundleByName(bundleName);
        if (bundle is { IsLocalized: false } && isLocalized) Log.Error("找到相同Assetbundle Name却不是多语言AssetBundle: " + bundleName);
        else if (bundle is not null && (!isLocalized || bundle.LocalizedFiles!.ContainsKey(parts[^1]))) Log.Error(name + "已经存在，放弃重复的assetbundle");
        else if (assets is null) Log.Error("名为：" + name + "的AssetBundle信息不存在");
        else
        {
            if (bundle is null) game.AssetBundles.Add(bundle = new(bundleName, isLocalized));
            Fill(isLocalized ? bundle.LocalizedFiles![parts[^1]] = [] : bundle.Files!, name, assets);
        }
    }

    static void Fill(Dictionary<string, string> files, string bundle, IEnumerable<string> assets)
    {
        foreach (string path in assets)
            if (!files.TryAdd(Path.GetFileNameWithoutExtension(path), path)) Log.Error($"{bundle}里有同名的文件，放弃{path}");
    }
}
