using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>
/// What the app is told about its device. The desktop counts as an Android device, so that everything made for one
/// works here; tests choose others.
/// </summary>
public static class Device
{
    public static DeviceKind Kind { get; set; } = DeviceKind.Android;
    internal static bool IsEditor => Kind == DeviceKind.Editor;
    /// <summary>Whether there is a host application to call.</summary>
    internal static bool HasHost => Kind == DeviceKind.Android;

    /// <summary>The package name under which a store would list the app.</summary>
    public static string Identifier { get; set; } = "com.tavrin.lumetto.zorbly";

    /// <summary>Development builds log more and show test tools.</summary>
    public static bool IsDevelopment { get; set; } = Environment.GetEnvironmentVariable("ZORBLY_DEVELOPMENT") == "1";

    /// <summary>The system's language, unless ZORBLY_LANGUAGE names another ("en", "zh-TW", "en_US.UTF-8").</summary>
    public static SystemLanguage Language { get; set; } = Of(Chosen(Environment.GetEnvironmentVariable("ZORBLY_LANGUAGE")) ?? CultureInfo.CurrentUICulture);

    /// <summary>Null if the text names no language.</summary>
    internal static CultureInfo? Chosen(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try
        {
            // Systems add how letters are stored, and perhaps a currency.
            var culture = CultureInfo.GetCultureInfo(text.Split('.', '@')[0].Trim().Replace('_', '-'));
            if (Of(culture) != SystemLanguage.Unknown) return culture;
        }
        catch (CultureNotFoundException) { }
        Log.Warning($"ZORBLY_LANGUAGE={text} is no language that the app knows, so it speaks the system's.");
        return null;
    }

    internal static SystemLanguage Of(CultureInfo culture)
    {
        // A system without a language speaks English.
        if (culture.Name.Length == 0) return SystemLanguage.English;
        for (; culture.Parent.Name.Length > 0; culture = culture.Parent)
        {
            if (culture.Name == "zh-Hant") return SystemLanguage.ChineseTraditional;
        }
        return culture.Name switch
        {
            "zh" => SystemLanguage.ChineseSimplified,
            "nb" or "nn" or "no" => SystemLanguage.Norwegian,
            "sr" or "hr" or "bs" => SystemLanguage.SerboCroatian,
            _ => Enum.TryParse(culture.EnglishName, out SystemLanguage language) ? language : SystemLanguage.Unknown,
        };
    }
}
