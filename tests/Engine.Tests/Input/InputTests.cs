/*
 * Feeds raw touches, keys and mouse events into InputFeed and checks what Input and the scene make
 * of them. Events only wait in the feed until a frame is played, so the tests alternate between
 * feeding, playing and looking. The later tests go further along the path: from a tap through the
 * cameras to a collider's component, and from keys to the selected input field.
 */
namespace Engine.Tests;

public class InputTests
{
    /// <summary>
    /// Plays on before it reads, so two calls in a row show different frames and a phase is seen
    /// only once.
    /// </summary>
    static string Touches()
    {
        Play.Frames();
        return string.Join(' ', Input.Touches.Select(touch => $"{touch.Finger}{touch.Phase}"));
    }

    [GameFact]
    public void EachFingerGoesThroughItsPhases()
    {
        InputFeed.Touch(0, TouchPhase.Began, new(10, 10));
        Assert.Equal("0Began", Touches());
        InputFeed.Touch(1, TouchPhase.Began, new(50, 10));
        InputFeed.Touch(0, TouchPhase.Moved, new(12, 10));
        InputFeed.Touch(0, TouchPhase.Moved, new(15, 14));
        Assert.Equal("0Moved 1Began", Touches());
        // Both moves fell into one frame and are added up: from (10, 10) to (15, 14).
        Assert.Equal(new(5, 4), Input.Touches[0].Delta);
        InputFeed.Touch(1, TouchPhase.Moved, new(55, 10));
        InputFeed.Touch(1, TouchPhase.Moved, new(50, 10)); // there and back is no rest
        Assert.Equal("0Stationary 1Moved", Touches());
        InputFeed.Touch(0, TouchPhase.Canceled, new(15, 14));
        InputFeed.Touch(1, TouchPhase.Ended, new(60, 10));
        Assert.Equal("0Canceled 1Ended", Touches());
        Assert.Equal(new(60, 10), Input.Touches[1].Position);
        // A finger that ended or was canceled is listed for that one frame and is gone in the
        // next.
        Assert.Equal("", Touches());
    }

    [GameFact]
    public void ShortPressesAreSeenInFramesOfTheirOwn()
    {
        // Two whole taps are fed without a frame in between. The feed has to spread them over four
        // frames, or a press and its release would cancel out unseen.
        for (int i = 0; i < 2; i++)
        {
            InputFeed.Touch(0, TouchPhase.Began, new(10, 10));
            InputFeed.Touch(0, TouchPhase.Ended, new(11, 10));
            InputFeed.TurnKey(Key.Escape, true);
            InputFeed.TurnKey(Key.Escape, false);
        }
        for (int i = 1; i <= 2; i++)
        {
            Assert.Equal("0Began", Touches());
            Assert.True(Input.WentDown(Key.Escape) && Input.IsDown(Key.Escape));
            Assert.Equal("0Ended", Touches());
            // The second tap follows the first closely in the same place, so it counts as 2.
            Assert.Equal(i, Input.Touches[0].TapCount);
            Assert.True(Input.WentUp(Key.Escape) && !Input.IsDown(Key.Escape));
        }
        Assert.Equal("", Touches());
        // After a pause of a second the count starts again at 1.
        Play.Seconds(1);
        InputFeed.Touch(0, TouchPhase.Began, new(10, 10));
        Play.Frames();
        Assert.Equal(1, Input.Touches[0].TapCount);
    }

    /// <summary>
    /// The same story is told once by the mouse and once by finger 0. Either way both the touch
    /// list and the mouse properties must show it.
    /// </summary>
    [GameTheory, InlineData(true), InlineData(false)]
    public void MouseAndFirstFingerAreSeenAsEachOther(bool withMouse)
    {
        Tell(TouchPhase.Began, new(300, 200));
        Assert.Equal("0Began", Touches());
        Assert.True(Input.WentDown() && Input.IsDown() && !Input.WentUp());
        Tell(TouchPhase.Moved, new(310, 205));
        Assert.Equal("0Moved", Touches());
        Assert.Equal(new(310, 205), Input.MousePosition);
        Assert.Equal(new(10, 5), Input.MouseDelta);
        Tell(TouchPhase.Ended, new(310, 205));
        Assert.Equal("0Ended", Touches());
        // Only button 0 stands for the finger, so button 1 must stay up.
        Assert.True(Input.WentUp() && !Input.IsDown() && !Input.IsDown(1));

        void Tell(TouchPhase phase, Vector2 position)
        {
            if (!withMouse) InputFeed.Touch(0, phase, position);
            else if (phase == TouchPhase.Moved) InputFeed.MoveMouse(position);
            else InputFeed.TurnButton(0, phase == TouchPhase.Began, position);
        }
    }

