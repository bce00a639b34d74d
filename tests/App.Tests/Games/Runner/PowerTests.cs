/*
 * Covers the power meter: when it falls, what happens when it is empty, and what fills it again.
 * Each test starts a drive, writes a value into the meter to reach the interesting moment quickly,
 * and then watches the car, the window and failCount. RunnerVisit brings the car to a place or a
 * prop to the car, and Tap presses the window's own buttons.
 */
using Lumetto.Zorbly;
using static App.Tests.Games.Runner.RunnerVisit;

namespace App.Tests.Games.Runner;

public class PowerTests
{
    static PowerManager Power => PowerManager.Instance;

    [GameTheory]
    [InlineData("road", true)]
    [InlineData("fast", true)]
    [InlineData("bump", true)]
    [InlineData("rockets", true)]
    [InlineData("sea", true)]
    [InlineData("air", false)]
    [InlineData("pause", false)]
    [InlineData("festival", false)]
    public void TheMeterFallsEvenlyWhileTheCarDrives(string where, bool falls)
    {
        Start();
        // \"road\" has no case, as it is the plain drive that Start has already begun.
        switch (where)
        {
            case "fast": Car.SpeedUp(); break;
            case "bump": Throw(Zhangai.propType.路障); break;
            case "rockets": Throw(Zhangai.propType.炮仗); break;
            case "sea": PutAt(415); Play.Until(static () => Car.nav.Enabled, "the sea", 6); break;
            case "air": Throw(Zhangai.propType.不耗电); break;
            case "pause": DataManager.Instance.OpenPause(); break;
            case "festival": Throw(Zhangai.propType.终点); break;
        }
        Play.Frames(2);
        // Set only after the case has had its effect, so that a change of the meter made by a prop
        // isn't measured.
        Power.power.Value = 0.8f;
        Play.Seconds(1);
        // A falling meter loses 0.02 a step, whatever the car's speed or ground; otherwise it must
        // not move at all.
        Assert.Equal(falls ? 0.8f - 0.02f * Power.StepsPerSecond : 0.8f, Power.power.Value, 0.003f);
    }

    /// <summary>What takes the reason away in the last moment counts.</summary>
    [GameTheory]
    [InlineData("road", 0, "window")]
    [InlineData("road", 1, "window")]
    [InlineData("road", 2, "lost")]
    [InlineData("gate", 0, "drives")]
    [InlineData("late gate", 0, "drives")]
    [InlineData("charge prop", 0, "drives")]
    [InlineData("sea", 2, "drives")]
    [InlineData("air", 0, "drives")]
    [InlineData("festival", 2, "arrived")]
    public void AnEmptyCar(string before, int windows, string outcome)
    {
        Start();
        // failCount stands for the windows already shown in this run. It decides whether an empty
        // car gets another one.
        PowerManager.failCount = windows;
        if (before == "sea") PutAt(422);
        Power.power.Value = 0.001f;
        Play.Until(static () => Power.power.Value == 0, "no power is left", 3);
        Car.SpeedUp(); // doesn't help
        // A gate may save the car shortly after the meter is empty, and still after 0.48 seconds,
        // so the outcome can't be settled at the moment of reaching 0.
        Play.Seconds(before == "late gate" ? 0.48f : 0.2f);
        switch (before)
        {
            case "gate" or "late gate": Power.Refill(); break;
            case "charge prop":
                Car.CalculateRotationOfProps(20);
                Throw(Zhangai.propType.充电道具);
                break;
            case "air": Throw(Zhangai.propType.不耗电); break;
            case "festival": Throw(Zhangai.propType.终点); break;
        }
        Play.Seconds(2.5f);
        // The first match wins. The window and the two ends are asked about before the car's own
        // flags, so \"drives\" means that none of them is shown.
        string seen = Power._resurrectionAnim.Active ? "window" : TestUpAndDown.Instance.cameraMove.Active ? "lost"
            : DataManager.Instance._endingAnimation!.Active ? "arrived" : Car.useAutoMove || Car.isInBolang ? "drives" : "stands";
        // A window adds one to the count, a lost run sets it to 0 and anything else leaves it. On
        // the road 1 becomes 2 with a window, 2 becomes 0 with a loss, and at sea 2 stays 2.
        Assert.Equal((outcome, outcome switch { "window" => windows + 1, "lost" => 0, _ => windows }), (seen, PowerManager.failCount));
    }

    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnEmptyCarSlowsDownBeforeItStops(bool isFast)
    {
        Start();
        Play.Seconds(3);
        if (isFast) Car.SpeedUp();
        Play.Frames(3);
        Power.power.Value = 0;
        float speed = 0;
        // The speed is read before each frame, so the loop leaves behind the one from just before
        // the car stopped. Sixty frames are the limit; a car still driving then fails the next
        // check.
        for (int frame = 0; Car.useAutoMove && frame < 60; frame++)
        {
            speed = Car._rigidbody.Velocity.Length();
            Play.Frames();
        }
        Assert.False(Car.useAutoMove);
        Assert.InRange(speed, 0, 10);
    }

