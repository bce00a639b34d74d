/*
 * Presses the back key and notes in one list what the host is asked for and which listeners are
 * called. Start has to come first: it sets the fake host, loads home and adds the controller. At
 * home the international edition shows a tip and leaves at a second press, while the other one
 * opens the host's exit dialog, unless a listener says that the key is dealt with.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Shell;

public sealed class BackKeyTests : IDisposable
{
    readonly LogRecorder log = new();
    readonly List<string> asked = [];

    public void Dispose() => log.Dispose();

    /// <summary>In international editions; seconds between the presses.</summary>
    [GameTheory]
    [InlineData(0.5f, "tip exit")]
    [InlineData(2.5f, "tip tip")]
    public void TwoQuickPressesAtHomeLeaveTheApp(float pause, string answers)
    {
        Start(isInternational: true);
        Fingers.Press(Key.Escape);
        // After half a second the first press still counts. After 2.5 it is forgotten, and the
        // second only brings the tip again.
        Play.Seconds(pause);
        Fingers.Press(Key.Escape);
        Assert.Equal(answers, string.Join(' ', asked));
    }

    /// <summary>The newest is asked first; a listener that fails doesn't keep the others from the key.</summary>
    [GameTheory]
    [InlineData(false, "new old exit?")]
    [InlineData(true, "new old")]
    public void OthersMayAnswerFirst(bool isDone, string answers)
    {
        Start(isInternational: false);
        var module = LumoAndroidEscapeController.CurrentInstance!;
        var gone = new SceneObject("Gone");
        // This one would end the round with true and the dialog would never come, so it must
        // vanish with its owner.
        module.AddExtraEscapeWithInterupt(gone, static () => true);
        gone.DestroyNow();
        module.AddExtraEscapeWithInterupt(this, () => { asked.Add("old"); return isDone; });
        // It is asked between new and old, so old is heard only if the exception is caught for
        // each listener.
        module.AddExtraEscape(this, static () => throw new InvalidOperationException());
        module.AddExtraEscape(this, () => asked.Add("new"));
        Fingers.Press(Key.Escape);
        Assert.Equal(answers, string.Join(' ', asked));
        // One call removes all listeners of this owner. The case with true shows it, as the dialog
        // could not come while old still answered.
        module.RemoveExtraEscape(this);
        Fingers.Press(Key.Escape);
        Assert.Equal("exit?", asked[^1]);
    }

    void Start(bool isInternational)
    {
        AndroidHost.Handler = (_, method, arguments) =>
        {
            // The answer to IS_GOOGLE is what makes the edition international here; any other flag
            // is false.
            if (method == "getBoolean") return isInternational && arguments[0] is "IS_GOOGLE";
            if (method == "runOnUiThread") ((Action)arguments[0]!)();
            if (method == "makeText") asked.Add("tip");
            if (method == "showExitGameDialog") asked.Add("exit?");
            if (method == "openProtocol" && arguments[0] is "lumetto://base/exit") asked.Add("exit");
            return null;
        };
        Scenes.Build.AddRange([SceneSource.InCode("First", static () => { }), SceneSource.InCode("Home", static () => { })]);
        Scenes.Load(1);
        new SceneObject("Escape").Add<LumoAndroidEscapeController>().Object.Keep();
        Play.Frames(3);
    }
}
