/*
 * Gives older games one place for reading, writing, copying and hashing files and for storing
 * records. Most calls go straight on to LmFileUtil, FileUtility, XmlUtility or BinaryUtility,
 * whose results come back unchanged. Writing and copying have steps of their own: text becomes
 * bytes and goes through WriteAllBytes, which makes the folder before it writes, and a folder is
 * copied by a method that calls itself for each folder inside. Nothing is kept between calls, so
 * they need no order.
 */
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

// Files and records by the names of older games. What fails raises its error, unlike in LmFileUtil.
public partial class Utility
{
    /// <summary>
    /// Shown by the compiler at each use of the record methods below. Without the attribute's error
    /// flag it is only a warning, and old callers still build.
    /// </summary>
    const string Records = "Use XmlUtility or BinaryUtility";

    public static string LoadTextFile(string path) => LmFileUtil.LoadTextFile(path);
    public static string ReadAllText(string path) => LmFileUtil.ReadAllText(path);
    public static byte[] ReadAllBytes(string path) => LmFileUtil.ReadAllBytes(path);
    /// <summary>
    /// False for a folder too, and where the path is null or can't be read; File.Exists raises
    /// nothing.
    /// </summary>
    public static bool IsFileExits(string path) => File.Exists(path);
    public static int GetFileSize(string path) => LmFileUtil.GetFileSize(path);
    public static string GetFullPathWithoutExtension(string path) => LmFileUtil.GetFullPathWithoutExtension(path);
    public static byte[] GetBytes(string text) => LmFileUtil.GetBytes(text);

    /// <summary>The folder in which a file of that path would lie.</summary>
    public static void CreateDirectory(string path) => LmFileUtil.CreateParentDirectory(path);

    public static void WriteAllText(string? path, string? content)
    {
        // Without a path the text isn't even converted.
        if (!string.IsNullOrEmpty(path)) WriteAllBytes(path, GetBytes(content!));
    }

    public static void WriteAllBytes(string? path, byte[] bytes)
    {
        // Comes before the check of the bytes, so a call without a path does nothing even if the
        // bytes are null.
        if (string.IsNullOrEmpty(path)) return;
        ArgumentNullException.ThrowIfNull(bytes); // or the file would be emptied
        CreateDirectory(path);
        SafeFile.Write(path, bytes);
    }

    /// <summary>
    /// Unlike in WriteAllBytes, nothing is checked here before the call is passed on.
    /// </summary>
    public static void WriteAllBytesAsync(string? path, byte[] bytes, Action action) => FileUtility.WriteAllBytesAsync(path, bytes, action);
    public static void SetNoBackupFlag(string path) => LmFileUtil.SetNoBackupFlag(path);
    public static void Move(string sourceFileName, string destFileName) => FileUtility.Move(sourceFileName, destFileName);
    public static void DeleteFile(string path) => LmFileUtil.DeleteFile(path);

    public static void Copy(string sourceFileName, string destFileName, bool overwrite)
    {
        // A file can't be copied onto itself. Only the spelling is compared: "a/b" and "a/./b"
        // count as two paths.
        if (sourceFileName == destFileName) return;
        DebugBuild.Log(sourceFileName + " => " + destFileName);
        CreateDirectory(destFileName);
        // If overwrite is false and the target exists, this raises an IOException.
        File.Copy(sourceFileName, destFileName, overwrite);
    }

    /// <summary>A file in the target's place goes.</summary>
    public static void CopyDirectory(string srcPath, string dstPath, bool overwrite, string excludeExtension)
    {
        // CreateDirectory would fail where a file has the folder's name.
        LmFileUtil.DeleteFile(dstPath);
        // One extension serves for files and folders alike. It needs its dot and the same case:
        // ".bak" leaves out "a.bak" and a folder "old.bak", while "bak" or ".BAK" leaves out
        // neither. Null leaves out nothing.
        CopyDirectory(srcPath, dstPath, [excludeExtension], [excludeExtension], overwrite);
    }

    /// <summary>With empty folders and all that lies in them.</summary>
    public static void CopyDirectory(string srcPath, string dstPath, List<string>? excludeFileExtensions, List<string>? excludeDirectoryExtensions, bool overwrite)
    {
        // Before the target is made: it may lie inside the source.
        string[] files = Directory.GetFiles(srcPath), folders = Directory.GetDirectories(srcPath);
        // An existing folder is no error, so the copy is merged into it and files that only the
        // target has stay.
        Directory.CreateDirectory(dstPath);
        // A missing list gives null, which isn't true, so everything is copied. Without overwrite,
        // the first file that exists already ends the copy with an error, and those before it stay
        // copied.
        foreach (string file in files)
            if (excludeFileExtensions?.Contains(Path.GetExtension(file)) != true) File.Copy(file, Path.Combine(dstPath, Path.GetFileName(file)), overwrite);
        // A folder that is left out goes with all its content, whatever the extensions inside.
        foreach (string folder in folders)
            if (excludeDirectoryExtensions?.Contains(Path.GetExtension(folder)) != true)
                CopyDirectory(folder, Path.Combine(dstPath, Path.GetFileName(folder)), excludeFileExtensions, excludeDirectoryExtensions, overwrite);
    }

    public static string? GetMD5HashFromFile(string path) => FileUtility.GetMD5HashFromFile(path);
    public static string GetMD5Hash(string text) => FileUtility.GetMD5Hash(text);
    public static string GetMD5Hash(byte[] bytes) => FileUtility.GetMD5Hash(bytes);

    [Obsolete(Records)] public static string? SerializeXml(object o) => XmlUtility.SerializeXml(o);
    [Obsolete(Records)] public static void SerializeXmlToFile(string? path, object o) => XmlUtility.SerializeXmlToFile(path, o);
    [Obsolete(Records)] public static T? DeserializeXml<T>(byte[] bytes) => XmlUtility.DeserializeXml<T>(bytes);
    [Obsolete(Records)] public static T? DeserializeXml<T>(string text) => XmlUtility.DeserializeXml<T>(text);
    [Obsolete(Records)] public static T? DeserializeXmlFromFile<T>(string path) => XmlUtility.DeserializeXmlFromFile<T>(path);
    [Obsolete(Records)] public static void SerializeBinary(string? path, object o) => BinaryUtility.SerializeBinary(path, o);
    [Obsolete(Records)] public static T? DeserializeBinary<T>(byte[] bytes) => BinaryUtility.DeserializeBinary<T>(bytes);
    /// <summary>
    /// Here a string is a path, whereas DeserializeXml takes a string as the XML itself.
    /// </summary>
    [Obsolete(Records)] public static T? DeserializeBinary<T>(string path) => BinaryUtility.DeserializeBinary<T>(path);
}