    [GameTheory]
    [InlineData("看广告充电", 1, 1)]
    [InlineData("Cancle", 0.5f, 0)]
    public void TheWindowWaitsForOneOfItsButtons(string button, float charge, int clicks)
    {
        Start();
        Power.power.Value = 0.001f;
        Play.Until(static () => Power._resurrectionAnim.Active, "the window opens", 5);
        // These touches miss the buttons. Neither they nor twenty seconds of waiting may close the
        // window.
        for (int touch = 0; touch < 3; touch++) Fingers.Tap(Screen.Width * 0.2f, Screen.Height * 0.4f);
        Play.Seconds(20);
        Assert.True(Power._resurrectionAnim.Active);
        Tap(button);
        // The first button has settled the matter: after Cancle this tap must neither fill the
        // meter nor count as a click, and after the other button it must not count twice.
        Tap("看广告充电"); // too late
        Play.Until(static () => Car.useAutoMove, "the car goes on", 5);
        // Rounded to one decimal, because the car has already used a little of the charge.
        Assert.Equal((charge, clicks, false), (MathF.Round(Power.power.Value, 1), DataManager.UmengData.ADClickCount, Power._resurrectionAnim.Active));

        Power.power.Value = 0.001f;
        Play.Until(static () => Power._resurrectionAnim.Active, "the window opens again", 5);
        Tap(button);
        Play.Until(static () => Car.useAutoMove, "the second window takes a press, too", 5);
    }

    [GameFact]
    public void AChargePropClearsItsRoadChargesAndLetsGo()
    {
        Start();
        PutAt(100);
        Power.power.Value = 0.3f;
        // Point 120 is twenty ahead of the car, matching the 20 given below. The groups are
        // collected first, since afterwards they are destroyed.
        var near = ObjectShow.Instance.AllObjects.FindAll(static group => Vector3.Distance(group.Transform.Position, PathManager.paths1[120]) <= 30);
        // Without this, the check of all groups would also pass for an empty list.
        Assert.NotEmpty(near);
        Car.CalculateRotationOfProps(20);
        Play.Frames();
        Assert.All(near, static group => Assert.True(group.IsDestroyed));
        Play.Until(() => !Car.useAutoMove, "the car stops at it", 8);
        Play.Until(() => Car.useAutoMove, "and goes on", 4);
        Assert.InRange(Power.power.Value, 0.9f, 1);
    }

    static void Tap(string button)
    {
        // Looks the button up by its name under the window, so a renamed or moved button fails
        // here. The half second in the method gives the press time to work.
        Fingers.Tap(Power._resurrectionAnim.Transform.Find(button)!.Get<Image>()!);
        Play.Seconds(0.5f);
    }
}
