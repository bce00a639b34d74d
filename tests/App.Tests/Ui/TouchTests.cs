/*
 * Sends touches at screen points through Fingers and InputFeed and checks which callbacks of three
 * toolkits hear them, and in what order. Button builds a target on a canvas, Wall one with a
 * collider in the scene. The callbacks write into a local list or counter, which is then compared
 * as a whole, so a missing, extra or misplaced call fails the test. Registration comes before the
 * touch, and the touch plays its own frames before the assertion reads the result.
 */
using App.Tests.Audio;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using AppListener = EventTriggerListener;

namespace App.Tests.Ui;

public class TouchTests
{
    static SceneObject Button(string name = "Button")
    {
        // Reuses a canvas that is already there. The button gets no position of its own, and the
        // tests rely on its default place lying under the point (960, 540).
        var canvas = SceneObject.First<Canvas>() ?? new SceneObject("Canvas").Add<Canvas>();
        var button = new SceneObject(name, canvas.Transform);
        button.Add<Image>();
        return button;
    }

    [GameFact]
    public void APressRunsBothCallbacksThePlainOneFirst()
    {
        var button = Button();
        var heard = new List<string>();
        button.OnDown((DownEvent press) => heard.Add($"finger {press.PointerEventData!.Pointer}"));
        // A later plain callback takes the place of the earlier one, so "replaced" is not heard.
        // The overload that receives the event is kept apart from it and survives, but runs second
        // although it was registered first.
        button.OnDown(() => heard.Add("replaced"));
        button.OnDown(() => heard.Add("down"));
        button.Transform.OnUp(() => heard.Add("up"));
        // SetAction comes first in the chain, yet the plain OnClick callback is heard before it.
        button.Add<Lumetto.JypTools.ClickEvent>().SetAction((_, _) => heard.Add("click in another kit")).OnClick(() => heard.Add("plainly"));
        button.OnClick(() => heard.Add("click"));
        Fingers.Tap(960, 540);
        Assert.Equal(["down", "finger 0", "up", "plainly", "click in another kit", "click"], heard);
    }

    [GameFact]
    public void AListenerTakesTheEventsItKnowsAndLeavesTheOthersToTheScene()
    {
        var button = Button();
        var listener = AppListener.Get(button);
        var heard = new List<string>();
        // Once onClick has a handler the click goes there and this authored one stays silent. The
        // listener has no handler for drops, so the authored drop is still heard below.
        listener.On(EventKind.PointerClick, _ => heard.Add("authored click"));
        listener.On(EventKind.Drop, _ => heard.Add("authored drop"));
        listener.onClick += _ => heard.Add("first");
        // Get returns the listener that the button already has, so this handler joins "first"
        // instead of replacing it.
        AppListener.Get(button).onClick += go => heard.Add(go.Name);
        listener.onDrag += (_, delta) => heard.Add($"{delta.X:0} {delta.Y:0}");
        Fingers.Tap(960, 540);
        Assert.Equal(["first", "Button"], heard);

        heard.Clear();
        // One frame makes the whole way a single step of 20 pixels. The finger is lifted over the
        // same button, so a click and a drop follow the drag.
        Fingers.Drag(new(960, 540), new(980, 540), frames: 1);
        Assert.Equal(["20 0", "first", "Button", "authored drop"], heard);

        listener.DestroyNow();
        // The old listener was destroyed, so Get has to supply a new one, without the earlier
        // handlers.
        Assert.Null(AppListener.Get(button).onClick);
    }

    [GameFact]
    public void TheToolkitsListenerKeepsTheLastCallback()
    {
        var button = Button();
        var heard = new List<Vector2>();
        button.OnEventTrigger().OnDrag(_ => heard.Add(default)).OnDrag(drag => heard.Add(drag.Position));
        Fingers.Drag(new(960, 540), new(980, 540), frames: 1);
        Assert.Equal([new(980, 540)], heard);
    }

    /// <summary>A ball falls through a ring onto the ground, is taken up and carried off.</summary>
    [GameFact]
    public void ThingsTellCodeWhatTheyMeetAndHowTheyAreDragged()
    {
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag }.Add<Camera>();
        Wall("Ground", new(0, -3, 10));
        SceneObject ring = Wall("Ring", new(0, 0, 10)), ball = Wall("Ball", new(0, 3, 10));
        ring.Get<BoxCollider>()!.IsTrigger = true;
        ball.Add<Body>();
        var heard = new List<string>();
        // The next OnTrigger call replaces this one, which is why "replaced" is missing from the
        // expected list.
        ball.OnTrigger(Tell<Collider>("replaced"), null, null);
        ball.OnTrigger(Tell<Collider>("in the ring"), Tell<Collider>("passes"), Tell<Collider>("through it"));
        ball.OnCollision(Tell<Collision>("lands"), Tell<Collision>("lies"), Tell<Collision>("flies"));
        Play.Seconds(2);
        // The depth of 10 is the ball's z distance from the eye, so dragging moves it within its
        // own plane.
        ball.SetBehaviourDrag(Tell<PointerEvent>("taken"), drag => ball.Transform.Position = eye.ScreenToWorld(new(drag.Position, 10)), Tell<PointerEvent>("let go"));
        var place = Fingers.PlaceOf(ball.Transform);
        Fingers.Drag(place, place + new Vector2(500, 100));
        Assert.Equal(["in the ring", "passes", "through it", "lands", "lies", "taken", "flies", "let go"], heard);

