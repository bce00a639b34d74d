namespace Engine;

/// <summary>Where content comes from and where lasting data goes. Tests and the desktop set them before the first use.</summary>
public static class Folders
{
    /// <summary>The packed content of the app: built-in resources, streaming files, bundles.</summary>
    public static string Content { get; set; } = Environment.GetEnvironmentVariable("ZORBLY_CONTENT") ?? Path.Combine(AppContext.BaseDirectory, "content");

    public static string Resources => Path.Combine(Content, "resources");
    public static string Streaming => Path.Combine(Content, "streaming");

    /// <summary>What the app keeps between runs. Made when first asked for.</summary>
    public static string Persistent
    {
        get => Made(field ??= Environment.GetEnvironmentVariable("ZORBLY_DATA")
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Zorbly"));
        set;
    }

    /// <summary>Files that may vanish between runs.</summary>
    public static string Cache => Made(Path.Combine(Persistent, "cache"));

    static string Made(string folder)
    {
        Directory.CreateDirectory(folder);
        return folder;
    }
}
