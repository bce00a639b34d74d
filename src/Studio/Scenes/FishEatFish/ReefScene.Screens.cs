/*
 * Builds the interface of the fish game: a second camera, a canvas, and below it the guide, the
 * score bar and clock, the danger glow, the revive offer and the buttons. BuildScreens calls the
 * builders in turn and stores the screens they return on one UIController. Screens that come and
 * go are made in full and then switched off, so that showing one is a matter of activating it.
 * Some objects are looked up later by name, so BuildScreens has to run before BuildManager. Group,
 * Picture and Press are the bricks that the builders share.
 */
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Studio.FishEatFish;

// The screens hang on one canvas, 600 units high, before a camera of its own: models and particles stand between them.
sealed partial class ReefScene
{
    /// <summary>
    /// Returns the root, from which Build takes the UIToWorldPoint, and hands out its transform as
    /// ui. BuildManager finds Touches/Follow, Switch and Difficulty below ui by name, so a rename
    /// here must be made there too.
    /// </summary>
    SceneObject BuildScreens(out RectTransform ui)
    {
        // An orthographic size of 3 shows 6 world units from top to bottom, so 100 canvas units
        // make one world unit. Clearing nothing but depth keeps the main camera's picture behind
        // the screens.
        var eye = Root("UICamera").Add(new Camera
        {
            CullingMask = 1 << Layers.Ui, Clear = CameraClear.Depth, Depth = 10, OrthographicSize = 3,
            IsOrthographic = true,
        });
        eye.Transform.LocalPosition = new(0, 100, -50); // far from the sea
        eye.Far = 40;
        eye.HasUsualLight = true;

        var root = Root("Screens", isRect: true);
        // The canvas lies halfway to the camera's far limit of 40, which leaves depth both before
        // and behind it.
        var canvas = root.Add(new Canvas { Place = CanvasPlace.Camera, Camera = eye, Distance = 20 });
        root.Add<CanvasScaler>().ReferenceSize = new(1066.667f, 600);
        root.Add<UIToWorldPoint>();
        ui = (RectTransform)root.Transform;
        var screens = root.Add(new UIController { canvas = ui });

        var difficulty = new SceneObject("Difficulty", ui).Add(new RichTextLabel { FontSize = 18, TakesPointers = false });
        difficulty.Box.Place(new(0.5f, 0), new(0, 20), new(400, 30));
        difficulty.Object.Add<TestLevelInfo>();
        var touches = Group("Touches", ui);
        new SceneObject("Follow", touches).Active = false;

        screens.guideUI = BuildGuide(ui, out var finger);
        screens.playUI = BuildHud(ui);
        screens.dangerEffect = BuildDanger(ui);
        screens.gameoverUI = BuildResult(ui);
        screens.selectFishUI = BuildChoice(ui, out var preview);
        screens.unlockUI = preview;
        screens.reviveUI = BuildRevive(ui);
        screens.backButton = BuildBack(ui);
        BuildTesterTools(ui);
        // The guide was built first, so its finger would lie under the screens added since. Moving
        // it to the end of its siblings brings it above them; the mask below is added later still
        // and covers it.
        finger.MoveToEnd();

        // Invisible at alpha 0, yet while it is active it catches the touches meant for the
        // screens below it. At 3000 by 1200 it reaches well past the 1067 by 600 canvas, so wider
        // displays are covered too.
        var mask = Picture(ui, "Mask", null, new(0.5f), default, new(3000, 1200));
        mask.Alpha = 0;
        mask.TakesPointers = true;
        screens.uIMask = mask.Object.Add<UIMask>();
        mask.Object.Active = false;
        // With a rate of 0 the bubbles come from the bursts alone: 30 at 0, 0.2 and 0.4 seconds,
        // 90 in all. They have no speed of their own; the upward pull moves them from y = -330,
        // which is 30 units below the lower edge. Nothing plays until the holder of
        // toSelectFishEffect starts it.
        var bubbles = Content.AddEffect("Switch", ui, "Water", new()
        {
            Rate = 0, Size = new(60, 190), StartColor = new(Color.White), PlayOnStart = false, Loop = false, Duration = 0.8f,
            InWorld = false, Shape = ParticleShape.Box, ShapeSize = new(700, 30, 1), Speed = 0, Life = new(1, 1.6f),
            Pull = new(0, 900, 0), Bursts = [new(0, 30), new(0.2f, 30), new(0.4f, 30)], SortingOrder = 20,
        });
        bubbles.Transform.LocalPosition = new(0, -330, 0);
        // Comes after the last child is added, since whatever is hung below root later would not
        // be there for this call.
        FishTemplates.OnScreen(root);
        return root;
    }

