/*
 * Feeds touches to toys that can be dragged and checks where they end up and which state they
 * report. Toy builds the camera and a toy with a collider, Hold sends one touch and lets a frame
 * pass, and At compares positions. The harder cases take the toy away during a press, where a
 * release can be missed, and count presses and releases to show that none is invented or doubled.
 */
using Lumetto.Zorbly.X_2;

namespace App.Tests.Kit;

public class DraggingTests
{
    /// <summary>
    /// 108 pixels make one unit around the centre at (960, 540), so (2, 1) lies at pixel (1176,
    /// 648).
    /// </summary>
    static Vector2 OnScreen(float x, float y) => new(960 + x * 108, 540 + y * 108);

    static T Toy<T>() where T : Component, new()
    {
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag }.Add<Camera>();
        eye.IsOrthographic = true;
        eye.Transform.Position = new(0, 0, -10);
        var toy = new SceneObject("Toy", new SceneObject("Box").Transform);
        // Off zero in depth, so At also notices a drag that loses the toy's distance from the
        // camera.
        toy.Transform.Position = new(0, 0, 2);
        toy.Add<BoxCollider>();
        return toy.Add<T>();
    }

    static void Hold(float x, float y, TouchPhase phase, int finger = 0)
    {
        InputFeed.Touch(finger, phase, OnScreen(x, y));
        // Each phase gets its own frame; two in one frame could hide the first.
        Play.Frames();
    }

    static void At(float x, float y, Component toy) => Assert.True(Vector3.Distance(new(x, y, 2), toy.Transform.Position) < 0.02f, $"it is at {toy.Transform.Position}");

    sealed class Counted : XMove_2
    {
        public int Downs, Ups;
        protected override void OnPointDownEvent(PointerEvent pointer) => Downs++;
        protected override void OnPointUpEvent(PointerEvent pointer) => Ups++;

        /// <summary>As games do to bring it to the front.</summary>
        protected override void OnBeginDragEvent(PointerEvent pointer)
        {
            // Switching off and on in the middle of a press must not end the drag, which the tests
            // below go on with.
            Object.Active = false;
            Object.Active = true;
        }
    }

    /// <summary>
    /// Sits on the parent and wakes the toy while the release is still being handed round.
    /// </summary>
    sealed class Shelf : Component, IPointerUp
    {
        public SceneObject? Toy;
        public void OnPointerUp(PointerEvent pointer) => Toy!.Active = true;
    }

    [GameFact]
    public void AToyFollowsOneFingerAndSaysWhatCameOfIt()
    {
        var toy = Toy<Counted>();
        Hold(0, 0, TouchPhase.Began);
        Hold(1, 0, TouchPhase.Moved);
        // Without IfUseDrag the press counts but the drag is refused, so the toy stays at (0, 0).
        Assert.Equal(EnumDragState.OnDragError, toy.DragState);
        Hold(1, 0, TouchPhase.Ended);
        At(0, 0, toy);

        toy.IfUseDrag = true;
        Hold(0, 0, TouchPhase.Began);
        Hold(1, 0, TouchPhase.Moved);
        Hold(2, 1, TouchPhase.Moved);
        Assert.Equal(EnumDragState.OnDragSuccess, toy.DragState);
        At(2, 1, toy);
        // The second finger lands beside the toy and adds no press, yet while it is down the toy
        // doesn't move. Once it is lifted the first finger carries on.
        Hold(-3, -3, TouchPhase.Began, finger: 1);
        Hold(0, 0, TouchPhase.Moved);
        Assert.Equal(EnumDragState.OnDragFingerError, toy.DragState);
        At(2, 1, toy);
        Hold(-3, -3, TouchPhase.Ended, finger: 1);
        Hold(1, 0, TouchPhase.Moved);
        Hold(1, 0, TouchPhase.Ended);
        At(1, 0, toy);
        // Two presses and two releases: one pair without dragging, one with it.
        Assert.Equal((EnumDragState.OnEndDragSuccess, 2, 2), (toy.DragState, toy.Downs, toy.Ups));

        // It goes away in the finger's hand, and comes back.
        Hold(1, 0, TouchPhase.Began);
        Hold(2, 0, TouchPhase.Moved);
        var another = toy.Object.Copy(new Vector3(-3, 0, 2), parent: toy.Transform.Parent).Get<Counted>()!;
        another.Object.Active = toy.Object.Active = false;
        // Nobody active hears this release. That leaves four presses against three releases below,
        // and the next press must work all the same.
        Hold(2, 0, TouchPhase.Ended);
        another.Object.Active = toy.Object.Active = true;
        Hold(2, 0, TouchPhase.Began);
        Hold(3, 0, TouchPhase.Moved);
        Hold(3, 0, TouchPhase.Ended);
        Assert.Equal((EnumDragState.OnEndDragSuccess, 4, 3), (toy.DragState, toy.Downs, toy.Ups));
        Hold(-3, 0, TouchPhase.Began);
        // The copy was made after three presses and took that count along; its own press makes
        // four.
        Assert.Equal(4, another.Downs);
        Hold(-3, 0, TouchPhase.Ended);

        // It comes back under a finger that has pressed it anew: that is no press of its own.
        Hold(3, 0, TouchPhase.Began);
        Hold(2, 0, TouchPhase.Moved);
        toy.Enabled = false;
        Hold(2, 0, TouchPhase.Ended);
        Hold(2, 0, TouchPhase.Began);
        toy.Enabled = true;
        Hold(2, 0, TouchPhase.Ended);
        // Only the press before it was disabled counts, 4 + 1 = 5. The release belongs to a press
        // the toy never heard, so it stays at three.
        Assert.Equal((EnumPointState.OnPointerUpError, 5, 3), (toy.PointState, toy.Downs, toy.Ups));

        // It comes back just as the finger is lifted, which others hear of.
        toy.Transform.Parent!.Object.Add<Shelf>().Toy = toy.Object;
        Hold(2, 0, TouchPhase.Began);
        toy.Object.Active = false;
        Hold(2, 0, TouchPhase.Ended);
        Hold(2, 0, TouchPhase.Began);
        // One press before it went away and one after it came back, 5 + 2 = 7; the release that
        // woke it must not block the latter.
        Assert.Equal(7, toy.Downs);
    }

    [GameFact]
    public void AReleaseThatThePauseSwallowedIsMadeUpForOnce()
    {
        var toy = Toy<Counted>();
        Hold(0, 0, TouchPhase.Began);
        for (int i = 0; i < 2; i++)
        {
            Game.Pause(true);
            Game.Pause(false);
        }
        // The first pause makes up the missing release; the second finds nothing held and adds
        // none.
        Assert.Equal((1, 1, EnumPointState.OnPointerUpSuccess), (toy.Downs, toy.Ups, toy.PointState));
    }

    [GameFact]
    public void TheSimpleOnesFollowTheFingerOrTheMouse()
    {
        var toy = Toy<XMove>();
        toy.Init();
        Hold(0, 0, TouchPhase.Began);
        Hold(1, 1, TouchPhase.Moved);
        Hold(1, 1, TouchPhase.Moved);
        At(1, 1, toy);
        toy.SetAlwaysFollowMouse = true;
        Hold(1, 1, TouchPhase.Ended);
        // No finger is down now, so only SetAlwaysFollowMouse can move the toy.
        Hold(-2, 0, TouchPhase.Moved);
        At(-2, 0, toy);

        int calls = 0;
        toy.TimeTarget = 0.1f;
        toy.action = () => calls++;
        toy.OnTimer = true;
        Play.Seconds(0.5f);
        // Five times the target has passed, yet the timer fires once and doesn't repeat.
        Assert.Equal(1, calls);
    }
}
