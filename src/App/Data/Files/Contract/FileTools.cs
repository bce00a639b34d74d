/*
 * Passes file operations by name to a class that a tool must set through FileUtilType beforehand.
 * Operations without a result go through Forward, the others straight to Ask, which makes the call
 * and turns any exception, a missing class included, into a log entry and a default value. The
 * later group works on its own with File, Directory and Path: it checks the source and at most
 * prepares the target, though ReplaceDirectory goes back to the forwarded CreateOrCleanDirectory.
 */
using Lumetto.Framework.ExtensionMethods;

namespace Lumetto.Framework.Extension;

/// <summary>
/// File operations for build tools, which bring the class that does the work. Without one, as in the app, each call
/// logs an error and gives nothing.
/// </summary>
public static class FileTools
{
    /// <summary>
    /// Shared by the whole process and null until a tool sets it; until then Ask throws and catches
    /// its own exception on each call.
    /// </summary>
    static Type? fileUtilType;

    /// <summary>The class whose static methods of the same names are called.</summary>
    public static Type? FileUtilType { set => fileUtilType = value; }

    /// <summary>
    /// The name sent is this method's own, through nameof, so renaming a method here also changes
    /// which one is looked up in the other class.
    /// </summary>
    public static void CopyDirectory(string source, string target, bool overwrite) => Forward(nameof(CopyDirectory), source, target, overwrite);
    /// <summary>
    /// This overload and the next send the same operation name; only the fourth argument, a text or
    /// a callback, tells them apart.
    /// </summary>
    public static void CopyDirectoryFiltered(string source, string target, bool overwrite, string regExExcludeFilter, bool recursive) =>
        Forward(nameof(CopyDirectoryFiltered), source, target, overwrite, regExExcludeFilter, recursive);
    public static void CopyDirectoryFiltered(string source, string target, bool overwrite, Func<string, bool> includeCallback, bool recursive) =>
        Forward(nameof(CopyDirectoryFiltered), source, target, overwrite, includeCallback, recursive);
    /// <summary>
    /// The shorter forms send just the arguments they were given, so the choice of defaults stays
    /// with the class that does the work.
    /// </summary>
    public static void CopyDirectoryRecursive(string source, string target) => Forward(nameof(CopyDirectoryRecursive), source, target);
    public static void CopyDirectoryRecursive(string source, string target, bool overwrite) =>
        Forward(nameof(CopyDirectoryRecursive), source, target, overwrite);
    public static void CopyDirectoryRecursive(string source, string target, bool overwrite, bool ignoreMeta) =>
        Forward(nameof(CopyDirectoryRecursive), source, target, overwrite, ignoreMeta);
    public static void CopyDirectoryRecursiveFiltered(string source, string target, bool overwrite, string regExExcludeFilter) =>
        Forward(nameof(CopyDirectoryRecursiveFiltered), source, target, overwrite, regExExcludeFilter);
    public static void CopyDirectoryRecursiveForPostprocess(string source, string target, bool overwrite) =>
        Forward(nameof(CopyDirectoryRecursiveForPostprocess), source, target, overwrite);
    public static void CopyDirectoryRecursiveIgnoreMeta(string source, string target, bool overwrite) =>
        Forward(nameof(CopyDirectoryRecursiveIgnoreMeta), source, target);
    public static void CopyFileIfExists(string src, string dst, bool overwrite) => Forward(nameof(CopyFileIfExists), src, dst, overwrite);
    public static void MoveFileIfExists(string src, string dst) => Forward(nameof(MoveFileIfExists), src, dst);
    public static void EngineDirectoryDelete(string path) => Forward(nameof(EngineDirectoryDelete), path);
    public static void EngineDirectoryDelete(string path, bool recursive) => Forward(nameof(EngineDirectoryDelete), path, recursive);
    public static void EngineDirectoryRemoveReadonlyAttribute(string target_dir) => Forward(nameof(EngineDirectoryRemoveReadonlyAttribute), target_dir);
    public static void EngineFileCopy(string from, string to, bool overwrite) => Forward(nameof(EngineFileCopy), from, to, overwrite);
    public static void EngineFileCopy(string from, string to) => Forward(nameof(EngineFileCopy), from, to);
    /// <summary>
    /// The texts travel as one array: ReplaceText(p, "a", "b") sends two arguments, the path and an
    /// array of two.
    /// </summary>
    public static void ReplaceText(string path, params string[] input) => Forward(nameof(ReplaceText), path, input);

    /// <summary>
    /// If a callback's exception leaves the forwarded call, Ask logs it and the walk ends without
    /// the caller being told.
    /// </summary>
    public static void WalkFilesystemRecursively(string path, Action<string> fileCallback, Func<string, bool> directoryCallback) =>
        Forward(nameof(WalkFilesystemRecursively), path, fileCallback, directoryCallback);

    /// <summary>
    /// Null and empty paths are dropped before the call, so they leave no error in the log, even
    /// when no class is set.
    /// </summary>
    public static void CreateOrCleanDirectory(string? dir)
    {
        if (!string.IsNullOrEmpty(dir)) Forward(nameof(CreateOrCleanDirectory), dir);
    }

