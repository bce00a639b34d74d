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
        land.Find("House/Root/Door")!.Object.Add<WayToStreet>().Main = main;
        var star = Put("Star", land, new(2.35f, 1.85f, 2.6f), 0.8f, 180);
        star.Add<SphereCollider>().Radius = 0.75f;
        (star.Add<WayToStreet>().Main, star.Get<WayToStreet>()!.IsSign) = (main, true);
        main._clud1 = Float("Cloud", land, -6.9f, 3.9f, 14, 1.25f);
        main._clud2 = Float("CloudSmall", land, 7, 4.3f, 13, 1.5f);
        Float("Cloud", land, 14, 5, 18, 1.3f);
        Float("CloudSmall", land, -15, 5.2f, 17, 1.6f);

        var screen = Screen();
        var behind = Screen("Behind"); // or the finch would jump behind the title
        (behind.Object.Get<Canvas>()!.Place, behind.Object.Get<Canvas>()!.Camera, behind.Object.Get<Canvas>()!.Distance) = (CanvasPlace.Camera, camera, 14);
        main._title = Picture("Title", behind, new(0.5f, 0.755f), new(0, 700), 230).Box;
        main._title.Object.Get<Image>()!.TakesPointers = false;

        var choices = new SceneObject("Choices", screen);
        choices.Add<FitWidth>().Width = 1420;
        var row = (RectTransform)choices.Transform;
        row.Pivot = new(0.5f, 0);
        row.Place(new(0.5f, 0), default, new(1420, 440));
        AddChoice(row, "PlayFish", -440, 350, 0.3f, main, nameof(MainScene.ClickFishEatFish));
        main._btn = AddChoice(row, "PlayRunner", 0, 340, 0, main, nameof(MainScene.ClickGalewisp));
        AddChoice(row, "PlayFishing", 440, 350, 0.55f, main, nameof(MainScene.ClickFshing));

        main.Stage = BuildStage(land, finch, choices.Add<CanvasGroup>());
        var music = Root("Music").Add<AudioSource>();
        (music.Clip, music.Loop, music.PlayOnStart) = (Sound("music/home"), true, true);
    }

    HomeFinch BuildFinch(Transform land)
    {
        var thing = HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180);
        var finch = thing.Add<HomeFinch>();
        finch.Hearts = Burst("Hearts", thing.Transform, "SmallHeart", new(0, 1.9f, 0), 0.3f);
        finch.Giggles = [Sound("effects/boing"), Sound("effects/sparkle"), Sound("effects/pop")];
        var body = thing.Add<CapsuleCollider>();
        (body.Center, body.Radius, body.Height) = (new(0, 0.75f, 0), 0.75f, 2.3f);
        return finch;
    }

    /// <summary>A cloud that drifts; it floats up and down below what drifts.</summary>
    SceneObject Float(string model, Transform land, float x, float y, float z, float scale)
    {
        var way = new SceneObject("Drift", land);
        way.Transform.LocalPosition = new(x, y, z);
        way.Add<Drift>().Speed = 0.1f + 0.02f * z / 3;
        return Put(model, way.Transform, default, scale, 180);
    }

    Transform AddChoice(RectTransform row, string picture, float x, float size, float arrivesAfter, MainScene main, string method)
    {
        var thing = new SceneObject(picture, row);
        ((RectTransform)thing.Transform).Place(new(0.5f, 0), new(x, 212), new(size));
        var clay = Picture(picture, thing.Transform, new(0.5f), default, size);
        clay.IsRound = true;
        var button = thing.Add<PlayButton>();
        (button.Clay, button.Face, button.PressedTint) = (clay.Box, clay, Color.White);
        (button.Spark, button.Pop, button.ArrivesAfter) = (Content.Get<Sprite>("pictures/SmallStar"), Sound("effects/pop"), arrivesAfter);
        button.Clicked.Calls.Add(new() { Target = main, Method = method });
        if (arrivesAfter == 0) thing.Transform.LocalScale = default;
        return thing.Transform;
    }

    HomeStage BuildStage(Transform land, HomeFinch finch, CanvasGroup choices)
    {
        var stage = new SceneObject("Stage", land).Add<HomeStage>();
        (stage.Finch, stage.Choices, stage.Cheer) = (finch, choices, Sound("effects/cheer"));
        stage.Confetti = Confetti(stage.Transform);
        var drops = Burst("Drops", stage.Transform, "SmallBubble", default, 0.2f);
        (drops.Pull, drops.Speed, drops.Life) = (new(0, -7, 0), new(2, 4), new(0.5f, 0.8f));

        var drive = stage.Object.Add<DriveShow>();
        (drive.Car, drive.Stop) = (Actor("Roadster", stage.Transform, 1, 90), HomeLand.Ground(-2.2f, 1.5f).Place);
        HomeWorld.AddShadow(this, drive.Car.Transform, stage.Transform, 4.6f, 2.4f);
        (drive.Engine, drive.Horn, drive.Hop) = (Sound("effects/whoosh"), Sound("effects/horn"), Sound("effects/boing"));

        var leap = stage.Object.Add<LeapShow>();
        leap.Fish = [.. ((string[])["Clown", "Tang", "Goldfish", "Puffer", "Unicorn"]).Select(fish => Actor(fish, stage.Transform, 0.72f))];
        (leap.Pond, leap.Drops, leap.Out, leap.In) = (HomeLand.Pond, drops, Sound("effects/splash"), Sound("effects/plop"));

        var fishing = stage.Object.Add<CatchShow>();
        (fishing.Rod, fishing.Fish) = (Put("Rod", stage.Transform, default).Transform, leap.Fish[1]);
        fishing.Rod.Object.Active = false;
        (fishing.Pond, fishing.Shore, fishing.Drops) = (HomeLand.Pond, HomeLand.Ground(-0.9f, -1.3f).Place, drops);
        (fishing.Hop, fishing.Reel, fishing.Splash, fishing.Pop) = (Sound("effects/boing"), Sound("effects/reel"), Sound("effects/splash"), Sound("effects/pop"));

        stage.Shows = [drive, leap, fishing];

        var life = stage.Object.Add<HomeLife>();
        (life.Stage, life.Pond) = (stage, leap);
        life.Neighbours = [Hide("Rabbit", land, -2.75f, 4.1f, 0.2f, "effects/boing"), Hide("Hedgehog", land, 1.85f, 4.1f, 0.2f, "effects/sparkle")];
        return stage;
    }

    /// <summary>Below the ground, until it comes up to have a look: high enough to see over what stands before it.</summary>
    Neighbour Hide(string model, Transform land, float x, float z, float above, string giggle)
    {
        const float size = 0.82f, depth = 2.2f;
        var neighbour = Put(model, land, HomeLand.Ground(x, z).Place - new Vector3(0, depth, 0), size, 180).Add<Neighbour>();
        (neighbour.Height, neighbour.Giggle, neighbour.Object.Active) = (depth + above, Sound(giggle), false);
        var body = neighbour.Add<CapsuleCollider>();
        (body.Center, body.Radius, body.Height) = (new(0, 1.1f, 0), 0.7f, 2.2f);
        return neighbour;
    }

    /// <summary>Waits behind the scenes until a show calls it.</summary>
    Animator Actor(string model, Transform stage, float scale, float turn = 0)
    {
        var actor = Put(model, stage, default, scale, turn);
        actor.Active = false;
        return actor.Get<Animator>()!;
    }

    AudioClip Sound(string path) => Content.Get<AudioClip>("sound/" + path);

    /// <summary>Small pictures that fly up when somebody asks for them.</summary>
    ParticleSystem Burst(string name, Transform parent, string picture, Vector3 place, float size)
    {
        var burst = new SceneObject(name, parent).Add<ParticleSystem>();
        burst.Transform.LocalPosition = place;
        burst.Sprite = Content.Get<Sprite>("pictures/" + picture);
        (burst.Rate, burst.PlayOnStart, burst.SortingOrder) = (0, false, 5);
        (burst.Shape, burst.ConeAngle, burst.ShapeSize) = (ParticleShape.Cone, 35, new(0.35f));
        (burst.Life, burst.Speed, burst.Size, burst.Angle) = (new(0.8f, 1.2f), new(1.2f, 2.2f), new(size * 0.7f, size * 1.3f), new(-25, 25));
        burst.SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0);
        return burst;
    }

    ParticleSystem Confetti(Transform parent)
    {
        var confetti = new SceneObject("Confetti", parent).Add<ParticleSystem>();
        confetti.Transform.LocalPosition = new(0, 5.2f, -1);
        (confetti.Rate, confetti.PlayOnStart, confetti.Loop, confetti.Duration) = (0, false, false, 1);
        confetti.Bursts = [new(0, 50), new(0.3f, 40), new(0.6f, 40)];
        (confetti.Shape, confetti.ShapeSize) = (ParticleShape.Ball, new(5, 0.6f, 1));
        (confetti.Life, confetti.Speed, confetti.Size) = (new(2.2f, 3), new(0.3f, 1.4f), new(0.09f, 0.17f));
        (confetti.Angle, confetti.Spin, confetti.Pull, confetti.SortingOrder) = (new(0, 360), new(-300, 300), new(0, -1.7f, 0), 5);
        confetti.StartColor = new(Color.Hex(Paint.Red), Color.Hex(Paint.Yellow), Color.Hex(Paint.Green), Color.Hex(Paint.Blue), Color.Hex(Paint.Pink));
        return confetti;
    }
}
