namespace Studio;

/// <summary>The small world where every visit begins.</summary>
sealed class HomeScene : SceneDesign
{
    public override string Name => "凌风车手_欢迎界面";

    protected override void Build()
    {
        var camera = Look(new(0, 2.7f, -12), new(0, 0.75f, 0));
        camera.Add<FitView>();
        var land = Root("Land").Transform;
        HomeWorld.Build(this, land);
        var finch = BuildFinch(land);

        var main = Root("Main").Add<MainScene>();
        foreach (string part in (string[])["House", "House/Root/Door"]) land.Find(part)!.Object.Add<WayToStreet>().Main = main;
        var star = Put("Star", land, new(2.62f, 1.62f, 2.5f), 0.8f, 180);
        star.Add<SphereCollider>().Radius = 0.75f;
        star.Add<WayToStreet>().Main = main;
        var sign = star.Get<WayToStreet>()!;
        sign.IsSign = true;
        sign.Sparks = Burst("Sparks", star.Transform, "SmallStar", default, 0.35f);
        sign.Call = Sound("effects/magic");
        sign.Door = land.Find("House/Root/Door")!.Object.Get<HomeToy>();
        sign.Friend = Hide("Hippo", land, 6.3f, 3.3f, 0, "effects/gulp");
        sign.Friend.Add<WayToStreet>().Main = main;
        main._clud1 = Float("Cloud", land, -6.9f, 3.9f, 14, 1.25f);
        main._clud2 = Float("CloudSmall", land, 7, 4.3f, 13, 1.5f);
        Float("Cloud", land, 14, 5, 18, 1.3f);
        Float("CloudSmall", land, -15, 5.2f, 17, 1.6f);

        var screen = Screen();
        var behind = Screen("Behind"); // or the finch would jump behind the title
        behind.Object.Get<Canvas>()!.Place = CanvasPlace.Camera;
        behind.Object.Get<Canvas>()!.Camera = camera;
        behind.Object.Get<Canvas>()!.Distance = 14;
        main._title = Picture("Title", behind, new(0.5f, 0.755f), new(0, 700), 230).Box;
        main._title.Object.Add(new HomeToy { Turn = new(0, 0, -5), Swell = 0.12f, Sound = Sound("effects/boing") });

        var choices = new SceneObject("Choices", screen);
        choices.Add<FitWidth>().Width = 1420;
        var row = (RectTransform)choices.Transform;
        row.Pivot = new(0.5f, 0);
        row.Place(new(0.5f, 0), default, new(1420, 440));
        AddChoice(row, "PlayFish", -440, 350, 0.3f, main, nameof(MainScene.ClickFishEatFish));
        main._btn = AddChoice(row, "PlayRunner", 0, 340, 0, main, nameof(MainScene.ClickGalewisp));
        AddChoice(row, "PlayFishing", 440, 350, 0.55f, main, nameof(MainScene.ClickFshing));

        main.Stage = BuildStage(land, finch, choices.Add<CanvasGroup>());
        var pond = land.Find("Pond")!.Object;
        pond.AddBox();
        pond.Add(new HomePond { Stage = main.Stage, Fish = main.Stage.Get<LeapShow>() });
        var flags = Put("LooseFlags", land, new(-0.4f, 2.55f, 3.2f), 1.17f, 180); // from the tree to the house
        flags.Add<HolidayDress>();
        flags.AddBox();
        flags.Add(new HomeFlags { Sound = Effect("sparkle") });
        main.Stage.Get<HomeLife>()!.Sign = sign;
        Root("Music").Add(new AudioSource { Clip = Sound("music/home"), Loop = true, PlayOnStart = true });
    }

