/*
 * Checks panels that slide in and out, a button that pulses when pressed, and trails that fade.
 * Panel carries its two places, on the screen and 900 above it, both as local and as anchored
 * positions, so the same steps can run through either kind of slide. The local functions In and
 * Out choose the kind and note which ends were reached.
 */
using Lumetto.CodingTools;
using Lumetto.zorblyV2;

namespace App.Tests.Core;

public class PanelTests
{
    sealed class Question : Component
    {
        public int Number;
        /// <summary>
        /// Counts how often the object is switched on, which shows whether a panel was really off
        /// in between.
        /// </summary>
        protected override void OnEnabled() => Number++;
    }

    static SceneObject Panel()
    {
        var panel = new SceneObject("Panel", new SceneObject("Canvas").Add<Canvas>().Transform);
        panel.Add<Image>();
        panel.Add<LocalPosition>()._list = [new() { desc = "屏幕内" }, new() { desc = "屏幕外", localPosition = new(0, 900, 0) }];
        panel.Add<AnchoredPosition>()._list = [new() { desc = "屏幕内" }, new() { desc = "屏幕外", anchoredPosition = new(0, 900, 0) }];
        return panel;
    }

    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void APanelSlidesInAndOut(bool isAnchored)
    {
        var panel = Panel();
        panel.Active = false;
        var heard = new List<string>();
        // The panel is off, so there is nothing to slide out and this end is never heard.
        Out("never");
        In("in");
        // Sliding in puts the panel at its outer place at once, before any frame has passed.
        Assert.Equal(900, panel.Transform.LocalPosition.Y);
        Play.Seconds(0.7f);
        Assert.Equal(0, panel.Transform.LocalPosition.Y);

        Out("stopped");
        Play.Seconds(0.2f);
        // Coming in again 0.2 s into the way out cancels it: "stopped" is never heard, and the
        // panel isn't switched off later.
        In("in again");
        Play.Seconds(0.7f);
        Assert.True(panel.Active);
        Out("out");
        Play.Seconds(0.7f);
        Assert.False(panel.Active);
        Assert.Equal(["in", "in again", "out"], heard);

        In("shown");
        var question = panel.Add<Question>();
        Play.Seconds(0.7f);
        // The callback calls the panel back at once, and it must end up switched on. Number is 2:
        // once when the question was added, once on the return.
        Out("gone", () => In("back"));
        Play.Seconds(2);
        Assert.True(panel.Active);
        Assert.Equal(["shown", "gone", "back"], heard[3..]);
        Assert.Equal(2, question.Number);

        void In(string end)
        {
            if (isAnchored) panel.AnchoredSlideIn(0.5f, 0.1f, Ease.OutBack, () => heard.Add(end));
            else panel.LocalSlideIn(0.5f, 0.1f, () => heard.Add(end));
        }

        void Out(string end, Action? then = null)
        {
            // The end must be told while the panel is still active; otherwise "too late" lands in
            // the list. A null then adds nothing to the chain.
            then = (() => heard.Add(panel.Active ? end : "too late")) + then;
            if (isAnchored) panel.AnchoredSlideOut(0.5f, 0.1f, Ease.InBack, then);
            else panel.LocalSlideOut(0.5f, 0.1f, then);
        }
    }

    [GameFact]
    public void AButtonCountsOnePressPerPulse()
    {
        var button = Panel();
        bool isOpen = false;
        int presses = 0;
        button.ButtonDown(_ => isOpen, () => presses++, 1.2f, 0.1f);
        // The first tap finds the condition false and doesn't count. Of the two after it, the
        // second falls into the pulse of the first and is ignored.
        Fingers.Tap(960, 540);
        isOpen = true;
        Fingers.Tap(960, 540);
        Fingers.Tap(960, 540);
        Play.Seconds(0.3f);
        Assert.Equal((1, Vector3.One), (presses, button.Transform.LocalScale));
    }

    [GameFact]
    public void StreaksFadeAndComeBack()
    {
        var trail = new SceneObject().Add<TrailRenderer>();
        trail.Seconds = 0.8f;
        trail.Object.Add<TrailRendererInfo>().Add();
        trail.Object.StopTrailEffect();
        Play.Seconds(0.1f);
        // Strictly between 0 and 0.8, so the trail is shortened bit by bit and not cut off.
        Assert.InRange(trail.Seconds, 0.01f, 0.79f);
        trail.Object.PlayTrailEffect();
        Play.Seconds(0.5f);
        // Playing began in the middle of the fade, yet the full 0.8 must come back, not the
        // shortened length found then.
        Assert.Equal(0.8f, trail.Seconds);
        trail.Object.StopTrailEffect();
        Play.Seconds(0.5f);
        Assert.Equal(0, trail.Seconds);
    }
}
