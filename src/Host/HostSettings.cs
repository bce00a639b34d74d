namespace Host;

/// <summary>What the host is told about its place.</summary>
/// <param name="Data">The folder below which everything that lasts is kept.</param>
/// <param name="Package">The folder of the files that came with the app.</param>
/// <param name="Language">The user's, as a short code: "zh", "zht", "en" and so on.</param>
/// <param name="Identifier">The app's name as stores would list it.</param>
public sealed record HostSettings(string Data, string Package, string Language, string Identifier)
{
    public bool IsChinese => Language.StartsWith("zh", StringComparison.Ordinal);
}
