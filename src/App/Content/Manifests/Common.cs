namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Where bundles and their lists lie.</summary>
public static class Common
{
    public const string ROOT_FOLDER_NAME = "AssetBundle";
    public const string PLATFORM_FOLDER_ROOT_NAME = "Android";
    public const string RESOURCES_MANIFEST_FILE_NAME = "ResourcesManifest.cfg";
    public const string RESOURCES_PACKAGE_FILE_NAME = "ResourcesPackage.cfg";

    /// <summary>What came with the app.</summary>
    public static string INITIAL_PATH => Path.Combine(Folders.Streaming, "app", ROOT_FOLDER_NAME, PLATFORM_FOLDER_ROOT_NAME);

    /// <summary>What was added later.</summary>
    public static string PATH => Path.Combine(Folders.Persistent, ROOT_FOLDER_NAME, PLATFORM_FOLDER_ROOT_NAME);

    public static string GetInitialFileFullName(string file) => Path.Combine(INITIAL_PATH, file);
    public static string GetFileFullName(string file) => Path.Combine(PATH, file);

    /// <summary>Copies a file that came with the app to where added ones lie.</summary>
    public static void StartCopyInitialFile(string local_name) => FileHelper.CopyStreamingAssetsToFile(GetInitialFileFullName(local_name), GetFileFullName(local_name));
}
