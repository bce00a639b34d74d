/*
 * Builds the flat screen over the pond and hands its pieces to the components that run the game.
 * BuildScreen makes the HUD with a FishingUI on it, then passes both to BuildClock and BuildOrder,
 * which fill that component's fields; BuildWheel hangs a FishingTurntable of its own on the same
 * screen. Other pieces go straight into the fields pond and tips, so Build has to create those two
 * before it calls BuildScreen. Much of what is made here starts inactive and shows only once
 * something else switches it on.
 */
using Gofishing;

namespace Studio.Fishing;

// The sun that sinks, the order, and the wheel.
sealed partial class PondScene
{
    /// <summary>From the bottom right: as low as it can be turned, for fish swim beyond it.</summary>
    static readonly Vector2 wheelPlace = new(-235, 222);

    void BuildScreen()
    {
        var screen = Screen("HUD");
        var hud = screen.Object.Add(new FishingUI { maincanvas = screen.Object.Get<Canvas>() });
        hud.barEffect = Sparks("OrderSparks", Root("OrderSparks").Transform, "SmallStar", default, 0.03f, 0.25f, new(0, -0.2f, 0), burst: 16);
        hud.barEffect.PlayOnStart = false;
        hud.AllTime = 240;
        // The value is read once, here, so whatever sets pond.fishkegPos has to run before
        // BuildScreen.
        hud.fishkegPos = pond.fishkegPos;

        var back = Picture("返回键", "Back", screen, new(0, 1), new(125, -125), 160);
        var button = back.Object.Add(new Button { Face = back });
        // The call is bound by the method's name; nameof makes a rename of Backbutton fail to
        // compile instead of leaving a dead button.
        button.Clicked.Calls.Add(new() { Target = hud, Method = nameof(FishingUI.Backbutton) });

        BuildClock(hud, screen);
        BuildOrder(hud, screen);
        BuildWheel(screen);

        pond.exclamatoryMark = Picture("!", "Mark", screen, new(0.5f), default, 110);
        pond.exclamatoryMark.TakesPointers = false;
        pond.exclamatoryMark.Object.Active = false;
        pond.TossfishhookUI = new("抛鱼钩", screen) { Active = false };

        hud.calculatingScreen = Dark("LastSeconds", screen, "Rim").Object;
        hud.calculatingScreen.Active = false;
        hud.BackGround = new("Backdrop", screen) { Active = false };
        // Dark stretches the picture over the whole screen first, and Place then overrides that
        // with a fixed 1900 by 800 in the middle. The field keeps the box, not the object, which
        // is why the loop below asks it for its Object.
        hud.MaskArea = Dark("ClockSpot", screen, "Spot").Box;
        hud.MaskArea.Place(new(0.5f), default, new(1900, 800));
        // The picture is far larger than what it points at: 9000 wide, it reaches 4500 to either
        // side of its centre, so the far edges stay covered although it is centred near a corner.
        hud.taskbarMask = Dark("OrderSpot", screen, "Spot").Object;
        ((RectTransform)hud.taskbarMask.Transform).Place(new(0, 1), new(477, -100), new(9000, 5600));
        tips.ShowtargetMask = Dark("CastSpot", screen, "Spot").Object;
        ((RectTransform)tips.ShowtargetMask.Transform).Place(new(0.5f), new(27, -106), new(7800));
        // It shares wheelPlace with BuildWheel, so a wheel that is moved takes its spot along.
        tips.ShowturntableMask = Dark("WheelSpot", screen, "Spot").Object;
        ((RectTransform)tips.ShowturntableMask.Transform).Place(new(1, 0), wheelPlace, new(8600));
        foreach (var hidden in (SceneObject[])[hud.MaskArea.Object, hud.taskbarMask, tips.ShowtargetMask, tips.ShowturntableMask])
            hidden.Active = false;
    }

    static Image Bar(string name, Transform parent, Vector2 anchor, Vector2 position, Vector2 size, Sprite sprite)
    {
        var bar = new SceneObject(name, parent).Add(new Image { Sprite = sprite, TakesPointers = false });
        bar.Box.Place(anchor, position, size);
        return bar;
    }

    /// <summary>
    /// Takes no pointers, so it can lie over the whole screen and touches still reach what is under
    /// it. It fills its parent; a caller that wants another size calls Place on the result
    /// afterwards.
    /// </summary>
    Image Dark(string name, Transform screen, string picture)
    {
        var dark = new SceneObject(name, screen).Add(new Image
        {
            Sprite = Asset<Sprite>("pictures/" + picture), TakesPointers = false,
        });
        dark.Box.Fill();
        return dark;
    }

