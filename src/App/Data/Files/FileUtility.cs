using System.Security.Cryptography;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

namespace Lumetto.Framework.Extension;

/// <summary>
/// The app layer's file operations: the framework's, for files only where noted, and with a write in the background. All is
/// static, yet scripts may make one.
/// </summary>
public partial class FileUtility
{
    const string Storing = "---存储--WriteAllText--有存储权限---";

    public static bool IsFileExists(string path) => File.Exists(path);
    public static bool IsDirectoryExists(string path) => Directory.Exists(path);

    public static void WriteAllText(string? path, string? content)
    {
        if (string.IsNullOrEmpty(path)) return;
        DebugBuild.LogError(Storing);
        LmFileUtil.WriteAllText(path, content);
    }

    /// <summary>False when the bytes aren't safely written.</summary>
    public static bool WriteAllBytes(string? path, byte[]? bytes)
    {
        if (string.IsNullOrEmpty(path)) return false;
        DebugHelper.LogError(Storing);
        return WriteAllBytesWithoutCheck(path, bytes);
    }

    public static bool WriteAllBytesWithoutCheck(string path, byte[]? bytes) => LmFileUtil.TryWriteAllBytes(path, bytes);

    /// <summary>Writes on another thread. The action then runs on the main thread, whether it went well or not.</summary>
    public static void WriteAllBytesAsync(string? path, byte[]? bytes, Action? action)
    {
        if (string.IsNullOrEmpty(path))
        {
            action?.Invoke();
            return;
        }
        ThreadHelper.QueueOnThreadPool(_ =>
        {
            WriteAllBytesWithoutCheck(path, bytes);
            ThreadHelper.QueueOnMainThread(action);
        }, null);
    }

    /// <summary>Moves a file in place of the one that is there.</summary>
    public static void Move(string sourceFileName, string destFileName)
    {
        if (sourceFileName == destFileName || !File.Exists(sourceFileName)) return;
        DebugBuild.Log(sourceFileName + " => " + destFileName);
        CreateParentDirectory(destFileName);
        File.Move(sourceFileName, destFileName, overwrite: !Device.IsEditor);
    }

    public static void Copy(string sourceFileName, string destFileName, bool overwrite)
    {
        if (sourceFileName == destFileName) return;
        if (File.Exists(sourceFileName)) DebugBuild.Log(sourceFileName + " => " + destFileName);
        LmFileUtil.CopyFile(sourceFileName, destFileName, overwrite);
    }

    /// <summary>An editor's files are never deleted.</summary>
    public static void DeleteFile(string path)
    {
        if (!Device.IsEditor) LmFileUtil.DeleteFile(path);
    }

    public static void DeleteDirectory(string path, bool recursive)
    {
        if (!Device.IsEditor) LmFileUtil.DeleteDirectory(path, recursive);
    }

    public static string GetMD5Hash(byte[] buffer) => Convert.ToHexStringLower(MD5.HashData(buffer));
    public static string GetMD5Hash(string text) => GetMD5Hash(GetBytes(text));

    public static string? GetMD5HashFromFile(string path)
    {
        if (!File.Exists(path)) return null;
        using var file = File.OpenRead(path);
        return Convert.ToHexStringLower(MD5.HashData(file));
    }
}
