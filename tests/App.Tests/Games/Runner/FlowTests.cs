/*
 * Plays the runner scene to its several ends and back in again: the festival, a lost run, the way
 * home, a suspended run and the loading screen. Each test calls Start from RunnerVisit, which
 * loads the scene and, unless told otherwise, sets the car moving. It then writes state straight
 * into the managers' instances and lets the game run with Play before it looks at the result.
 * Those instances are replaced when the scene is loaded again, so they are read anew after Enter,
 * while DataManager.DATA and DataManager.UmengData are reached through the class itself. Finish is
 * the shared short cut to the festival.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Zorbly;
using Zorbly.Runner;
using static App.Tests.Games.Runner.RunnerVisit;

namespace App.Tests.Games.Runner;

public class FlowTests
{
    static SceneObject WayHome => TestUpAndDown.Instance.Transform.Find("BackHome")!.Object;

    /// <summary>
    /// A row holds the score at the line, how far currentIndex moves on, and the seconds until the
    /// choice appears. Launches don't simply grow with the score: 13 gives 1, 14 gives 2, 39 gives
    /// 1 again and 80 gives 5.
    /// </summary>
    [GameTheory]
    [InlineData(0, 1, 12.5f)]
    [InlineData(13, 1, 10)]
    [InlineData(14, 2, 12.8f)]
    [InlineData(39, 1, 12.5f)]
    [InlineData(80, 5, 14.9f)]
    public void CollectedFireworksGoUpAtTheEnd(int score, int launches, float seconds)
    {
        Start();
        ScoreManager.Instance.Score = score;
        Finish();
        // Read only after arrival, so that the difference below counts what the festival launches
        // and nothing from the drive.
        int before = ScoreManager.Instance.currentIndex;
        float arrived = Time.RealNow;
        // The way home must still be hidden here, or its being active at the end would prove
        // nothing.
        Assert.False(WayHome.Active);
        Play.Until(() => DataManager.Instance._finalChoosePenal!.Active, "the choice", 40);
        // Finish returns as soon as the ending animation is active, so this is the length of the
        // show alone, give or take 0.9 seconds.
        Assert.Equal(seconds, Time.RealNow - arrived, 0.9f);
        Assert.Equal((0, launches, true), (ScoreManager.Instance.Score, ScoreManager.Instance.currentIndex - before, WayHome.Active));
    }

    [GameFact]
    public void AGateToTheSameCarShowsItAgain()
    {
        Start();
        // The car is already the one that the gate ahead of point 172 gives, so the model is
        // hidden and has to come back without a change of index.
        Car.CarIndex = 1;
        PutAt(172);
        // Half a charge makes the gate's refill visible; without it the range below could be met
        // by a meter that was never touched.
        PowerManager.Instance.power.Value = 0.5f;
        // Taken before the gate, so the checks are about this very renderer and not about one that
        // has replaced it.
        var skin = Car._currentCarModel.GetInChildren<SkinnedMeshRenderer>()!;
        Play.Until(() => !skin.Enabled, "the gate hides the car", 8);
        Play.Seconds(2);
        Assert.True(skin is { Enabled: true, Object.ActiveInScene: true });
        // The meter falls again as soon as the car drives on, hence a range and not exactly 1.
        Assert.InRange(PowerManager.Instance.power.Value, 0.9f, 1);
        Play.Seconds(2);
        Assert.All(EffectManager.Instance._weiqi, static exhaust => Assert.True(exhaust.Active));
    }

    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void BothWaysHomeReportAndResetTheSame(bool fromPause)
    {
        Start();
        var events = new List<string>();
        // Stands in for the Android side and keeps only events with an id, a label and a final
        // false; other calls are answered with null and not recorded.
        AndroidHost.Handler = (_, method, arguments) =>
        {
            if (method == "sendEventUMeng" && arguments is [string id, string label, false]) events.Add($"{id} {label}");
            return null;
        };
        // This number must turn up as the ending \"-2\" of an event's label, and must be 0 again
        // afterwards.
        DataManager.UmengData.resurrectionCount = 2;
        var manager = DataManager.Instance;
        manager.GoBack();
        // GoBack only asks: time stands still and the mask is shown. The run is left by one of the
        // two calls that follow.
        Assert.Equal((0, true), (Time.Scale, manager._pauseGameMask!.Active));
        if (fromPause) manager.PauseGame();
        else manager.BakcToHome();
        Assert.Contains("qvox478 星焰会_每局_复活弹窗次数-2", events);
        Assert.Equal(8, events.Count(static line => line.StartsWith("qvox4", StringComparison.Ordinal)));
        // Time and gravity are global and would outlive the scene, so both ways must put them
        // back.
        Assert.Equal((1, 0, -9.81f), (Time.Scale, DataManager.UmengData.resurrectionCount, Physics.Gravity.Y));
    }

    [GameTheory]
    [InlineData("without power")]
    [InlineData("restart")]
    [InlineData("home")]
    public void ALostOrLeftRunKeepsNothingButWhatTheChildHasLearnt(string end)
    {
        Start();
        PutAt(300); // in the air
        // Neither the car nor the score has its starting value now, so anything carried over into
        // the next run shows up below.
        Car.CarIndex = 2;
        ScoreManager.Instance.Score = 42;
        if (end == "home")
        {
            // The listener has to be there before BakcToHome is called, as it plays the host's
            // part and loads the scene again.
            NotificationManager<string, string>.Ins.AddEventListener(GameEvent.GAME_BACK, static (_, _) => Enter()); // who has started the game decides
            DataManager.Instance.BakcToHome();
        }
        else
        {
            var lost = DataManager.Instance;
            float begin = Time.RealNow;
            TestUpAndDown.Instance.FailRotate();
            Play.Seconds(2);
            if (end == "restart") Fingers.Tap(TestUpAndDown.Instance.reflashUI.Get<Button>()!);
            // The variable is never assigned again, so it equals null only because a destroyed
            // object compares equal to null. Waiting for that first keeps the old scene's car from
            // being taken for the new one.
            Play.Until(() => lost == null && DriveCar.Instance != null, "another run", 9);
            // Two seconds have passed before the button is tapped, so a restart comes at once;
            // without a tap the new run takes about seven.
            Assert.Equal(end == "restart" ? 2 : 7, Time.RealNow - begin, 0.8f);
        }
        Play.Until(static () => Car.useAutoMove, "the start", 12);
        Assert.Equal((0, 0, DriveCar.Path.中间), (Car.CarIndex, ScoreManager.Instance.Score, Car._currentPath));
        Assert.InRange(Vector3.Distance(Car.Transform.Position, PathManager.paths1[0]), 0, 12);
    }

    [GameFact]
    public void ASuspendedRunGoesOnOnce()
    {
        Start();
        var path = PathManager.paths1;
        // The saved run is written before Enter, because the scene takes it up while it loads.
        DataManager.DATA.oldPosition = path[150];
        DataManager.DATA.oldHelpPosition = path[151];
        DataManager.DATA.lastPosIndex = 150;
        DataManager.DATA.lastSpeedBase = 3;
        DataManager.DATA.oldPowerValue = 0.6f;
        DataManager.DATA.oldScore = 42;
        DataManager.DATA.lastCarIndex = 2;
        DataManager.DATA.pathType = DriveCar.Path.中间;
        Enter();
        Assert.Equal((2, 42, 0.6f), (Car.CarIndex, ScoreManager.Instance.Score, PowerManager.Instance.power.Value));
        Play.Until(static () => Car.useAutoMove, "the start", 12);
        Play.Seconds(2);
        // The car was saved at point 150 and has driven for two seconds, so it is a little further
        // on and not back at the start.
        Assert.InRange(Car.index, 151, 180);
        // A cleared position is what makes the saved run good for one use only.
        Assert.Equal(Vector3.Zero, DataManager.DATA.oldPosition);
    }

    [GameFact]
    public void AtTheFestivalTheSkyAndTheFriendsAnswerTouches()
    {
        Start();
        ScoreManager.Instance.Score = 60;
        Finish();
        Fingers.Tap(500, 900);
        Play.Seconds(2.5f); // the car is parked
        var friend = SceneObject.All<Onlooker>().MinBy(static friend => Vector3.Distance(friend.Transform.Position, Car.Transform.Position))!.Transform;
        // Remembered before the touch, since the jump is measured against it.
        float ground = friend.LocalPosition.Y;
        // Aims 1.5 above the friend's own position, so that the tap meets the body and not the
        // ground at its feet.
        var seen = Camera.Main!.WorldToScreen(friend.Position + new Vector3(0, 1.5f, 0));
        Fingers.Tap(seen.X, seen.Y);
        Play.Frames(6);
        Assert.True(friend.LocalPosition.Y > ground + 0.3f);
        Assert.Equal((60, false), (ScoreManager.Instance.Score, DataManager.Instance._endingAnimation!.Get<Festival>()!.Hand!.Active));
    }

    /// <summary>
    /// A name that is in the build list is reached as asked; \"nowhere\" isn't in it, and the
    /// loading screen goes home instead.
    /// </summary>
    [GameTheory]
    [InlineData("next", "next")]
    [InlineData("nowhere", "home")]
    public void TheLoadingScreenLeadsOnAndNeverIntoTheDark(string asked, string reached)
    {
        Start(drives: false);
        Scenes.Build.Add(SceneSource.InCode("first", static () => { }));
        Scenes.Build.Add(SceneSource.InCode("home", static () => { }));
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        DataPrefs.nextLevel = asked;
        Scenes.Load(DataManager.SceneName + "加载");
        Play.Until(() => AsynLoading.IsLoading, "the loading screen");
        Play.Until(() => Scenes.Active.Name == reached, reached, 15);
        Assert.False(AsynLoading.IsLoading);
    }

    /// <summary>Drives over the line.</summary>
    static void Finish()
    {
        // Single also demands that the scene has exactly one finish.
        var finish = SceneObject.All<Zhangai>().Single(static thing => thing._prop == Zhangai.propType.终点).Transform.Position;
        // Starts eight points before the path point nearest to the finish: if that is point 500,
        // the car stands at 492 and its pacer at 493. The nearest point must therefore have an
        // index of at least 8.
        PutAt(PathManager.paths1.IndexOf(PathManager.paths1.MinBy(point => Vector3.Distance(point, finish))) - 8);
        Play.Until(() => DataManager.Instance._endingAnimation!.Active, "the finish", 10);
    }
}