    // ---- a round ----

    PlayUIController BuildHud(RectTransform ui)
    {
        var hud = Group("Hud", ui).Object.Add<PlayUIController>();
        var frame = Picture(hud.Transform, "Score", "ScoreFrame", new(0.5f, 1), new(20, -52), new(436, 50));
        frame.Kind = ImageKind.Sliced;
        var bar = frame.Object.Add<ScoreSlider>();
        var fill = Picture(bar.Transform, "Fill", "ScoreFill", new(0.5f), default, new(404, 28));
        fill.Kind = ImageKind.Filled;
        bar.sliderFishSprites = [Sprite("MarkEmpty"), Sprite("Mark")];
        bar.sliderBottleSprites = [Sprite("BottleEmpty"), Sprite("Bottle")];
        bar.sliderFishPrefeb = Content.Get<SceneObject>("screens/Mark");
        // Two sizes for easy and three for normal, as many as the finite evolution points that
        // BuildManager sets (45, 185 and 45, 150, 300). Change the two places together.
        bar.easyFishSizes = [0.8f, 1];
        bar.normalFishSizes = [0.75f, 0.9f, 1.05f];
        bar.bottle = Picture(bar.Transform, "Bottle", "BottleEmpty", new(1, 0.5f), new(6, 4), new(56, 78));
        var burst = Content.AddBurst("Burst", bar.Transform, "Spark", 18, new()
        {
            Duration = 0.3f, Size = new(16, 40), Speed = new(60, 170), Life = new(0.4f, 0.9f),
            StartColor = new(Color.Hex(0xffe14a), Color.White), InWorld = false, SortingOrder = 8,
        });
        // The object is switched off just below, so the burst waits and plays when the object is
        // activated.
        burst.PlayOnStart = true;
        bar.evolutionEffect = burst.Object;
        burst.Object.Active = false;
        hud.scoreSlider = bar;

        var clock = new SceneObject("Clock", hud.Transform).Add<ClockSlider>();
        // The bar's centre is at x = 20 and its half width is 218, so its right edge is at 238 and
        // the bottle, 6 further, at 244. The clock at 246 therefore hides it; move the two
        // together.
        RectTransformOf(clock).Place(new(0.5f, 1), new(246, -62), new(104, 104)); // over the bottle, which is full by then
        Picture(clock.Transform, "Dial", "Clock", new(0.5f), default, new(112, 112));
        // The place in the array is the digit itself, so the order 0 to 9 must stay.
        clock.numberSprites = [.. Enumerable.Range(0, 10).Select(digit => Sprite("Digit" + digit))];
        clock.numberImage = Picture(clock.Transform, "One", "Digit9", new(0.5f), default, new(44, 60));
        // Tens first, then ones. Both start switched off, while the single large digit starts on.
        clock.numberTwoImages =
        [
            Picture(clock.Transform, "Tens", "Digit1", new(0.5f), new(-15, 0), new(34, 46)),
            Picture(clock.Transform, "Ones", "Digit0", new(0.5f), new(15, 0), new(34, 46)),
        ];
        foreach (var digit in clock.numberTwoImages) digit.Object.Active = false;
        clock.Object.Active = false;
        hud.clockSlider = clock;

        hud.evolutionEffectPrefeb = Content.Get<SceneObject>("screens/GoldBurst");
        hud.evolutionTrailPrefeb = Content.Get<SceneObject>("screens/Light");
        hud.alarmUI = Content.Get<SceneObject>("screens/Alarm");
        hud.goldenUIEffect = Content.AddEffect("GoldRain", hud.Transform, "Spark", new()
        {
            Rate = 16, Size = new(10, 34), Life = new(0.4f, 0.9f), SortingOrder = 4,
            StartColor = new(Color.Hex(0xffe14a), Color.Hex(0xfff3b0)),
        });
        // The same effect as above under a shorter name. What is set here replaces the values
        // given there: Life goes from 0.4-0.9 to 1.6-2.6 and SortingOrder from 4 to 7, so edit
        // them here. Rate, Size and StartColor stay as given. The drops start at y = 320, just
        // above the upper edge at 300, and fall by the pull alone.
        var rain = hud.goldenUIEffect;
        rain.PlayOnStart = false;
        rain.InWorld = false;
        rain.Shape = ParticleShape.Box;
        rain.ShapeSize = new(640, 20, 1);
        rain.Speed = 0;
        rain.Life = new(1.6f, 2.6f);
        rain.Pull = new(0, -150, 0);
        rain.SortingOrder = 7;
        rain.Transform.LocalPosition = new(0, 320, 0);
        // Hangs on the bottle, so bar.bottle must have been made before this line.
        hud.addPointEffect = Content.AddBurst("Points", bar.bottle.Transform, "Spark", 6, new()
        {
            Duration = 0.3f, Size = new(12, 26), Speed = new(40, 110), Life = new(0.4f, 0.9f), SortingOrder = 4,
            StartColor = new(Color.Hex(0xffe14a)),
        });
        hud.addPointEffect.InWorld = false;

        hud.victory = Confetti(hud.Transform);

        // A child of ui and not of the hud, so switching the hud off does not hide it; it has its
        // own switch.
        var ghost = Picture(ui, "Ghost", "Ghost", new(0.5f), default, new(96, 105));
        hud.ghost = ghost.Object.Add<Ghost>();
        ghost.Object.Active = false;
        hud.Object.Add<IdleHand>();
        hud.Object.Active = false;
        return hud;
    }

