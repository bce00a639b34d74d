using System.IO.Compression;
using System.Text;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Scripting;

namespace Zorbly.Content;

/// <summary>
/// Where the files of projects lie: among what came with the app, or among what was downloaded. A project that isn't
/// packed travels as one file, which the manifest lists under the project's name.
/// </summary>
public static class ProjectStore
{
    /// <summary>Names the version, and below it each file with its checksum.</summary>
    const string versionFile = "version.txt";

    static readonly Lock unpacking = new();

    static bool HasServer => LumettoSigner.NowStandbyDomainUrl != "" || LumettoSigner.getDomainJsonUrl != "";

    /// <summary>The content folder that holds the project; null if it isn't on the device.</summary>
    public static string? FolderOf(string project)
    {
        if (IsPacked(project)) return Folders.Streaming;
        return Find(project) is { } record && IsInstalled(project, record, looksInside: false) ? Folders.Persistent : null;
    }

    /// <summary>It isn't on the device, or was damaged there, but there is a server to ask for it. To be asked before the project is entered: it reads all of it.</summary>
    public static bool CanBeFetched(string project) =>
        !IsPacked(project) && HasServer && Find(project) is { } record && !IsInstalled(project, record, looksInside: true);

    /// <summary>Unpacks what was downloaded. An older version stays until the new one is whole. Any thread may call it.</summary>
    /// <returns>An error if there is no room, or if the file isn't what the manifest describes; it is deleted then.</returns>
    public static emErrorCode Install(string project)
    {
        if (Find(project) is not { } record) return emErrorCode.InvalidPackageName;
        // A child that goes home meanwhile and comes back finds it half unpacked, or done.
        lock (unpacking) return IsInstalled(project, record, looksInside: true) ? emErrorCode.None : Unpack(project, record);
    }

    static emErrorCode Unpack(string project, ResourcesManifestData.AssetBundle record)
    {
        string packed = DownLoadModel.GetAssetBunldeSavePath(record), place = PlaceOf(project), unfinished = place + ".unpacking";
        try
        {
            if (!DownLoadModel.isExistAssetBundle(project)) throw new InvalidDataException("It isn't the file that the manifest describes");
            LmFileUtil.DeleteDirectory(unfinished, recursive: true);
            ZipFile.ExtractToDirectory(packed, unfinished);
            Seal(unfinished, record.AssetBundleNameWithVersion());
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

    /// <summary>Waits until all files have reached the disk, because the one that they came in is deleted, and notes their checksums.</summary>
    static void Seal(string folder, string version)
    {
        var text = new StringBuilder(version);
        foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            using (var handle = File.OpenHandle(file, access: FileAccess.ReadWrite)) RandomAccess.FlushToDisk(handle);
            string name = Path.GetRelativePath(folder, file);
            if (name != ContentCatalogDesc.CatalogHashFileName) text.Append($"\n{LmFileUtil.GetMD5HashFromFile(file)} {name}"); // that one goes when the project is opened
        }
        SafeFile.Write(Path.Combine(folder, versionFile), Encoding.UTF8.GetBytes(text.ToString()));
    }

    /// <param name="looksInside">Whether its files are compared with what was unpacked.</param>
    static bool IsInstalled(string project, ResourcesManifestData.AssetBundle record, bool looksInside)
    {
        string place = PlaceOf(project), version = Path.Combine(place, versionFile);
        if (!File.Exists(version)) return false;
        try
        {
            string[] lines = File.ReadAllLines(version);
            if (lines.FirstOrDefault() != record.AssetBundleNameWithVersion()) return false;
            if (!looksInside) return true;
            return lines.Length == 1 ? CanBeOpened(project)
                : lines.Skip(1).All(line => line.Split(' ', 2) is [var checksum, var file] && LmFileUtil.GetMD5HashFromFile(Path.Combine(place, file)) == checksum);
        }
        catch (Exception error) // a damaged file can mean anything
        {
            Log.Warning($"{project} can't be read, and has to come again: {error.Message}");
            return false;
        }
    }

    /// <summary>An older version noted no checksums when it unpacked the project.</summary>
    static bool CanBeOpened(string project)
    {
        var catalogue = ContentCatalogue.Read(File.ReadAllBytes(ContentCatalogDesc.CatalogueIn(Folders.Persistent, project)));
        foreach (string bundle in catalogue.Keys.Select(key => catalogue.Find(key)!.Bundle).Distinct())
            _ = new BundleFile(() => File.OpenRead(Path.Combine(Folders.Persistent, bundle)));
        string library = $"{ContentCatalogDesc.DataRoot}{project}/{ContentCatalogDesc.DllName}";
        return !ScriptFile.Exists(Folders.Persistent, library) || ScriptFile.Read(Folders.Persistent, library) is not null;
    }

    static bool IsPacked(string project) => File.Exists(ContentCatalogDesc.CatalogueIn(Folders.Streaming, project));
    static string PlaceOf(string project) => Path.GetDirectoryName(ContentCatalogDesc.CatalogueIn(Folders.Persistent, project))!;

    static ResourcesManifestData.AssetBundle? Find(string project) => AssetBundleManager.Ins?.ResourcesManifest?.Find(project);
}