        Action<T> Tell<T>(string what) => _ =>
        {
            // Callbacks for a lasting contact repeat, so a word equal to the last one is dropped:
            // "passes, passes, through it" is kept as "passes, through it".
            if (heard.LastOrDefault() != what) heard.Add(what);
        };
    }

    [GameFact]
    public void AThingOfTheSceneIsAButtonThatTakesOneTapOfMany()
    {
        AudioMaster.DefaultAudioLoader = new Tones();
        _ = new SceneObject("Eye").Add<Camera>();
        var (shelf, toy) = (new SceneObject("Shelf"), Wall("Toy", new(0, 0, 5)));
        toy.Transform.SetParent(shelf.Transform);
        // The last frame holds the height at 0.1, which the check of the toy's position below
        // reads after the animation has ended.
        var hop = new SimpleAnimationData { length = 0.2f, frames = [new() { Items = [new() { rawValue = "0|0|5" }, new() { rawValue = "0|0.1|5", frameIndex = 4 }] }] };
        toy.Buttonize(1, hop, "wave 0.5");
        int taken = 0, onShelf = 0;
        toy.Get<AntiSpamClicker3D>()!.Click += (_, _) => taken++;
        // The toy is a child of the shelf, so its taps reach the shelf too. The shelf hears all
        // five, while the toy's clicker lets one through.
        shelf.OnClick(() => onShelf++);
        for (int tap = 0; tap < 5; tap++) Fingers.Tap(960, 540);
        Assert.Equal((1, 5), (taken, onShelf));
        Assert.Single(SceneObjectButtonizeSoundPlayer.ButtonSoundChannel.AudioDataList);

        // A press that began too early doesn't count later, nor does one that pushes the toy.
        InputFeed.Touch(0, TouchPhase.Began, new(960, 540));
        Play.Seconds(1.1f);
        Assert.Equal(0.1f, toy.Transform.Position.Y, 0.001f);
        InputFeed.Touch(0, TouchPhase.Ended, new(960, 540));
        Play.Frames();
        Fingers.Drag(new(960, 540), new(980, 540));
        // This one check covers both the press held for 1.1 seconds and the push of 20 pixels. The
        // 10 pixels of the next drag still count as a tap.
        Assert.Equal(1, taken);
        Fingers.Drag(new(960, 540), new(970, 540));
        Assert.Equal(2, taken);
    }

    [GameFact]
    public void RaysTellWhatLiesUnderAFingerAndBelowAnObject()
    {
        var eye = new SceneObject("Eye").Add<Camera>();
        SceneObject near = Wall("near", new(0, 0, 5)), far = Wall("far", new(0, 0, 10)), ground = Wall("ground", new(0, -20, 5));
        var middle = new Vector2(960, 540);

        Assert.Equal(near, eye.RayHit(middle));
        // The near wall covers the far one, so RayHit gives the near one, while IsRayHit also
        // finds what lies behind it.
        Assert.True(far.IsRayHit(eye, middle));
        Assert.True(far.IsRayHit(eye, new Vector3(0, 0, 1))); // the ray goes on beyond the place
        Assert.False(ground.IsRayHit(eye, middle));
        // A mask of 0 contains no layer, so nothing can be hit even though the wall is in the
        // ray's way.
        Assert.False(eye.IsInArea(far.Transform.Position, layerMask: 0));

        // The ground's centre is at -20 and its box reaches half a unit up, to -19.5; x and z are
        // those of the near wall.
        Assert.Equal(new Vector3(0, -19.5f, 5), ground.GetRayDownHitPoint(near.Transform));
        // The far wall stands at z 10, beside the ray that goes down at z 5, and a miss gives the
        // default vector.
        Assert.Equal(default, far.GetRayDownHitPoint(near.Transform));
        // Half a turn about z makes the object's own down point upwards, where there is no wall.
        // The ray follows the object, not the world.
        near.Transform.Euler = new(0, 0, 180);
        Assert.Null(near.Transform.RayDownHit());
    }

    static SceneObject Wall(string name, Vector3 place)
    {
        var wall = new SceneObject(name);
        wall.Transform.Position = place;
        wall.Add<BoxCollider>();
        return wall;
    }
}
