/*
 * Builds paths by folding the parts from left to right through Combine, which rejects nulls and
 * illegal characters and leaves the joining to CombinePathNoCheck. A rooted later part replaces
 * all that came before it. ReadFromStreamingAssets therefore asks StaysInside before it joins a
 * name.
 */
namespace Lumetto.Yiro;

/// <summary>Joins paths the app's way: with "/" on every system.</summary>
public static class PathUtil
{
    /// <summary>
    /// Build("a", "b\c", "d") gives "a/b/c/d"; without further parts the path returns as it is,
    /// backslashes included.
    /// </summary>
    public static string Build(string path, params string[] paths)
    {
        ArgumentNullException.ThrowIfNull(path);
        ArgumentNullException.ThrowIfNull(paths);
        return paths.Length == 0 ? path : paths.Aggregate(path, Combine).Replace('\\', '/');
    }

    public static string Combine(string path1, string path2)
    {
        ArgumentNullException.ThrowIfNull(path1);
        ArgumentNullException.ThrowIfNull(path2);
        if (path1.Length == 0) return path2;
        if (path2.Length == 0) return path1;
        if (path1.AsSpan().ContainsAny(Path.GetInvalidPathChars())) throw new ArgumentException("Illegal characters in path1.");
        if (path2.AsSpan().ContainsAny(Path.GetInvalidPathChars())) throw new ArgumentException("Illegal characters in path2.");
        return CombinePathNoCheck(path1, path2);
    }

    public static string CombinePathNoCheck(string path1, string path2)
    {
        if (path2.Length == 0) return path1;
        if (path1.Length == 0 || Path.IsPathRooted(path2)) return path2;
        // The last character exists, as an empty path1 has already returned.
        bool isClosed = path1[^1] == Path.DirectorySeparatorChar || path1[^1] == Path.AltDirectorySeparatorChar || path1[^1] == Path.VolumeSeparatorChar;
        return isClosed ? path1 + path2 : path1 + "/" + path2;
    }

    /// <summary>Whether a name from outside stays in the folder it is joined to.</summary>
    internal static bool StaysInside(string name)
    {
        // Backslashes become slashes first, so "..\x" is split and refused on every system.
        string path = name.Replace('\\', '/');
        return !Path.IsPathRooted(path) && !path.Split('/').Contains("..");
    }
}
