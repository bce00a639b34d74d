namespace Host.Services;

/// <summary>A folder whose files the app names. A name that leads out of it is an error.</summary>
sealed class ConfinedFolder(string folder)
{
    readonly string root = Path.GetFullPath(folder);

    public string Root => Directory.CreateDirectory(root).FullName;

    public bool Has(string name) => File.Exists(Locate(name));

    /// <summary>Null when there is no such file.</summary>
    public byte[]? Read(string name) => Locate(name) is var path && File.Exists(path) ? File.ReadAllBytes(path) : null;

    public void Write(string name, byte[] bytes)
    {
        string path = Locate(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, bytes);
    }

    /// <summary>The full path of a name, which may hold folders and may itself be a full path into this one.</summary>
    public string Locate(string name)
    {
        string path = Path.GetFullPath(name.Replace('\\', '/'), root);
        if (!path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal) || HasLink(path))
            throw new UnauthorizedAccessException($"\"{name}\" leads out of its folder.");
        return path;
    }

    /// <summary>Links could lead anywhere.</summary>
    bool HasLink(string path)
    {
        for (; path.Length > root.Length; path = Path.GetDirectoryName(path)!)
            if (new FileInfo(path).LinkTarget is not null) return true;
        return false;
    }
}
