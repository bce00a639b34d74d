namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Finds voices in the packs that a store delivers by language: "audio_master/story/$/zht" lies in "gbundle#lang_zh".</summary>
public static class GoogleBundleExtension
{
    public const string BUNDLE_NAME = "gbundle";
    const string voices = "audio_master", pack = "am_bundle";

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
        if (!path.StartsWith(voices, StringComparison.Ordinal)) YLog.Error("GoogleBundle目前只支持AudioMaster资源加载");
        else if (!path.Contains("/$")) YLog.Error("GoogleBundle当前路径不是多国语言路径");
        else if (Array.FindAll(sections, static section => section.StartsWith('$')).Length != 1 || !sections[^2].StartsWith('$')) YLog.Error("GoogleBundle加载错误--非法路径：", path);
        else return true;
        return false;
    }

    /// <summary>In the language's pack; null for the name of anything but voices.</summary>
    public static string? ConvertPath(string path) => IsPathValid(path, out string[] sections) ? StitchPath(sections, useDefault: false) : null;

    /// <param name="sections">Of a valid name. The folder of the language is renamed in there, too.</param>
    /// <param name="useDefault">The pack for all languages.</param>
    /// <param name="editor">Without the folder of what came with the app.</param>
    public static string StitchPath(string[] sections, bool useDefault, bool editor = false)
    {
        string language = sections[^1];
        string file = language is "zh" or "zht" ? $"{pack}_{language}" : pack;
        sections[^2] = sections[^2].Replace("$", LocalizedPrefix);
        return GetActualPath([.. sections[..^1], file], useDefault ? null : ConvertLang(language), editor);
    }

    public static string GetEditorPath(string[] sections) => StitchPath(sections, useDefault: false, editor: true);

    /// <param name="sections">As they lie in the pack.</param>
    /// <param name="lang">Null for the pack for all languages.</param>
    /// <param name="editor">Without the folder of what came with the app.</param>
    public static string GetActualPath(string[] sections, string? lang, bool editor = false)
    {
        DebugBuild.LogError("生成路径0：" + BUNDLE_NAME);
        string folder = string.IsNullOrEmpty(lang) ? BUNDLE_NAME : $"{BUNDLE_NAME}#lang_{lang}";
        DebugBuild.LogError("生成路径1：" + folder);
        if (folder.Contains("_default"))
        {
            DebugBuild.LogError("修复路径defalt：" + folder);
            folder = folder.Replace("_default", "");
        }
        if (editor) return PathUtil.Build(folder, sections);
        folder = PathUtil.Build(Folders.Streaming, folder);
        DebugBuild.LogError("生成路径2：" + folder);
        return PathUtil.Build(folder, sections);
    }

    /// <summary>As the store calls it.</summary>
    public static string ConvertLang(string lang) => lang switch { "zht" => "zh", "id" => "in", _ => lang };

    /// <summary>The app's own languages and paths serve as they are.</summary>
    public static string ReverseConvertLang(string lang) => lang;
    public static string ConvertLangByPath(string path) => path;

    /// <summary>Looks in the language's pack, in that of the language delivered first, and in the one for all languages.</summary>
    public static Bundle? LoadAssetBundleFromPath(string path)
    {
        if (string.IsNullOrEmpty(path) || !IsPathValid(path, out string[] sections)) return null;
        if (Load(StitchPath([.. sections], useDefault: false), "GoogleBundleExtension无法加载目标资源：") is { } own) return own;
        if (Helper is not null && Load(Helper.GetFirstLangPath(path), "GoogleBundleExtension无法加载首语言目标资源：") is { } first) return first;
        string shared = StitchPath(sections, useDefault: true);
        Log.Error("默认路径：" + shared);
        return Load(shared, "GoogleBundleExtension无法加载默认资源：");
    }

    static Bundle? Load(string? place, string complaint)
    {
        var bundle = File.Exists(place) ? Bundle.Load(place) : null;
        if (bundle is null) YLog.Error(complaint, place);
        return bundle;
    }
}
