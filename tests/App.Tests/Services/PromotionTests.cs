/*
 * Takes the promotion of a sibling app from its choice to its acceptance, with keychain and server
 * played by Answer. A test sets fields such as records and keychain, calls Start, which configures
 * the app and initializes the promotions, and then works through QPA.SelfAD. What is asked of the
 * host is kept in asked and keychain for the checks.
 */
using System.Text;
using Lumetto.Product.SuperApp;
using Lumetto.Yiro;

namespace App.Tests.Services;

/// <summary>Promotions in the edition that has them, on a device of the test's own. Games reach them through the facade.</summary>
public sealed class PromotionTests : IDisposable
{
    const string sibling = "com.maker.sibling";

    readonly LogRecorder log = new();
    readonly Dictionary<string, string> keychain = [];
    readonly List<string> asked = [];
    /// <summary>
    /// The handler and Answer read these at each request, so a test can change them midway. With
    /// isReadable false a keychain read fails; with answers false a server request is refused and
    /// no data follow.
    /// </summary>
    bool isInstalled, isReadable = true, answers = true;
    int version = 19;
    string records = "[]";

    public void Dispose() => log.Dispose();

    /// <summary>
    /// The usual length is the mean of the earlier runs: (400 + 700) / 2 = 550, so 549 is too early
    /// and 550 is enough. At 1801 it is too late, and a single earlier run isn't enough to go by.
    /// </summary>
    [GameTheory]
    [InlineData("400,700", 550, true)]
    [InlineData("400,700", 549, false)]
    [InlineData("400,700", 1801, false)]
    [InlineData("400", 900, false)]
    [InlineData("200,700", 900, false)]
    [InlineData("600,650,700,720", 900, false)] // steady play is learned anew
    [InlineData("600,650,700,900", 900, true)]
    public void OneIsDueWhenTheChildHasPlayedAsLongAsUsual(string runs, float now, bool isDue)
    {
        Start(runs);
        // Start sets 900 itself, so this must come after it.
        SelfADWatchDog.DebugUpTime = now;
        Assert.Equal(isDue, QPA.SelfAD.ShowSelfAD() is not null);
    }

    [GameFact]
    public void TheSiblingsModulesTakeTurnsWithTheSiblingItself()
    {
        isInstalled = true;
        keychain["superapp_selfad_3d_sibling"] = """{"availableModules":[{"name":"boats"},{"name":"trains"}]}""";
        records = """[{"type":"3","child_code":"trains","logo":"t"},{"type":"3","child_code":"boats","logo":"b"},{"type":"2","logo":"app"}]""";
        Start();
        // Modules come in the keychain's order, not the server's: boats, trains, then the app
        // itself, then boats again.
        Assert.Equal("btappb", string.Concat(Enumerable.Range(0, 4).Select(static _ => QPA.SelfAD.ShowSelfAD()!.icon)));

        QPA.SelfAD.AcceptAD();
        Assert.Contains(asked, static request => request.Contains("launchAppWithParams") && request.Contains("boats"));
        SelfAD.Ins!.OnAppPause(false);
        Assert.Null(QPA.SelfAD.ShowSelfAD()); // one is enough for a day's play
    }

    [GameFact]
    public void TheLatestVersionAnnouncedIsPromoted()
    {
        isInstalled = true;
        records = """
            [{"type":"1","version":"1.9","logo":"old","endtime":4000000000},{"type":"1","version":"2.0","logo":"new","endtime":4000000000},
            {"type":"1","version":"1.10","logo":"between","endtime":4000000000},{"type":"1","version":"3.0","logo":"over","endtime":5}]
            """;
        Start();
        var shown = QPA.SelfAD.ShowSelfAD()!;
        // 3.0 has ended, so 2.0 is the highest that remains, and it is newer than the installed
        // 19.
        Assert.Equal(("new", 2), (shown.icon, (int)shown.adType));
        version = 20;
        Assert.Equal(0, (int)QPA.SelfAD.ShowSelfAD()!.adType);
    }

