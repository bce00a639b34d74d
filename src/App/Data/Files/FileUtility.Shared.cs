/*
 * Passes file and folder calls to LmFileUtil with the same arguments, so results, errors and nulls
 * are those of that class. Deletes, moves and single-file copies aren't forwarded here, because
 * FileUtility wraps those in checks or logs of its own. Listings and tree copies take either a
 * filter or a list of extensions, and null differs between them: a null filter or exclude list
 * accepts everything, a null include list accepts nothing.
 */
using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>Operations that are exactly the framework's.</summary>
public partial class FileUtility
{
    /// <summary>
    /// A missing file gives an empty text here, while ReadAllText lets the error through.
    /// </summary>
    public static string LoadTextFile(string path) => LmFileUtil.LoadTextFile(path);
    public static string ReadAllText(string path) => LmFileUtil.ReadAllText(path);
    public static byte[] ReadAllBytes(string path) => LmFileUtil.ReadAllBytes(path);
    public static byte[] GetBytes(string text) => LmFileUtil.GetBytes(text);
    public static void CreateParentDirectory(string path) => LmFileUtil.CreateParentDirectory(path);
    public static void SetNoBackupFlag(string path) => LmFileUtil.SetNoBackupFlag(path);
    /// <summary>
    /// Cuts the last extension only: "saves/a.tar.gz" gives "saves/a.tar".
    /// </summary>
    public static string GetFullPathWithoutExtension(string path) => LmFileUtil.GetFullPathWithoutExtension(path);
    /// <summary>
    /// The length is cast to int, so the result holds for files up to 2,147,483,647 bytes.
    /// </summary>
    public static int GetFileSize(string path) => LmFileUtil.GetFileSize(path);

    /// <summary>
    /// A bare null as second argument fits both overloads and doesn't compile: leave it out or cast
    /// it.
    /// </summary>
    public static string[]? GetFiles(string path, Func<string, bool>? filter = null) => LmFileUtil.GetFiles(path, filter);
    public static string[]? GetFiles(string path, List<string>? includeExtensions) => LmFileUtil.GetFiles(path, includeExtensions);
    public static string[]? GetFilesName(string path, Func<string, bool>? filter = null) => LmFileUtil.GetFilesName(path, filter);
    public static string[]? GetFilesName(string path, List<string>? includeExtensions) => LmFileUtil.GetFilesName(path, includeExtensions);
    public static string[]? GetFilesNameWithoutExtension(string path, Func<string, bool>? filter = null) => LmFileUtil.GetFilesNameWithoutExtension(path, filter);
    public static string[]? GetFilesNameWithoutExtension(string path, List<string>? includeExtensions) => LmFileUtil.GetFilesNameWithoutExtension(path, includeExtensions);
    public static string[]? GetDirectories(string path, Func<string, bool>? filter = null) => LmFileUtil.GetDirectories(path, filter);
    public static string[]? GetDirectoriesName(string path, Func<string, bool>? filter = null) => LmFileUtil.GetDirectoriesName(path, filter);

    /// <summary>
    /// Filters files only, and replaces those that already exist in the target.
    /// </summary>
    public static void CopyDirectory(string srcPath, string dstPath, List<string>? includeExtensions) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, includeExtensions);
    /// <summary>
    /// The one extension is tested on subfolders as well as on files.
    /// </summary>
    public static void CopyDirectory(string srcPath, string dstPath, bool overwrite, string excludeExtension) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, overwrite, excludeExtension);
    public static void CopyDirectory(string srcPath, string dstPath, List<string>? excludeExtensions, List<string>? excludeDirectoryExtensions, bool overwrite) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, excludeExtensions, excludeDirectoryExtensions, overwrite);
    public static void CopyDirectory(string srcPath, string dstPath, Func<string, bool>? filterFile, List<string>? excludeDirectoryExtensions, bool overwrite) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, filterFile, excludeDirectoryExtensions, overwrite);
    public static void CopyDirectory(string srcPath, string dstPath, List<string>? excludeExtensions, Func<string, bool>? filterDirectory, bool overwrite) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, excludeExtensions, filterDirectory, overwrite);
    public static void CopyDirectory(string srcPath, string dstPath, Func<string, bool>? filterFile, Func<string, bool>? filterDirectory, bool overwrite) =>
        LmFileUtil.CopyDirectory(srcPath, dstPath, filterFile, filterDirectory, overwrite);
}
