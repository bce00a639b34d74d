/*
 * Draws an immediate-mode GUI: OnGui describes the whole panel anew at each call. The widgets keep
 * nothing here; they take the current value and return the new one, which the fields hold until
 * the next call.
 */
namespace Gallery;

sealed class DebugGuiScene : GalleryScene
{
    public override string Title => "The plain GUI for debugging";

    public override void Build()
    {
        LookFrom(0, 0, -5);
        new SceneObject("Panel").Add<DebugPanel>();
    }

    sealed class DebugPanel : Component
    {
        Rect window = new(60, 60, 560, 420);
        string name = "bear";
        bool isFast = true;
        int count;
        Vector2 scroll = new(0, 30);

        protected override void OnGui()
        {
            // Dropping the returned rectangle would put the window back after each drag.
            window = Gui.Window(1, window, "Move me by this title", () =>
            {
                // Written before the button is asked, so a press shows up at the next call.
                Gui.Label(new(20, 16, 500, 30), $"<color=yellow>{count}</color> presses so far");
                if (Gui.Button(new(20, 60, 240, 60), "Press")) count++;
                isFast = Gui.Toggle(new(290, 60, 240, 60), isFast, "Fast");
                name = Gui.TextField(new(20, 140, 500, 50), name);
                // 15 lines of 40 fill the height of 600.
                scroll = Gui.BeginScroll(new(20, 210, 500, 150), scroll, new(500, 600));
                for (int i = 0; i < 15; i++) Gui.Label(new(10, i * 40, 400, 40), $"Line {i + 1}");
                Gui.EndScroll();
            });
            Gui.Box(new(700, 60, 500, 120), "A box with its title");
        }
    }
}
