/*
 * Lists a folder's files by relative path with forward slashes, and reads one by such a path; a
 * missing folder lists nothing.
 */
namespace Engine;

/// <summary>The files below a folder of the disk.</summary>
public sealed class FolderSource(string folder) : IFileSource
{
    public IEnumerable<string> Paths => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
        : [];

    public byte[] Read(string path) => File.ReadAllBytes(Path.Combine(folder, path));
}
