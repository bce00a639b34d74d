/*
 * Builds the finch with its rod, line and baits, and the effects of the pond, and hands them to
 * the game's components through their fields. BuildFinch hangs the rod from the finch's body and
 * the line from the rod's tip, so that motion passes down the chain, and it calls BuildWish for
 * the thought bubble. BuildEffects prepares splashes, the landing line, the confetti and the
 * whirlpools, much of it switched off until the game wants it. It reads the place inside the tub,
 * so BuildLand must have run before it.
 */
using Gofishing;

namespace Studio.Fishing;

// The finch with its rod, the line, and the bait.
sealed partial class PondScene
{
    /// <summary>What the finch thinks of before the first cast, turned to a camera.</summary>
    void BuildWish(Vector3 camera)
    {
        var place = finchPlace + new Vector3(-0.92f, 1.9f, 0);
        // The target is the camera mirrored through the bubble's place: for a place at x 1 and a
        // camera at x 4 it is -2. The bubble so looks straight away from the camera.
        var wish = View("Wish", place, 2 * place - camera).Object;
        Put("OrderBubble", wish.Transform, default, 0.56f).GetInChildren<MeshRenderer>()!.SharedMaterial = Asset<Material>("materials/BacklitClay");
        Child("Fish", wish.Transform, new(0, 0.015f, -0.09f), size: 0.15f)
            .Add(new SpriteRenderer { Sprite = Asset<Sprite>("pictures/ReadyFish"), SortingOrder = 2 });
        // Half a second up to 1.12 and half a second back, over and over, so one pulse takes a
        // second.
        wish.Add(new TweenAnimation
        {
            PlaysAtStart = true,
            Steps = [new() { Kind = TweenKind.Scale, End = new(1.12f), Seconds = 0.5f, Times = -1, IsYoyo = true, Ease = Ease.InOutSine }],
        });
        // Hidden at first; the tips hold it as readyImage and can show it.
        wish.Active = false;
        tips.readyImage = wish;
    }

    void BuildFinch()
    {
        var camera = Camera("Camera", new(-0.54f, 1.3f, 10.9f), new(-0.54f, 0.78f, 8.33f), 45);
        camera.Object.Add<FitView>();
        // The game and the tips share this one camera, so a move by either is seen by both.
        pond._mainCamera = camera.Object;
        tips._tipcamera = camera;
        View("推远", eye, eye + new Vector3(0, -0.384f, -1));
        pond.pushCameraPos = Mark("CloseUp", new(-0.5f, 2.4f, 10.8f));

        var finch = Root("fenfen");
        finch.Transform.LocalPosition = finchPlace;
        finch.Transform.LocalEuler = new(0, 290, 0);
        pond.fenfen = finch.Transform;
        var bird = Animated("Finch", finch.Transform, Content.Angler(), default, 0.45f);

        AddTickle(finch, bird, new(0, 0.45f, 0), 0.26f, 0.9f);

        BuildWish(eye);

        // The rod shakes with what pulls at it, and swings with the finch.
        var gear = Child("Gear", bird.Transform.Find("Root/Body")!, new(0, 0.36f, 0.62f));
        // Motions add up along this chain: the finch's body carries the gear, the gear's Animator
        // can move the shaker, and the rod below has an Animator of its own. With one object
        // fewer, two of them would drive the same transform.
        var shaker = Child("Shaker", Child("Root", gear.Transform).Transform).Transform;
        pond.fisherAni = gear.Add<Animator>();
        pond.fisherAni.Controller = Content.Get<RuntimeAnimatorController>("motions/Gear");
        var rod = Animated("FishingRod", shaker, Content.Rod());
        var tip = rod.Transform.Find("Root/Tip")!;

        // One control gets both Animators, the finch's and the rod's, so that it can play their
        // motions together.
        var motions = Root("Motions").Add(new FishAnimationControl
        {
            fenfenAnimator = bird.Get<Animator>(), yuganAnimator = rod.Get<Animator>(),
        });
        motions.successEffect = Sparks("Joy", finch.Transform, "SmallStar", new(0, 1, 0), 0.2f, 2.4f, new(0, -2.4f, 0), burst: 18);
        motions.successEffect.PlayOnStart = false;

        // The line's end hangs from the tip; a child that brings bait may miss it by a hand.
        var start = Child("鱼线起点", tip, new(0, 0.42f, 1.02f)).Transform;
        start.Object.Add(new SphereCollider { Radius = 0.85f, IsTrigger = true });
        Mark("抛线位置", new(-0.1f, 1.3f, 7.3f));
        // The hook is a child of the line's start, and so goes along with the rod's tip. The line
        // component sits on the hook itself, together with the model and the point for the bait.
        var hook = Child("Hook", start);
        Put("Hook", hook.Transform, new(0, -0.02f, 0), 0.62f);
        Child("鱼饵挂钩", hook.Transform, new(0, -0.24f, 0));
        var line = hook.Add<Drawfishline>();
        line.endPos = Child("TipEnd", tip, new(0, 0.73f, 1)).Transform;
        line.Pull = Mark("Pull", default);
        line.speed = 9;
        // Two separate renderers, one for the line in flight and one for the line coming back.
        line.fishRender = Line("FlyingLine");
        line.backLinereder = Line("Line");
        line.clickEffect = Effect("Splash", "Drop", 0.15f, 2.4f, 14);

        // The bait gets the finch's head from inside the animated model, so the path has to match
        // the names in Content.Angler.
        var bait = Root("Bait").Add(new FishBait { fenfenhead = bird.Transform.Find("Root/Body/Head")!.Object });
        View("鱼饵出现的点", new(-3.4f, 1.13f, 8.65f), new(-3.4f, 1.13f, 9.65f)).LocalScale = new(0.74f);
        bait.baitTippos = Mark("BaitTip", new(-0.42f, 1.08f, 8.7f), new(0, 180, 0), 0.12f);
        // One index ties together Kitchen.Baits, the ball and the glow at the rod, so the three
        // must keep the same order, and Kitchen.Baits needs at least four entries.
        for (int i = 0; i < 4; i++)
        {
            var ball = Root("BaitBall");
            Put("Bait" + Kitchen.Baits[i].Name, ball.Transform, default, 0.34f);
            ball.Add(new SphereCollider { Radius = 0.36f, IsTrigger = true });
            ball.Active = false;
            bait._baitList[i] = ball;
            // The glow hangs from the line's start while the ball stands on its own, so it stays
            // with the rod wherever the ball is. Its colour comes from the same bait's speck.
            var glow = Sparks("Glow" + i, start, "SmallStar", default, 0.2f, 0.5f, default, rate: 10);
            glow.StartColor = new(Color.Hex(Kitchen.Baits[i].Speck));
            glow.Object.Active = false;
            bait.baitFishrod[i] = glow.Object;
        }
    }

