/*
 * Sets up the barbecue and hands a single BarbecueTable, the field play, what the game moves,
 * shows or sounds. The steps of Build depend on each other: camera and garden come before the
 * table, the coals before their smoke, the crumbs before the guests who share them, and the
 * roasting bar before the food that is given it. Utensils and food are children of the enlarged
 * table and are placed around middle, while guests, scenery and evening lights belong to the
 * garden, in the room's own units. Much of it is built inactive or not yet playing.
 */
using Lumetto.Zorbly.Mellowby;
using Lumetto.Zorbly.Mellowby.Barbecue;
using Zorbly.Home;
using Zorbly.Stories;
using Zorbly.Street;

namespace Studio;

/// <summary>
/// The barbecue. Its table is a small world ten times as large as it says: the food knows its places in the table's own
/// space, around <see cref="middle"/>.
/// </summary>
sealed class BarbecueScene : SceneDesign
{
    public const string Title = "烧烤";
    const float size = 10;
    /// <summary>
    /// Cancels the table's scale: a model laid at 1 / 10 under a table of 10 appears in its own
    /// size.
    /// </summary>
    const float cell = 1 / size;   // size of a thing on the table, in the table's own space

    /// <summary>
    /// The point of the table's space that ends up at the room's origin.
    /// </summary>
    static readonly Vector3 middle = new(-0.83f, -0.16f, 17.38f);
    /// <summary>
    /// Endings of sound names: "cut" is loaded as "street/bbq_cut".
    /// </summary>
    static readonly string[] lines =
    [
        "cut", "cucumber", "hello", "corn", "fire", "turn", "smell", "sauce", "spice", "plate", "feed", "you", "yum",
        "bread", "mallow", "juice", "drink", "party",
    ];

    /// <summary>
    /// This field and the next ones are null until Build fills them, so the helpers below work only
    /// when called from there, in its order.
    /// </summary>
    BarbecueTable play = null!;
    Transform table = null!, garden = null!;
    Camera camera = null!;

    public override string Name => Title;

    protected override void Build()
    {
        AddView();
        BuildGarden();
        play = Root("Barbecue").Add<BarbecueTable>();
        play.Add<StoryVisit>().Story = StoryType.烧烤;
        play.Manager = Root("Manager").Add<BBQManager>();
        play.Camera = camera;
        play.Street = StreetScene.Title;
        LayTable();
        AddGrill();
        AddTools();
        AddEffects();
        AddSounds();
        Invite();
        AddEvening();
        var bar = play.Bar = AddScreen();
        // The bar is inside a frame with an icon, and play needs that frame to show or hide all of
        // it together.
        play.BarFrame = bar.Transform.Parent!.Object;
        AddHand();
        AddVegetables(bar);
        AddDough(bar);
    }

    /// <summary>The camera, and the places to which it goes for a closer look.</summary>
    void AddView()
    {
        Root("Look").Add<SceneLook>().Look = StreetScene.Day;
        camera = Look(new(0.2f, 4.7f, -7.3f), new(0.2f, 1.05f, 0.6f), 36);
        camera.Clear = CameraClear.Sky;
        camera.Add<FitView>().Aspect = 1.75f;
        camera.Add<AudioListener>();
    }

    void LayTable()
    {
        table = Root("Table").Transform;
        table.LocalScale = new(size);
        // Moves middle to the room's origin. Something laid at x = 1.11 is at middle.X + 0.111 in
        // the table, and (middle.X + 0.111) * 10 - middle.X * 10 gives 1.11 again in the room.
        table.LocalPosition = -middle * size;
        Lay("Table", new(0.4f, 0, -1.2f));
        // Belongs to the garden, but lies where the table does; the 0.01 keeps it from flickering
        // against the table's top.
        play.Cloth = EveningGarden.Picture(this, "Cloth", garden, new(0.4f, 0.01f, -1.2f), 5.6f);
        play.Cloth.Transform.LocalEuler = new(90, 0, 0);

        // The closer views are steps from the camera's first place, so they follow when AddView
        // moves it. NearGrill, for example, comes to (-1.85, 3.4, -5.4).
        var overview = camera.Transform.LocalPosition;
        play.NearBoard = overview + new Vector3(0.75f, -0.5f, 1.1f);
        play.NearGrill = overview + new Vector3(-2.05f, -1.3f, 1.9f);
        play.NearGuests = overview + new Vector3(0.35f, -0.1f, 1.7f);
        play.NearDance = overview + new Vector3(0.2f, 1.25f, 1.1f);
    }

