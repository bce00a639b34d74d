using System.Security.Cryptography;
using System.Text;

namespace Lumetto.Yiro;

/// <summary>The framework's file operations. Reads raise errors; writes log them. All is static, yet scripts may make one.</summary>
public partial class LmFileUtil
{
    static readonly UTF8Encoding utf8 = new(encoderShouldEmitUTF8Identifier: false);

    // ---- the app's packaged files ----

    /// <summary>The path inside the package when it is one, else the plain file's path.</summary>
    public static string StreamingAssetsParsePath(string path, out bool isAndroidStreamingAssets)
    {
        const string inside = "!/assets/";
        string url = path.ToWWWUrl().Replace("!assets/", inside);
        int start = url.IndexOf(inside, StringComparison.Ordinal);
        isAndroidStreamingAssets = start >= 0;
        return (isAndroidStreamingAssets ? url[(start + inside.Length)..] : url).Replace(StringExtension.FileProtol, "");
    }

    /// <summary>A file by its path below the streaming folder; null when there is none.</summary>
    public static byte[]? ReadFromStreamingAssets(string path)
    {
        if (!PathUtil.StaysInside(path))
        {
            Log.Error("This path leaves the streaming folder: " + path);
            return null;
        }
        string file = StreamingAssetsParsePath(PathUtil.Build(Folders.Streaming, path), out bool isPacked);
        if (isPacked) return AndroidStreamingAssetSyncLoader.LoadFile(file);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    // ---- text and bytes ----

    public static string LoadTextFile(string path) => File.Exists(path) ? ReadAllText(path) : "";
    public static string ReadAllText(string path) => File.ReadAllText(path);
    public static byte[] ReadAllBytes(string path) => File.ReadAllBytes(path);
    public static byte[] GetBytes(string text) => utf8.GetBytes(text);

    public static void CreateParentDirectory(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
    }

    public static void WriteAllText(string? path, string? content) => WriteAllBytes(path, content is null ? null : GetBytes(content));

    /// <summary>Replaces the file: the old or the new one is there at any moment. Without bytes the old one stays, and an error is logged.</summary>
    public static void WriteAllBytes(string? path, byte[]? bytes) => TryWriteAllBytes(path, bytes);

    /// <summary>The same, and says whether the bytes are safe.</summary>
    internal static bool TryWriteAllBytes(string? path, byte[]? bytes)
    {
        if (string.IsNullOrEmpty(path)) return false;
        try
        {
            ArgumentNullException.ThrowIfNull(bytes);
            CreateParentDirectory(path);
            SafeFile.Write(path, bytes);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    /// <summary>Nothing to do: only other platforms back up the app's folder.</summary>
    public static void SetNoBackupFlag(string path) { }

    // ---- moves and deletes ----

    /// <summary>Moves a file or folder in place of the one that is there, which stays until the move has succeeded.</summary>
    public static void Move(string src, string dest)
    {
        if (src == dest) return;
        if (File.Exists(src))
        {
            CreateParentDirectory(dest);
            File.Move(src, dest, overwrite: true);
        }
        else if (Directory.Exists(src))
        {
            CreateParentDirectory(dest);
            MoveDirectory(src, dest);
        }
        else
        {
            Log.Error("找不到源文件(夹):" + src);
        }
    }

    static void MoveDirectory(string src, string dest)
    {
        if (!Directory.Exists(dest))
        {
            Directory.Move(src, dest);
            return;
        }
        string replaced = Path.TrimEndingDirectorySeparator(dest) + "." + Guid.NewGuid().ToString("N") + ".old";
        Directory.Move(dest, replaced);
        try
        {
            Directory.Move(src, dest);
        }
        catch
        {
            Directory.Move(replaced, dest);
            throw;
        }
        Directory.Delete(replaced, recursive: true);
    }

    public static void DeleteFile(string path)
    {
        // Deleting would raise an error for a missing folder.
        if (File.Exists(path)) File.Delete(path);
    }

    public static void DeleteDirectory(string path, bool recursive)
    {
        if (Directory.Exists(path)) Directory.Delete(path, recursive);
    }

    public static void CreateOrCleanDirectory(string directoryName)
    {
        foreach (var entry in Directory.CreateDirectory(directoryName).GetFileSystemInfos())
        {
            if (entry is DirectoryInfo folder) folder.Delete(recursive: true);
            else entry.Delete();
        }
    }

    public static bool DeleteFileOrDirectory(string path)
    {
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
        else if (File.Exists(path)) File.Delete(path);
        else return false;
        return true;
    }

    // ---- sizes and digests ----

    public static string GetFullPathWithoutExtension(string path) => Path.GetDirectoryName(path) + "/" + Path.GetFileNameWithoutExtension(path);

    /// <summary>In bytes; 0 when the file doesn't exist.</summary>
    public static int GetFileSize(string path) => File.Exists(path) ? unchecked((int)new FileInfo(path).Length) : 0;

    public static string GetMD5Hash(byte[] buffer) => Convert.ToHexString(MD5.HashData(buffer));
    public static string GetMD5Hash(string text) => GetMD5Hash(GetBytes(text));
    public static string? GetMD5HashFromFile(string path)
    {
        if (!File.Exists(path)) return null;
        using var file = File.OpenRead(path);
        return Convert.ToHexString(MD5.HashData(file));
    }
}
