/*
 * Loads the list of packages and works out, together with a ResourcesManifest, which bundles and
 * files a package needs. FindAssetBundles turns entries into bundle names, and
 * FindDownloadFullNames builds on it to give names and sizes for download. The manifest must be
 * loaded first, since assets and scenes are resolved through its tables.
 */
namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What belongs to each package, ready to be asked.</summary>
public class ResourcesPackages
{
    public ResourcesPackagesData Data { get; private set; } = new();
    public string Md5String { get; private set; } = "";

    public bool Load(string fileFullPath)
    {
        if (File.Exists(fileFullPath)) return LoadFromBytes(File.ReadAllBytes(fileFullPath));
        Md5String = FileHelper.GetMd5(fileFullPath);
        return false;
    }

    public bool LoadFromDataAsset(AssetPackagesDataAsset? so)
    {
        Data = new();
        if (so == null) return false;
        Md5String = so.MD5;
        foreach (var package in so.Contents)
        {
            // Entries are keyed by name, so of two with the same name the later one stays.
            var record = Data.Packages[package.PackageName] = new() { Name = package.PackageName, IsExternalPackage = package.IsExternalPackage };
            foreach (var entry in package.AssetDataContents) record.AssetsAndBundles[entry.Name] = entry;
        }
        return true;
    }

    public bool LoadFromBytes(byte[] bytes)
    {
        Md5String = LmFileUtil.GetMD5Hash(bytes);
        // Returning here keeps the former Data; text that gives no usable record empties it below.
        if (!AssetBundleJsonReader.ReadFromBytes(out ResourcesPackagesData? data, bytes)) return false;
        if (data?.FillGaps() == false) data = null;
        Data = data ?? new();
        return data is not null;
    }

    public bool Save(string fileFullPath) => AssetBundleJsonWriter.WriteToFile(Data, fileFullPath);

    public ResourcesPackagesData.Package? Find(string name) => Data.Packages.GetValueOrDefault(name);

    /// <summary>The bundles that a package needs, each once; none instead of an empty list.</summary>
    public List<string>? FindAssetBundles(string packName, ResourcesManifest resourcesManifest)
    {
        if (Find(packName) is not { } package) return null;
        // Dependencies of these bundles aren't added.
        var bundles = package.AssetsAndBundles.Values.SelectMany(BundlesOf).Distinct().ToList();
        return bundles.Count == 0 ? null : bundles;

        IEnumerable<string> BundlesOf(ResourcesPackagesData.AssetData entry)
        {
            // Scenes are tested first, so an entry marked as both scene and bundle is looked up as
            // a scene path.
            if (entry.IsScene) return resourcesManifest.GetAssetBundleNameByScene(entry.Name) is { Length: > 0 } bundle ? [bundle] : [];
            return entry.IsAssetBundle ? [entry.Name] : resourcesManifest.GetAllAssetBundleName(entry.Name) ?? [];
        }
    }

    /// <summary>The files that a package needs beyond those that came with the app.</summary>
    public List<AssetDownloadItem> FindDownloadFullNames(string packName, ResourcesManifest? resourcesManifest)
    {
        var files = new List<AssetDownloadItem>();
        if (Find(packName) is not { } package || resourcesManifest is null) return files;
        foreach (string name in FindAssetBundles(packName, resourcesManifest) ?? [])
        {
            if (resourcesManifest.Find(name) is not { } bundle) Log.Error(name + " ---该assetbundle 不存在,请注意package 是否配置正确");
            else if (!bundle.IsNative) files.Add(new(bundle.AssetBundleNameWithVersion(), bundle.IsCompress ? bundle.CompressSize : bundle.Size, bundle.IsCompress));
        }
        // Plain files have no bundle and are added from the entries themselves, skipping names
        // that lead out of the folder.
        foreach (var entry in package.AssetsAndBundles.Values)
            if (entry.AssetType == emPackAssetType.File && PathUtil.StaysInside(entry.Name)) files.Add(new(entry.Name, entry.Size, IsCompress: false));
        return files;
    }
}