    [GameFact]
    public void AStoreThatIsLeftTwiceWithoutTheAppIsNotOpenedForTwoRuns()
    {
        Start();
        var shown = new List<bool>();
        for (int run = 0; run < 5; run++)
        {
            shown.Add(QPA.SelfAD.ShowSelfAD() is not null);
            // It is called in runs without a promotion too, which must not lengthen the pause.
            QPA.SelfAD.AcceptAD();
            SelfAD.Ins!.OnAppPause(false);
            SelfAD.Ins.CheckResetTimeData();
        }
        Assert.Equal([true, true, false, false, true], shown);
    }

    [GameFact]
    public void AListThatCannotBeReadIsNotOverwritten()
    {
        Start();
        QPA.SelfAD.AddModule("runner");
        isReadable = false;
        QPA.SelfAD.AddModule("fishing");
        isReadable = true;
        QPA.SelfAD.AddModule("street");
        QPA.SelfAD.AddModule("street");
        QPA.SelfAD.RemoveModule("runner");
        // Had the failed read counted as an empty list, "fishing" would have been written and
        // would still be here.
        Assert.Equal("""{"availableModules":[{"name":"street"}]}""", keychain.Single().Value);
    }

    [GameFact]
    public void AServerThatFailsIsAskedThreeTimesMore()
    {
        answers = false;
        Start();
        for (int second = 0; second < 600; second++)
            for (int step = 0; step < 10; step++) Game.Step(0.1f);
        // One request and three repeats within ten minutes of game time.
        Assert.Equal(4, asked.Count(static request => request.Contains("postRequest") && request.Contains(sibling)));
    }

    void Start(string runs = "400,700")
    {
        Folders.Persistent = TempFolder.Make();
        Time.Calendar = new HeldCalendar(new(2026, 3, 4)); // neither a weekend nor a holiday
        Device.IsDevelopment = true;
        Device.Language = SystemLanguage.ChineseSimplified;
        AndroidHost.Handler = (_, method, args) => (method, args) switch
        {
            ("readFromAssets", ["yiro.cfg"]) => Encoding.UTF8.GetBytes($"[app]\nsuper_app = true\nsuper_app_debug_selfad = 2\nsuper_app_selfad_target_and = {sibling}"),
            ("getLanguage", _) => "zh",
            ("isAppInstalled", _) => isInstalled,
            ("openProtocol", [string request]) => Answer(request),
            _ => null,
        };
        AppSettings.Current.SetValue("super_app_self_ad", $$"""{"averagePlayTimes":[{{runs}}]}""");
        new SelfADInitializer().Initialize();
        // Lets the server's posted answer arrive; the run then counts as 900 long, enough for a
        // promotion with the default runs.
        Play.Frames();
        SelfADWatchDog.DebugUpTime = 900;
    }

    string Answer(string request)
    {
        asked.Add(request);
        string operation = request.Split('?')[0]["lumetto://".Length..];
        // Splitting in two keeps a further question mark inside the payload; a request without one
        // is read as an empty object.
        var payload = LmJson.Deserialize(request.Contains('?') ? request.Split('?', 2)[1] : "{}")!.AsDictionary()!;
        switch (operation)
        {
            case "base/getKeyChain": return Reply(isReadable, keychain.GetValueOrDefault(payload["key"]!.AsString()!, ""));
            case "base/setKeyChain": keychain[payload["key"]!.AsString()!] = payload["value"]!.AsString()!; break;
            case "apk/getApkVersionCode": return Reply(true, version);
            case "base/postRequest":
                string key = payload["callback_key"]!.AsString()!;
                // The data follow by message under the request's own key; the reply returned here
                // says just whether it was taken.
                if (answers) MainThread.Post(() => Lumetto.Product.LmServerDataExchange.HandleMessageCallback($$$"""{"{{{key}}}":{"status":1,"data":{{{records}}}}}"""));
                return Reply(answers, "");
        }
        return Reply(true, "");
    }

    /// <summary>
    /// Data is JSON within JSON: 19 is sent as the text "19", and an empty text as a pair of
    /// quotes.
    /// </summary>
    static string Reply(bool done, object data) => LmJson.Serialize(new { Status = done ? 1 : 0, Message = "", Data = LmJson.Serialize(data) });
}
