/*
 * Sends the app's native calls to a real DesktopHost and checks its answers, events and files.
 * Start creates the package folder, sets host.Call as the handler and only then initializes the
 * app, so that calls made during initialization reach the host. Dialogs, shares and videos answer
 * later, so the tests run the game with Play.Until or Play.Seconds before they look. What the host
 * keeps lies under the test's own temporary folder, in "data" beside "package".
 */
using System.Globalization;
using Host;
using Lumetto.Framework.Android;
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Bridge;

/// <summary>The app's calls, answered by the real host.</summary>
public sealed class DesktopHostTests : IDisposable
{
    readonly string folder = TempFolder.Make();
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    DesktopHost Start()
    {
        Directory.CreateDirectory(folder + "/package");
        var host = new DesktopHost(new(folder + "/data", folder + "/package", "en", Device.Identifier));
        AndroidHost.Handler = host.Call;
        AppInitializer.Initialize();
        return host;
    }

    [GameFact]
    public void WhatTheAppKeepsIsThereAfterARestart()
    {
        Start();
        KeyChainPrefs.SetKeyChain("nickname", "小鸟 \"Zo\"");
        KeyChainPrefs.SetKeyChain("gone", "x");
        KeyChainPrefs.DeleteKeyChain("gone");
        NativeQuapi.WriteFileToAppDir("stories/one", [1, 2]);
        // A second host on the same data folder stands for the restart: it shares no memory with
        // the first, so what it knows comes from disk. Its package folder differs, and the kept
        // values must not depend on that.
        AndroidHost.Handler = new DesktopHost(new(folder + "/data", folder, "en", "")).Call;
        // A deleted key reads as an empty string, not as null.
        Assert.Equal(("小鸟 \"Zo\"", ""), (KeyChainPrefs.GetKeyChain("nickname"), KeyChainPrefs.GetKeyChain("gone")));
        Assert.Equal([1, 2], NativeQuapi.ReadFileFromAppDir("stories/one"));
    }

    [GameTheory]
    [InlineData("../secret")]
    [InlineData("a/../../secret")]
    [InlineData("..\\secret")]
    [InlineData("/etc/hostname")]
    [InlineData("link/secret")]
    [InlineData("")]
    public void FileNamesDontLeadOutOfTheirFolder(string name)
    {
        Start();
        // Brings the folder "data/files" into being, which the link below needs.
        NativeQuapi.WriteFileToAppDir("inside", [1]);
        // Puts a real file where the names lead. From "data/files", "../secret" is this one; from
        // "package" it is the one beside "data", as is "link/secret" through either link. A
        // refusal therefore can't come from a missing file.
        File.WriteAllText(folder + "/data/secret", "secret");
        File.WriteAllText(folder + "/secret", "secret");
        File.CreateSymbolicLink(folder + "/data/files/link", folder);
        File.CreateSymbolicLink(folder + "/package/link", folder);
        Assert.Throws<UnauthorizedAccessException>(() => NativeQuapi.ReadFileFromAppDir(name));
        Assert.Throws<UnauthorizedAccessException>(() => NativeQuapi.WriteFileToAppDir(name, [1]));
        Assert.Throws<UnauthorizedAccessException>(() => NativeQuapi.ReadFromAssets(name));
        // The refused writes have left the file as it was.
        Assert.Equal("secret", File.ReadAllText(folder + "/secret"));
    }

    [GameFact]
    public void EventsComeFromAnotherThreadToTheMainOneInTheirOrder()
    {
        Start();
        var heard = new List<string>();
        // The host's thread writes asked while the game's thread polls it, hence the Volatile
        // calls; heard is filled on the game's thread.
        int gameThread = Environment.CurrentManagedThreadId, asked = 0;
        NativePluginEventHandler.Ins!.OnLumettoUpdate += text => heard.Add($"update {Environment.CurrentManagedThreadId == gameThread}");
        NativePluginEventHandler.Ins.OnCloseUpdateBabyInfoDialog += text => heard.Add($"child {Environment.CurrentManagedThreadId == gameThread}");
        LumoAndroid.LaunchLumettoUpdate();
        LumoAndroid.ShowUpdateBabyInfoDialog();
        LumoAndroid.LaunchLumettoUpdate();
        Activity.RunOnUiThread(() => Volatile.Write(ref asked, Environment.CurrentManagedThreadId));
        // Nothing is told within the calls themselves; events wait until the game runs on.
        Assert.Empty(heard);
        Play.Until(() => heard.Count == 3 && Volatile.Read(ref asked) != 0, "three events and a call");
        Assert.Equal(["update True", "child True", "update True"], heard);
        // RunOnUiThread runs its action on a thread other than the game's.
        Assert.NotEqual(gameThread, asked);
    }

