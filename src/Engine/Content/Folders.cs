namespace Engine;

/// <summary>Where content comes from and where lasting data goes. Tests and the desktop set them before the first use.</summary>
public static class Folders
{
    /// <summary>The packed content of the app: built-in resources, streaming files, bundles.</summary>
    public static string Content { get => field ??= Named("ZORBLY_CONTENT") ?? FindContent(); set; }

    public static string Resources => Path.Combine(Content, "resources");
    public static string Scenes => Path.Combine(Content, "scenes");
    public static string Streaming => Path.Combine(Content, "streaming");

    /// <summary>What the app keeps between runs. Made when first asked for. Where nothing can be written, what is there is still read.</summary>
    public static string Persistent
    {
        get => Made(field ??= Writable(Named("ZORBLY_DATA")
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Zorbly")));
        set;
    }

    /// <summary>Files that may vanish between runs.</summary>
    public static string Cache => Made(Path.Combine(Persistent, "cache"));

    /// <summary>Beside a published program; or where the studio leaves it, above any program that was built in its own folder.</summary>
    static string FindContent()
    {
        string published = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(published)) return published;
        for (string? folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (Path.Combine(folder, "build", "content") is var built && Directory.Exists(built)) return built;
        return published;
    }

    /// <summary>The folder that a variable names, wherever the program later goes. Null if it names none.</summary>
    static string? Named(string variable) => Environment.GetEnvironmentVariable(variable) is { Length: > 0 } folder ? Path.GetFullPath(folder) : null;

    static string Writable(string folder)
    {
        try
        {
            string probe = Path.Combine(Made(folder), $".probe{Environment.ProcessId}");
            try { File.WriteAllBytes(probe, [1]); } // a full disk still takes empty files
            finally { File.Delete(probe); }
            return folder;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // What was kept there can still be read. Each save says no until there is room again.
            if (Directory.Exists(folder) && Directory.EnumerateFileSystemEntries(folder).Any())
            {
                Log.Warning($"Nothing new can be remembered for now, for {folder} can't be written: {error.Message}");
                return folder;
            }
            Log.Warning($"Nothing will be remembered after this run, for {folder} can't be written: {error.Message}");
            return Directory.CreateTempSubdirectory("Zorbly").FullName;
        }
    }

    static string Made(string folder)
    {
        Directory.CreateDirectory(folder);
        return folder;
    }
}
