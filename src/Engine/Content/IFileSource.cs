namespace Engine;

/// <summary>A set of files: a folder, or a bundle in one file.</summary>
public interface IFileSource
{
    /// <summary>All paths, with "/" between folders and with their endings.</summary>
    IEnumerable<string> Paths { get; }

    byte[] Read(string path);
}