    /// <summary>
    /// Lines the four edges with slow red glows as children of the DangerEffect. They do not play
    /// by themselves. At 5 a second and a life of 0.7 to 1 second, about 4 or 5 glows are alive at
    /// each edge, and each fades in and out, so none appears or vanishes abruptly.
    /// </summary>
    DangerEffect BuildDanger(RectTransform ui)
    {
        var danger = new SceneObject("Danger", ui).Add(new DangerEffect { canvas = ui });
        foreach (var (x, y, wide, high) in (Rect[])[new(-410, 0, 10, 300), new(410, 0, 10, 300), new(0, 310, 400, 10), new(0, -310, 400, 10)])
        {
            var glow = Content.AddEffect("Glow", danger.Transform, "Glow", new()
            {
                Rate = 5, Size = new(140, 210), StartColor = new(Color.Hex(0xff5a3a, 0.3f)), PlayOnStart = false, InWorld = false,
                Shape = ParticleShape.Box, ShapeSize = new(wide, high, 1), Speed = 0, Life = new(0.7f, 1),
                ColorOverLife = new(Color.White.WithAlpha(0), Color.White, Color.White.WithAlpha(0)), SortingOrder = -1,
            });
            glow.SizeOverLife = new(); // they stay as wide as the edge
            glow.Transform.LocalPosition = new(x, y, 0);
        }
        return danger;
    }

    ReviveUIController BuildRevive(RectTransform ui)
    {
        var offer = Group("Revive", ui).Object.Add<ReviveUIController>();
        // Dims the round and also takes the touches, so nothing behind the offer can be pressed
        // while it is open.
        var veil = Picture(offer.Transform, "Veil", null, new(0.5f), default, new(3000, 1200));
        veil.Color = Color.Hex(0x0c4a78, 0.45f);
        veil.TakesPointers = true;
        var heart = new SceneObject("Heart", offer.Transform).Add<ReviveHeart>();
        RectTransformOf(heart).Place(new(0.5f), new(0, 135), new(230, 230));
        heart.heart = Picture(heart.Transform, "Fill", "BigHeart", new(0.5f), default, new(230, 230));
        // The material that ScreenTemplates adds under the same name; its FillUp shader draws this
        // picture instead of the usual one.
        heart.heart.Material = Content.Get<Material>("Heart");
        heart.face = Picture(heart.Transform, "Face", "Fish0", new(0.5f), new(0, 10), new(132, 132));
        // Faces follow the order of School.Forms, as playerPrefebs does in BuildManager, so one
        // index means the same fish in both. Each form needs a picture named Fish plus its index.
        heart.faces = [.. School.Forms.Select((_, i) => Sprite("Fish" + i))];
        Picture(heart.Transform, "Dial", "Clock", new(0.5f), new(104, 84), new(92, 92));
        heart.number = Picture(heart.Transform, "Number", "Digit5", new(0.5f), new(104, 82), new(38, 52));
        // Holds the digits 0 to 5, so a number above 5 has no picture here.
        heart.reviveNumbers = [.. Enumerable.Range(0, 6).Select(digit => Sprite("Digit" + digit))];
        offer.reviveHeart = heart;

        var button = Press(Picture(offer.Transform, "Back", "Play", new(0.5f), new(0, -150), new(250, 250))).Object;
        button.Add<ReviveButton>().reviveButtonSprites = [Sprite("Play"), Sprite("Play")];
        button.Add(new TweenChangeSize { playAwake = true, maxScale = 1.14f, effectDuration = 0.4f });
        offer.Object.Active = false;
        return offer;
    }

