namespace Lumetto.Yiro;

/// <summary>Decides which language the app speaks.</summary>
public interface ILocalization
{
    /// <summary>A short code: "zh", "zht", "en", "id", "pt", "es" or the first two letters of another.</summary>
    string GetLanguageString();

    /// <summary>Whether this build speaks it.</summary>
    bool IsLanguageSupported(string lang);
}