    void AddGrill()
    {
        play.Coals = Lay("Rack", new(-2.35f, 0.12f, 0.1f));
        // Takes the first renderer, inactive ones included; a model without one would fail here,
        // at building.
        play.Embers = Put("Embers", play.Coals.Transform, default).GetAllInChildren<Renderer>(includeInactive: true)[0];
        Put("Grate", play.Coals.Transform, default);
        // Its box is given in the rack's units, which equal the room's. With the rack at -2.35 it
        // reaches from x = -3.85 to 1.15. It is inactive, so it notices nothing until switched on.
        play.GrillTop = new("Cube", play.Coals.Transform) { Active = false };
        play.GrillTop.Add(new BoxCollider { Center = new(1, 0, 0), Size = new(5, 2.4f, 3), IsTrigger = true }); // halfway to the bowl already
        play.Glow = EveningGarden.Glow(this, play.Coals.Transform, new(0, 0.2f, 0), 3.6f, Color.Hex(0xff9a30, 0.5f));
        // Turned to lie flat over the coals instead of facing the camera.
        play.Glow.Transform.LocalEuler = new(90, 0, 0);
        play.Glow.Add(new Twinkle { Beats = 7, Strength = 0.08f });
    }

    void AddTools()
    {
        play.Board = Lay("Board", new(1.11f, 0, -0.2f));
        play.Bowl = Lay("Bowl", new(3.15f, 0, 0.2f));
        play.Plate = Plate();
        // These three have no place of their own yet and are built at the room's origin.
        play.Fan = Lay("Fan", default);
        play.Brush = Lay("Brush", default);
        play.Shaker = Lay("Shaker", default);
        play.Knife = Lay("Knife", new(1.1f, 1, -0.2f));
        play.Knife.Transform.LocalEuler = new(0, 55, 0); // or one would see its edge only
        play.Jug = Lay("Jug", new(3.6f, 1.2f, 0));
        foreach (float x in (float[])[-1.7f, 0.45f, 2.6f])
        {
            var glass = Lay("Glass", new(x, 0, -0.6f)); // so near that the jug hides no face
            Put("Juice", glass.Transform, default);
            // The juice is a child of its glass, so it can be reached from the transform kept
            // here.
            play.Glasses.Add(glass.Transform);
        }
    }

    void AddVegetables(Image bar)
    {
        var stand = Skewers(play.Board.Transform);
        // Needs Skewers to have run. The name fits the ready skewer, a direct child of the board;
        // the spare ones are a level deeper, under the stand.
        play.Skewer = play.Board.Transform.Find("Skewer")!.Object;
        var goal = Put("Frame", play.Board.Transform, new(0, 0.06f, 0));
        goal.Add(new Twinkle { Beats = 6, Strength = 0.05f });
        // One frame and one trail serve all the slices, which receive the same two objects.
        goal.Active = false;
        var trail = Puffs("Trail", garden, "SmallStar", 40, new(0.2f, 0.45f), Color.White);
        trail.Transform.Position = new(-0.8f, 0.5f, 0);
        trail.ShapeSize = new(2.6f, 0.3f, 0.7f);
        // Playing on start while the object is inactive means that the stars begin as soon as
        // somebody activates it.
        trail.PlayOnStart = true;
        trail.Object.Active = false;
        // There is one whole vegetable of each sort, and several slices refer to it.
        SceneObject cucumber = Whole("Cucumber"), tomato = Whole("Tomato"), carrot = Whole("Carrot");
        for (int i = 0; i < 8; i++)
        {
            play.Slices.Add(Slice(i, stand, bar, goal, trail.Object));
            // Entry i is the vegetable from which slice i is cut: tomato for 1 and 5, carrot for 3
            // and 7, cucumber for the other four. The choice has to agree with the one in Slice.
            play.Vegetables.Add((i % 4) switch { 1 => tomato, 3 => carrot, _ => cucumber });
        }
        for (int i = 0; i < 2; i++) play.Cobs.Add(Food("Cob", 2.6f + i * 0.7f, bar));
    }

