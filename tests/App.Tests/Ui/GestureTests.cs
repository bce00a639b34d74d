/*
 * Checks slides, swipes in eight directions, dials, a globe and toys seen through a rendered
 * picture, all driven by simulated fingers. Card supplies a large element around the middle of the
 * screen for the flat gestures, and Picture a toy, its camera and the frame that shows it. Tests
 * count or add up what the callbacks tell them and compare that with the pixels the finger went.
 * Hold feeds a single phase plus its frame, where what happens between phases matters.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Slide = Lumetto.CodingTools.SlideEvent.Direction;
using TurnWay = Lumetto.CodingTools.TurnEvent.TurnDirectionType;

namespace App.Tests.Ui;

public class GestureTests
{
    static readonly Vector2 middle = new(960, 540);

    /// <summary>
    /// At 900 pixels square the card reaches 450 from the middle, so slides of 300 and the dial's
    /// circle of radius 300 stay on it.
    /// </summary>
    static SceneObject Card()
    {
        var card = new SceneObject("Card", new SceneObject("Canvas").Add<Canvas>().Transform);
        card.Add<Image>().Box.SizeDelta = new(900);
        return card;
    }

    static void Hold(Vector2 place, TouchPhase phase, int finger = 0)
    {
        InputFeed.Touch(finger, phase, place);
        Play.Frames();
    }

    /// <summary>
    /// Null accepts any direction. Sideways 100 pixels are enough and 90 are not, while upwards
    /// even 180 are too few; 200 downwards count. The last case is long enough, but goes up when
    /// left to right is wanted.
    /// </summary>
    [GameTheory]
    [InlineData(Slide.Null, 100, 0, 1)]
    [InlineData(Slide.Null, 90, 0, 0)]
    [InlineData(Slide.Null, 0, 180, 0)]
    [InlineData(Slide.从上到下, 0, -200, 1)]
    [InlineData(Slide.从左到右, 0, 300, 0)]
    public void OnlyLongSlidesInTheWantedDirectionCount(Slide wanted, float x, float y, int expected)
    {
        int slides = 0;
        Card().OnSlide(wanted, null, null, () => slides++);
        Fingers.Drag(middle, middle + new Vector2(x, y));
        Assert.Equal(expected, slides);
    }

    [GameFact]
    public void AShortSlideLeavesTheNextToAnyFinger()
    {
        int slides = 0;
        Card().OnSlide(Slide.Null, null, null, () => slides++);
        // Finger 0 rests on the card while finger 1 makes a short slide, then lifts without having
        // moved. Neither counts, and the card must be free again for finger 1's long slide.
        Hold(middle, TouchPhase.Began);
        Fingers.Drag(middle, middle + new Vector2(50, 0), finger: 1);
        Hold(middle, TouchPhase.Ended);
        Fingers.Drag(middle, middle + new Vector2(200, 0), finger: 1);
        Assert.Equal(1, slides);
    }

    /// <summary>
    /// The first half of a name is the longer axis, the second the side on the other axis, where
    /// zero counts as right or up: (0, -100) gives 下右 and (-100, 0) gives 左上. An exact diagonal and
    /// a move of 30 pixels give nothing.
    /// </summary>
    [GameTheory]
    [InlineData(10, 100, EightDirectionType.上右)]
    [InlineData(0, -100, EightDirectionType.下右)]
    [InlineData(-100, 0, EightDirectionType.左上)]
    [InlineData(80, 80, EightDirectionType.Null)]
    [InlineData(30, 0, EightDirectionType.Null)]
    public void SwipesHaveEightDirections(float x, float y, EightDirectionType expected)
    {
        // Beginning with Null, the last two cases pass whether the callback stays silent or is
        // told Null.
        var seen = EightDirectionType.Null;
        EightDirectionEvent.Ins.OnUpdate(way => seen = way);
        Fingers.Drag(middle, middle + new Vector2(x, y), frames: 1);
        Assert.Equal(expected, seen);
    }

    /// <summary>
    /// 95 pixels the right way are too short. (100, 40) is about 22 degrees off and still counts,
    /// as does a small slip to the other side of the wanted line; 200 pixels at a right angle
    /// don't.
    /// </summary>
    [GameTheory]
    [InlineData(1, 0, 95, 0, false)]
    [InlineData(1, 0, 100, 40, true)]
    [InlineData(-1, -0.1f, -200, 17, true)]
    [InlineData(0, 1, 200, 0, false)]
    public void APointerWentTheWantedWayOrNot(float wantedX, float wantedY, float x, float y, bool expected)
    {
        var detector = new MouseSlideDetector();
        Hold(middle, TouchPhase.Began);
        // The detector isn't given the finger's place, so Start has to come while the finger is at
        // the middle, and Stop after it has moved.
        detector.Start(new(wantedX, wantedY, 0));
        Hold(middle + new Vector2(x, y), TouchPhase.Moved);
        Assert.Equal(expected, detector.Stop());
    }

    /// <summary>A finger on a circle around the card's middle, by degrees against the clock from the right.</summary>
    static Vector2 OnDial(float degrees) => middle + 300 * new Vector2(MathF.Cos(degrees * MathF.PI / 180), MathF.Sin(degrees * MathF.PI / 180));

    /// <summary>
    /// Angles grow against the clock, so clockwise by 20 is -20, or 340. A dial that may turn only
    /// clockwise ignores +20 and stays at 0; one without a direction follows it.
    /// </summary>
    [GameTheory]
    [InlineData(TurnWay.顺时针, -20, 340)]
    [InlineData(TurnWay.顺时针, 20, 0)]
    [InlineData(TurnWay.无方向, 20, 20)]
    public void ADialTurnsWithTheFinger(TurnWay allowed, float way, float expected)
    {
        var card = Card();
        float told = 0;
        card.OnTurn(null, null, step => told += step, null).SetTurnDirection(allowed);
        Hold(OnDial(45), TouchPhase.Began);
        Hold(OnDial(45 + way), TouchPhase.Moved);
        Hold(OnDial(45 + way), TouchPhase.Ended);
        // Adding 360 before the remainder turns -20 into 340, so the card's angle and the sum of
        // the steps can be held against the same number.
        Assert.Equal(expected, (card.Transform.Euler.Z + 360) % 360, 1f);
        Assert.Equal(expected, (told + 360) % 360, 1f);
    }

    [GameFact]
    public void ADialRunsOnUntilItIsTapped()
    {
        var card = Card();
        card.OnTurn(null, null, null, null).SetContinue();
        Hold(OnDial(45), TouchPhase.Began);
        Hold(OnDial(35), TouchPhase.Moved);
        Hold(OnDial(35), TouchPhase.Ended);
        float released = card.Transform.Euler.Z;
        Play.Frames(3);
        float stopped = card.Transform.Euler.Z;
        // The finger turned the dial 10 degrees in one frame. More than 20 in the three frames
        // after release means that it runs on at nearly that speed.
        Assert.True(stopped < released - 20, $"from {released} to {stopped}");
        Hold(OnDial(35), TouchPhase.Began);
        Hold(OnDial(35), TouchPhase.Ended);
        stopped = card.Transform.Euler.Z;
        Play.Frames(3);
        Assert.Equal(stopped, card.Transform.Euler.Z);
    }

    [GameFact]
    public void AFlickedGlobeRunsDown()
    {
        var globe = Card();
        float turned = 0;
        globe.OnRotate360(update: turn => turned += turn.Y);
        InputFeed.TurnButton(0, true, middle); // the mouse's way to the globe doesn't count
        Play.Frames();
        InputFeed.TurnButton(0, false, middle);
        Play.Frames();
        Assert.Equal(0, turned);
        Hold(middle, TouchPhase.Began);
        Hold(middle + new Vector2(20, 50), TouchPhase.Moved);
        // 20 pixels to the right turn the globe by -12 about Y, 0.6 a pixel. The 50 upwards don't
        // show, since turn.Y alone is added up.
        Assert.Equal(-12, turned, 0.01f);
        Hold(middle + new Vector2(20, 50), TouchPhase.Ended);
        // The frame of the release already runs on, with 0.96 of the last step: -12 - 11.52 =
        // -23.52.
        Assert.Equal(-12 - 12 * 0.96f, turned, 0.01f);
        Play.Seconds(5);
        float rest = turned;
        Play.Frames(10);
        // Compared exactly: the globe must come to a full stop, not creep on by ever smaller
        // steps.
        Assert.Equal(rest, turned);
    }

    /// <summary>A toy far from everything, whose camera renders a picture that fills (100, 200) to (500, 500) of the screen.</summary>
    static Filmed Picture()
    {
        var place = new Vector3(500, 0, 0);
        var toy = new SceneObject("Toy");
        toy.Transform.Position = place;
        toy.Add<BoxCollider>();
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.IsOrthographic = true;
        // This is half the height seen: 10 units fill the picture's 300 pixels, which makes 30
        // pixels a unit.
        eye.OrthographicSize = 5;
        eye.Target = new RenderTexture(400, 300);
        eye.Transform.Position = place - Vector3.UnitZ * 10;
        var frame = new SceneObject("Frame", new SceneObject("Canvas").Add<Canvas>().Transform).Add<RawImage>().Box;
        frame.Place(default, new(300, 350), new(400, 300));
        return new(toy, frame, eye);
    }

    [GameFact]
    public void AToyIsClickedThroughItsPicture()
    {
        var (toy, frame, eye) = Picture();
        string heard = "";
        toy.OnVDown(null, frame, eye, () => heard += "down ");
        toy.OnVClick(null, frame, eye, (VClickEvent _) => heard += "click ");
        Fingers.Tap(300, 350);
        Assert.Equal("down click ", heard);
        // Begun on the toy but ended 100 pixels beside it, this gives a "down" without a click.
        // The way back begins beside the toy and gives nothing.
        Fingers.Drag(new(300, 350), new(400, 350));
        Fingers.Drag(new(400, 350), new(300, 350));
        Assert.Equal("down click down ", heard);
    }

    [GameFact]
    public void AToyIsDraggedThroughItsPictureWithinItsBox()
    {
        var (toy, frame, eye) = Picture();
        var pen = new SceneObject("Pen") { Layer = Layers.IgnoreRays }.Add<BoxCollider>();
        pen.Transform.Position = toy.Transform.Position;
        pen.Size = new(4, 8, 1);
        string heard = "";
        toy.OnVDrag(null, frame, eye, _ => heard += "down ", null, _ => heard += "end").SetAreaLimit(pen.Object);
        Fingers.Drag(new(300, 350), new(420, 410)); // 30 units of the screen are one of the scene
        // The finger goes (120, 60) pixels, or (4, 2) units. The box is 4 wide and lets the toy go
        // 2 to the side, from 500 to 502; it is 8 high, so the 2 upwards fit.
        Assert.True(Vector3.Distance(new(502, 2, 0), toy.Transform.Position) < 0.05f, $"it is at {toy.Transform.Position}");
        Assert.Equal("down end", heard);
    }

    readonly record struct Filmed(SceneObject Toy, RectTransform Frame, Camera Eye);
}
