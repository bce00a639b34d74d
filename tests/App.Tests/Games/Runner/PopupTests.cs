/*
 * Closes a window whose follow-up step throws, closes it once more or opens it again, and checks
 * that the window ends in the right state and can be used a second time.
 */
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

public class PopupTests
{
    /// <summary>What follows still finds the window, and may fail, close it too, or open it again.</summary>
    [GameTheory]
    [InlineData("fails", false)]
    [InlineData("closes", false)]
    [InlineData("opens", true)]
    public void AWindowClosesWhateverFollows(string does, bool isOpen)
    {
        using var log = new LogRecorder();
        var window = new SceneObject("Window", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        var close = window.Add<UIClose>();
        var button = new SceneObject("X", window.Transform);
        button.Add<Image>();
        // The button is assigned while the window is inactive, so it is in place when the window
        // is first shown.
        close._closeBtn = button.Add<Button>();
        window.Active = true;
        int calls = 0;
        close.Init(isClearBtnAction: true, () =>
        {
            // Counts only while the window is still active, so a count of 1 shows that the step
            // ran before the window was hidden and that a nested Close added no second one.
            if (window.Active) calls++;
            if (does == "closes") close.Close();
            else if (does == "opens") window.Active = true;
            else throw new InvalidOperationException("A step fails.");
        }, isDestroy: false);
        close.Close();
        Assert.Equal((1, isOpen), (calls, window.Active));
        window.Active = true;
        close.Close();
        // The step is kept after its first run, even if that run threw.
        Assert.Equal(2, calls);
    }
}
