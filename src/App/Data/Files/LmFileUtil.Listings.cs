/*
 * Lists one folder level as paths or bare names. GetFiles and GetDirectories read the folder into
 * a finished array, so a caller may change the folder while walking the result; the other listings
 * shorten those paths through Names. Filters therefore see the path, not the shortened name.
 * HasOneOf and HasNoneOf build filters from extension lists, for CopyDirectory too.
 */
namespace Lumetto.Yiro;

/// <summary>What a folder holds, on its top level only. A missing folder gives null.</summary>
public partial class LmFileUtil
{
    public static string[]? GetFiles(string path, Func<string, bool>? filter = null) =>
        Directory.Exists(path) ? [.. Directory.EnumerateFiles(path).Where(filter ?? All)] : null;

    /// <summary>Extensions with their dot, in exact case. No list accepts nothing.</summary>
    public static string[]? GetFiles(string path, List<string>? includeExtensions) => GetFiles(path, HasOneOf(includeExtensions));

    public static string[]? GetFilesName(string path, Func<string, bool>? filter = null) => Names(GetFiles(path, filter), Path.GetFileName);
    public static string[]? GetFilesName(string path, List<string>? includeExtensions) => Names(GetFiles(path, includeExtensions), Path.GetFileName);

    public static string[]? GetFilesNameWithoutExtension(string path, Func<string, bool>? filter = null) =>
        Names(GetFiles(path, filter), Path.GetFileNameWithoutExtension);
    public static string[]? GetFilesNameWithoutExtension(string path, List<string>? includeExtensions) =>
        Names(GetFiles(path, includeExtensions), Path.GetFileNameWithoutExtension);

    public static string[]? GetDirectories(string path, Func<string, bool>? filter = null) =>
        Directory.Exists(path) ? [.. Directory.EnumerateDirectories(path).Where(filter ?? All)] : null;

    public static string[]? GetDirectoriesName(string path, Func<string, bool>? filter = null) => Names(GetDirectories(path, filter), Path.GetFileName);

    /// <summary>
    /// Null passes through, so a missing folder stays distinct from an empty one, which gives an
    /// empty array.
    /// </summary>
    static string[]? Names(string[]? paths, Func<string, string?> name) => paths is null ? null : [.. paths.Select(path => name(path)!)];

    static bool All(string path) => true;

    /// <summary>
    /// With a null list the comparison is null == true, which is false, so nothing passes.
    /// </summary>
    static Func<string, bool> HasOneOf(List<string>? extensions) => path => extensions?.Contains(Path.GetExtension(path)) == true;

    /// <summary>
    /// Here null != true holds, so a null list lets everything pass.
    /// </summary>
    static Func<string, bool> HasNoneOf(List<string>? extensions) => path => extensions?.Contains(Path.GetExtension(path)) != true;
}