    LineRenderer Line(string name)
    {
        var line = Root(name).Add(new LineRenderer { StartWidth = 0.018f, EndWidth = 0.018f, Color = new(Color.Hex(0xfffdf2)) });
        return line;
    }

    /// <summary>
    /// Wraps the sparks in an object of their own, which is switched off, so the game can move it
    /// and switch it on as one. Size and speed are scaled down: 0.2 and 3 become 0.148 and 2.4.
    /// </summary>
    SceneObject Effect(string name, string picture, float size, float speed, int burst)
    {
        var effect = Root(name);
        Sparks("Sparks", effect.Transform, picture, new(0, 0.05f, 0), 0.74f * size, 0.8f * speed, new(0, -4.4f, 0), burst);
        effect.Active = false;
        return effect;
    }

    void BuildEffects()
    {
        pond.KegWatereffect = Effect("KegSplash", "Drop", 0.2f, 3, 20);
        // Read once while building: the splash does not follow the tub if that is moved later.
        pond.KegWatereffect.Transform.LocalPosition = pond.fishkegPos!.Position;
        pond.rightJumpEffect = Effect("Catch", "Drop", 0.26f, 4, 26);
        pond.Verticalstruggle = Effect("垂直挣扎", "Drop", 0.24f, 3.4f, 22);
        pond.CreateEffect = Effect("Friends", "SmallStar", 0.26f, 1.6f, 12);
        pond.endPoint = Marks("Landing", (-2.6f, landing), (2.6f, landing));
        // Marks puts the ends at height 0, level with the water; raised a little, the line does
        // not lie in its surface.
        foreach (var end in pond.endPoint) end.LocalPosition += new Vector3(0, 0.05f, 0);
        pond.endLine = Line("LandingLine");
        pond.endLine.StartWidth = 0.035f;
        pond.endLine.EndWidth = 0.035f;
        pond.endLine.Color = new(Color.Hex(0xffe2a8));
        var glow = Sparks("LandingGlow", Root("LandingGlows").Transform, "SmallStar", new(middle, 0.1f, landing), 0.15f, 0.4f, default, rate: 12);
        pond.endlineEffect = glow.Object;
        // The same 2.6 as in the landing ends above; whoever moves those should change this as
        // well.
        glow.ShapeSize = new(2.6f, 0.1f, 0.1f);
        glow.Shape = ParticleShape.Box;
        pond.endlineEffect.Active = false;
        pond.RangeEffect = Root("BaitRings");
        Put("Rings", pond.RangeEffect.Transform, new(0, 0.03f, 0)).Transform.LocalScale = new(1.1f, 0.4f, 1.1f);
        pond.RangeEffect.Active = false;

        // How each kind gets away.
        pond.FYfeedbackEffect = Effect("BreamAway", "SmallCoin", 0.25f, 3, 8);
        // Some of these fields are arrays, of which the first place is filled here, and others
        // hold a single effect.
        pond.SZYfeedbackEffect[0] = Effect("LionfishAway", "Puff", 0.6f, 2, 12);
        pond.TSYfeedbackEffect[0] = Effect("AngelAway", "SmallHeart", 0.3f, 2.4f, 9);
        pond.XCYfeedbackEffect[0] = Effect("ClownAway", "SmallBubble", 0.34f, 2.6f, 14);
        pond.BFYfeedbackEffect = Effect("BatfishAway", "Puff", 0.4f, 3, 14);
        pond.JYfeedbackEffect = Effect("SwordfishAway", "Drop", 0.3f, 5, 30);
        pond.DLYeedbackEffect = Effect("LanternAway", "SmallStar", 0.34f, 2.6f, 16);
        pond.CTfeedbackEffect = Effect("PufferAway", "SmallBubble", 0.5f, 3.4f, 12);

        var win = Sparks("游戏胜利特效", Root("Win").Transform, "Confetti", new(0.5f, 2.5f, 8.9f), 0.22f, 0.3f, new(0, -0.9f, 0), burst: 30);
        // Over 6 seconds this gives 192 pieces, on top of the burst of 30.
        win.Rate = 32;
        win.Duration = 6;
        win.Shape = ParticleShape.Box;
        win.ShapeSize = new(2, 0.2f, 0.45f);
        win.Life = new(2, 2.8f);
        win.PlayOnStart = false;
        win.StartColor = new(Color.Hex(Paint.Red), Color.Hex(Paint.Yellow), Color.Hex(Paint.Green), Color.Hex(Paint.Blue), Color.Hex(Paint.Pink));

        for (int i = 0; i < 2; i++) pond.whirlpool[i] = Whirlpool(Root("Whirlpool"), 1.1f);
        var group = Child("Whirls", Root("DecorativeWhirls").Transform);
        for (int i = 0; i < 3; i++)
        {
            // Left, middle and right at x -4, 0 and 4 from the middle, with the second one 0.4
            // nearer: z is -2, -1.6 and -2.
            pond.Decoratewhirl[i] = Whirlpool(Child($"Whirl{i}", group.Transform, new(middle - 4 + i * 4, 0, -2 + i % 2 * 0.4f)), 0.5f);
            // Whirlpool returns its object switched off. These three are switched on again and
            // their common parent is hidden below, so one switch shows them together.
            pond.Decoratewhirl[i].Active = true;
        }
        group.Transform.Parent!.Object.Active = false;
    }

