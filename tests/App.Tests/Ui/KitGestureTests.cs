/*
 * Checks the drag, slide and turn components by adding them to an object, handing over callbacks
 * through SetAction and feeding touches. The callbacks write to the shared list heard, so one
 * comparison covers both which of them ran and in what order. Card builds flat elements, on a
 * canvas of their own or inside another element, and Toy builds a box with a camera before it.
 */
using Lumetto.JypTools;
using Way = Lumetto.JypTools.SlideGestures.Direction;

namespace App.Tests.Ui;

/// <summary>The gestures of the smaller kit, as scenes and scripts set them up.</summary>
public class KitGestureTests
{
    static readonly Vector2 middle = new(960, 540);

    readonly List<string> heard = [];

    static Image Card(Transform? parent = null, float size = 900)
    {
        var card = new SceneObject("Card", parent ?? new SceneObject("Canvas").Add<Canvas>().Transform).Add<Image>();
        card.Box.SizeDelta = new(size);
        return card;
    }

    /// <summary>Seen from z = -10.</summary>
    static (SceneObject Toy, Camera Eye) Toy(float size)
    {
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag }.Add<Camera>();
        eye.IsOrthographic = true;
        eye.Transform.Position = new(0, 0, -10);
        var toy = new SceneObject("Toy");
        toy.Add<BoxCollider>().Size = new(size);
        return (toy, eye);
    }

    static void Hold(Vector2 place, TouchPhase phase)
    {
        InputFeed.Touch(0, phase, place);
        Play.Frames();
    }

    [GameFact]
    public void AnElementIsDraggedAlongOneAxisAndComesToLieOnTheScreen()
    {
        var card = Card(size: 200);
        // The card is pushed 5 out of the canvas's plane so that the drag can be seen to bring it
        // back: the expected z is 0.
        card.Transform.Position += new Vector3(0, 0, 5);
        card.Object.Add<DragGestures2D>().SetAction(card.Object.GetInParents<Canvas>()!, Hear("before"), Hear("down"), null, Hear("end")).SetLimitShaft(DragGestures2D.LimitShaft.X);
        Fingers.Drag(middle + new Vector2(10), middle + new Vector2(210));
        // The finger moves 200 both ways. X is locked and stays 960, while y goes from 540 to 740;
        // the 10 pixels between the finger and the card's middle are kept.
        Assert.Equal(new(960, 740, 0), card.Transform.Position);
        Assert.Equal(["before", "down", "end"], heard);

        DragGestures2D.VoidDelegate Hear(string what) => (_, _, _) => heard.Add(what);
    }

    [GameFact]
    public void AToyStopsAtAMarginButDoesntJumpWhenItStandsBeyond()
    {
        var (toy, eye) = Toy(1);
        toy.Add<DragGestures3D>().SetAction(Hear("down"), Hear("drag"), Hear("end"), Hear("begin"), Hear("before")).SetLimitPosition(100);
        Hold(middle, TouchPhase.Began);
        Hold(new(1060, 540), TouchPhase.Moved);
        // 1900 lies beyond the margin at 1920 - 100 = 1820. The toy keeps its last x of 1060
        // instead of going on to 1820, while y still follows to 640.
        Hold(new(1900, 640), TouchPhase.Moved);
        Assert.Equal((1060, 640), Seen());
        Hold(new(1900, 640), TouchPhase.Ended);
        // The callback named "begin" isn't among those expected from this gesture.
        Assert.Equal(["before", "down", "drag", "drag", "end"], heard);

        // The toy is put 60 pixels from the left edge, inside the margin of 100. Taking hold of it
        // must not make it jump to 100. The 10 is the distance from the camera.
        toy.Transform.Position = eye.ScreenToWorld(new(60, 540, 10));
        Play.Frames(2);
        Hold(new(60, 540), TouchPhase.Began);
        Assert.Equal((60, 540), Seen());

        (float, float) Seen() => eye.WorldToScreen(toy.Transform.Position) is var at ? (MathF.Round(at.X), MathF.Round(at.Y)) : default;
        DragGestures3D.VoidDelegate Hear(string what) => (_, _, _) => heard.Add(what);
    }

    /// <summary>It may begin on a button of the page, and presses go through to what lies below.</summary>
    [GameTheory]
    [InlineData(Way.Null, 0, 300, "begin 从下到上")]
    [InlineData(Way.从左到右, 300, 0, "begin 从左到右")]
    [InlineData(Way.从左到右, 0, 300, "begin")]
    [InlineData(Way.Null, 0, 100, "begin")]
    public void APageIsSwiped(Way wanted, float x, float y, string expected)
    {
        var ground = Card();
        ground.Object.Add<DownEvent>().SetAction((_, _) => heard.Add("down"));
        var page = Card(ground.Transform, 800);
        page.Object.Add<SlideGestures>().SetAction((way, _, _, _) => heard.Add($"{way}"), wanted, () => heard.Add("begin"), null);
        // A tap reaches the ground through the page and isn't the beginning of a swipe, so "begin"
        // must be missing.
        Fingers.Tap(middle.X, middle.Y);
        Assert.Equal(["down"], heard);
        heard.Clear();
        // A short slide by another finger comes first. It must not leave the page bound to finger
        // 1, or the swipe of finger 0 below would go unheard.
        Fingers.Drag(middle, middle + new Vector2(20, 0), finger: 1);
        heard.Clear();
        // The button is added after the tap and covers the middle, so the swipe begins on it.
        Card(page.Transform, 300).Object.Add<Button>();
        Fingers.Drag(middle, middle + new Vector2(x, y));
        Assert.Equal(expected, string.Join(' ', heard));
    }

    /// <summary>
    /// 1 leaves the way with the clock open, -1 the way against it, and 2 neither. A turn the
    /// closed way leaves the toy at 0.
    /// </summary>
    [GameTheory]
    [InlineData(1, -20, 340)]
    [InlineData(1, 20, 0)]
    [InlineData(-1, 20, 20)]
    [InlineData(2, -20, 0)]
    [InlineData(2, 20, 0)]
    public void AToyIsTurnedTheWayThatIsLeftOpenAndRunsOn(int direction, float way, float expected)
    {
        var (toy, _) = Toy(8);
        toy.Add<TurnGestures3D>().SetAction(null, null, null, null).SetTurnDirection(direction).SetGo();
        Play.Frames(2);
        // 300 pixels from the middle are about 2.8 units, well on a toy that reaches 4 to each
        // side.
        Hold(OnDial(90), TouchPhase.Began);
        Hold(OnDial(90 + way), TouchPhase.Moved);
        Assert.Equal(expected, (toy.Transform.Euler.Z + 360) % 360, 0.1f);
        Hold(OnDial(90 + way), TouchPhase.Ended);
        Play.Seconds(1);
        // A toy that was turned must have run more than 90 degrees further after a second. One
        // that wasn't has nothing to run on with and must stay near 0.
        Assert.Equal(expected != 0, MathF.Abs((toy.Transform.Euler.Z + 360) % 360 - expected) > 90);

        static Vector2 OnDial(float degrees) => middle + 300 * new Vector2(MathF.Cos(degrees * MathF.PI / 180), MathF.Sin(degrees * MathF.PI / 180));
    }
}
