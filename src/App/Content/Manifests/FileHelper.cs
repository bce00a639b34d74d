namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Work on the folders of bundles. What only forwards is left to <see cref="LmFileUtil"/>.</summary>
public static class FileHelper
{
    /// <summary>The old file stays whole until the new one is.</summary>
    public static void WriteBytesToFile(string path, byte[]? bytes, int length)
    {
        LmFileUtil.CreateParentDirectory(path);
        SafeFile.Write(path, bytes is null || length <= 0 ? [] : bytes[..length]);
    }

    public static void WriteTextToFile(string path, string text)
    {
        byte[] bytes = LmFileUtil.GetBytes(text);
        WriteBytesToFile(path, bytes, bytes.Length);
    }

    /// <summary>Copies what came with the app.</summary>
    public static void CopyStreamingAssetsToFile(string src, string dest)
    {
        try
        {
            if (File.Exists(src)) WriteBytesToFile(dest, File.ReadAllBytes(src), (int)new FileInfo(src).Length);
        }
        catch (Exception error) { Log.Error(error); }
    }

    public static bool RenameFile(string src, string dest, bool overwrite)
    {
        if (!File.Exists(src) || string.IsNullOrEmpty(dest)) return false;
        LmFileUtil.CreateParentDirectory(dest);
        if (File.Exists(dest) && !overwrite)
        {
            Log.Error(dest + "文件已存在,移动文件 " + src + "失败");
            return false;
        }
        File.Move(src, dest, overwrite);
        return true;
    }

    /// <summary>In KiB, each file rounded down.</summary>
    public static int GetAllFileSize(string filePath) =>
        Directory.Exists(filePath) ? (int)new DirectoryInfo(filePath).EnumerateFiles("*", SearchOption.AllDirectories).Sum(static file => file.Length / 1024) : 0;

    /// <summary>In bytes; 0 for none.</summary>
    public static long GetFileSize(string file_path) => File.Exists(file_path) ? new FileInfo(file_path).Length : 0;

    /// <summary>The part of a path behind the last place where it names the root.</summary>
    public static string AbsoluteToRelativePath(string root_path, string absolute_path)
    {
        string path = absolute_path.Replace('\\', '/');
        int at = path.LastIndexOf(root_path, StringComparison.Ordinal);
        if (at < 0) return path;
        string rest = path[(at + root_path.Length)..];
        return rest.StartsWith('/') ? rest[1..] : rest;
    }

    public static string GetPathWithoutExtension(string full_name) => full_name.LastIndexOf('.') is >= 0 and var dot ? full_name[..dot] : full_name;

    /// <summary>In upper case; empty for a missing file.</summary>
    public static string GetMd5(string filePath)
    {
        if (LmFileUtil.GetMD5HashFromFile(filePath) is { } hash) return hash;
        Log.Info("文件不存在,MD5值无法计算.");
        return "";
    }
}
