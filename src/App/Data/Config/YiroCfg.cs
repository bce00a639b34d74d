using System.Globalization;
using System.Text.RegularExpressions;
using IniParser.Model;
using IniParser.Parser;

namespace Lumetto.Yiro;

/// <summary>The app's configuration, read once from "yiro.cfg". A file with any mistake counts as empty.</summary>
public class YiroCfg
{
    public const string BUILD_EXPORT_PATH = "yiro.cfg";

    static readonly Regex secrets = new(@"^([^=\n]*(?:key|secret|password|token)[^=\n]*=).*$", RegexOptions.IgnoreCase | RegexOptions.Multiline);
    static YiroCfg? ins;
    readonly IniData document = Read();
    AppClass? app;

    public static YiroCfg Ins => ins ??= new();
    public static IniData RawFile => Ins.document;
    public static AppClass App => Ins.app ??= new(Ins.document);
    public static bool IsDebugBuild => BasicEntry.Ins.IsDebugBuild;

    public static void Reload() => ins = new();

    static IniData Read()
    {
        var document = Device.IsEditor ? new IniData() : Parse(LoadText());
        Log.Info("sections:" + document.Sections.Count);
        Log.Info(document.Sections.ContainsSection(AppClass.SECTION_NAME) ? "entries:" + document[AppClass.SECTION_NAME].Count : "no entries");
        return document;
    }

    static string? LoadText()
    {
        var loaders = ReflectionUtil.FindSubTypesInAllAssemblies<IYiroCfgLoader>();
        var chosen = loaders.Count < 2 ? null : loaders.Find(type => type.Name != nameof(DefaultYiroCfgLoader));
        try
        {
            string? text = ((IYiroCfgLoader)Activator.CreateInstance(chosen ?? typeof(DefaultYiroCfgLoader))!).Load();
            Log.Info("config.ini:\n" + WithoutSecrets(text));
            return text;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }

    /// <summary>The log may be sent to others. Names say which values mustn't be.</summary>
    static string? WithoutSecrets(string? text) => text is null ? null : secrets.Replace(text, "$1 ...");

    static IniData Parse(string? text)
    {
        try
        {
            return string.IsNullOrEmpty(text) ? new() : new IniDataParser().Parse(text);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return new();
        }
    }

    /// <summary>Reads the keys of one section. A missing key gives false, 0 or null; a text of another kind is an error.</summary>
    public class ConfClass(IniData document, string sectionName)
    {
        public string? this[string key] => Raw[key];
        public KeyDataCollection Raw => document[sectionName];

        public bool Has(string key) => this[key] is not null;
        public string? GetString(string key) => this[key];
        public bool GetBool(string key) => this[key] is { } text && bool.Parse(text);
        public int GetInt(string key) => this[key] is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : 0;

        /// <summary>With a decimal point on every device: the file is the same on all of them.</summary>
        public float GetFloat(string key) => this[key] is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : 0;
    }

    /// <summary>The section with the app's own switches.</summary>
    public class AppClass(IniData document) : ConfClass(document, SECTION_NAME)
    {
        public const string SECTION_NAME = "app";
    }
}
