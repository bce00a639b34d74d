namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Where bundles and their lists lie, and how their files are called.</summary>
public static class Common
{
    public const emBuildType DefalutBuildType = emBuildType.Android;

    public const string EXTENSION = "_ab", NATIVE_MANIFEST_EXTENSION = ".manifest";
    public const string ROOT_FOLDER_NAME = "AssetBundle";
    public const string PLATFORM_FOLDER_ROOT_NAME = nameof(emBuildType.Android);
    public const string RESOURCES_MANIFEST_FILE_NAME = "ResourcesManifest.cfg";
    public const string RESOURCES_PACKAGE_FILE_NAME = "ResourcesPackage.cfg";
    public const string TEMP_RESOURCES_MANIFEST_FILE_NAME = "TempResourcesManifest.cfg";
    public const string TEMP_RESOURCES_PACKAGE_FILE_NAME = "TempResourcesPackage.cfg";

    /// <summary>The lists as assets: <see cref="AssetBundleDataAsset"/> and <see cref="AssetPackagesDataAsset"/>.</summary>
    public const string RESOURCES_CONFIG_SO = "resourcesconfig", RESOURCES_MANIFEST_NAME = "ResourcesManifest", RESOURCES_PACKAGE_NAME = "ResourcesPackage";
    public const string PACKAGEJSON_NAME = "Package.json", PACKAGEICON_NAME = "Icon.png";

    public static readonly string[] MAIN_CONFIG_NAME_ARRAY = [PLATFORM_FOLDER_ROOT_NAME, RESOURCES_MANIFEST_FILE_NAME, RESOURCES_PACKAGE_FILE_NAME];
    public static readonly string PackageFileRootName = "_PACKAGE_FILES_";

    /// <summary>Parts of the content server's addresses, filled by the download code.</summary>
    public static string CommonUrlName = "", CommonTrueUrlName = "", CommonBaseUrlName = "";

    /// <summary>What came with the app.</summary>
    public static string INITIAL_PATH => $"{Platform.STREAMING_ASSETS_PATH}/app/{ROOT_FOLDER_NAME}/{PLATFORM_FOLDER_ROOT_NAME}";

    /// <summary>What was added later.</summary>
    public static string PATH => PathUtil.Build(Platform.PERSISTENT_DATA_PATH, Build_Path);
    public static string Build_Path => PathUtil.Build(ROOT_FOLDER_NAME, PLATFORM_FOLDER_ROOT_NAME);
    public static string CACHE_PATH => PATH + "/Cache";
    public static string DOWNLOADCACHE_FILE_PATH => CACHE_PATH + "/DownloadCache.cfg";

    public static string GetMAIN_MANIFEST_FILE_NAME(emBuildType buildType) => buildType.ToString();
    public static string GetInitialFileFullName(string file) => INITIAL_PATH + "/" + file;
    public static string GetFileFullName(string file) => PATH + "/" + file;
    public static string GetCacheFileFullName(string file) => CACHE_PATH + "/" + file;

    /// <summary>Copies a file that came with the app, here and now or as a routine.</summary>
    public static void StartCopyFile(string str, string dest) => FileHelper.CopyStreamingAssetsToFile(str, dest);
    public static IEnumerator StartCopyFileAsync(string str, string dest) => FileHelper.CopyStreamingAssetsToFileAsync(str, dest);

    /// <summary>Copies it to where added ones lie.</summary>
    public static IEnumerator StartCopyInitialFile(string local_name) => StartCopyFileAsync(GetInitialFileFullName(local_name), GetFileFullName(local_name));

    [Obsolete("Make one")] public static ResourcesManifest LoadResourcesManifest() => new();
    [Obsolete("Make one")] public static ResourcesPackages LoadResourcesPackages() => new();

    /// <summary>Empty when it can't be read.</summary>
    public static ResourcesManifest LoadResourcesManifestByPath(string full_name)
    {
        var manifest = new ResourcesManifest();
        manifest.Load(full_name);
        return manifest;
    }

    /// <inheritdoc cref="LoadResourcesManifestByPath"/>
    public static ResourcesPackages LoadResourcesPackagesByPath(string full_name)
    {
        var packages = new ResourcesPackages();
        packages.Load(full_name);
        return packages;
    }

    public static string CalcAssetBundleDownloadURL(string url) => $"{Closed(url)}{ROOT_FOLDER_NAME}/{PLATFORM_FOLDER_ROOT_NAME}/";
    public static void CalCommonURL(string baseName) => CommonUrlName = CalcAssetBundleDownloadURL("/Public/Vaultfile/" + baseName);

    /// <summary>Escaped twice, as the content server wants it; only the slashes stay.</summary>
    public static string EscapeURL(string urlName) => Uri.EscapeDataString(Uri.EscapeDataString(urlName)).Replace("%252F", "/");

    public static string UnEscapeURL(string urlName) => Uri.UnescapeDataString(Uri.UnescapeDataString(urlName));

    static string Closed(string url) => url.EndsWith('/') ? url : url + "/";
}
