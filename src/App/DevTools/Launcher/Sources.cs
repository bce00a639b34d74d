namespace Zorbly.DevTools;

/// <summary>The folder of the sources that this program was built from, for tools that build parts of it anew.</summary>
static class Sources
{
    /// <param name="path">From the top of the sources.</param>
    /// <returns>The whole path; null if it isn't there, as on a machine that only plays.</returns>
    public static string? Find(string path)
    {
        for (string? folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (File.Exists(Path.Combine(folder, "Zorbly.slnx"))) return Path.Combine(folder, path) is var found && File.Exists(found) ? found : null;
        return null;
    }
}
