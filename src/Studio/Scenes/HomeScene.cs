/*
 * Builds the home scene: the shared land, an evening version of its light and sky, a finch, the
 * title, four choices and a stage with three little shows. The land comes first, because later
 * steps look up its house, door, pond, sky and sun by name. One MainScene component is the hub:
 * the buttons call its methods, and the house, the star and a hidden friend lead to it as well.
 * The stage is built last of the large pieces, since it needs the finch and the group of choices.
 * What two pieces both need is handed over once both exist.
 */
namespace Studio;

/// <summary>The small world where every visit begins.</summary>
sealed class HomeScene : SceneDesign
{
    public override string Name => "凌风车手_欢迎界面";

    protected override void Build()
    {
        var camera = Look(new(0, 2.7f, -12), new(0, 0.75f, 0));
        camera.Clear = CameraClear.Sky; // seen in the evening
        camera.Add<FitView>();
        var land = Root("Land").Transform;
        // Must run before every land.Find below: the paths are followed by a null-forgiving mark,
        // so a missing or renamed object fails there with a null reference.
        HomeWorld.Build(this, land);
        AddEvening(land);
        var finch = BuildFinch(land);

        var main = Root("Main").Add<MainScene>();
        // The door is a child of the house with a collider of its own, so both need the component.
        foreach (string part in (string[])["House", "House/Root/Door"]) land.Find(part)!.Object.Add<WayToStreet>().Main = main;
        var star = Put("Star", land, new(2.62f, 1.62f, 2.5f), 0.8f, 180);
        star.Add<SphereCollider>().Radius = 0.75f;
        star.Add<WayToStreet>().Main = main;
        // Only the star is marked as the sign. The house, the door and the friend get the same
        // component with nothing but Main set.
        var sign = star.Get<WayToStreet>()!;
        sign.IsSign = true;
        sign.Sparks = Burst("Sparks", star.Transform, "SmallStar", default, 0.35f);
        sign.Call = Sound("effects/magic");
        // This toy was put on the door's hinge when the land was built; here it is only looked up,
        // so that the sign can use the same one.
        sign.Door = land.Find("House/Root/Door")!.Object.Get<HomeToy>();
        // With 0 above the ground it rises just its own depth of 2.2 and ends standing on the
        // lawn. It starts switched off.
        sign.Friend = HomeWorld.Hide(this, "Hippo", land, 6.3f, 3.3f, 0, "gulp");
        sign.Friend.Add<WayToStreet>().Main = main;
        // Keeps the order of HomeWorld.Clouds. The first two are handed to main, while the others
        // just drift, so reordering that list changes which clouds main gets.
        SceneObject[] clouds = [.. HomeWorld.Clouds.Select(cloud => Float(cloud, land))];
        main._clud1 = clouds[0];
        main._clud2 = clouds[1];

        var screen = Screen();
        var behind = Screen("Behind"); // or the finch would jump behind the title
        behind.Object.Get<Canvas>()!.Place = CanvasPlace.Camera;
        behind.Object.Get<Canvas>()!.Camera = camera;
        // The camera is at z -12 and the finch at z 0, about 12 away, so a canvas at 14 lies
        // behind the finch.
        behind.Object.Get<Canvas>()!.Distance = 14;
        main._title = Picture("Title", behind, new(0.5f, 0.755f), new(0, 700), 230).Box;
        main._title.Object.Add(new HomeToy { Turn = new(0, 0, -5), Swell = 0.12f, Sound = Sound("effects/boing") });

        var choices = new SceneObject("Choices", screen);
        // Has to be set before the last choice is added, as that one is stored in its Street.
        main.Choices = choices.Add<ChoiceRow>();
        var row = (RectTransform)choices.Transform;
        row.Pivot = new(0.5f, 0);
        row.Place(new(0.5f, 0), default, new(1420, 440));
        // The row is 1420 wide and four choices of 325 take 1300. AddChoice gives them all the
        // same place in the middle, so their spread across the row isn't decided here.
        AddChoice(row, "PlayFish", 0.3f, main, nameof(MainScene.ClickFishEatFish));
        main._btn = AddChoice(row, "PlayRunner", 0, main, nameof(MainScene.ClickGalewisp));
        AddChoice(row, "PlayFishing", 0.55f, main, nameof(MainScene.ClickFshing));
        main.Choices.Street = AddChoice(row, "PlayStreet", 0.8f, main, nameof(MainScene.ClickStreet)).Object;

        // Finch and choices must exist by now. The CanvasGroup sits on the row itself, so the
        // stage gets hold of all four choices at once.
        main.Stage = BuildStage(land, finch, choices.Add<CanvasGroup>());
        var pond = land.Find("Pond")!.Object;
        // The box is measured from the meshes and throws if there are none, so the model has to be
        // in place first.
        pond.AddBox();
        // Takes the same LeapShow that the stage plays, so a touch on the pond and the stage share
        // one set of fish.
        pond.Add(new HomePond { Stage = main.Stage, Fish = main.Stage.Get<LeapShow>() });
        var flags = HomeWorld.HangFlags(this, land);
        flags.AddBox();
        flags.Add(new HomeFlags { Sound = Effect("sparkle") });
        // The sign is no parameter of BuildStage, so HomeLife gets it only here.
        main.Stage.Get<HomeLife>()!.Sign = sign;
        Root("Music").Add(new AudioSource { Clip = Sound("music/home"), Loop = true, PlayOnStart = true });
    }

