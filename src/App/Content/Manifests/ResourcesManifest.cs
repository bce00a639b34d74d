/*
 * Loads the manifest of bundles from a file, bytes or an asset, and answers lookups by bundle,
 * asset or scene. Each load that gets as far as the content ends in BuildTables, which derives
 * AssetTable and SceneTable from Data. Code that changes Data elsewhere leaves both tables stale.
 */
namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Which bundle holds what, ready to be asked.</summary>
public class ResourcesManifest
{
    public ResourcesManifestData Data { get; private set; } = new();

    /// <summary>The bundles that hold an asset, by its path.</summary>
    public Dictionary<string, List<string>> AssetTable { get; } = [];

    /// <summary>The bundle of a scene, by its path.</summary>
    public Dictionary<string, string> SceneTable { get; } = [];

    /// <summary>Of the file; equal ones are the same manifest.</summary>
    public string Md5String { get; private set; } = "";

    /// <summary>
    /// A missing file returns false and leaves Data and the tables as they were.
    /// </summary>
    public bool Load(string fileFullName)
    {
        if (File.Exists(fileFullName)) return LoadFromBytes(File.ReadAllBytes(fileFullName));
        Md5String = FileHelper.GetMd5(fileFullName);
        return false;
    }

    /// <summary>True when it lists any bundle.</summary>
    public bool LoadFromDataAsset(AssetBundleDataAsset? so)
    {
        Data = new();
        if (so != null)
        {
            Data.Version = so.Version;
            Md5String = so.MD5;
            foreach (var bundle in so.AssetBundleContents) Data.AssetBundles[bundle.AssetBundleName] = bundle;
            foreach (var scene in so.SceneContaents) Data.Scenes[scene.SceneLevelName] = scene;
        }
        BuildTables();
        return Data.AssetBundles.Count > 0;
    }

    /// <summary>
    /// Bytes without readable text keep the old Data. Text that gives no record, or one that lacks
    /// a name, replaces it with an empty manifest. Both return false.
    /// </summary>
    public bool LoadFromBytes(byte[] bytes)
    {
        Md5String = LmFileUtil.GetMD5Hash(bytes);
        bool isRead = AssetBundleJsonReader.ReadFromBytes(out ResourcesManifestData? data, bytes);
        if (data?.FillGaps() == false) data = null;
        if (isRead) Data = data ?? new();
        BuildTables();
        return isRead && data is not null;
    }

    public bool Save(string fileFullName) => AssetBundleJsonWriter.WriteToFile(Data, fileFullName);

    public ResourcesManifestData.AssetBundle? Find(string? assetbundlename) => assetbundlename is null ? null : Data.AssetBundles.GetValueOrDefault(assetbundlename);
    public ResourcesManifestData.Scene? FindScene(string scene_name) => Data.Scenes.GetValueOrDefault(scene_name);

    public string[]? GetAllAssetBundleName(string asset) => AssetTable.GetValueOrDefault(asset)?.ToArray();
    public string[] GetAllDependencies(string assetBundleName) => Find(assetBundleName)?.Dependencies.ToArray() ?? [];
    public string? GetAssetBundleNameByScene(string scene_path) => SceneTable.GetValueOrDefault(scene_path);
    /// <summary>
    /// Takes two steps, from level name to scene path in Data.Scenes, then from path to bundle in
    /// SceneTable.
    /// </summary>
    public string? GetAssetBundleNameBySceneLevelName(string scene_name) => FindScene(scene_name) is { } scene ? GetAssetBundleNameByScene(scene.ScenePath) : null;
    public bool IsPermanent(string assetbundlename) => Find(assetbundlename) is { IsPermanent: true };
    public long GetAssetBundleSize(string name) => Find(name)?.Size ?? 0;
    public long GetAssetBundleCompressSize(string name) => Find(name)?.CompressSize ?? 0;

    void BuildTables()
    {
        AssetTable.Clear();
        SceneTable.Clear();
        // Goes through a copy, because entries are removed from the dictionary on the way.
        foreach (var (name, bundle) in Data.AssetBundles.ToArray())
        {
            if (!PathUtil.StaysInside(bundle.AssetBundleName))
            {
                Log.Error($"The manifest names a bundle outside of its folder: {bundle.AssetBundleName}");
                // Removed from Data as well, so that Find can't return it either.
                Data.AssetBundles.Remove(name);
                continue;
            }
            foreach (string asset in bundle.Assets)
            {
                // An asset may lie in several bundles: if A and B both list x, AssetTable[x] is
                // [A, B] in the order of Data.
                if (!AssetTable.TryGetValue(asset, out var holders)) AssetTable[asset] = holders = [];
                holders.Add(bundle.AssetBundleName);
            }
            // A scene has one bundle, so the first that lists it keeps it and later ones are
            // passed over.
            foreach (string scene in bundle.Scenes) SceneTable.TryAdd(scene, bundle.AssetBundleName);
        }
    }
}
