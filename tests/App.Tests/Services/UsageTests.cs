/*
 * Checks the usage log, which gathers lengths and results by name, keeps them in a JSON file and
 * sends them to the host after a long use. Counts of logins, the login summary and the groups of
 * play times are checked too. The log and the login data are static, so each test sets the values
 * and the folder it depends on before it calls them.
 */
using Lumetto.Yiro;
using UserLogCollection;
using Log = UserLogCollection.UserLogCollectionSystem;

namespace App.Tests.Services;

/// <summary>What is counted and timed, and when it is sent.</summary>
public sealed class UsageTests
{
    /// <summary>
    /// The assignment inside gives the app a new folder before the test's body runs, so the files
    /// of one test don't reach the next.
    /// </summary>
    readonly string file = (Folders.Persistent = TempFolder.Make()) + "/controlCollection.json";
    readonly List<string> sent = [];
    readonly HeldCalendar calendar = new(new(2026, 12, 31, 18, 0, 0));

    [GameFact]
    public void TimesWaitForALongUseAndAreSentInParts()
    {
        AndroidHost.Handler = (_, method, args) =>
        {
            if (method == "sendEventUMengWithJson") sent.Add($"{args[0]} {args[1]}");
            return null;
        };
        // What an earlier use has left behind must be added to and sent along.
        File.WriteAllText(file, """{"总时长数据":{"pond":5},"互动是否完成数据":{"bait":"done"}}""");
        Log.EventBegin("pond");
        Play.Seconds(2.9f);
        Assert.True(Log.EventEnd("pond"));
        Assert.False(Log.EventEnd("pond"));
        for (int i = 0; i < 9; i++) Log.EventTimeLength($"toy {i}", i, false);
        // One second short of the 1800 from which on things are sent, so the call below must leave
        // all values in place.
        UseBaseDataCollection.onceAppTimeLength = 1799;
        Log.SendControlEvent();
        // Five seconds from the file and two whole ones of the 2.9 make 7.
        Assert.Equal(7, Log.GetTimeLength("po", "nd"));
        Log.SaveData();
        Assert.Contains("toy 8", File.ReadAllText(file));

        UseBaseDataCollection.onceAppTimeLength = 1800;
        Log.SendControlEvent();
        // There are eleven entries: pond, nine toys and bait. The first message ends before toy 8,
        // and the second gets a 1 after its name.
        Assert.Equal(2, sent.Count);
        Assert.StartsWith("""操作行为采集 {"pond":7,"toy 0":0""", sent[0]);
        Assert.Equal("""操作行为采集1 {"toy 8":8,"bait":"done"}""", sent[1]);
        // The file is emptied after a send, or the next start would send the same entries again.
        Assert.Equal("", File.ReadAllText(file));

        Log.EventTimeLength("seal", 3, false);
        Log.EventTimeLength("sea", 5, false);
        Assert.Equal(3, Log.GetTimeLength("sea", "")); // the first that fits, also after a send
    }

    [GameFact]
    public void AMeasurementGoesOnAfterAPause()
    {
        var measured = new SceneObject("Log").Add<Log>();
        Log.EventBegin("pond");
        Play.Seconds(5.5f);
        Game.Pause(true);
        Game.Pause(false);
        Play.Seconds(3.5f);
        Assert.True(Log.EventEnd("pond"));
        // Each stretch is cut to whole seconds by itself: 5 of 5.5 and 3 of 3.5 make 8, although 9
        // have passed.
        Assert.Equal(8, Log.GetTimeLength("pond", ""));

        Log.EventBegin("bait");
        measured.QuitSaveData(); // ends it
        Game.Pause(true);
        Game.Pause(false);
        // The return from the pause may only take up what was running when it began, and bait had
        // already ended.
        Assert.False(Log.HasKey("bait"));
    }

    [GameFact]
    public void AFileThatCantBeReadIsntReplaced()
    {
        File.WriteAllText(file, """{"总时长数据":{"pond":5}}""");
        Log.EventTimeLength("pond", 1, false);
        // The lock keeps SaveData from the file. The second it couldn't save has to stay in
        // memory, so that the next call writes 5 + 1 = 6.
        using (File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None)) Log.SaveData();
        Assert.Contains("5", File.ReadAllText(file));
        Log.SaveData();
        Assert.Contains("6", File.ReadAllText(file));
    }

    /// <summary>The first day is a Thursday.</summary>
    [GameTheory]
    [InlineData(1, 0, 3, 0)] // Friday, in the new year
    [InlineData(3, 0, 3, 0)] // Sunday
    [InlineData(5, 0, 0, 0)] // Tuesday: nobody played on Monday
    public void DaysWeeksAndMonthsBeginAnew(int days, int day, int week, int month)
    {
        Time.Calendar = calendar;
        // This has to come before the calendar moves on, as it records the old day as that of the
        // last start.
        UseBaseDataCollection.onceAppStartTime = CommonFuntion.GetNowTimeToConvertDate();
        UseBaseDataCollection.dayLoginCount = UseBaseDataCollection.weeksLoginCount = UseBaseDataCollection.monthLoginCount = 3;
        calendar.Now = calendar.Now.AddDays(days);
        UseBaseDataCollection.EveryDayResetData();
        // A week runs from Monday to Sunday: Sunday 3 January keeps its 3, Tuesday 5 January loses
        // it. The month is a new one in all three cases, and so is the day.
        Assert.Equal([day, week, month], [UseBaseDataCollection.dayLoginCount, UseBaseDataCollection.weeksLoginCount, UseBaseDataCollection.monthLoginCount]);
    }

    [GameFact]
    public void TheSummaryIsJson()
    {
        UseBaseDataCollection.onceAppTimeLength = 3725;
        UseBaseDataCollection.SaveLoginData();
        var entries = LmJson.Deserialize(File.ReadAllText(Folders.Persistent + "/useLoginData.json"))!.AsDictionary()!["用户登录行为"]!.AsDictionary<string>();
        // 3725 seconds are 1 hour, 2 minutes and 5 seconds; the hour gets no leading zero.
        Assert.Equal((29, "1:02:05"), (entries.Count, entries["单次时长"]));
    }

    /// <summary>
    /// The upper end belongs to its group, so 60 is in the first and 61 in the second. Zero has no
    /// group, but a negative time falls into the first.
    /// </summary>
    [GameTheory]
    [InlineData(0, "")]
    [InlineData(-5, "0-60s")]
    [InlineData(60, "0-60s")]
    [InlineData(61, "61-120s")]
    [InlineData(900, "601-900s")]
    [InlineData(901, "901+")]
    public void PlayTimesAreGrouped(int seconds, string group) => Assert.Equal(group, Utility.GetUMEventStellportStarTimerLength(seconds));
}
