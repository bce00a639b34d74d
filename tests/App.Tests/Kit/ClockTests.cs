/*
 * Runs the clock and the score bar of the kit frame by frame. The clock keeps its time and open
 * state in static members of XClock, so the tests read them from the type and set each clock up
 * anew with SetClock. The bar is driven through its public fields, and a frame must pass before
 * the slider and the text follow.
 */
using Lumetto.Zorbly.X;

namespace App.Tests.Kit;

public class ClockTests
{
    static RichTextLabel Label(string name)
    {
        var canvas = new SceneObject(name);
        canvas.Add<Canvas>();
        return canvas.Add<RichTextLabel>();
    }

    [GameFact]
    public void ACountdownShowsSecondsAndStartsTheGame()
    {
        var clock = new SceneObject().Add<XClock>();
        var label = Label("Countdown");
        clock.NumberCountDown = label.Object;
        int starts = 0;
        KiteActionManager.Action_CourseStart = () => starts++;
        clock.SetClock(3, 0, false, ClockType.CountDown, isAutoStartClock: true);
        List<string> shown = [];
        for (int i = 0; i < 180; i++)
        {
            Play.Frames();
            // Keeps changes only, so 180 frames shrink to three texts. The list starts at 2: that
            // is what the label already reads after the first frame of a countdown from 3.
            if (shown.LastOrDefault() != label.Text) shown.Add(label.Text);
        }
        Assert.Equal(["2", "1", "开始！"], shown);
        Assert.Equal((1, false), (starts, XClock.isClockOpen));
        Play.Seconds(1);
        Assert.False(label.Object.Active);
    }

    [GameFact]
    public void AClockThatRunsDownTellsItsMiddleAndItsEnd()
    {
        var clock = new SceneObject().Add<XClock>();
        clock.Clock_Resume(); // nothing is set yet
        Assert.False(XClock.isClockOpen);
        clock.SetClock(5, 5, true, ClockType.NormalClock, isAutoStartClock: true);
        Assert.False(XClock.isClockOpen);

        List<string> told = [];
        // Runs from 10 down to 0 with the middle at 5. After 2.5 seconds 7.5 are left, hence 0.75
        // below.
        clock.SetClock(10, 0, false, ClockType.NormalClock, true, () => told.Add($"middle {XClock.TimeNow:f1}"), 5, () => told.Add("end"));
        Play.Seconds(2.5f);
        Assert.Equal(0.75f, XClock._TimePercent, 0.01f);
        clock.Clock_Pause();
        // Longer than the clock has left, so a pause that let time run would tell both events
        // here.
        Play.Seconds(20);
        clock.Clock_Resume();
        Play.Seconds(20);
        Assert.Equal(["middle 5.0", "end"], told);
        Assert.Equal(0, XClock.TimeNow);
    }

    [GameFact]
    public void ABarShowsTheScoreAndNoneWithoutATarget()
    {
        var bar = new SceneObject().Add<XSliderBar>();
        bar.ProgressBar = Label("Bar").Object;
        var slider = bar.ProgressBar.Add<Slider>();
        bar.TextShow = Label("Text");
        bar.ScoreNow = 3;
        Play.Frames();
        Assert.Equal((0.2f, "百分比：0.2"), (slider.Value, bar.TextShow.Text));
        // A target of 0 allows no ratio, so the slider must keep its 0.2.
        bar.TargetScore = 0;
        Play.Frames();
        Assert.Equal(0.2f, slider.Value);
        bar.SliderDisappear();
        Play.Seconds(1);
        Assert.False(bar.ProgressBar.Active);
    }

    [GameFact]
    public void ABarThatIsShownAgainWhileItGoesStays()
    {
        var bar = new SceneObject("Progress").Add<XSliderBar>();
        bar.ProgressBar = new SceneObject("Bar");
        bar.ScaleTime = 0.2f;
        bar.SliderDisappear();
        // Halfway through the shrinking of 0.2 seconds. Were it not stopped by ShowSlider, the bar
        // would be small or inactive a second later.
        Play.Seconds(0.1f);
        bar.ShowSlider();
        Play.Seconds(1);
        Assert.Equal((true, Vector3.One), (bar.ProgressBar.Active, bar.ProgressBar.Transform.LocalScale));
    }
}