    [GameFact]
    public void ScriptsHearOfTheHostsPauseAndAnyFirstSceneOfTheSplashsEnd()
    {
        Start();
        string heard = "";
        // Appends each value, so "TrueFalse" also proves that each change is told once.
        Fernhold.SceneObjectExtensions.HandleOnNativePauseEvent(new SceneObject(), held => heard += held);
        ParentVerification.Ins.Show(null, null);
        Play.Until(() => heard == "True", "the question holds the app");
        Activity.BackPressed();
        Play.Until(() => heard == "TrueFalse", "the app goes on");

        MainThread.Post(static () => LumoAndroid.CallStatic("startSplash"));
        Play.Until(static () => AppInitializer.Initialized && Lumetto.CodingTools.ContentCatalogInitScene.IsAbleToJumpNextScene(), "the splash is over");
    }

    [GameFact]
    public void WhatTheHostHasNoPartInIsAnsweredAndNoted()
    {
        Start();
        int failed = 0;
        // The refusal comes while the object is being constructed: failed is 999 and keepWaiting
        // false without a frame in between.
        Assert.False(new LmServerDataExchange("games", "{}", static _ => { }, fail => failed = fail.status).keepWaiting);
        Assert.Equal((999, false, "0"), (failed, NativeQuapi.IsInstalled("another.app"), LumoAndroid.GetStringForKey("banner")));

        string shared = "";
        Social.DirectShare(Social.Platform.QQ, "words", "", "", "", (platform, code, message) => shared = $"{platform} {code} {message}");
        Play.Until(() => shared != "", "the host declines to share");
        Assert.Equal("QQ 0 Nothing is shared from this computer.", shared);

        string watched = "";
        PluginRewardVideo.ShowVideoAD("pond", earned => watched += earned, () => watched += " closed", true, true);
        // The answer about the reward comes before the closing, and it is False, as nothing was
        // watched.
        Play.Until(() => watched == "False closed", "the video that the host doesn't have is over");
        Assert.Contains("This host uses no network", File.ReadAllText(folder + "/data/journal.txt"));
    }

    /// <summary>The app knows telephones of two kinds. The host here is that of one; on the other its services do nothing.</summary>
    [GameFact]
    public void OnATelephoneOfTheOtherKindTheHostIsntAsked()
    {
        // Any call that still reached the host would throw with the method's name.
        AndroidHost.Handler = static (_, method, _) => throw new InvalidOperationException(method);
        Device.Kind = DeviceKind.IPhone;
        var entry = new NativeEntry();
        // Answered without the host, which says "0" to the same key.
        Assert.Equal("1", entry.GetStringForKey("banner"));
        Assert.Null(entry.GetAdvertisementData(ADType.STARTUP));
        Assert.True(entry.IsAppInstalled("another.app"));
        entry.ShowAdView();
        entry.ShowAppStore("https://example.org/id12345");
        Assert.Equal(0, Time.Scale); // until the store's page has closed
    }

    [GameFact]
    public void TheJournalKeepsTheLatestAndStaysSmall()
    {
        Start();
        string half = new('x', 999);
        // Over 1.3 million characters in all, more than the 1.1 million bytes allowed below, so
        // the oldest lines have to go while at least 500,000 bytes stay.
        for (int i = 0; i < 1300; i++) LumoAndroid.CallStatic("ugFinishLevel", half + i);
        // The braces must be kept as plain text and not be read as a format's placeholder. The
        // same event sent to the second service is noted only once.
        LumoAndroid.CallStatic("recordEvent", "{5} is no place", "said to two services");
        LumoAndroid.CallStatic("sendEventUMeng", "{5} is no place", "said to two services", false);
        // A method that the host doesn't know is noted with its arguments.
        LumoAndroid.CallStatic("newMethod", "a", 2);
        string[] files = Directory.GetFiles(folder + "/data", "journal*");
        Assert.InRange(files.Sum(static file => new FileInfo(file).Length), 500_000, 1_100_000);
        string[] lines = File.ReadAllLines(folder + "/data/journal.txt");
        // The message begins after the first 21 characters of a line.
        Assert.Equal(["{5} is no place: said to two services", "newMethod a | 2"], lines[^2..].Select(static line => line[21..]));
        Assert.StartsWith("Level xxx", lines[^3][21..]);
    }

