using Lumetto.Framework.Extension;
using Lumetto.Yiro;

// Files and records by the names of older games.
public static partial class Utility
{
    const string Records = "Use XmlUtility or BinaryUtility";

    public static string LoadTextFile(string path) => LmFileUtil.LoadTextFile(path);
    public static string ReadAllText(string path) => LmFileUtil.ReadAllText(path);
    public static byte[] ReadAllBytes(string path) => LmFileUtil.ReadAllBytes(path);
    public static bool IsFileExits(string path) => File.Exists(path);
    public static int GetFileSize(string path) => LmFileUtil.GetFileSize(path);
    public static string GetFullPathWithoutExtension(string path) => LmFileUtil.GetFullPathWithoutExtension(path);
    public static byte[] GetBytes(string text) => LmFileUtil.GetBytes(text);

    /// <summary>The folder in which a file of that path would lie.</summary>
    public static void CreateDirectory(string path) => LmFileUtil.CreateParentDirectory(path);

    public static void WriteAllText(string? path, string content) => LmFileUtil.WriteAllText(path, content);
    public static void WriteAllBytes(string? path, byte[] bytes) => LmFileUtil.WriteAllBytes(path, bytes);
    public static void WriteAllBytesAsync(string? path, byte[] bytes, Action action) => FileUtility.WriteAllBytesAsync(path, bytes, action);
    public static void SetNoBackupFlag(string path) => LmFileUtil.SetNoBackupFlag(path);
    public static void Move(string sourceFileName, string destFileName) => FileUtility.Move(sourceFileName, destFileName);
    public static void DeleteFile(string path) => LmFileUtil.DeleteFile(path);
    public static void Copy(string sourceFileName, string destFileName, bool overwrite) => FileUtility.Copy(sourceFileName, destFileName, overwrite);

    public static void CopyDirectory(string srcPath, string dstPath, bool overwrite, string excludeExtension) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, overwrite, excludeExtension);
    public static void CopyDirectory(string srcPath, string dstPath, List<string>? excludeFileExtensions, List<string>? excludeDirectoryExtensions, bool overwrite) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, excludeFileExtensions, excludeDirectoryExtensions, overwrite);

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
    [Obsolete(Records)] public static T? DeserializeBinary<T>(string path) => BinaryUtility.DeserializeBinary<T>(path);
}