    SceneObject Whirlpool(SceneObject pool, float size)
    {
        var sheets = Animated("Whirl", pool.Transform, Content.Whirl());
        var whirl = pool.Add(new FishWhirlpool
        {
            mianpian1 = sheets.Transform.Find("Root/Wide"), mianpian2 = sheets.Transform.Find("Root/Deep"),
        });
        // Both sheets start at scale zero and their full size is kept in the two values, so the
        // whirl has to be grown before it can be seen.
        whirl.mianpian1!.LocalScale = whirl.mianpian2!.LocalScale = default;
        whirl.mianpian1Value = size;
        whirl.mianpian2Value = size;
        whirl.whirlPos = Child("Middle", pool.Transform).Transform;
        whirl.shuihua1 = Spray(0);
        whirl.shuihua2 = Spray(120);
        whirl.shuihua3 = Spray(240);
        pool.Active = false;
        return pool;

        ParticleSystem Spray(float angle)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            // Places the spray on a circle of 0.8 times the size. With size 1.1, angle 0 lies at z
            // 0.88, and 120 degrees at about x 0.76, z -0.44.
            var spray = Sparks("Spray", pool.Transform, "Drop", new Vector3(sin, 0.05f, cos) * size * 0.8f, 0.11f, 1.3f, new(0, -4, 0), rate: 7);
            spray.PlayOnStart = false;
            return spray;
        }
    }
}
