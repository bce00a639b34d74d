/*
 * Picks the app's language in two steps: GetPhoneLanguage asks the device, then a rule for the
 * platform maps the answer to one the app can use. Only the Android rule looks at the supported
 * languages.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Speaks the host's language if this build does. Editions for China alone speak Chinese.</summary>
public class LumoLocalizer : ILocalization
{
    readonly DefaultLocalization defaultLocalizer = new();
    string[]? supportedLanguages;

    /// <summary>
    /// Already works out the language once, so the host and the configuration are asked during
    /// construction.
    /// </summary>
    public LumoLocalizer() => Log.Info("=====App Language: " + GetLanguageString());

    public string GetLanguageString()
    {
        if (BasicEntryInternalExt.IsSimplifiedChineseOnly()) return "zh";
        string phone = GetPhoneLanguage();
        return BasicEntry.Ins.IsAndroidPlatform ? GetAndroidLanguage(phone) : GetIOSLanguage(phone);
    }

    public string GetPhoneLanguage() =>
        BasicEntry.Ins.IsAndroidPlatform ? Modern(LumoAndroid.CallStatic<string>("getLanguage") ?? "") : defaultLocalizer.GetLanguageString();

    /// <summary>
    /// With "en,fr" supported, "de" gives "en"; with "zh" alone it gives "zh".
    /// </summary>
    public string GetAndroidLanguage(string lang) => IsLanguageSupported(lang) ? lang : IsLanguageSupported("en") ? "en" : "zh";

#pragma warning disable CS0618 // the Arabic edition still exists for that device
    /// <summary>
    /// Arabic is kept for the Arabic app, which gets it whatever the device says; elsewhere "ar"
    /// becomes "en".
    /// </summary>
    public string GetIOSLanguage(string lang) => BasicEntry.Ins.IsArabicApp() ? "ar" : lang == "ar" ? "en" : lang;
#pragma warning restore CS0618

    /// <summary>A build that lists none supports all.</summary>
    public bool IsLanguageSupported(string lang)
    {
        // The list "en, id," becomes "en" and "in", the same codes that GetPhoneLanguage gives on
        // Android. A list is read once and kept, while a missing or empty one is looked up again
        // on each call.
        if (supportedLanguages is null && YiroCfg.App.GetString("supported_languages") is { Length: > 0 } list)
            supportedLanguages = [.. list.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static language => Modern(language.Trim()))];
        return supportedLanguages is null || supportedLanguages.Contains(lang);
    }

    /// <summary>The app's data knows Indonesian by its other code.</summary>
    static string Modern(string language) => language == "id" ? "in" : language;
}
