namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Work on the files of bundles.</summary>
public static partial class FileHelper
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

    /// <summary>The same for a folder that is there.</summary>
    public static void CreateAssetbundleFile(string path, byte[]? bytes, int length) => SafeFile.Write(path, bytes is null || length <= 0 ? [] : bytes[..length]);

    /// <summary>Adds a line at the end. What can't be written is left out.</summary>
    public static void WriteTextLineToFile(string path, string text)
    {
        try
        {
            LmFileUtil.CreateParentDirectory(path);
            File.AppendAllLines(path, [text]);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException) { }
    }

    /// <summary>Copies what came with the app, from its folder or from inside its package.</summary>
    public static void CopyStreamingAssetsToFile(string src, string dest)
    {
        try
        {
            byte[]? bytes = File.Exists(src) ? File.ReadAllBytes(src) : AndroidStreamingAssetSyncLoader.LoadFile(src);
            if (bytes is not null) WriteBytesToFile(dest, bytes, bytes.Length);
        }
        catch (Exception error) { Log.Error(error); }
    }

    /// <summary>The same without holding up the frames.</summary>
    public static IEnumerator CopyStreamingAssetsToFileAsync(string src, string dest)
    {
        using var request = new WebRequest(src.ToWWWUrl()).Send();
        yield return request;
        if (request.Error == "") WriteBytesToFile(dest, request.Receiver.Data, request.Receiver.Data.Length);
        else Log.Error(src + "\n" + request.Error);
    }

    public static bool CopyFile(string src, string dest, bool overwrite)
    {
        if (!File.Exists(src)) return false;
        LmFileUtil.CreateParentDirectory(dest);
        File.Copy(src, dest, overwrite);
        return true;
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
        if (File.Exists(dest)) Log.Info("重命名：" + src + ", 文件 " + dest + " 被覆盖!");
        File.Move(src, dest, overwrite);
        return true;
    }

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

    /// <summary>In upper case; empty for a file that is missing or can't be read.</summary>
    public static string GetMd5(string filePath)
    {
        try
        {
            if (LmFileUtil.GetMD5HashFromFile(filePath) is { } hash) return hash;
            Log.Info("文件不存在,MD5值无法计算.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Error(filePath + "md5Log:" + error.Message); }
        return "";
    }

    /// <summary>In upper case.</summary>
    public static string ToMd5(byte[] bytes) => LmFileUtil.GetMD5Hash(bytes);
    public static string ToMd5(string text) => text.ToMD5String();
}
