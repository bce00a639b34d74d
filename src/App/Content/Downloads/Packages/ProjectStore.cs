using System.IO.Compression;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace Zorbly.Content;

/// <summary>
/// Where the files of projects lie: among what came with the app, or among what was downloaded. A project that isn't
/// packed travels as one file, which the manifest lists under the project's name.
/// </summary>
public static class ProjectStore
{
    const string versionFile = "version.txt";

    /// <summary>The content folder that holds the project; null if it isn't on the device.</summary>
    public static string? FolderOf(string project)
    {
        if (File.Exists(ContentCatalogDesc.CatalogueIn(Folders.Streaming, project))) return Folders.Streaming;
        return Find(project) is { } record && IsInstalled(project, record) ? Folders.Persistent : null;
    }

    /// <summary>It isn't on the device, but there is a server to ask for it.</summary>
    public static bool CanBeFetched(string project) =>
        FolderOf(project) is null && Find(project) is not null && (LumettoSigner.NowStandbyDomainUrl != "" || LumettoSigner.getDomainJsonUrl != "");

    /// <summary>Unpacks what was downloaded. An older version stays until the new one is whole. Any thread may call it.</summary>
    /// <returns>An error if there is no room, or if the file isn't what the manifest describes; it is deleted then.</returns>
    public static emErrorCode Install(string project)
    {
        if (Find(project) is not { } record) return emErrorCode.InvalidPackageName;
        string packed = DownLoadModel.GetAssetBunldeSavePath(record), place = PlaceOf(project), unfinished = place + ".unpacking";
        try
        {
            if (!DownLoadModel.isExistAssetBundle(project)) throw new InvalidDataException("It isn't the file that the manifest describes");
            LmFileUtil.DeleteDirectory(unfinished, recursive: true);
            ZipFile.ExtractToDirectory(packed, unfinished);
            File.WriteAllText(Path.Combine(unfinished, versionFile), record.AssetBundleNameWithVersion());
            LmFileUtil.DeleteDirectory(place, recursive: true);
            Directory.Move(unfinished, place);
            File.Delete(packed);
            return emErrorCode.None;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"{project} can't be unpacked: {error.Message}");
            LmFileUtil.DeleteDirectory(unfinished, recursive: true);
            if (error is not InvalidDataException) return emErrorCode.NoSpace;
            LmFileUtil.DeleteFile(packed);
            return emErrorCode.PreprocessError;
        }
    }

    static bool IsInstalled(string project, ResourcesManifestData.AssetBundle record)
    {
        string version = Path.Combine(PlaceOf(project), versionFile);
        return File.Exists(version) && File.ReadAllText(version) == record.AssetBundleNameWithVersion();
    }

    static string PlaceOf(string project) => Path.GetDirectoryName(ContentCatalogDesc.CatalogueIn(Folders.Persistent, project))!;

    static ResourcesManifestData.AssetBundle? Find(string project) => AssetBundleManager.Ins?.ResourcesManifest?.Find(project);
}