    /// <summary>
    /// False may be the class's own answer or the sign of a failed call; only the log tells which.
    /// </summary>
    public static bool AppendTextAfter(string path, string find, string append) => Ask<bool>(nameof(AppendTextAfter), path, find, append);
    public static bool ReplaceTextRegex(string path, params string[] input) => Ask<bool>(nameof(ReplaceTextRegex), path, input);
    /// <summary>
    /// A failed call gives 0, the same as a directory without content.
    /// </summary>
    public static long GetDirectorySize(string path) => Ask<long>(nameof(GetDirectorySize), path);
    /// <summary>
    /// A failed call gives null, not an empty list, so check before looping over it.
    /// </summary>
    public static List<string>? GetAllFilesRecursive(string path) => Ask<List<string>>(nameof(GetAllFilesRecursive), path);
    public static string? CombinePaths(params string[] paths) => Ask<string>(nameof(CombinePaths), paths);
    /// <summary>
    /// Null if the call fails, as with the other path helpers that return text through Ask.
    /// </summary>
    public static string? DeleteLastPathNameComponent(string path) => Ask<string>(nameof(DeleteLastPathNameComponent), path);
    public static string? GetActualPathName(string path) => Ask<string>(nameof(GetActualPathName), path);
    public static string? GetLastPathNameComponent(string path) => Ask<string>(nameof(GetLastPathNameComponent), path);
    public static string? GetPathExtension(string path) => Ask<string>(nameof(GetPathExtension), path);
    public static string? GetPathWithoutExtension(string path) => Ask<string>(nameof(GetPathWithoutExtension), path);
    public static string? NiceWinPath(string path) => Ask<string>(nameof(NiceWinPath), path);
    public static string? RemovePathPrefix(string fullPath, string prefix) => Ask<string>(nameof(RemovePathPrefix), fullPath, prefix);
    public static string? EngineGetDirectoryName(string path) => Ask<string>(nameof(EngineGetDirectoryName), path);
    public static string? EngineGetFileName(string path) => Ask<string>(nameof(EngineGetFileName), path);
    public static string? EngineGetFileNameWithoutExtension(string path) => Ask<string>(nameof(EngineGetFileNameWithoutExtension), path);

    // ---- what has no counterpart: these only check and prepare, nothing is copied, moved or deleted ----

    public static void CopyFileOrDirectory(string from, string to, bool overwrite = false) => Prepare(nameof(CopyFileOrDirectory), from, to, overwrite);
    /// <summary>
    /// Runs the same steps as CopyFileOrDirectory; only the operation's name in the log differs.
    /// </summary>
    public static void CopyFileOrDirectoryFollowSymlinks(string from, string to, bool overwrite = false) =>
        Prepare(nameof(CopyFileOrDirectoryFollowSymlinks), from, to, overwrite);
    public static void MoveFileOrDirectory(string from, string to, bool overwrite = true) => Prepare(nameof(MoveFileOrDirectory), from, to, overwrite);

    /// <summary>
    /// The source is checked first, so that a wrong src is logged and leaves dst untouched. If it
    /// exists, dst goes to the class behind FileUtilType, and without one that step is logged as an
    /// error.
    /// </summary>
    public static void ReplaceDirectory(string src, string dst)
    {
        if (Directory.Exists(src)) CreateOrCleanDirectory(dst);
        else ReportMissing(nameof(ReplaceDirectory), src);
    }

    public static void ReplaceFile(string src, string dst)
    {
        // A directory at src is reported as missing too, because File.Exists is true only for
        // files.
        if (!File.Exists(src)) ReportMissing(nameof(ReplaceFile), src);
    }

    /// <summary>
    /// The path isn't looked at, so a caller that goes by the result always learns that nothing was
    /// deleted.
    /// </summary>
    public static bool DeleteFileOrDirectory(string path) => false;
    public static string GetProjectRelativePath(string path) => "";
    public static string GetUniqueTempPathInProject() => "";

    /// <summary>
    /// Unlike Ask, this catches nothing: if the folder can't be created, the exception reaches the
    /// caller.
    /// </summary>
    static void Prepare(string operation, string from, string to, bool overwrite)
    {
        // A missing source is logged and ends the work. Otherwise the target's parent is created:
        // "out/a/b.txt" needs "out/a", while a bare "b.txt" has an empty parent and is skipped,
        // since CreateDirectory rejects an empty path. An existing target without overwrite is
        // left alone.
        if (!Path.Exists(from)) ReportMissing(operation, from);
        else if ((overwrite || !Path.Exists(to)) && Path.GetDirectoryName(to) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
    }

    /// <summary>
    /// This only logs; the callers return normally, so their own callers see no difference from
    /// success.
    /// </summary>
    static void ReportMissing(string operation, string path) => Log.Error($"FileUtil.{operation} {path} 路径不存在！");

    /// <summary>
    /// The result is dropped, so a failed operation can be noticed only in the log.
    /// </summary>
    static void Forward(string operation, params object[] args) => Ask<object>(operation, args);

    /// <summary>
    /// T sets what a failure looks like: null for texts and lists, false for bool, 0 for long.
    /// </summary>
    static T? Ask<T>(string operation, params object[] args)
    {
        try
        {
            // The check for a class stands inside the try, so a missing one takes the same path as
            // a failing operation and never stops the caller.
            return (fileUtilType ?? throw new InvalidOperationException($"Nobody does {operation} here")).Invoke<T>(operation, args);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return default;
        }
    }
}
