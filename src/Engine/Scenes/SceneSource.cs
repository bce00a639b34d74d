namespace Engine;

/// <summary>Where a scene's objects come from. <paramref name="Read"/> builds them as templates and may run on any thread.</summary>
public sealed record SceneSource(string Name, string Path, Func<SceneObject[]> Read)
{
    /// <summary>A scene built in code when it is entered: its objects are made while it is the active scene.</summary>
    public static SceneSource InCode(string name, Action build) => new(name, name, static () => []) { Build = build };

    /// <summary>A scene file among others.</summary>
    public static SceneSource In(IFileSource files, string path) =>
        new(System.IO.Path.GetFileNameWithoutExtension(path), path, () => SceneReader.Read(files.Read(path)));

    internal Action? Build { get; private init; }
}