    HomeFinch BuildFinch(Transform land)
    {
        var thing = HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180);
        var finch = thing.Add<HomeFinch>();
        finch.Hearts = Burst("Hearts", thing.Transform, "SmallHeart", new(0, 1.9f, 0), 0.3f);
        finch.Giggles = [Effect("boing"), Effect("sparkle"), Effect("pop")];
        thing.Add(new CapsuleCollider { Center = new(0, 0.75f, 0), Radius = 0.75f, Height = 2.3f });
        return finch;
    }

    /// <summary>A cloud that drifts; it floats up and down below what drifts.</summary>
    SceneObject Float(string model, Transform land, float x, float y, float z, float scale)
    {
        var way = new SceneObject("Drift", land);
        way.Transform.LocalPosition = new(x, y, z);
        way.Add<Drift>().Speed = 0.1f + 0.02f * z / 3;
        var cloud = Put(model, way.Transform, default, scale, 180);
        cloud.AddBox();
        cloud.Add(new HomeToy { Swell = 0.16f, Sound = Effect("pop") });
        return cloud;
    }

    Transform AddChoice(RectTransform row, string picture, float x, float size, float arrivesAfter, MainScene main, string method)
    {
        var thing = new SceneObject(picture, row);
        ((RectTransform)thing.Transform).Place(new(0.5f, 0), new(x, 212), new(size));
        var clay = Picture(picture, thing.Transform, new(0.5f), default, size);
        clay.IsRound = true;
        var button = thing.Add(new PlayButton
        {
            Clay = clay.Box, Face = clay, PressedTint = Color.White, Spark = Content.Get<Sprite>("pictures/SmallStar"),
            Pop = Effect("pop"), ArrivesAfter = arrivesAfter,
        });
        button.Clicked.Calls.Add(new() { Target = main, Method = method });
        if (arrivesAfter == 0) thing.Transform.LocalScale = default;
        return thing.Transform;
    }

    HomeStage BuildStage(Transform land, HomeFinch finch, CanvasGroup choices)
    {
        var stage = new SceneObject("Stage", land).Add(new HomeStage
        {
            Finch = finch, Choices = choices, Cheer = Effect("cheer"),
        });
        stage.Confetti = Confetti(stage.Transform);
        var drops = Burst("Drops", stage.Transform, "SmallBubble", default, 0.2f);
        drops.Pull = new(0, -7, 0);
        drops.Speed = new(2, 4);
        drops.Life = new(0.5f, 0.8f);

        var drive = stage.Object.Add(new DriveShow
        {
            Car = Actor("Roadster", stage.Transform, 1, 90), Stop = HomeLand.Ground(-2.2f, 1.5f).Place,
        });
        HomeWorld.AddShadow(this, drive.Car!.Transform, stage.Transform, 4.6f, 2.4f);
        drive.Engine = Effect("whoosh");
        drive.Horn = Effect("horn");
        drive.Hop = Effect("boing");

        var leap = stage.Object.Add(new LeapShow
        {
            Fish = [.. ((string[])["Clown", "Tang", "Goldfish", "Puffer", "Unicorn"]).Select(fish => Actor(fish, stage.Transform, 0.72f))],
            Pond = HomeLand.Pond, Drops = drops, Out = Effect("splash"), In = Effect("plop"),
        });

        var fishing = stage.Object.Add<CatchShow>();
        fishing.Rod = Put("Rod", stage.Transform, default).Transform;
        fishing.Fish = leap.Fish[1];
        fishing.Rod.Object.Active = false;
        fishing.Pond = HomeLand.Pond;
        fishing.Shore = HomeLand.Ground(-0.9f, -1.3f).Place;
        fishing.Drops = drops;
        fishing.Hop = Effect("boing");
        fishing.Reel = Effect("reel");
        fishing.Splash = Effect("splash");
        fishing.Pop = Effect("pop");

        stage.Shows = [drive, leap, fishing];

        stage.Object.Add(new HomeLife
        {
            Stage = stage, Pond = leap, Talk = stage.Object.Add(new HomeTalk { Stage = stage }),
            Neighbours = [Hide("Rabbit", land, -2.75f, 4.1f, 0.2f, "effects/boing"), Hide("Hedgehog", land, 1.85f, 4.1f, 0.2f, "effects/sparkle")],
        });
        return stage;
    }

    /// <summary>Below the ground, until it comes up to have a look: high enough to see over what stands before it.</summary>
    Neighbour Hide(string model, Transform land, float x, float z, float above, string giggle)
    {
        const float size = 0.82f, depth = 2.2f;
        var neighbour = Put(model, land, HomeLand.Ground(x, z).Place - new Vector3(0, depth, 0), size, 180).Add(new Neighbour
        {
            Height = depth + above, Giggle = Sound(giggle),
        });
        neighbour.Object.Active = false;
        neighbour.Add(new CapsuleCollider { Center = new(0, 1.1f, 0), Radius = 0.7f, Height = 2.2f });
        return neighbour;
    }

    /// <summary>Waits behind the scenes until a show calls it.</summary>
    Animator Actor(string model, Transform stage, float scale, float turn = 0)
    {
        var actor = Put(model, stage, default, scale, turn);
        actor.Active = false;
        return actor.Get<Animator>()!;
    }

    /// <summary>Small pictures that fly up, as many as the game asks for.</summary>
    ParticleSystem Burst(string name, Transform parent, string picture, Vector3 place, float size) => Content.AddEffect(name, parent, picture, new()
    {
        Rate = 0, PlayOnStart = false, Shape = ParticleShape.Cone, ConeAngle = 35, ShapeSize = new(0.35f),
        Life = new(0.8f, 1.2f), Speed = new(1.2f, 2.2f), Size = new(size * 0.7f, size * 1.3f), Angle = new(-25, 25),
    }, place);

    ParticleSystem Confetti(Transform parent)
    {
        var confetti = new SceneObject("Confetti", parent).Add(new ParticleSystem
        {
            Rate = 0, PlayOnStart = false, Loop = false, Duration = 1, Bursts = [new(0, 50), new(0.3f, 40), new(0.6f, 40)],
            Shape = ParticleShape.Ball, ShapeSize = new(5, 0.6f, 1), Life = new(2.2f, 3), Speed = new(0.3f, 1.4f),
            Size = new(0.09f, 0.17f), Angle = new(0, 360), Spin = new(-300, 300), Pull = new(0, -1.7f, 0), SortingOrder = 5,
            StartColor = Paint.Any(Paint.Red, Paint.Yellow, Paint.Green, Paint.Blue, Paint.Pink),
        });
        confetti.Transform.LocalPosition = new(0, 5.2f, -1);
        return confetti;
    }
}