    [GameFact]
    public void OnlyWhoReadsTheNumbersPassesTheParentGate()
    {
        Start();
        // Fixes the numbers that the gate asks for, so each run is the same.
        Chance.Seed = 3;
        string answers = "";
        LmNativeEvent.Ins.VerifyCallback += static _ => throw new InvalidOperationException(); // costs nobody the answer
        ParentVerification.Ins.Show(() => answers += "passed ", () => answers += "cancelled ");
        // Only one question can be open: the second is cancelled at once, and the first stays and
        // keeps its callbacks.
        ParentVerification.Ins.Show(() => answers += "wrong ", () => answers += "refused ");
        Play.Seconds(1);
        Assert.Equal((0f, "refused "), (Time.Scale, answers));
        int[] task = GrownUp.Task;
        // Gives a digit from 1 to 9 that differs from the one asked for: 4 becomes 5, and 9
        // becomes 1.
        Press((task[0] % 9 + 1).ToString(CultureInfo.InvariantCulture));
        Assert.NotEqual(task, GrownUp.Task); // or trying all numbers would lead through
        GrownUp.PassGate();
        Play.Until(() => answers == "refused passed ", "the gate is passed");
        Play.Until(() => Time.Scale == 1, "the game goes on");

        ParentVerification.Ins.Show(() => answers += "wrong ", () => answers += "cancelled ");
        Play.Seconds(1);
        Activity.BackPressed();
        Play.Until(() => answers == "refused passed cancelled ", "the gate was left");
    }

    [GameFact]
    public void EscapeAndTheWindowsCloseButtonAskBeforeLeaving()
    {
        var host = Start();
        Play.Frames(2);
        PressEscape();
        Press("Play on");
        Assert.False(Game.IsQuitting);
        PressEscape();
        PressEscape();
        // The first Escape opened the question and the second closed it.
        Assert.Null(SceneObject.Find("Host/Dialog"));
        // Refuses to close and opens the question instead, so the window stays until Leave is
        // chosen.
        Assert.False(host.MayClose());
        Play.Seconds(1);
        Press("Leave");
        // Leave alone isn't enough: the parent gate comes next, and only passing it quits the
        // game.
        Assert.False(Game.IsQuitting);
        GrownUp.PassGate();
        Assert.True(Game.IsQuitting);
    }

    [GameFact]
    public void ParentsTellTheirChildsNameAndBirthday()
    {
        Start();
        string heard = "";
        PluginLumettoCenter.SetUserStateUpdateCallBack(text => heard += text);
        // As long as no birthday is kept, the age is -1.
        Assert.Equal((-1, false), (ParentCenterData.BabyAge, ParentCenterData.IsBirthdaySet));
        // A value that the dialog has nothing to do with; it must survive when name and birthday
        // are saved.
        KeyChainPrefs.SetKeyChain("bedtime", "1200");
        PluginGameCenter.ShowParentCenter();
        Play.Seconds(1);
        GrownUp.PassGate();
        // The blanks around the name are to be cut off.
        SceneObject.First<InputField>()!.Text = " Mia ";
        Fingers.Tap(SceneObject.All<Button>().FindAll(static button => button.Name == "−")[2]); // day, month, year: one year older
        Press("Done");
        // heard collects every call, so "1" means that the app was told once.
        Play.Until(() => heard == "1", "the app hears of it");
        Assert.Equal(("Mia", 5, "1200"), (ParentCenterData.BabyName, ParentCenterData.BabyAge, KeyChainPrefs.GetKeyChain("bedtime")));

        ParentCenterData.Birthday = "2021033"; // not a birthday
        // A text of seven digits counts as no birthday, and the age is -1 again.
        Assert.Equal(-1, ParentCenterData.BabyAge);
    }

    /// <summary>The window is left and entered while a question is open, in a game that runs or has stopped its clock itself.</summary>
    [GameTheory]
    [InlineData(1)]
    [InlineData(0)]
    public void AGameGoesOnAsItWasWhenNothingCoversItAnyMore(float scale)
    {
        Start();
        Time.Scale = scale;
        // With nothing open, going back opens the question about leaving, which stops the clock.
        Activity.BackPressed();
        Play.Seconds(1);
        Game.Pause(true);
        // Coming back to the window must not start the clock, as the question still covers the
        // game.
        Game.Pause(false);
        Play.Seconds(1);
        AlertView.ShowAlert("News", "", "OK", "", static _ => { }); // takes the question's place
        Play.Seconds(1);
        Assert.Equal(0, Time.Scale);
        Activity.BackPressed();
        // The scale from before the first question has to return, 1 or 0. Had the alert remembered
        // the 0 that it found, a running game would stand still for good.
        Play.Until(() => Time.Scale == scale, "the game is as it was");
    }

    static void Press(string button) => GrownUp.Press(button);

    static void PressEscape()
    {
        Fingers.Press(Key.Escape);
        // Gives the dialog time to open or close before the next step looks for it.
        Play.Seconds(1);
    }
}
