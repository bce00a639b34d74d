/*
 * Exercises the CommonUtility helpers for buttons, pulses, fades and time scale in a simulated
 * scene. MakeButton puts a button on a canvas of its own, Press submits it without a pointer, and
 * Play lets frames or seconds pass so that tweens can move. The order of these calls carries the
 * meaning: an assert right after a helper sees the start of its tween, one after a long enough
 * Play.Seconds sees the end.
 */
namespace App.Tests.Ui;

public class ButtonTests
{
    [GameFact]
    public void AButtonAnswersOnceAndIsNeverLeftDead()
    {
        var button = MakeButton();
        string heard = "";
        // This listener must be gone after the next call: "old " is missing from what is expected,
        // so the helper replaces listeners instead of adding to them.
        button.Clicked.Listen(() => heard += "old ");
        CommonUtility.AddUIButtonListener(button, () => heard += "done ", () => heard += "click ", audioPlayAction: () => heard += "sound ");
        // No frame passes between the three presses, so the second and third meet a button that is
        // still busy and leave no trace.
        for (int tap = 0; tap < 3; tap++) Press(button);
        Play.Seconds(0.5f);
        Assert.Equal("click sound done ", heard);

        heard = "";
        Press(button);
        Play.Frames(5);
        // Killing the tween midway loses the "done " of that press. The button must still take the
        // next one, hence two "click sound " but a single "done ".
        Tweens.Of(button.Transform).Kill();
        Press(button);
        Play.Seconds(0.5f);
        Assert.Equal("click sound click sound done ", heard);

        // The button is destroyed from within its own press, with no action for the end. Nothing
        // is asserted; the test passes if Press doesn't throw.
        CommonUtility.AddUIButtonListener(button, null, () => button.Object.DestroyNow());
        Press(button);
    }

    [GameFact]
    public void ThingsPressedAgainAndAgainKeepTheirSize()
    {
        var button = MakeButton();
        for (int tap = 0; tap < 20; tap++)
        {
            // A touch may find the scale where the last one left it. If that were taken as the
            // size to return to, the error would grow over twenty touches and the exact comparison
            // below would fail.
            CommonUtility.TweenTouchUIScale(button.Transform, 1.25f, 0.2f);
            Play.Frames(7);
        }
        Play.Seconds(0.5f);
        Assert.Equal(Vector3.One, button.Transform.LocalScale);
    }

    [GameFact]
    public void AnEffectFadesIn()
    {
        var material = new SceneObject().Add<MeshRenderer>().Material;
        material.Color = Color.Red;
        for (int time = 0; time < 2; time++) // the second begins before the first has ended
        {
            CommonUtility.EffectGraduallyShow(SceneObject.First<MeshRenderer>()!.Object, 0.2f);
            Assert.Equal(0, material.Color.a);
            Play.Seconds(0.1f);
        }
        // The second fade is now 0.35 s old and over. It must end at the full alpha of red, not at
        // the half-faded alpha it found when it began.
        Play.Seconds(0.25f);
        Assert.Equal(Color.Red, material.Color);
    }

    [GameFact]
    public void TheOkButtonOfASceneThatWasLeftDoesntHoldUpTheNext()
    {
        for (int visit = 0; visit < 2; visit++)
        {
            Scenes.Build.Clear();
            Scenes.Build.Add(SceneSource.InCode("Game", static () => { }));
            Scenes.Load(0);
            Play.Frames();
            var button = MakeButton();
            int shown = 0;
            CommonUtility.ShowOkButton(button, -100, () => shown++);
            // This call comes while the first is still under way and must be ignored: shown ends
            // at 1, not 10 or 11. The second visit repeats it all, so nothing remembered from the
            // first scene's button may block the new one.
            CommonUtility.ShowOkButton(button, -100, () => shown += 10);
            Play.Seconds(0.6f);
            Assert.Equal((1, true, -100f), (shown, button.Enabled, ((RectTransform)button.Transform).AnchoredPosition.Y));
        }
    }

    [GameFact]
    public void TheOkButtonComesAgainWhoeverHidItFails()
    {
        var button = MakeButton();
        CommonUtility.ShowOkButton(button, -100);
        Play.Seconds(0.6f);
        bool isThere = false;
        CommonUtility.HideOkButton(button, -100, () =>
        {
            // Read before the throw: the button is still active when the callback runs, and must
            // be inactive afterwards although the callback failed.
            isThere = button.Object.Active;
            throw new InvalidOperationException("on purpose");
        });
        Play.Seconds(0.6f);
        Assert.Equal((true, false), (isThere, button.Object.Active));
        CommonUtility.ShowOkButton(button, -100);
        Assert.True(button.Object.Active);
    }

    [GameFact]
    public void APressIsAnsweredThoughItsSoundFails()
    {
        Action fail = static () => throw new InvalidOperationException("on purpose");
        var button = MakeButton();
        int answers = 0;
        CommonUtility.AddUIButtonListener(button, () => answers++, clickAction: fail, audioPlayAction: fail);
        Press(button);
        Play.Seconds(0.5f);
        Assert.Equal(1, answers);
    }

    [GameFact]
    public void APulseStopsAtTheSizeAtWhichItBegan()
    {
        var button = MakeButton();
        CommonUtility.LoopScaleTweenBigToLittle(button.Transform, 1.5f, 0.2f, isLoop: true, 2);
        Play.Seconds(0.1f);
        // The second pulse begins while the first has already changed the scale. Stopping must
        // lead back to One, not to the scale found here.
        CommonUtility.LoopScaleTweenBigToLittle(button.Transform, 1.5f, 0.2f, isLoop: true, 2);
        Play.Seconds(0.5f);
        Assert.True(button.Transform.LocalScale.X > 1.1f);
        CommonUtility.StopLoopScaleTween(button.Transform);
        Play.Seconds(0.5f);
        Assert.Equal(Vector3.One, button.Transform.LocalScale);
    }

    [GameFact]
    public void TimeHitchesAndRunsOn()
    {
        CommonUtility.TimeScaleTweenCaton(0.5f, 0.2f, 0.1f, isUnTimeScale: true);
        Play.Seconds(0.45f);
        // After 0.45 s the scale is down at 0.1; after 0.95 s in all it is exactly 1 again.
        Assert.Equal(0.1f, Time.Scale, 3);
        Play.Seconds(0.5f);
        Assert.Equal(1, Time.Scale);
    }

    static Button MakeButton()
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        return new SceneObject("Button", canvas.Transform).Add<Image>().Add<Button>();
    }

    /// <summary>
    /// The event data is null, so whatever listens to the button here has to do without it.
    /// </summary>
    static void Press(Button button) => button.OnSubmit(null!);
}
