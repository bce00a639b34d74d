/*
 * Feeds configuration text to Package.Configure and checks what YiroCfg, BasicEntryInternalExt and
 * the localizers make of it. One test uses the real file from the repository, the others use short
 * texts with one peculiarity per key or per case. The log recorder is created before each test
 * body and disposed after it, so messages can be checked as well.
 */
using Lumetto.Yiro;

namespace App.Tests.Data;

public sealed class ConfigTests : IDisposable
{
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    /// <summary>The file that ships with the app.</summary>
    static string Shipped()
    {
        // Climbs from the build output to the folder holding the solution file. Without such a
        // folder the climb ends in a null reference at the root.
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(folder.FullName + "/Zorbly.slnx")) folder = folder.Parent!;
        return File.ReadAllText(folder.FullName + "/content/streaming/yiro.cfg");
    }

    [GameFact]
    public void TheShippedConfigurationReads()
    {
        Package.Configure(Shipped());
        Assert.Equal(("Zorbly", true, "loading", false),
            (BasicEntryInternalExt.CodeName(), YiroCfg.App.IsCodeNameValid(), YiroCfg.App.LoadingSceneName(), YiroCfg.App.ManualInitialize()));
        Assert.True(Localizer.Current.IsLanguageSupported("en"));
        log.HasNoErrors();
    }

    [GameFact]
    public void KeysReadByKind()
    {
        // Only the first '=' separates, so text reads "a=b;c". Names and values are trimmed, and
        // TRUE counts as true. An empty loading_scene_name exists for Has, yet its getter falls
        // back to "loading".
        Package.Configure("[app]\n manual_initialize = TRUE \nloading_scene_name=\nnumber=-5\nreal=1.5\nbad=1\ncode_name=(none)\ntext=a=b;c\nsupported_languages= zh, en,,zht ");
        var app = YiroCfg.App;
        Assert.Equal((true, -5, 1.5f, "a=b;c"), (app.ManualInitialize(), app.GetInt("number"), app.GetFloat("real"), app.GetString("text")));
        Assert.Equal(("loading", true, false), (app.LoadingSceneName(), app.Has("loading_scene_name"), app.IsCodeNameValid()));
        Assert.Throws<FormatException>(() => app.GetBool("bad"));
        Assert.Equal((false, 0, null), (app.GetBool("none"), app.GetInt("none"), app.GetString("none")));
        var languages = new DefaultLocalization();
        // The language list skips its empty entry and trims the rest, but codes are compared by
        // case, so "EN" is unsupported.
        Assert.Equal((true, true, false), (languages.IsLanguageSupported("en"), languages.IsLanguageSupported("zht"), languages.IsLanguageSupported("EN")));

        Package.Configure("top=1\n[app]\nnumber=6");
        YiroCfg.Reload();
        Assert.Equal(6, YiroCfg.App.GetInt("number"));
        // A key above any section is kept, and RawContent lists it beside the sectioned keys
        // without section names.
        Assert.Equal(new() { ["top"] = "1", ["number"] = "6" }, YiroCfgQuapi.RawContent());
    }

    /// <summary>
    /// The first four texts contain a valid code_name as well as a repeated section, a line without
    /// '=', a repeated key or a nameless section. One such line discards the good entries too.
    /// </summary>
    [GameTheory]
    [InlineData("[app]\ncode_name=a\n[app]\nb=1")]
    [InlineData("[app]\ncode_name=a\njust words")]
    [InlineData("[app]\ncode_name=a\ncode_name=b")]
    [InlineData("[]\n[app]\ncode_name=a")]
    [InlineData("[other]\ncode_name=a")]
    public void AMistakeEmptiesTheConfiguration(string text)
    {
        Package.Configure(text);
        Assert.Null(YiroCfg.App.GetString("code_name"));
        Assert.Contains("no entries", log.Lines.Select(line => line.Text));
    }
}
