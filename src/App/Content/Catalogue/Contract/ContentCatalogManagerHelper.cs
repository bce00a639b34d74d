using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary>Opens the catalogue of the content that was added to the app later.</summary>
public static class ContentCatalogManagerHelper
{
    const string project = "趣灵屋";

    /// <summary>The start has ended, also if there is no such content: scripts wait for it.</summary>
    public static bool FinishContentCatalogInit { get; private set; }

    /// <param name="callback">Called when that is done, also if there is no such content.</param>
    public static void InitContentCatalog(Action? callback = null)
    {
        ContentCatalogManager.ClearResourceLocators();
        ContentCatalogManager.ReplaceUrl(ContentCatalogDesc.DataFolder, Path.Combine(Folders.Persistent, ContentCatalogDesc.DataFolder));
        string path = Path.Combine(Folders.Persistent, ContentCatalogDesc.DataRoot, project, ContentCatalogDesc.CatalogFileName);
        ContentCatalogManager.LoadContentCatalogAsync(path, autoReleaseHandle: true).Completed += _ =>
        {
            FinishContentCatalogInit = true;
            callback?.Invoke();
        };
    }
}
