/*
 * Copies and moves trees by two separate recursions. The CopyDirectory overloads turn extension
 * lists into filters with HasOneOf and HasNoneOf and end in the overload with two filters, which
 * copies one level and calls itself for the subfolders. RecursiveMove and RecursiveCopy hand
 * folders to RecursiveFileAction, which has no filters and makes a target folder only when there
 * is a file to put in it. Both recursions list the subfolders before they create the target, so a
 * new target inside the source isn't walked into.
 */
namespace Lumetto.Yiro;

/// <summary>Copies of files and folder trees.</summary>
public partial class LmFileUtil
{
    const int MoveFiles = 0, CopyFiles = 1;

    /// <summary>
    /// In a folder, files and subfolders with the extension ".meta" are left out; a single ".meta"
    /// file is copied, as that branch has no filter.
    /// </summary>
    public static void Copy(string src, string dest, bool overwrite)
    {
        if (src == dest) return;
        if (File.Exists(src)) CopyFile(src, dest, overwrite);
        else if (Directory.Exists(src)) CopyDirectory(src, dest, overwrite, ".meta");
        else Log.Error("找不到源文件(夹):" + src);
    }

    public static void CopyFile(string sourceFileName, string destFileName, bool overwrite)
    {
        if (sourceFileName == destFileName) return;
        if (!File.Exists(sourceFileName))
        {
            Log.Error("!IsFileExists(" + sourceFileName + ")");
            return;
        }
        // File.Copy makes no folders and would fail if this one were missing.
        CreateParentDirectory(destFileName);
        File.Copy(sourceFileName, destFileName, overwrite);
    }

    /// <summary>
    /// The cast picks the overload with two filters; a bare null would also fit a list of folder
    /// extensions.
    /// </summary>
    public static void CopyDirectory(string srcPath, string dstPath, List<string>? includeExtensions) =>
        CopyDirectory(srcPath, dstPath, HasOneOf(includeExtensions), (Func<string, bool>?)null, true);

    public static void CopyDirectory(string srcPath, string dstPath, bool overwrite, string excludeExtension) =>
        CopyDirectory(srcPath, dstPath, HasNoneOf([excludeExtension]), HasNoneOf([excludeExtension]), overwrite);

    public static void CopyDirectory(string srcPath, string dstPath, List<string>? excludeExtensions, List<string>? excludeDirectoryExtensions, bool overwrite) =>
        CopyDirectory(srcPath, dstPath, HasNoneOf(excludeExtensions), HasNoneOf(excludeDirectoryExtensions), overwrite);

    public static void CopyDirectory(string srcPath, string dstPath, Func<string, bool>? filterFile, List<string>? excludeDirectoryExtensions, bool overwrite) =>
        CopyDirectory(srcPath, dstPath, filterFile, HasNoneOf(excludeDirectoryExtensions), overwrite);

    public static void CopyDirectory(string srcPath, string dstPath, List<string>? excludeExtensions, Func<string, bool>? filterDirectory, bool overwrite) =>
        CopyDirectory(srcPath, dstPath, HasNoneOf(excludeExtensions), filterDirectory, overwrite);

    /// <summary>Leaves out version control folders, and folders of which nothing was copied.</summary>
    public static void CopyDirectory(string srcPath, string dstPath, Func<string, bool>? filterFile, Func<string, bool>? filterDirectory, bool overwrite)
    {
        if (GetFiles(srcPath, filterFile) is not { } files)
        {
            Log.Error(srcPath + " 文件不存在！");
            return;
        }
        // Before the target is made: it may lie inside the source.
        string[] folders = GetDirectories(srcPath, filterDirectory)!;
        // Made even when there is nothing to copy, since the emptiness check after the recursive
        // call needs the folder to exist.
        Directory.CreateDirectory(dstPath);
        foreach (string file in files)
        {
            string target = PathUtil.Build(dstPath, Path.GetFileName(file));
            // Without overwrite, File.Copy would raise an error on an existing target, so such a
            // file is skipped.
            if (overwrite || !File.Exists(target)) File.Copy(file, target, overwrite);
        }
        foreach (string folder in folders)
        {
            // Looks at the whole path, not just at the folder's own name.
            if (folder.Contains(".svn")) continue;
            string target = PathUtil.Build(dstPath, Path.GetFileName(folder));
            CopyDirectory(folder, target, filterFile, filterDirectory, overwrite);
            // A target that held something before the copy isn't empty and stays.
            if (!Directory.EnumerateFileSystemEntries(target).Any()) Directory.Delete(target);
        }
    }

    public static void RecursiveMove(string from, string to, bool overwrite)
    {
        if (Directory.Exists(from)) RecursiveFileAction(from, to, MoveFiles, overwrite);
        else if (File.Exists(from)) Move(from, to);
    }

    public static void RecursiveCopy(string from, string to, bool overwrite)
    {
        if (Directory.Exists(from)) RecursiveFileAction(from, to, CopyFiles, overwrite);
        else if (File.Exists(from)) Copy(from, to, overwrite);
    }

    /// <summary>Moves (0) or copies (1) every file of a tree. The folders of the source stay.</summary>
    public static void RecursiveFileAction(string from, string to, int mode, bool overwrite)
    {
        if (!Directory.Exists(from) || mode is not (MoveFiles or CopyFiles)) return;
        string[] folders = Directory.GetDirectories(from);
        foreach (string file in Directory.GetFiles(from))
        {
            Directory.CreateDirectory(to);
            string target = PathUtil.Build(to, Path.GetFileName(file));
            // Taken before the action, because it decides which errors are caught: a failed
            // replacement is logged and the loop goes on, while a failure on a new target ends the
            // whole run.
            bool replaces = File.Exists(target);
            // When moving, a skipped file stays in the source.
            if (replaces && !overwrite) continue;
            try
            {
                if (mode == MoveFiles) File.Move(file, target, overwrite);
                else File.Copy(file, target, overwrite);
            }
            catch (Exception error) when (replaces)
            {
                Log.Exception(error);
            }
        }
        foreach (string folder in folders) RecursiveFileAction(folder, PathUtil.Build(to, Path.GetFileName(folder)), mode, overwrite);
    }
}
