namespace Lumetto.Yiro.AssetBundleManager;

// What scripts do with whole folders.
public static partial class FileHelper
{
    /// <param name="file_name">Ignored when it has one of the endings, which are given with their dot.</param>
    /// <param name="ignore_extensions">Null for none.</param>
    public static bool IsIgnoreFile(string file_name, IEnumerable<string>? ignore_extensions) => ignore_extensions?.Contains(Path.GetExtension(file_name)) == true;
    public static bool IsIgnoreFolder(string full_name, IEnumerable<string>? ignore_folders) =>
        ignore_folders?.Contains(Path.GetFileName(Path.TrimEndingDirectorySeparator(full_name))) == true;

    /// <param name="is_cover">Replaces files that are there.</param>
    /// <param name="notify_callback">Gets the path of each copy.</param>
    /// <returns>True, also after an error, which is logged.</returns>
    public static bool CopyDirectoryAllChildren(string scr_folder, string dest_folder, IReadOnlyCollection<string>? ignore_extensions = null,
        IReadOnlyCollection<string>? ignore_folders = null, bool is_cover = true, Action<string>? notify_callback = null)
    {
        if (IsIgnoreFolder(scr_folder, ignore_folders)) return true;
        try
        {
            // Listed before the copy begins: the target may lie inside the source.
            string[] files = Directory.GetFiles(scr_folder), folders = Directory.GetDirectories(scr_folder);
            foreach (string file in files)
            {
                string target = Path.Combine(dest_folder, Path.GetFileName(file));
                if (IsIgnoreFile(file, ignore_extensions) || !is_cover && File.Exists(target)) continue;
                CopyFile(file, target, overwrite: true);
                notify_callback?.Invoke(target);
            }
            foreach (string folder in folders)
                CopyDirectoryAllChildren(folder, Path.Combine(dest_folder, Path.GetFileName(folder)), ignore_extensions, ignore_folders, is_cover, notify_callback);
        }
        catch (Exception error) { Log.Error(error.Message); }
        return true;
    }

    /// <summary>In KiB, each file rounded down.</summary>
    public static int GetAllFileSize(string filePath) =>
        Directory.Exists(filePath) ? (int)new DirectoryInfo(filePath).EnumerateFiles("*", SearchOption.AllDirectories).Sum(static file => file.Length / 1024) : 0;

    public static void DeleteFile(string filePath) => LmFileUtil.DeleteFile(filePath);

    /// <param name="path">Of the folder, with its closing slash.</param>
    /// <param name="name">Of the file.</param>
    public static void DeleteFile(string path, string name) => DeleteFile(path + name);

    /// <summary>Says whether there was such a file, and is none any more.</summary>
    public static bool DeleteFiles(string path, string filesName)
    {
        try
        {
            string file = PathUtil.Build(path, filesName);
            if (!File.Exists(file)) return false;
            File.Delete(file);
            return true;
        }
        catch (Exception) { return false; }
    }

    /// <summary>Empties a folder, but for what has one of the attributes.</summary>
    public static void DeleteAllChild(string path, FileAttributes filter)
    {
        foreach (var entry in new DirectoryInfo(path).GetFileSystemInfos())
        {
            if ((entry.Attributes & filter) != 0) continue;
            if (entry is DirectoryInfo folder) folder.Delete(recursive: true);
            else entry.Delete();
        }
    }
}
