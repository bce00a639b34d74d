/*
 * Drags 3D toys and canvas elements by touch and checks where they end up, with and without
 * limits. Eye and OnScreen belong together: OnScreen turns a place in the scene into the pixel at
 * which Eye shows it, so tests can speak in scene units. Hold feeds one touch phase and lets the
 * game handle it, for tests that mix fingers or stop halfway, while Fingers.Drag makes a whole
 * gesture. Near then compares places with a small tolerance.
 */
using Lumetto.CodingTools;

namespace App.Tests.Ui;

public class DragTests
{
    /// <summary>Sees 10 units of height from z = -10, so that a unit is 108 of the screen's.</summary>
    static Camera Eye()
    {
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag }.Add<Camera>();
        eye.IsOrthographic = true;
        eye.Transform.Position = new(0, 0, -10);
        return eye;
    }

    static SceneObject Toy(Vector3 place = default)
    {
        var toy = new SceneObject("Toy");
        toy.Transform.Position = place;
        toy.Add<BoxCollider>();
        return toy;
    }

    /// <summary>
    /// The middle of a 1920 by 1080 screen is the scene's origin, and 1080 pixels over 10 units
    /// make 108 each: (2, 1) becomes (1176, 648).
    /// </summary>
    static Vector2 OnScreen(float x, float y) => new(960 + x * 108, 540 + y * 108);

    /// <summary>
    /// 0.02 units are about two pixels under Eye, which leaves room for rounding.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.02f, $"expected {expected}, but it is {actual}");

    static void Hold(float x, float y, TouchPhase phase, int finger = 0)
    {
        InputFeed.Touch(finger, phase, OnScreen(x, y));
        Play.Frames();
    }

    [GameFact]
    public void AToyFollowsTheFirstFingerOnly()
    {
        var eye = Eye();
        var toy = Toy();
        var heard = new List<string>();
        toy.OnDrag3D(eye, _ => heard.Add("down"), _ => heard.Add("drag"), _ => heard.Add("end"));

        // The finger lands 0.3 beside the toy's middle, and that distance is kept: at 2.3 the toy
        // stands at 2.
        Hold(0.3f, 0, TouchPhase.Began);
        // The second finger lands on the held toy, moves away and lifts. It must neither pull the
        // toy nor add a "down" or "end".
        Hold(-0.3f, 0, TouchPhase.Began, finger: 1);
        Hold(-3, -3, TouchPhase.Moved, finger: 1);
        Hold(-3, -3, TouchPhase.Ended, finger: 1);
        Hold(2.3f, 1, TouchPhase.Moved);
        Near(new(2, 1, 0), toy.Transform.Position);
        Hold(2.3f, 1, TouchPhase.Ended);
        Assert.Equal(["down", "drag", "end"], heard);

        // Once the first finger has let go, the other one may take the toy.
        Hold(2, 1, TouchPhase.Began, finger: 1);
        Hold(0, 0, TouchPhase.Moved, finger: 1);
        Near(default, toy.Transform.Position);
    }

    [GameFact]
    public void AToySwitchedOffWhileHeldCanBeTakenByAnotherFingerLater()
    {
        var eye = Eye();
        var toy = Toy();
        // The second toy has no drag event, so closing and opening a whole list has to cope with
        // an object that lacks one.
        SceneObject[] toys = [toy, Toy(new(50, 0, 0))];
        toy.OnDrag3D(eye, null, null, null);
        Hold(0, 0, TouchPhase.Began);
        toys.CloseAllDragEvent3D();
        Hold(2, 0, TouchPhase.Moved);
        Near(default, toy.Transform.Position);

        toys.OpenAllDragEvent3D();
        // Finger 0 was never lifted. Had closing not made the toy forget it, finger 1 would be
        // turned away here.
        Hold(0, 0, TouchPhase.Began, finger: 1);
        Hold(0, 2, TouchPhase.Moved, finger: 1);
        Near(new(0, 2, 0), toy.Transform.Position);
    }

    [GameFact]
    public void ComingBackToTheAppLetsGoOnce()
    {
        int ends = 0;
        Toy().OnDrag3D(Eye(), null, null, _ => ends++);
        Hold(0, 0, TouchPhase.Began);
        // Coming back from a pause and lifting the finger can both end the drag, but the end may
        // be told just once.
        Game.Pause(true);
        Game.Pause(false);
        Hold(0, 0, TouchPhase.Ended);
        Assert.Equal(1, ends);
    }

    /// <summary>
    /// The value names the axes that are locked, not those left free: with X, a drag by (1, 2)
    /// moves the toy to (0, 2). Z stays 0 in all cases, as the camera looks along it.
    /// </summary>
    [GameTheory]
    [InlineData(LimitShaft.Null, 1, 2)]
    [InlineData(LimitShaft.X, 0, 2)]
    [InlineData(LimitShaft.XZ, 0, 2)]
    [InlineData(LimitShaft.YZ, 1, 0)]
    [InlineData(LimitShaft.XY, 0, 0)]
    public void LockedAxesStay(LimitShaft locked, float x, float y)
    {
        var toy = Toy();
        toy.OnDrag3D(Eye(), null, null, null).SetAxisLimit(locked);
        Fingers.Drag(OnScreen(0, 0), OnScreen(1, 2));
        Near(new(x, y, 0), toy.Transform.Position);
    }

    [GameFact]
    public void AToyStaysInItsBox()
    {
        var toy = Toy();
        // The pen encloses the toy, so it lies on a layer that rays ignore; otherwise it could
        // catch the finger in the toy's stead.
        var pen = new SceneObject("Pen") { Layer = Layers.IgnoreRays }.Add<BoxCollider>();
        pen.Size = new(4, 2, 1);
        toy.OnDrag3D(Eye(), null, null, null).SetAreaLimit(pen.Object);
        Fingers.Drag(OnScreen(0, 0), OnScreen(5, 3));
        // The limit holds the toy's middle, not its edges: a box of 4 by 2 reaches 2 and 1 from
        // its centre, and the drag to (5, 3) stops there.
        Near(new(2, 1, 0), toy.Transform.Position);
    }

    [GameFact]
    public void AnElementStaysWithinTheMarginsOfEveryScreen()
    {
        Screen.Resize(1440, 1080);
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        var card = new SceneObject("Card", canvas.Transform);
        card.Add<Image>();
        card.OnDrag2D(canvas, null, null, null).SetPositionLimit(100, 100, 50, 50, ScreenAdapterType.Adapter4x3);
        Fingers.Drag(new(720, 540), new(1430, 1070));
        // The finger ends 10 pixels from both edges, but the card stops 140 from the right and 70
        // from the top. On this 4:3 screen the margins are thus wider than the 100 and 50 passed
        // in.
        Near(new(1440 - 140, 1080 - 70, 0), card.Transform.Position);
    }

    [GameFact]
    public void AnElementBeforeACameraWithPerspectiveStaysUnderTheFinger()
    {
        var eye = Eye();
        eye.IsOrthographic = false;
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        canvas.Place = CanvasPlace.Camera;
        canvas.Camera = eye;
        Play.Frames();
        var card = new SceneObject("Card", canvas.Transform);
        card.Add<Image>();
        card.OnDrag2D(canvas, null, null, null);
        Fingers.Drag(new(960, 540), new(1300, 700));
        // With perspective a pixel isn't a fixed distance in the scene, so the card is compared
        // where the camera sees it, rounded to whole pixels. The third number is its depth, which
        // must stay 10.
        var seen = eye.WorldToScreen(card.Transform.Position);
        Near(new(1300, 700, 10), new(MathF.Round(seen.X), MathF.Round(seen.Y), MathF.Round(seen.Z)));
    }

    /// <summary>
    /// Both drags go up to 900. At x = 1000 the card stops at 810, a quarter of the height below
    /// the top; at x = 300 it is beside the banner and goes all the way.
    /// </summary>
    [GameTheory]
    [InlineData(2160, 1000, 900, 810)]
    [InlineData(2160, 300, 900, 900)]
    public void TheBannerIsLeftFree(int width, float x, float y, float expectedY)
    {
        Screen.Resize(width, 1080);
        Ads.BannerADOpen();
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        var card = new SceneObject("Card", canvas.Transform);
        card.Add<Image>();
        card.OnDrag2D(canvas, null, null, null).SetBannerLimitAreaScale(1);
        Fingers.Drag(new(width / 2f, 540), new(x, y));
        Near(new(x, expectedY, 0), card.Transform.Position);
    }
}