    /// <summary>What the friends bring. It grows on the fire.</summary>
    void AddDough(Image bar)
    {
        // Loaves lie at 2.6, 3.15 and 3.7, marshmallows at 2.5 to 3.82, all of them within the
        // bowl's width.
        for (int i = 0; i < 3; i++) play.Breads.Add(Dough("Bread", 2.6f + i * 0.55f));
        for (int i = 0; i < 4; i++) play.Marshmallows.Add(Dough("Marshmallow", 2.5f + i * 0.44f));
        play.BreadWish = Content.Get<Sprite>("pictures/WishBread");
        play.MarshmallowWish = Content.Get<Sprite>("pictures/WishMarshmallow");

        GrillFood Dough(string model, float x)
        {
            var food = Food(model, x, bar);
            // Set for dough only; cobs keep what GrillFood has by itself.
            food.Swelling = 0.35f;
            food.Browned = 0.45f;
            return food;
        }
    }

    void AddEffects()
    {
        play.Smoke = Puffs("Steam", play.Coals.Transform, "Glow", 9, new(1, 2), new Color(1, 1, 1, 0.55f));
        play.Spice = Puffs("Spice", play.Coals.Transform, "SmallStar", 26, new(0.06f, 0.12f), Color.White);
        play.Spice.Transform.LocalPosition = new(0, 1, 0);
        // Puffs lets things rise, but spice has to fall, from one unit above the coals.
        play.Spice.Pull = new(0, -3, 0);
        play.Sparks = Puffs("Sparks", garden, "SmallStar", 30, new(0.2f, 0.4f), Color.White);
        // A single shower: 0.8 seconds at a rate of 30 makes about 24 stars.
        play.Sparks.Loop = false;
        play.Sparks.Duration = 0.8f;
        play.Sparks.Transform.LocalPosition = new(0.1f, 1.4f, 1.6f);
        play.Sparks.ShapeSize = new(1.6f);
        play.Crumbs = Crumbs();
        play.Confetti = Confetti();
    }

    void AddSounds()
    {
        Root("Goods").Add<PublicGoodsManage>().mSounds = Content.Get<SoundObject>("street/Effects");
        StreetSounds.Add(this, Root("Sounds"), [.. lines.Select(static line => "street/bbq_" + line)]);
        play.Blown = Effect("whoosh");
        play.Chopped = Effect("click");
        play.Poured = Effect("bubble");
        // Both get the very same sound object.
        play.Taken = play.Pop = Effect("pop");
        play.Firework = Effect("firework");
        play.Sizzle = Effect("bubble");
        play.Sprinkle = Effect("sparkle");
        play.Brushed = Effect("page");
        play.Win = Effect("win");
    }

    /// <summary>
    /// Name, x, z and scale; the height is the same for all and comes from BuildGarden.
    /// </summary>
    static readonly Standing[] around =
    [
        new("LilacHouse", -6.2f, 9, 1.6f), new("House", 7, 9, 1.6f), new("Tree", -2.2f, 9, 1.5f),
        new("Tree", 2.6f, 10, 1.4f), new("Bush", -4, 6, 1.4f), new("Bush", 4.7f, 6.4f, 1.2f),
        // What only wide screens show.
        new("GreenHouse", -12.6f, 9.2f, 1.6f), new("Tree", -9.5f, 10, 1.5f), new("Bush", -10.5f, 7, 1.3f),
        new("BlueHouse", 13.4f, 9.2f, 1.6f), new("Tree", 10.3f, 10, 1.5f), new("Bush", 11, 7, 1.3f),
    ];

    void BuildGarden()
    {
        // The table's top is at 0, so the garden lies 2.2 below it.
        const float ground = -2.2f;
        garden = Root("Garden").Transform;
        // Three pieces side by side, each shifted by a piece's length, so that the street also
        // fills wide screens.
        for (int i = -1; i <= 1; i++) Put("Street", garden, new(StreetThings.Piece * i, ground, 0), size);
        foreach (string hills in (string[])["Hills", "FarHills"]) Put(hills, garden, new(0, ground, 4), HomeLand.Size);
        foreach (var (thing, x, z, scale) in around)
        {
            Put(thing, garden, new(x, ground, z), scale, 180);
            // Grows with the thing that stands on it: a scale of 1.6 gives 5.76 by 4.16.
            HomeWorld.Lay(this, garden, new(x, ground, z), Vector3.UnitY, new Vector2(3.6f, 2.6f) * scale);
        }
        foreach (var place in (Vector3[])[new(-9, 9.5f, 26), new(5, 10.5f, 30)]) Put("Cloud", garden, place, 1.6f, 180);
        foreach (float x in (float[])[-8.6f, -2.6f, 3.4f, 9.4f]) Put("Flags", garden, new(x, 4, 3.6f), 1, 180);
    }

