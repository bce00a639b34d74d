/*
 * Checks which object a pointer reaches and which events it gets. Touch feeds presses, moves and
 * releases straight to Pointers, and the handlers Diary and Clicks record what arrives; other
 * tests ask Pointers.Cast directly what lies at a point. Points are in screen pixels from the
 * lower left. Helpers build canvases and square boxes, so a box at 200, 200 covers 150 to 250 both
 * ways.
 */
namespace Engine.Tests.Ui;

public class PointerTests
{
    /// <summary>Writes down what it is told.</summary>
    class Diary : EventTrigger
    {
        /// <summary>
        /// Shared by all diaries, so that the order of events between objects shows. Read empties
        /// it, and lines left unread would turn up in the next Read.
        /// </summary>
        public static readonly List<string> Lines = [];
        public override void OnPointerEnter(PointerEvent pointer) => Write("enter");
        public override void OnPointerExit(PointerEvent pointer) => Write("exit");
        public override void OnPointerDown(PointerEvent pointer) => Write("down");
        public override void OnPointerUp(PointerEvent pointer) => Write("up");
        public override void OnPointerClick(PointerEvent pointer) => Write("click");
        public override void OnPotentialDrag(PointerEvent pointer) => Write("potential");
        public override void OnBeginDrag(PointerEvent pointer) => Write("begin");
        public override void OnDrag(PointerEvent pointer) => Write("drag");
        public override void OnEndDrag(PointerEvent pointer) => Write("end");
        public override void OnDrop(PointerEvent pointer) => Write($"drop of {pointer.Dragged!.Name}");
        void Write(string what) => Lines.Add($"{Name} {what}");

        public static string Read()
        {
            string all = string.Join(", ", Lines);
            Lines.Clear();
            return all;
        }
    }

    class Clicks : Component, IPointerClick
    {
        public PointerEvent? Last;
        public int Count;
        public void OnPointerClick(PointerEvent pointer) { Last = pointer; Count++; }
    }

    /// <summary>
    /// Hides the engine's own Screen inside this class, which therefore has to be named in full
    /// below.
    /// </summary>
    static Canvas Screen(string name = "canvas") => new SceneObject(name).Add<Canvas>();

    /// <summary>
    /// The place is the box's centre, measured from the parent's lower left corner: 50, 50 is the
    /// middle of a box of 100.
    /// </summary>
    static Image Box(Transform parent, string name, float x, float y, float size = 100)
    {
        var image = new SceneObject(name, parent).Add<Image>();
        image.Box.Place(Vector2.Zero, new(x, y), new(size, size));
        return image;
    }

    static void Touch(PointerPhase phase, float x, float y, int finger = 0) => Pointers.Feed(new(finger, phase, new(x, y)) { IsTouch = true });

    [GameFact]
    public void AClickClimbsToTheNearestHandlerAndNeedsTheReleaseAboveIt()
    {
        var canvas = Screen();
        var button = Box(canvas.Transform, "button", 200, 200).Object;
        var clicks = button.Add<Clicks>();
        var second = button.Add<Clicks>();
        var icon = Box(button.Transform, "icon", 50, 50, 20);
        Touch(PointerPhase.Down, 200, 200);
        // This point is off the icon, which ends at 210, but still on the button. The click goes
        // to the handler both ends share, and to each of its components.
        Touch(PointerPhase.Up, 240, 240);
        Assert.Equal((1, 1), (clicks.Count, second.Count));
        Touch(PointerPhase.Down, 200, 200);
        Assert.Same(icon.Object, clicks.Last!.Pressed);
        Touch(PointerPhase.Up, 400, 200);
        Assert.Equal(1, clicks.Count);
        icon.TakesPointers = false;
        Touch(PointerPhase.Down, 200, 200);
        // No click has come since the first, so Last is still that event. It now names the new
        // press, so a finger's event is used again and a handler that keeps it sees it change.
        Assert.Same(button, clicks.Last.Pressed);
    }

    [GameFact]
    public void DraggingTellsBothEndsAndLeavesTheButtonInsideAlone()
    {
        var canvas = Screen();
        var basket = Box(canvas.Transform, "basket", 500, 200);
        basket.Object.Add<Diary>();
        var apple = Box(canvas.Transform, "apple", 200, 200);
        apple.Object.Add<Diary>();
        var clicks = Box(apple.Transform, "stalk", 50, 50, 20).Object.Add<Clicks>();
        Touch(PointerPhase.Down, 200, 200);
        // Four pixels are too few to begin a drag; the 30 below are enough.
        Touch(PointerPhase.Held, 204, 200);
        Assert.Equal("apple enter, apple down, apple potential", Diary.Read());
        Touch(PointerPhase.Held, 230, 200);
        Assert.Equal("apple begin, apple drag", Diary.Read());
        Touch(PointerPhase.Held, 500, 200);
        Touch(PointerPhase.Up, 500, 200);
        // The move gives the first three lines and the release the rest. The drop comes before the
        // drag's end, and a lifted finger also leaves what it was over.
        Assert.Equal("apple exit, basket enter, apple drag, apple up, basket drop of apple, apple end, basket exit", Diary.Read());
        // The press began on the stalk, but once a drag has begun no click follows.
        Assert.Equal(0, clicks.Count);
    }

