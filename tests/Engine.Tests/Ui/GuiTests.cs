/*
 * Feeds pointer and keyboard input to a window drawn by Gui and checks the button, text field and
 * dragging in it. Panel keeps the state between frames, because OnGui draws everything anew and
 * stores what the calls return.
 */
namespace Engine.Tests.Ui;

public class GuiTests
{
    class Panel : Component
    {
        public int Presses;
        public string Pet = "bear";
        public Rect Window = new(100, 100, 300, 300);

        protected override void OnGui() => Window = Gui.Window(1, Window, "title", () =>
        {
            if (Gui.Button(new(0, 0, 100, 50), "press")) Presses++;
            Pet = Gui.TextField(new(0, 100, 100, 50), Pet);
        });
    }

    /// <summary>
    /// Gui counts y from the top and Pointers from the bottom, hence the flip. A frame after each
    /// event lets OnGui react to it.
    /// </summary>
    static void Feed(PointerPhase phase, float x, float y)
    {
        Pointers.Feed(new(0, phase, new(x, Screen.Height - y)));
        Play.Frames();
    }

    [GameFact]
    public void ThePointerReachesWhatAWindowHolds()
    {
        var panel = new SceneObject().Add<Panel>();
        Play.Frames();
        Feed(PointerPhase.Down, 150, 150);
        Feed(PointerPhase.Up, 150, 150);
        Feed(PointerPhase.Down, 150, 150);
        Feed(PointerPhase.Up, 350, 350); // let go elsewhere
        Assert.Equal(1, panel.Presses);

        Feed(PointerPhase.Down, 150, 250);
        Feed(PointerPhase.Up, 150, 250);
        // The text goes from bear to bears, back to bear and on to bear!.
        Selection.Write("s");
        Selection.Press(EditKey.Back);
        Selection.Write("!");
        Play.Frames(2);
        Assert.Equal("bear!", panel.Pet);

        // Ten below the window's top edge is its title, by which it can be dragged: 100 right and
        // 100 down.
        Feed(PointerPhase.Down, 150, 110);
        Feed(PointerPhase.Held, 250, 210);
        Feed(PointerPhase.Up, 250, 210);
        Assert.Equal(new(200, 200, 300, 300), panel.Window);
    }
}