    /// <summary>
    /// Every guest gets this one system, so it has to be moved to the mouth that is eating.
    /// </summary>
    ParticleSystem Crumbs() => Content.AddBurst("Crumbs", garden, "Glow", 9, new()
    {
        Duration = 0.3f, Shape = ParticleShape.Box, ShapeSize = new(0.3f), Life = new(0.7f, 1.4f), Speed = new(0.8f, 1.8f), Size = new(0.2f, 0.45f),
        SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.3f), Pull = new(0, -6, 0), StartColor = new(Color.Hex(0xffc04a)),
    }, new(0, 0.3f, 0));

    /// <summary>
    /// Comes down from above the scene, spread over 5 units, and waits until it is played.
    /// </summary>
    ParticleSystem Confetti() => Content.AddEffect("Confetti", garden, "SmallStar", new()
    {
        Rate = 34, PlayOnStart = false, Shape = ParticleShape.Box, ShapeSize = new(5, 0.3f, 1), Life = new(3, 4),
        Speed = new(0.2f, 0.8f), Size = new(0.14f, 0.3f),
        Angle = new(0, 360), Spin = new(-200, 200), Pull = new(0, -0.9f, 0), StartColor = Paint.Any(0xff9a9a, 0xfff08a, 0x9af0a0, 0x9ad0ff, 0xffb0e0),
    }, new(0.4f, 6.2f, 2));

    /// <summary>Two are there from the beginning.</summary>
    void Invite()
    {
        // One burst of hearts for all four guests, like the crumbs.
        var hearts = Content.AddBurst("Hearts", garden, "SmallHeart", 4, new()
        {
            Duration = 0.5f, Shape = ParticleShape.Box, ShapeSize = new(0.8f, 0.2f, 0.1f), Life = new(0.7f, 1.4f), Speed = new(0.1f, 0.4f),
            Size = new(0.3f, 0.55f), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.3f), Pull = new(0, 0.8f, 0),
        }, new(0, 0.3f, 0));
        var fork = Guest("Hedgehog", -2.3f, 1.65f, "wave", "talk", new(0, 1.1f, 0.85f), -3);
        // A child of the arm, so the fork follows the arm's animation; the hat does the same with
        // the head. A path that the model lacks would make this fail.
        Put("Fork", fork.Transform.Find("Root/Body/ArmR")!, new(0.24f, -0.3f, 0.22f), 0.8f);
        var cook = Guest("Finch", 0.45f, 1.5f, "idle", "talk", new(0, 1.28f, 0.85f), -0.85f);
        Put("StrawHat", cook.Transform.Find("Root/Body/Head")!, new(0, 0, 0));
        play.Guests = [fork, cook];
        // Kept apart from Guests, so that the game can tell who is there from the start and who
        // comes later.
        play.Latecomers =
        [
            Guest("Hippo", 3.3f, 1.45f, "ask", "eat", new(0, 1.2f, 0.95f), 3.6f),
            Guest("Rabbit", 1.3f, 1.35f, "wave", "talk", new(0, 1.2f, 0.85f), 1.3f),
        ];

        BarbecueGuest Guest(string who, float x, float scale, string waiting, string eating, Vector3 mouth, float seat)
        {
            // Guests stand behind the table and one unit below its top. Their seat is a separate
            // number from x: the seats are -3, -0.85, 1.3 and 3.6, some 2.2 apart, whereas the
            // first two stand at -2.3 and 0.45 while they are alone.
            var guest = Put(who, garden, new(x, -1, 2.9f), scale, 180).Add<BarbecueGuest>();
            guest.Body = guest.Get<Animator>()!;
            guest.Waiting = waiting;
            guest.Eating = eating;
            guest.Mouth = mouth;
            guest.Crumbs = play.Crumbs;
            guest.Seat = seat;
            guest.Hop = Effect("footstep");
            // A child of the guest, so it grows with the guest's scale and moves along.
            var thought = EveningGarden.Picture(this, "Wish", guest.Transform, new(-0.85f, 1.75f, 0.8f), 0.62f);
            thought.SortingOrder = 3;
            guest.Thought = thought.Object;
            guest.Hearts = hearts;
            // In the guest's own units, from just under the feet to 1.95, and scaled with the
            // body.
            guest.Add(new CapsuleCollider { Center = new(0, 0.95f, 0), Radius = 0.7f, Height = 2 });
            guest.Giggle = Effect(who == "Hippo" ? "gulp" : "boing");
            guest.Bite = Effect("chomp");
            guest.Swallowed = Effect("gulp");
            return guest;
        }
    }

    /// <summary>
    /// Friends in the last warm light before hills that are blue already, a string of lights over the guests, and a star that
    /// wants to dance.
    /// </summary>
    void AddEvening()
    {
        // Only stored here; the scene starts with the day's look from AddView.
        play.Evening = new()
        {
            ToSun = new(-0.5f, 0.4f, -0.8f), Sun = new(1.15f, 0.85f, 0.6f), FromAbove = new(0.6f, 0.36f, 0.95f), FromBelow = new(0.9f, 0.5f, 0.45f),
            Mist = Color.Hex(0x5038a4, 0.92f), MistFrom = 10.5f, MistTo = 22, SkyTop = Color.Hex(0x292480), SkyLow = Color.Hex(0x8a5cc4),
        };
        play.ClothAtEvening = Color.Hex(0xffcabb);
        play.EveningMusic = Sound("music/fireflies");
        play.Lit = Effect("sparkle");
        int[] colors = [0xffd34d, 0xff8f8f, 0x8fe0ff, 0xb6f28a, 0xffa8e0];
        const int lights = 11;
        for (int i = 0; i < lights; i++)
        {
            // Runs evenly from -0.91 to 0.91, with 0 for the middle light. The square in the next
            // line lets the string sag: the middle hangs at 2.9 and the ends at about 3.48.
            float across = (i - (lights - 1) / 2f) / lights * 2;
            var place = new Vector3(0.4f + across * 6.5f, 2.9f + across * across * 0.7f, 3.3f);
            var light = EveningGarden.Glow(this, garden, place, 1.4f, Color.Hex(colors[i % colors.Length], 0.8f));
            // Shifted phases keep neighbours from twinkling together.
            light.Add(new Twinkle { GrowsFor = 0.5f, Beats = 2, Phase = i * 0.37f, Strength = 0.15f });
            // Each light has its own object in the list, so they can be lit one by one.
            light.Object.Active = false;
            play.Lights.Add(light.Object);
        }
        play.Star = Put("LittleStar", garden, new(2.45f, 2.6f, 3.6f), 0.7f, 180);
        EveningGarden.LetShine(this, play.Star, 5, Color.Hex(0xffe680, 0.6f));
        // Made to shine first and hidden afterwards, so that activating the star brings its glow
        // too.
        play.Star.Active = false;
    }

    // ---- on the table, in the units of the room ----

    SceneObject Lay(string model, Vector3 place) => Put(model, table, middle + place / size, cell, 0);

    /// <summary>On the board, as long as nothing has been cut off.</summary>
    SceneObject Whole(string vegetable) => Lay(vegetable, new(0.5f, 0.12f, -0.25f));

    /// <param name="goal">Shows where slices belong.</param>
    /// <param name="trail">Accompanies a full skewer.</param>
    CucumberController Slice(int number, SceneObject stand, Image bar, SceneObject goal, SceneObject trail)
    {
        // The same pattern as in AddVegetables; changed in one place only, a slice would belong to
        // the wrong vegetable.
        string kind = number % 4 == 1 ? "TomatoSlice" : number % 4 == 3 ? "CarrotSlice" : "Slice";
        // Two rows of four, 0.42 apart, the second a little higher and farther back. Number 5 lies
        // in column 1 of row 1, at (2.97, 0.67, 0.4).
        var inBowl = new Vector3(2.55f + number % 4 * 0.42f, 0.62f + number / 4 * 0.05f, -0.15f + number / 4 * 0.55f);
        // Unlike Lay it doesn't use cell: under the table's scale of 10, 0.36 becomes 3.6 times
        // the model's size.
        var slice = Put(kind, table, middle + inBowl / size, 0.36f);
        // Each is turned 14 degrees further, from -40 to 58, so that the pile looks thrown in.
        slice.Transform.LocalEuler = new(-55, number * 14 - 40, 0);
        Answer(slice, new(0.24f, 0.24f, 0.24f));
        var food = slice.Add(new CucumberController
        {
            ModelCamera = camera, ZhuQian = stand, ProgressBar = bar, RemingKuang = goal, ShowEffect = trail,
        });
        return food;
    }

    /// <summary>It lies in the bowl.</summary>
    GrillFood Food(string model, float x, Image bar)
    {
        var piece = Put(model, table, middle + new Vector3(x, 0.55f, 0.1f) / size, 0.42f);
        Answer(piece, new(0.2f, 0.2f, 0.3f));
        var food = piece.Add(new GrillFood { Camera = camera, ProgressBar = bar });
        // Its own little stick, which moves with the food and is scaled by 0.55 on top of the
        // food's 0.42.
        food.Stick = Put("Skewer", piece.Transform, new(0, 0, -0.02f), 0.55f);
        food.Lifted = Effect("pop");
        food.Skewered = Effect("plop");
        return food;
    }

    /// <summary>What a finger can take and what triggers notice.</summary>
    void Answer(SceneObject food, Vector3 size)
    {
        // The renderer must be on the food's own object, not on a child.
        food.Get<Renderer>()!.SharedMaterial = Content.Get<Material>("materials/Food");
        food.Add<BoxCollider>().Size = size;
        // Kinematic, so that neither gravity nor a push moves the food, only code.
        food.Add<Body>().IsKinematic = true;
    }

    /// <summary>The first lies ready; the stand shows the next one when that is full.</summary>
    SceneObject Skewers(Transform board)
    {
        // Skewer returns them inactive, so the two on the stand stay hidden until they are needed.
        Skewer(board).Active = true;
        var stand = new SceneObject("Stand", board);
        Skewer(stand.Transform);
        Skewer(stand.Transform);
        return stand;

        SceneObject Skewer(Transform parent)
        {
            var skewer = new SceneObject("Skewer", parent) { Active = false };
            Put("Skewer", skewer.Transform, new(0, 0.55f, 0), 2.6f);
            // The board's units equal the room's, so with the board at 1.11 the trigger covers x
            // from 0.21 to 1.61, while the nearest slices in the bowl lie at 2.55.
            var tip = new SceneObject("Cube", skewer.Transform);
            tip.Transform.LocalPosition = new(0, 0.55f, 0);
            // Nearly to the bowl, but it must touch nothing there.
            tip.Add(new BoxCollider { Center = new(-0.2f, 0, 0), Size = new(1.4f, 3, 2.8f), IsTrigger = true });
            return skewer;
        }
    }

    SceneObject Plate()
    {
        // The plate's trigger is a child that moves along with it; at this place it covers x from
        // -0.6 to 2.2.
        var plate = Lay("Plate", new(0.87f, 0, 0.55f));
        // Nearly to the grill.
        new SceneObject("panziCollider", plate.Transform)
            .Add(new BoxCollider { Center = new(-0.07f, 0, 0), Size = new(2.8f, 3, 3), IsTrigger = true });
        return plate;
    }

    /// <summary>
    /// The shared recipe for what floats up from a flat box. It doesn't play by itself, and callers
    /// change what they need differently on the system that they get back.
    /// </summary>
    ParticleSystem Puffs(string name, Transform parent, string picture, float rate, FloatRange size, Color color) =>
        Content.AddEffect(name, parent, picture, new()
        {
            Rate = rate, PlayOnStart = false, Shape = ParticleShape.Box, ShapeSize = new(1.3f, 0.1f, 0.8f),
            Life = new(0.7f, 1.4f), Speed = new(0.1f, 0.4f),
            Size = size, StartColor = new(color), Pull = new(0, 0.8f, 0), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.3f),
        }, new(0, 0.3f, 0));

    // ---- on the screen ----

    void AddHand()
    {
        var hand = Picture("Hand", Screen("Hint"), default, default, 230);
        // Invisible but active, so that its GuidingHand can run before it is shown.
        hand.Alpha = 0;
        hand.TakesPointers = false;
        play.Hand = hand.Add<GuidingHand>();
    }

    /// <summary>The way back, the panel with a slot for each part, and the bar that fills while the food roasts.</summary>
    Image AddScreen()
    {
        var screen = Screen("StoryUI");
        var ui = screen.Add<StoryUIControl>();
        var back = Picture("Back", screen, new(0, 1), new(120, -120), 150);
        back.Name = "返回";
        // The call is stored by name; nameof lets the compiler notice when the method is renamed.
        back.Add<Button>().Clicked.Calls.Add(new() { Target = ui, Method = nameof(StoryUIControl.BackToRoom) });
        back.ReachIntoCorner();

        AddPanel(ui, screen);
        return AddBar();
    }

    /// <summary>It lies on the cloth, where nobody sits and nothing is asked for.</summary>
    void AddPanel(StoryUIControl ui, Transform screen)
    {
        // Starts outside the screen: the pivot below is on its right edge, 300 beyond the
        // screen's, so with a width of 250 its left edge is still 50 outside.
        var panel = Picture("Panel", screen, new(1, 0.25f), new(300, -16), 420);
        panel.Name = "Panel";
        panel.Box.Pivot = new(1, 0.5f);
        // Replaces the width that Picture chose, and Sliced keeps the corners from being stretched
        // by that.
        panel.Box.SizeDelta = new(250, 420);
        panel.Kind = ImageKind.Sliced;
        panel.TakesPointers = false;
        ui.GameBackObject = panel.Object;
        var line = new SceneObject("底框线条", panel.Transform).Add<Image>();
        line.Box.Place(new(0.5f), default, new(16, 300));
        line.Color = Color.Hex(0xffdca0);
        line.TakesPointers = false;
        var covered = new SceneObject("线条覆盖", line.Transform).Add<Image>();
        covered.Box.Fill();
        covered.Color = Color.Hex(0x5fc95a);
        covered.Kind = ImageKind.Filled;
        covered.FillWay = FillWay.Vertical;
        // Nothing of the green line shows at first; it grows over the pale one as this rises to 1.
        covered.FillAmount = 0;
        covered.TakesPointers = false;
        var slots = new SceneObject("Slots", panel.Transform);
        ((RectTransform)slots.Transform).Place(new(0.5f), default, new(220, 400));
        ui.TargetImageParent = slots.Transform;
        // The order is that of the parts, since a slot is found by its index under
        // TargetImageParent.
        string[] pictures = ["SlotSkewer", "SlotGrill", "SlotSauce", "SlotPlate", "SlotParty"];
        for (int i = 0; i < pictures.Length; i++)
        {
            var slot = new SceneObject("Slot" + i, slots.Transform);
            ((RectTransform)slot.Transform).Place(new(0.5f), new(i % 2 == 0 ? -50 : 50, -140 + i * 70), new(112));
            var fill = Picture("ButtonRound", slot.Transform, new(0.5f), default, 112);
            fill.Kind = ImageKind.Filled;
            fill.FillWay = FillWay.Vertical;
            fill.FillAmount = 0;
            var icon = Picture(pictures[i], slot.Transform, new(0.5f), default, 90);
            // The tick sits in the lower right corner of its slot and is hidden until the part is
            // done.
            var done = Picture("Ok", slot.Transform, new(1, 0), new(-14, 16), 52);
            done.Object.Active = false;
            fill.TakesPointers = icon.TakesPointers = done.TakesPointers = false; // food lies behind it
        }
    }

    Image AddBar()
    {
        var top = Screen("Roasting");
        var frame = new SceneObject("Frame", top).Add<Image>();
        frame.Box.Place(new(0.5f, 0), new(-90, 110), new(640, 84)); // beside the panel
        frame.Sprite = Content.Get<Sprite>("pictures/Panel");
        frame.Kind = ImageKind.Sliced;
        frame.TakesPointers = false;
        // Hangs on the left end, its middle 70 units outside the frame, so it covers none of the
        // bar.
        Picture("SlotGrill", frame.Transform, new(0, 0.5f), new(-70, 10), 150).TakesPointers = false;
        var bar = new SceneObject("Bar", frame.Transform).Add<Image>();
        // A margin of 20 on each side leaves 600 by 44 units for the bar.
        bar.Box.Fill(20);
        bar.TakesPointers = false;
        bar.Color = Color.Hex(0xff8a32);
        bar.Kind = ImageKind.Filled;
        bar.FillWay = FillWay.Horizontal;
        bar.FillAmount = 0;
        // Returns the inner bar, not the frame, because the foods set its FillAmount.
        return bar;
    }
}