    [GameFact]
    public void FingersDontDisturbEachOther()
    {
        var canvas = Screen();
        Box(canvas.Transform, "a", 100, 100).Object.Add<Diary>();
        Box(canvas.Transform, "b", 300, 100).Object.Add<Diary>();
        Touch(PointerPhase.Down, 100, 100, finger: 0);
        Touch(PointerPhase.Down, 300, 100, finger: 1);
        // Throws away the lines of both presses, so the next reads show the releases alone.
        Diary.Read();
        Touch(PointerPhase.Up, 100, 100, finger: 0);
        Assert.Equal("a up, a click, a exit", Diary.Read());
        Touch(PointerPhase.Up, 300, 100, finger: 1);
        Assert.Equal("b up, b click, b exit", Diary.Read());
    }

    /// <summary>
    /// Gives the same hit for every point, so a test can set its distance freely.
    /// </summary>
    class Wall : IPointerRaycaster
    {
        public PointerHit Hit;
        public PointerHit Cast(Vector2 point) => Hit;
    }

    [GameFact]
    public void TheNearestThingGetsThePress()
    {
        var camera = new SceneObject("camera") { Tag = Camera.MainTag }.Add<Camera>();
        var canvas = Screen();
        canvas.Place = CanvasPlace.Camera;
        canvas.Distance = 5;
        var image = Box(canvas.Transform, "image", 960, 540);
        var solid = new SceneObject("solid");
        var wall = new Wall { Hit = new(solid, default) { Camera = camera, Distance = 8 } };
        Pointers.Raycasters.Add(wall);
        // The canvas is 5 from the camera and the wall 8, so the image wins where it is; elsewhere
        // the wall behind it is hit.
        Assert.Same(image.Object, Pointers.Cast(new(960, 540)).Object);
        Assert.Same(solid, Pointers.Cast(new(100, 100)).Object);
        wall.Hit = wall.Hit with { Distance = 3 };
        Assert.Same(solid, Pointers.Cast(new(960, 540)).Object);
        // A canvas placed on the screen comes before anything in the scene, even the wall at 3.
        canvas.Place = CanvasPlace.Screen;
        Assert.Same(image.Object, Pointers.Cast(new(960, 540)).Object);

        var above = Screen("above");
        Box(above.Transform, "cover", 960, 540);
        // With equal sorting orders the canvas made later lies on top. A higher order outranks
        // that, and a group that takes no pointers lets them through to the canvas below.
        Assert.Equal("cover", Pointers.Cast(new(960, 540)).Object!.Name);
        canvas.SortingOrder = 1;
        Assert.Equal("image", Pointers.Cast(new(960, 540)).Object!.Name);
        canvas.Object.Add<CanvasGroup>().TakesPointers = false;
        Assert.Equal("cover", Pointers.Cast(new(960, 540)).Object!.Name);
    }

    [GameFact]
    public void WhatAMaskHidesOrATextureShowsIsOutOfReach()
    {
        var mask = Box(Screen().Transform, "mask", 100, 100);
        mask.Object.Add<Mask>();
        Box(mask.Transform, "wide", 50, 50, 300);
        Assert.Equal("wide", Pointers.Cast(new(140, 140)).Object!.Name);
        // The wide box reaches to 250 but its mask only to 150, so it is hit at 140 and not at
        // 200.
        Assert.Null(Pointers.Cast(new(200, 140)).Object);

        var canvas = Screen();
        canvas.Place = CanvasPlace.Camera;
        canvas.Camera = new SceneObject("studio").Add<Camera>();
        canvas.Camera.Target = new(400, 300);
        Box(canvas.Transform, "shown", 300, 200);
        // This canvas is drawn into its camera's target and not on the screen, so pointers pass it
        // by. It takes the target's size instead of the screen's.
        Assert.Null(Pointers.Cast(new(300, 200)).Object);
        Assert.Equal(new(400, 300), ((RectTransform)canvas.Transform).Size);
    }

    [GameFact]
    public void ScreensOfAllShapesKeepTheLayout()
    {
        var canvas = Screen();
        canvas.Object.Add<CanvasScaler>().Match = 0.5f;
        var corner = Box(canvas.Transform, "corner", 0, 0);
        // Anchored to the upper right with its centre 50 inwards, the box touches both edges.
        corner.Box.Place(Vector2.One, new(-50, -50), new(100, 100));
        foreach (var (width, height) in new[] { (1280, 720), (1100, 1000), (2400, 1000) })
        {
            global::Engine.Screen.Resize(width, height);
            Play.Frames();
            // Width follows the window's shape while 1079 serves for all three, just below a
            // height of 1080. The box must cover the last pixel of the row and end less than 150
            // from the edge.
            Assert.Same(corner.Object, Pointers.Cast(new(global::Engine.Screen.Width - 1, 1079)).Object);
            Assert.Null(Pointers.Cast(new(global::Engine.Screen.Width - 150, 1079)).Object);
        }
    }

    [GameFact]
    public void WhatHasShrunkToNothingIsOutOfReach()
    {
        var canvas = Screen();
        var below = Box(canvas.Transform, "below", 100, 100);
        var gone = Box(canvas.Transform, "gone", 500, 100);
        gone.Transform.LocalScale = default;
        // Tested over another box, since one scaled to nothing must not claim points elsewhere
        // either.
        Assert.Same(below.Object, Pointers.Cast(new(100, 100)).Object);
        gone.Transform.LocalScale = new(1, 1, 0); // flat, yet there
        Assert.Same(gone.Object, Pointers.Cast(new(500, 100)).Object);
    }
}
