using Lumetto.Yiro;

namespace Lumetto.CodingTools;

// What scripts ask of content that may lie on a server. Here all of it lies on the disk: there is nothing to download,
// to update or to clear, and waiting code goes on at once.
public static partial class ContentCatalogManager
{
    /// <summary>Where the settings of this platform's content lie.</summary>
    public static string ConfigPath => Path.Combine(Folders.Streaming, ContentCatalogDesc.DataRoot.TrimEnd('/'));

    public static bool RGoogleBundleEnabled(this YiroCfg.AppClass app) => app.GetBool("resources_google_bundle_enabled");

    /// <summary>The language at the end of a file's name, such as "story_en".</summary>
    public static string GetResourcesLanguage(string filePath)
    {
        string name = Path.GetFileNameWithoutExtension(filePath);
        string language = name[(name.LastIndexOf('_') + 1)..];
        return language == "zht" ? "zh" : language;
    }

    public static ContentHandle<ContentCatalogue> InitializeAsync() => ContentSystem.Done(ContentCatalogue.Empty);

    /// <summary>In bytes.</summary>
    public static ContentHandle<long> GetDownloadSizeAsync(object key) => ContentSystem.Done(0L);
    public static ContentHandle<long> GetDownloadSizeAsync(IList<object> keys) => ContentSystem.Done(0L);

    public static ContentHandle DownloadDependenciesAsync(object key, bool autoReleaseHandle = false) => ContentSystem.Done(key);
    public static ContentHandle DownloadDependenciesAsync(IList<ContentLocation> locations, bool autoReleaseHandle = false) => ContentSystem.Done(locations);
    public static ContentHandle DownloadDependenciesAsync(IList<object> keys, MergeMode mode, bool autoReleaseHandle = false) => ContentSystem.Done(keys);

    public static void ClearDependencyCacheAsync(object key) { }
    public static void ClearDependencyCacheAsync(IList<ContentLocation> locations) { }
    public static void ClearDependencyCacheAsync(IList<object> keys) { }

    public static ContentHandle<List<string>> CheckForCatalogUpdates(bool autoReleaseHandle = true) => ContentSystem.Done<List<string>>([]);
    public static ContentHandle<List<ContentCatalogue>> UpdateCatalogs(IEnumerable<string>? catalogs = null, bool autoReleaseHandle = true) =>
        ContentSystem.Done<List<ContentCatalogue>>([]);

    public static void AddResourceLocator(ContentCatalogue locator, string? localCatalogHash = null, ContentLocation? remoteCatalogLocation = null) => ContentSystem.Add(locator);
    public static void RemoveResourceLocator(ContentCatalogue locator) => ContentSystem.Remove(locator);
}