    BackButton BuildBack(RectTransform ui)
    {
        // It takes the native size of a picture that is made for canvases 1080 units high.
        var picture = Picture(ui, "BackButton", "Back", new(0, 1), new(72, -72), new(160));
        // 600 / 1080 is about 0.556, so the 160 units of the picture appear as about 89 on this
        // canvas.
        picture.Transform.LocalScale = new(600 / 1080f);
        return Press(picture).Add<BackButton>();
    }

    /// <summary>
    /// Builds the lesson's veil, target bubble and pointing hand. The bubble, the finger and the
    /// finger point are children of ui, so they are not hidden with the guide; the bubble and the
    /// finger are switched off one by one.
    /// </summary>
    GuideUIController BuildGuide(RectTransform ui, out RectTransform finger)
    {
        var guide = Group("Guide", ui).Object.Add<GuideUIController>();
        var circle = new SceneObject("Circle", guide.Transform);
        guide.circleRect = RectTransformOf(circle);
        guide.circleRect.Place(new(0.5f), default, new(64, 64));
        var tint = Color.Hex(0x0a3f70, 0.5f);
        // The Veil picture is clear up to 0.78 of its half width, here about 25 of 32 units, and
        // opaque beyond, so it makes a round hole in a dark square.
        Picture(circle.Transform, "Hole", "Veil", new(0.5f), default, new(64, 64)).Color = tint;
        // Four plain sides continue the square outwards without gap or overlap. The left one is
        // centred at -332 and 600 wide, so it runs from -632 to -32, where the hole picture
        // begins; the upper one runs from 32 to 632. They are children of the circle, so they move
        // and scale with it, and touches pass through them.
        foreach (var (x, y, width, height) in (Rect[])[new(-332, 0, 600, 64), new(332, 0, 600, 64), new(0, 332, 1264, 600), new(0, -332, 1264, 600)])
            Picture(circle.Transform, "Side", null, new(0.5f), new(x, y), new(width, height)).Color = tint;
        guide.canvasRect = ui;
        guide.maxGuideHitRadius = 1.2f;
        // Each touch that counts as fleeing leads past the distance at which the child has got away.
        guide.guideEscapeDistance = 1.2f;
        guide.bigfishGuideMinDistance = 0.8f;
        guide.bigFishGuideAngle = 60;

        var bubble = Picture(ui, "Bubble", "Target", new(0.5f), default, new(96, 96));
        bubble.Object.Add(new TweenChangeSize { playAwake = true, maxScale = 1.3f, effectDuration = 0.45f });
        guide.guideBubble = bubble.Box;
        bubble.Object.Active = false;

        var hand = Picture(ui, "Finger", "Hand", new(0.5f), default, new(82, 100));
        // Puts the pivot 5 units below the top of the 100 unit high picture, so that a position
        // given to the finger is where its upper end points.
        hand.Box.Pivot = new(0.5f, 0.95f);
        guide.finger = finger = hand.Box;
        hand.Object.Active = false;
        guide.selectFishFingerPoint = Group("FingerPoint", ui);
        // Group has stretched the box over the whole canvas; this shrinks it to a point without
        // size in the middle.
        guide.selectFishFingerPoint.Place(new(0.5f), default, default);
        guide.Object.Active = false;
        return guide;
    }

    // ---- small things ----

    static RectTransform Group(string name, Transform parent)
    {
        // The parent must belong to the screens, because the cast in RectTransformOf throws for an
        // object with a plain transform. Filling the parent lets children anchor to the edges of
        // the screen.
        var group = new SceneObject(name, parent);
        var box = RectTransformOf(group);
        box.Fill();
        return box;
    }

    static RectTransform RectTransformOf(Component thing) => (RectTransform)thing.Transform;
    static RectTransform RectTransformOf(SceneObject thing) => (RectTransform)thing.Transform;

    Sprite Sprite(string name) => Content.Get<Sprite>("pictures/" + name);

    /// <summary>A picture that lets fingers through.</summary>
    Image Picture(Transform parent, string name, string? sprite, Vector2 anchor, Vector2 position, Vector2 size)
    {
        var image = new SceneObject(name, parent).Add<Image>();
        // Without a sprite the image stays a flat rectangle in its colour, as the veils and the
        // mask need.
        if (sprite != null) image.Sprite = Sprite(sprite);
        image.TakesPointers = false;
        image.Box.Place(anchor, position, size);
        return image;
    }

    /// <summary>Makes a picture something to press.</summary>
    static Button Press(Image image)
    {
        // Picture has switched touches off, and without them the button would never be hit.
        image.TakesPointers = true;
        return image.Object.Add<Button>();
    }
}
