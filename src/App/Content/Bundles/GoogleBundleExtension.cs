namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Finds voices in the packs that a store delivers by language: "audio_master/story/$/zht" lies in "gbundle#lang_zh".</summary>
public static class GoogleBundleExtension
{
    const string BUNDLE_NAME = "gbundle", voices = "audio_master", pack = "am_bundle";

    /// <summary>Knows which language a store has delivered first.</summary>
    public static IGoogleBundleExtensionHelper? Helper { get; set; }

    /// <summary>Stands in the packs' folders where the bundle's name has "$".</summary>
    public static string LocalizedPrefix => YiroCfg.App.GetString("am_google_bundle_lang_prefix") ?? "$";

    public static bool GBundleEnabled(this YiroCfg.AppClass app) => app.GetBool("am_google_bundle_enabled");
    public static bool GoogleBundleEnabled() => YiroCfg.App.GBundleEnabled();

    public static bool IsPathValid(string path) => IsPathValid(path, out _);

    /// <summary>Only the folder of a language begins with "$", and the language comes last.</summary>
    public static bool IsPathValid(string path, out string[] sections)
    {
        sections = path.Split('/');
        return sections.Length > 2 && path.StartsWith(voices, StringComparison.Ordinal)
            && Array.FindAll(sections, static section => section.StartsWith('$')).Length == 1 && sections[^2].StartsWith('$');
    }

    public static string? ConvertPath(string path) => IsPathValid(path, out string[] sections) ? StitchPath(sections, useDefault: false) : null;

    /// <param name="sections">Of a valid name.</param>
    /// <param name="useDefault">The pack that everybody gets.</param>
    public static string StitchPath(string[] sections, bool useDefault)
    {
        string language = sections[^1];
        string folder = useDefault ? BUNDLE_NAME : $"{BUNDLE_NAME}#lang_{ConvertLang(language)}".Replace("_default", "");
        string file = language is "zh" or "zht" ? $"{pack}_{language}" : pack;
        return PathUtil.Build(Folders.Streaming, [folder, .. sections[..^2], sections[^2].Replace("$", LocalizedPrefix), file]);
    }

    /// <summary>As the store calls it.</summary>
    public static string ConvertLang(string lang) => lang switch { "zht" => "zh", "id" => "in", _ => lang };

    public static Bundle? LoadAssetBundleFromPath(string path)
    {
        if (!IsPathValid(path, out string[] sections)) return null;
        string?[] places = [StitchPath(sections, useDefault: false), Helper?.GetFirstLangPath(path), StitchPath(sections, useDefault: true)];
        return places.Where(File.Exists).Select(static place => Bundle.Load(place!)).FirstOrDefault(static bundle => bundle is not null);
    }
}