    [GameFact]
    public void WithoutMultiTouchOnlyTheFirstFingerCounts()
    {
        Input.MultiTouch = false;
        InputFeed.Touch(0, TouchPhase.Began, default);
        InputFeed.Touch(1, TouchPhase.Began, default);
        Assert.Equal("0Began", Touches());
        // The second finger was turned away when it came down, so its later events must not bring
        // it in either.
        InputFeed.Touch(1, TouchPhase.Moved, Vector2.One);
        InputFeed.Touch(1, TouchPhase.Ended, Vector2.One);
        Assert.Equal("0Stationary", Touches());
    }

    [GameFact]
    public void FingersReachTheNearestColliderOfTheTopCamera()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -10);
        var far = Toy("far", new(0, 0, 3));
        var near = Toy("near", default);
        var above = Toy("above", new(100, 0, 0));
        // The tap goes to the middle of the view, where near is 10 units from the camera and far
        // 13. Only the nearer one may hear of it.
        Fingers.Tap(960, 540);
        Assert.Equal((0, 1), (far.Clicks, near.Clicks));
        // On this layer near no longer stops the ray, so the next tap reaches far behind it.
        near.Object.Layer = Layers.IgnoreRays;
        Fingers.Tap(960, 540);
        Assert.Equal((1, 1), (far.Clicks, near.Clicks));

        var corner = new SceneObject("corner").Add<Camera>();
        corner.Transform.Position = new(100, 0, -3);
        corner.View = new(0, 0, 0.6f, 0.6f);
        corner.Depth = 1;
        // 576 and 324 are 0.6 times 960 and 540, and so the middle of the corner camera's smaller
        // view. The first camera covers this point too, but the greater Depth wins.
        Fingers.Tap(576, 324);
        Assert.Equal(1, above.Clicks);
    }

    [GameFact]
    public void KeysReachTheSelectedField()
    {
        var field = new SceneObject("field").Add<InputField>();
        Selection.Select(field.Object);
        InputFeed.Write("hallo");
        Play.Frames();
        InputFeed.TurnKey(Key.Backspace, true);
        // A key told down again while it is down deletes once more, so "hallo" becomes "hal". Left
        // then puts the caret before the l, where the ö goes in.
        InputFeed.TurnKey(Key.Backspace, true); // held on
        Play.Frames(3);
        InputFeed.TurnKey(Key.Left, true);
        Play.Frames();
        InputFeed.Write("ö");
        Play.Frames();
        Assert.Equal("haöl", field.Text);
        string heard = "";
        field.Object.Add<EventTrigger>().On(EventKind.Submit, _ => heard += "submitted ");
        field.Finished.Listen(text => heard += text);
        InputFeed.TurnKey(Key.Enter, true);
        Play.Frames();
        // The order matters: the submit event is heard before Finished passes on the text, and
        // then the field is no longer selected.
        Assert.Equal(("submitted haöl", null), (heard, Selection.Current));
    }

    /// <summary>
    /// The collider is what a tap's ray can hit, and the Toy beside it on the same object counts
    /// the clicks.
    /// </summary>
    static Toy Toy(string name, Vector3 position)
    {
        var thing = new SceneObject(name);
        thing.Transform.Position = position;
        thing.Add<BoxCollider>();
        return thing.Add<Toy>();
    }
}

sealed class Toy : Component, IPointerClick
{
    public int Clicks;
    public void OnPointerClick(PointerEvent pointer) => Clicks++;
}
