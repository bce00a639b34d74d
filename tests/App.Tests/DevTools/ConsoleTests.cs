/*
 * Tests the in-game console and the bridge that passes log lines to the host. Lines come from Log,
 * from Analytics or straight from the store, and the list shows them through a limited set of row
 * items. Rows gives the visible texts from the bottom up, so index 0 is the lowest line.
 */
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.LogCat;

namespace App.Tests.DevTools;

public class ConsoleTests
{
    [GameFact]
    public void TheNewestOfTenThousandLinesStandAtTheBottom()
    {
        using var log = new LogRecorder();
        Device.IsDevelopment = true;
        var store = new SceneObject().Add<AutoAddLogMessage>();
        LogProcessController.Toggle();
        for (int i = 1; i <= 10_000; i++) store.AddLogOnMainThread($"line {i}", "", AutoLog.Log);
        Log.Error("a fault");
        Play.Frames(3);
        Assert.Contains("a fault", Rows()[0]);
        Assert.Contains("No.10000 ", Rows()[1]);

        var middle = new Vector2(Screen.Width / 2, Screen.Height * 0.7f);
        // Scrolls away from the newest line, so that the next one arrives while older lines are
        // being read.
        Fingers.Drag(middle, middle - new Vector2(0, 240));
        Log.Error("another");
        Play.Frames(2);
        Assert.DoesNotContain("fault", string.Concat(Rows())); // who reads isn't pulled away

        store.AddLogOnMainThread(new('w', 400), "", AutoLog.Error); // some four times as wide as the screen
        for (int press = 0; press < 2; press++) Fingers.Tap(SceneObject.All<Button>().Find(static button => button.Name == "友盟")!);
        Play.Frames(2);
        // The three rows are the errors logged above. They are numbered among themselves, so the
        // wide one, logged last, is No.3.
        Assert.Equal(3, Rows().Length);
        Assert.StartsWith("No.3 ", Rows()[0]);

        var text = SceneObject.All<RichTextLabel>().Find(static label => label.Text.Contains("www"))!.Box;
        // Corners 0 and 1 are the ends of the left edge, so their mean is the middle of the line's
        // height.
        float height = (Corner(0).Y + Corner(1).Y) / 2;
        for (int pull = 0; pull < 8; pull++) Fingers.Drag(new(Screen.Width - 50, height), new(20, height));
        // Eight pulls go further than the text is wide, yet its right edge must stop in the right
        // half of the screen and not leave it.
        Assert.InRange(Corner(2).X, Screen.Width / 2, Screen.Width);

        Vector3 Corner(int number)
        {
            var corners = new Vector3[4];
            text.GetCorners(corners);
            return corners[number];
        }
    }

    [GameFact]
    public void AConsoleLaidOutInASceneShowsWhatTheStatisticsAreTold()
    {
        var root = new SceneObject("console", new SceneObject("canvas").Add<Canvas>().Transform);
        var store = root.Add<AutoAddLogMessage>();
        var list = new SceneObject("list", root.Transform);
        list.Add<RectTransform>();
        for (int i = 0; i < 9; i++) new SceneObject("row", list.Transform).Add<AutoItemController>();
        ((RectTransform)list.Transform).Size = new(600, 300);
        // Added last, when the rows and the size of the list are already there.
        list.Add<AutoScrollController>();
        Log.Info("a line");
        Analytics.Event("opened", "the door");
        store.Show(LogStyle.Umeng);
        Play.Frames(2);
        // The nine rows laid out in the scene are used and no further ones made. Only the event is
        // shown, as the plain log line isn't of the chosen style.
        Assert.Equal(9, SceneObject.All<AutoItemController>().Count);
        Assert.Contains("the door", Assert.Single(Rows()));
    }

    /// <summary>From below.</summary>
    static string[] Rows() =>
        [.. SceneObject.All<AutoItemController>().Where(static row => row.IsActiveAndEnabled).OrderBy(static row => row.Transform.Position.Y).Select(static row => row.Object.GetInChildren<RichTextLabel>()!.Text)];

    [GameFact]
    public void TheHostGetsTheLogAndTestersTheCommands()
    {
        using var log = new LogRecorder();
        Device.IsDevelopment = true;
        var told = new List<string>();
        AndroidHost.Handler = (_, method, arguments) =>
        {
            if (method != "addGameLog") return null;
            told.Add($"{arguments[2]} {arguments[0]}");
            // Logs from within the handler. If the bridge passed this on too, it would call itself
            // without end; the three entries below show that it doesn't.
            Log.Info("the host logs what it is told");
            return null;
        };
        var bridge = new SceneObject().Add<LogCat>();
        Log.Info("a");
        Log.Warning("b");
        Log.Error("c");
        Assert.Equal(["0 a\n", "3 b\n", "4 c\n"], told);
        Assert.Contains(SceneObject.All<ButtonItem>(), static item => item.Key == "count");
        bridge.DestroyNow();
        Log.Info("d");
        // Still three: a destroyed bridge must no longer hear the log.
        Assert.Equal(3, told.Count);
    }

    /// <summary>
    /// The test looks only for the button with this key and doesn't press it.
    /// </summary>
    [MethodEntry("count", 1, 2)]
    static void Count(int from, int to) => Assert.True(from < to);
}