    /// <summary>
    /// Needs the finished land, because it takes the day's sky and sun from it.
    /// </summary>
    void AddEvening(Transform land)
    {
        var evening = Root("Evening");
        evening.Add<SceneLook>().Look = Engine.Look.Mix(EveningGarden.Light, BedtimeScene.Light, 0.6f);
        EveningGarden.AddSky(this, evening.Transform, stars: 60);
        EveningGarden.PutMoon(evening.Transform, new(-11.5f, 5, 20)); // beside the title
        evening.Active = false;
        // The component sits on an object of its own and not on Evening, which starts switched
        // off. It gets both groups, the day's and the evening's, so anything new that belongs to
        // one time of day must join its list.
        Root("Time of day").Add(new HomeEvening { Day = [land.Find("Sky")!.Object, land.Find("Sun")!.Object], Evening = [evening] });
    }

    HomeFinch BuildFinch(Transform land)
    {
        var thing = HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180);
        var finch = thing.Add<HomeFinch>();
        finch.Hearts = Burst("Hearts", thing.Transform, "SmallHeart", new(0, 1.9f, 0), 0.3f);
        finch.Giggles = [Effect("boing"), Effect("sparkle"), Effect("pop")];
        // A height of 2.3 around 0.75 reaches up to 1.9, the height at which the hearts spring up.
        thing.Add(new CapsuleCollider { Center = new(0, 0.75f, 0), Radius = 0.75f, Height = 2.3f });
        return finch;
    }

    /// <summary>A cloud that drifts; it floats up and down below what drifts.</summary>
    SceneObject Float(HomeWorld.Cloud design, Transform land)
    {
        // Two objects are needed: the outer one is moved along by Drift and the inner one by its
        // own motion. On a single object both would write the same position.
        var way = new SceneObject("Drift", land);
        way.Transform.LocalPosition = design.Place;
        // Farther clouds go faster, so that they seem equally quick: at z 14 the speed is 0.193
        // over a distance of 26, at z 18 it is 0.22 over 30.
        way.Add<Drift>().Speed = 0.1f + 0.02f * design.Place.Z / 3;
        var cloud = Put(design.Model, way.Transform, default, design.Size, 180);
        cloud.AddBox();
        cloud.Add(new HomeToy { Swell = 0.16f, Sound = Effect("pop") });
        return cloud;
    }

    /// <summary>
    /// Makes a button of two objects, an outer one that takes the touch and the place in the row,
    /// and the clay picture within it. The method is called by its name on main, so pass it with
    /// nameof, which lets the compiler catch a renamed one.
    /// </summary>
    Transform AddChoice(RectTransform row, string picture, float arrivesAfter, MainScene main, string method)
    {
        const float size = 325;
        var thing = new SceneObject(picture, row);
        ((RectTransform)thing.Transform).Place(new(0.5f, 0), new(0, 190), new(size));
        var clay = Picture(picture, thing.Transform, new(0.5f), default, size);
        clay.IsRound = true;
        var button = thing.Add(new PlayButton
        {
            Clay = clay.Box, Face = clay, PressedTint = Color.White, Spark = Content.Get<Sprite>("pictures/SmallStar"),
            Pop = Effect("pop"), ArrivesAfter = arrivesAfter,
        });
        button.Clicked.Calls.Add(new() { Target = main, Method = method });
        // A choice without a delay starts at scale zero and can't be seen until something enlarges
        // it. Only PlayRunner passes 0, and main keeps it as _btn. The comparison is exact, so
        // even a tiny delay skips this.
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
        // One set of drops serves both the leaping fish and the fishing. Burst makes things rise
        // gently, so pull, speed and life are replaced to make them spurt and fall back quickly.
        var drops = Burst("Drops", stage.Transform, "SmallBubble", default, 0.2f);
        drops.Pull = new(0, -7, 0);
        drops.Speed = new(2, 4);
        drops.Life = new(0.5f, 0.8f);

        var drive = stage.Object.Add(new DriveShow
        {
            Car = Actor("Roadster", stage.Transform, 1, 90), Stop = HomeLand.Ground(-2.2f, 1.5f).Place,
        });
        // The shadow's parent is the stage and not the car, so it stays on the ground when the car
        // hops.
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
        // The second fish in the list above, the Tang, and the very same object. Reordering that
        // list changes what is caught.
        fishing.Fish = leap.Fish[1];
        fishing.Rod.Object.Active = false;
        fishing.Pond = HomeLand.Pond;
        fishing.Shore = HomeLand.Ground(-0.9f, -1.3f).Place;
        fishing.Drops = drops;
        fishing.Hop = Effect("boing");
        fishing.Reel = Effect("reel");
        fishing.Splash = Effect("splash");
        fishing.Pop = Effect("pop");

        // HomeLife and the pond know the leap by reference too, so leaving it out of this list
        // wouldn't stop them from using it.
        stage.Shows = [drive, leap, fishing];

        stage.Object.Add(new HomeLife
        {
            Stage = stage, Pond = leap, Talk = stage.Object.Add(new HomeTalk { Stage = stage }),
            Neighbours = HomeWorld.HideFriends(this, land),
        });
        return stage;
    }

    /// <summary>Waits behind the scenes until a show calls it.</summary>
    Animator Actor(string model, Transform stage, float scale, float turn = 0)
    {
        // The animator is fetched even though the actor is switched off. A model without one would
        // give null here and fail only when a show uses it.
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

    /// <summary>
    /// Three bursts within 0.6 seconds give 130 pieces in all. There is no steady rate and no loop,
    /// so each showing has to be started anew.
    /// </summary>
    ParticleSystem Confetti(Transform parent) => Content.AddEffect("Confetti", parent, picture: null, new()
    {
        Rate = 0, PlayOnStart = false, Loop = false, Duration = 1, Bursts = [new(0, 50), new(0.3f, 40), new(0.6f, 40)],
        Shape = ParticleShape.Ball, ShapeSize = new(5, 0.6f, 1), Life = new(2.2f, 3), Speed = new(0.3f, 1.4f),
        Size = new(0.09f, 0.17f), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 1), Angle = new(0, 360), Spin = new(-300, 300),
        Pull = new(0, -1.7f, 0), StartColor = Paint.Any(Paint.Red, Paint.Yellow, Paint.Green, Paint.Blue, Paint.Pink),
    }, new(0, 5.2f, -1));
}
