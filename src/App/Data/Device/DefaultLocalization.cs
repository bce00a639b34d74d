/*
 * Turns the device's language into a short code and checks codes against the configured list,
 * which is split at the first question and then kept.
 */
namespace Lumetto.Yiro;

/// <summary>Speaks the device's language; the configuration lists what this build supports.</summary>
public class DefaultLocalization : ILocalization
{
    string[]? supportedLanguages;

    public string GetLanguageString() => GetLanguageDescribe(Device.Language);

    /// <summary>
    /// The named cases are those whose first two letters would mislead: Portuguese would become
    /// "po" and Spanish "sp". Norwegian needs no case and gives "no".
    /// </summary>
    public string GetLanguageDescribe(SystemLanguage localeLanguage) => localeLanguage switch
    {
        SystemLanguage.Estonian => "en", // its first letters would say Spanish
        SystemLanguage.Indonesian => "id",
        SystemLanguage.Portuguese => "pt",
        SystemLanguage.Spanish => "es",
        SystemLanguage.ChineseSimplified => "zh",
        SystemLanguage.ChineseTraditional => "zht",
        _ => localeLanguage.ToString().ToLowerInvariant()[..2],
    };

    public bool IsLanguageSupported(string lang)
    {
        // "en, zh" becomes "en" and "zh". A missing key gives an empty list, so no language counts
        // as supported.
        supportedLanguages ??= YiroCfg.App.GetString("supported_languages")?
            .Split(',', StringSplitOptions.RemoveEmptyEntries).Select(language => language.Trim()).ToArray() ?? [];
        // The comparison is exact, so "EN" doesn't match "en".
        return supportedLanguages.Contains(lang);
    }
}