    /// <summary>A little sun slides along a beam of light until it has set.</summary>
    void BuildClock(FishingUI hud, Transform screen)
    {
        var clock = Bar("Clock", screen, new(1, 1), new(-330, -88), new(420, 46), Asset<Sprite>("pictures/ClockGround"));
        // The light is 404 by 30 inside a ground of 420 by 46, which leaves an even border of 8 on
        // every side. Change one size and the other has to follow.
        hud.calculatingMachine = Bar("Light", clock.Transform, new(0.5f), default, new(404, 30), Asset<Sprite>("pictures/ClockLight"));
        hud.calculatingMachine.Kind = ImageKind.Filled;
        hud.calculatingRed = Asset<Sprite>("pictures/TimeBarRed");
        var slider = new SceneObject("Time", clock.Transform).Add<Slider>();
        // Ensure comes before the cast below, which needs the object's transform to be a
        // RectTransform.
        RectTransform.Ensure(slider.Object);
        ((RectTransform)slider.Transform).Place(new(0.5f), default, new(404, 30));
        // The slider only shows the time, so it can't be dragged. White as its OffTint keeps it
        // from being greyed while it is not interactable.
        slider.IsInteractable = false;
        slider.OffTint = Color.White;
        // Anchored at the right end, where a slider with Value 1 has its handle, so the sun starts
        // with all the time left.
        var sun = Picture("Sun", "SunClock", slider.Transform, new(1, 0.5f), default, 112);
        sun.TakesPointers = false;
        slider.Handle = sun.Box;
        slider.Value = 1;
        hud.timePosition = slider;
        hud.timeImage = sun.Transform;
        hud.timeRedImage = Asset<Sprite>("pictures/TimeBarRed");
        hud.timeGreenImage = Asset<Sprite>("pictures/TimeBar");

        hud.ballroad = Bar("BallRoad", screen, new(0.5f), new(0, 120), new(1), Asset<Sprite>("pictures/White")).Transform;
        hud.ballroad.Object.Active = false;
        hud.GoldenlightEffect = Star("Golden", screen, 150);
        hud.ballEffect = Star("Ball", screen, 130);
        // Halo and Column hang on the sun and travel with it, while Golden and Ball belong to the
        // screen and stay where they are until moved.
        hud.HaloEffect = Star("Halo", sun.Transform, 170);
        hud.columnEffect = Star("Column", sun.Transform, 90);

        SceneObject Star(string name, Transform parent, float size)
        {
            var star = Picture(name, "SmallStar", parent, new(0.5f), default, size);
            star.TakesPointers = false;
            star.Object.Active = false;
            return star.Object;
        }
    }

    /// <summary>A place for each fish of the order; more fish may come than were asked for.</summary>
    void BuildOrder(FishingUI hud, Transform screen)
    {
        // The game moves the bar along this.
        var rail = new SceneObject("OrderRail", screen);
        ((RectTransform)rail.Transform).Place(new(0, 1), new(912, -92), new(10));
        var bar = new SceneObject("Order", rail.Transform).Add<Image>();
        hud.targetBar = bar;
        bar.Sprite = Asset<Sprite>("pictures/White");
        bar.TakesPointers = false;
        // The bar itself is invisible: it is the frame that carries the slots, so moving it along
        // the rail moves them all.
        bar.Color = Color.Clear;
        bar.Box.Place(new(0.5f), default, new(1180, 200));
        for (int i = 0; i < 10; i++)
        {
            // Slots are 88 apart but 94 wide, so neighbours overlap by 6. Their centres run from
            // -5.2 * 88 = -457.6 to 3.8 * 88 = 334.4, a little left of the bar's middle.
            var slot = Picture($"Slot{i}", "Slot", bar.Transform, new(0.5f), new((i - 5.2f) * 88, 0), 94);
            slot.TakesPointers = false;
            var fish = Picture("Fish", "CaughtFish", slot.Transform, new(0.5f), default, 76);
            fish.TakesPointers = false;
            fish.Object.Active = false;
            // Added from left to right, so the order in the list is the order of the slots.
            hud.fillImage.Add(fish.Object);
        }
    }

    void BuildWheel(Transform screen)
    {
        var reel = new SceneObject("Reel", screen);
        RectTransform.Ensure(reel);
        ((RectTransform)reel.Transform).Place(new(1, 0), default, new(10));
        // The component sits on Reel, which stays active, and only Wheel below it is hidden. Were
        // it on Wheel, hiding the wheel would switch off the component too.
        var wheel = reel.Add(new FishingTurntable { turntable = new("Wheel", reel.Transform) });
        RectTransform.Ensure(wheel.turntable!);
        ((RectTransform)wheel.turntable!.Transform).Place(new(0.5f), wheelPlace, new(10));
        var face = Picture("Face", "Wheel", wheel.turntable!.Transform, new(0.5f), default, 340);
        wheel.rotateTram = face.Box;
        // The held wheel fades, and still looks solid.
        var core = Picture("Core", "Wheel", face.Transform, new(0.5f), default, 340);
        core.TakesPointers = false;
        core.Color = Color.White.WithAlpha(0.6f);
        // Small hands rub anywhere around it.
        var rim = new SceneObject("Rim", wheel.turntable.Transform).Add(new Image { Color = Color.Clear, IsRound = true });
        // A reach of 500 around the centre against 170 for the face. Unlike core and guide, the
        // rim does not turn pointers off, for catching them is its whole use.
        rim.Box.Place(new(0.5f), default, new(1000));
        var guide = Picture("Guide", "TurnArrow", wheel.turntable.Transform, new(0.5f), default, 405);
        guide.TakesPointers = false;
        guide.Object.Add(new TweenAnimation
        {
            PlaysAtStart = true,
            Steps = [new() { Kind = TweenKind.Turn, End = new(0, 0, -170), Seconds = 1.1f, Times = -1, Ease = Ease.InOutQuad }],
        });
        wheel.GuideRotate = guide.Object;
        wheel.turntable.Active = false;
        // Hidden on its own as well, so that showing the wheel does not bring the guide with it.
        guide.Object.Active = false;
    }
}
