using Lumetto.Zorbly;
using static App.Tests.Games.Runner.RunnerVisit;

namespace App.Tests.Games.Runner;

public class PowerTests
{
    static PowerManager Power => PowerManager.Instance;

    [GameFact]
    public void AnEmptyCarStopsWhateverElseChangesItsSpeed()
    {
        Start();
        PowerManager.Instance.power.Value = 0.001f;
        Play.Until(static () => PowerManager.Instance.power.Value <= 0, "no power is left", 3);
        Car.SpeedUp();
        Play.Seconds(0.7f);
        Assert.False(Car.useAutoMove);
        Assert.True(PowerManager.Instance._resurrectionAnim.ActiveInScene);
    }

    [GameFact]
    public void AfterTheThirdStopTheRunGoesOnNearbyWithAllThatWasCollected()
    {
        Start();
        for (int stop = 0; stop < 2; stop++)
        {
            Run(dry: "the window opens", () => Power._resurrectionAnim.Active);
            Tap("看广告充电");
            Play.Until(() => Car.useAutoMove, "the car goes on", 5);
            Assert.Equal((1, false), (Power.power.Value, Power._resurrectionAnim.Active), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.05f && a.Item2 == b.Item2);
        }
        ScoreManager.Instance.Score = 7;
        Run(dry: "the run is over", () => TestUpAndDown.Instance.cameraMove.Active);
        var lost = DataManager.Instance;
        Play.Until(() => lost == null && DriveCar.Instance != null, "it goes on", 9);
        Play.Frames(2);
        Assert.InRange(Power.power.Value, 0.95f, 1);
        Assert.InRange(ScoreManager.Instance.Score, 7, 12);
        Assert.Equal((0, false), (PowerManager.failCount, DataManager.UmengData.isFirstGame));
    }

    [GameFact]
    public void TheSeaCarriesAnEmptyCarToTheBeach()
    {
        Start();
        PutAt(415);
        Play.Until(static () => Car.isInBolang, "the sea", 5);
        Power.power.Value = 0.02f;
        Play.Until(static () => !Car.isInBolang || Power._resurrectionAnim.Active, "the beach", 15);
        Assert.False(Power._resurrectionAnim.Active);
    }

    [GameFact]
    public void TwoTouchesBesideTheButtonsMeanTheBigOne()
    {
        Start();
        Run(dry: "the window opens", () => Power._resurrectionAnim.Active);
        for (int touch = 0; touch < 2; touch++)
        {
            Fingers.Tap(Screen.Width * 0.2f, Screen.Height * 0.4f);
            Play.Seconds(0.3f);
        }
        Play.Until(() => Car.useAutoMove, "the car goes on", 5);
        Assert.InRange(Power.power.Value, 0.9f, 1);
    }

    [GameFact]
    public void WhoDoesNotChargeDrivesOnWithALittlePower()
    {
        Start();
        Run(dry: "the window opens", () => Power._resurrectionAnim.Active);
        Tap("Cancle");
        Tap("看广告充电"); // too late
        Play.Until(() => Car.useAutoMove, "the car goes on", 5);
        Assert.InRange(Power.power.Value, 0.3f, 0.5f);
        Assert.Equal(0, DataManager.UmengData.ADClickCount);
    }

    [GameFact]
    public void AChargePropClearsItsRoadChargesAndLetsGo()
    {
        Start();
        PutAt(100);
        Power.power.Value = 0.3f;
        var near = ObjectShow.Instance.AllObjects.FindAll(static group => Vector3.Distance(group.Transform.Position, PathManager.paths1[120]) <= 30);
        Assert.NotEmpty(near);
        Car.CalculateRotationOfProps(20);
        Play.Frames();
        Assert.All(near, static group => Assert.True(group.IsDestroyed));
        Play.Until(() => !Car.useAutoMove, "the car stops at it", 8);
        Play.Until(() => Car.useAutoMove, "and goes on", 4);
        Assert.InRange(Power.power.Value, 0.9f, 1);
    }

    static void Run(string dry, Func<bool> happened)
    {
        Power.power.Value = 0.001f;
        Play.Until(happened, dry, 5);
        Play.Frames(3);
    }

    static void Tap(string button)
    {
        var place = Power._resurrectionAnim.Transform.Find(button)!;
        var seen = place.Object.GetInParents<Canvas>()!.Viewer!.WorldToScreen(place.Position);
        Fingers.Tap(seen.X, seen.Y);
        Play.Seconds(0.5f);
    }
}
