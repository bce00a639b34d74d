/*
 * Builds the street out of models, colliders and behaviours. Build makes camera and sounds first,
 * then the ground, the walk and the finch, then what stands along the street, and last the hints
 * and the visit. Door, Toy and Shadow are shared helpers that read the street field, and Door the
 * walk field too, so both have to be set before the first call. The finch's transform is handed on
 * to the residents, and one array of doors serves both walk and hints.
 */
using Lumetto.Zorbly.Mellowby;
using Studio.Stars;
using Zorbly.Home;
using Zorbly.Scripting;
using Zorbly.Stories;
using Zorbly.Street;

namespace Studio;

/// <summary>The street to wander in: neighbours, things that answer, a theatre with a story, and a barbecue.</summary>
sealed class StreetScene : SceneDesign
{
    public const string Title = "主街道";
    /// <summary>
    /// The walk reaches 14 and the camera 3 less, 11.
    /// </summary>
    const float length = 14;

    StreetWalk walk = null!;
    Transform street = null!;

    /// <summary>The light in which the barbecue is, too.</summary>
    public static readonly Look Day = new()
    {
        Mist = Color.Hex(0xc4ebff, 0.4f), MistFrom = 25, MistTo = 110, SkyTop = Color.Hex(0x3aa6f5), SkyLow = Color.Hex(0xb4e6ff),
    };

    public override string Name => Title;

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = Day;
        var camera = Look(new(0, 3.1f, -12.5f), new(0, 2.25f, 0));
        camera.Clear = CameraClear.Sky;
        camera.Add<FitView>();
        camera.Add<AudioListener>();
        // A line has to be listed here with its folder to be loaded in both languages; the hints
        // and the star below name it without the folder, as street_story or star_home.
        StreetSounds.Add(this, Root("Sounds"), "street/street_story", "street/street_bbq", "dressing/street_dress", "stories/star_home");

        street = Root("Street").Transform;
        for (int i = -3; i <= 3; i++) Put("Street", street, new(i * StreetThings.Piece, 0, 0), 10);
        foreach (string hills in (string[])["Hills", "FarHills"]) Put(hills, street, new(0, 0, 2), HomeLand.Size);
        Put("Sun", street, new(9, 10.2f, 40), 2, 180, isFar: true);
        foreach (var place in (Vector3[])[new(-14, 7.5f, 26), new(-2, 8.6f, 30), new(9, 7.2f, 24), new(20, 8.8f, 30)])
            Put("Cloud", street, place, 1.6f, 180);

        // Made before the doors, because Door hands it to each of them; its own Doors can be
        // filled only once they exist.
        walk = Root("Walk").Add(new StreetWalk
        {
            Camera = camera, Reach = length, CameraReach = length - 3, Start = -2.4f, Step = Effect("footstep"),
        });
        var finch = Put("Finch", street, new(0, 0, -0.9f), 1, 180);
        Shadow(finch.Transform, 3, 2);
        walk.Finch = finch.Get<Animator>()!;
        finch.Add(new CapsuleCollider { Center = new(0, 0.9f, 0), Radius = 0.6f, Height = 2 });
        finch.Add(new Ticklish { Body = walk.Finch, Giggle = Effect("boing") });

        BuildHouses();
        var theatre = Door("Theatre", -4.2f, 1.25f, StarStoryScene.Title, opensItself: true, walls: 3.6f);
        theatre.HasFilms = true;
        theatre.Cheer = Effect("cheer");
        Put("LittleStar", theatre.Transform, new(0, 0.62f, 0.42f), 0.62f);
        // Places are in the theatre's own space, so the stars keep to it. The x doubles as the
        // phase and differs for each, so that they don't twinkle in step.
        foreach (var (x, y) in ((float, float)[])[(-0.42f, 1.95f), (0.38f, 1.7f), (0.05f, 2.08f), (-0.5f, 1.25f), (0.52f, 1.1f)])
            EveningGarden.Picture(this, "SmallStar", theatre.Transform, new(x, y, 0.22f), 0.16f).Add(new Twinkle { Phase = x });
        var grill = Door("Grill", 4.75f, 1.15f, BarbecueScene.Title, cover: "Stall", walls: 3.7f);
        grill.Beside = 1.7f;
        var tailor = AddTailor(finch.Transform);
        walk.Doors = [theatre, grill, tailor];
        AddResidents(finch.Transform);
        AddCar();

        // Lines stand in the same order as the doors above: story for the theatre, bbq for the
        // grill, dress for the tailor. Change both together.
        var hints = Root("Hints").Add(new StreetHints { Doors = walk.Doors, Lines = ["street_story", "street_bbq", "street_dress"] });
        hints.Sparks = Sparks(hints.Transform);
        AddStar();
        Root("Visit").Add<StoryVisit>().Story = StoryType.主街道;
        Root("Bedtime").Add<BedtimeCall>();
    }

    void BuildHouses()
    {
        (string, float)[] houses =
        [
            ("BlueHouse", -15.5f), ("House", -9.4f), ("GreenHouse", 9.6f),
            ("BlueHouse", 15.8f), ("GreenHouse", -21.6f), ("House", 21.8f),
        ];
        foreach (var (house, x) in houses)
        {
            // The turn depends on the distance from the middle, so houses on the two sides are
            // angled opposite ways: 180 - 12.4 = 167.6 degrees at x = -15.5, and 192.6 at 15.8.
            var home = Toy(house, x, 4.4f, 1.45f, "boing", 180 + x * 0.8f, 0.03f);
            // Each house model needs a part at Root/Door, or this line fails. The door gets a
            // collider and toy of its own, which turns by 100 degrees and doesn't swell.
            var door = home.Transform.Find("Root/Door")!.Object;
            door.Add<SphereCollider>().Radius = 0.4f;
            door.Add(new HomeToy { Turn = new(0, 100, 0), Swell = 0, Rest = 1.2f, Sound = Effect("click") });
        }
        foreach (var (x, scale) in ((float, float)[])[(-18.6f, 1.2f), (-12.6f, 1.3f), (-6.6f, 1.1f), (3.2f, 1.15f), (12.6f, 1.3f), (18.8f, 1.2f)])
            Toy("Tree", x, 5, scale, "pop", 180, 0.08f);
        foreach (float x in (float[])[-11.9f, -1.8f, 7.2f, 13.8f]) Toy("Lamp", x, 1.9f, 1, "sparkle", 180, 0.06f);
        foreach (var (x, scale) in ((float, float)[])[(-7.2f, 0.8f), (-6.6f, 0.65f), (2.1f, 0.75f), (11.6f, 0.8f), (12.2f, 0.6f)])
            Toy("Flower", x, 2.6f, scale, "heart", 180, 0.15f);
        // Sines of x make the row uneven, yet the same each time: depth varies from -0.72 to -0.52
        // and size from 0.26 to 0.42. Put is used and not Toy, so these flowers get no sound or
        // touch box.
        for (float x = -13; x <= 13; x += 2.6f)
            Put("Flower", street, new(x, 0, -0.62f - 0.1f * MathF.Sin(x * 9)), 0.34f + 0.08f * MathF.Sin(x * 5), 180);
        for (int i = -5; i <= 5; i++) Put("Flags", street, new(i * 5.08f, 4.5f, 2.3f), 0.85f, 180); // end to end
        Toy("Fountain", 8.6f, 1.6f, 0.95f, "splash", 180, 0.08f);
        Toy("Postbox", -6.7f, 1.1f, 0.95f, "page", 180, 0.1f);
        Toy("Bush", -1.9f, 3.6f, 1, "footstep", 180, 0.1f);
    }

    /// <summary>The dressing house. Its owner looks out of the window.</summary>
    StreetDoor AddTailor(Transform finch)
    {
        var door = Door("TailorsHouse", 0.5f, 1.25f, ScriptProjects.FirstScene);
        door.Project = Tailor.DressingGame.Project;
        door.Beside = -0.9f; // the owner looks out on the other side
        var hedgehog = Put("Hedgehog", door.Transform, new(-0.62f, 0.62f, 0.42f), 0.5f);
        hedgehog.Add(new CapsuleCollider { Center = new(0, 1, 0.2f), Radius = 0.7f, Height = 2.2f });
        hedgehog.Add(new Resident { Finch = finch, Door = door, Giggle = Effect("boing") });
        return door;
    }

    void AddResidents(Transform finch)
    {
        foreach (var (who, x, z, scale) in (Standing[])[new("Rabbit", -10.4f, 1.3f, 0.92f), new("Hippo", 11, 1.6f, 1.05f)])
        {
            var resident = Put(who, street, new(x, 0, z), scale, 180);
            Shadow(resident.Transform, 2.8f, 2);
            resident.Add(new CapsuleCollider { Center = new(0, 1, 0), Radius = 0.75f, Height = 2.4f });
            // No Door is set for these two, unlike the hedgehog, who belongs to the tailor's.
            resident.Add(new Resident { Finch = finch, Giggle = Effect(who == "Hippo" ? "gulp" : "boing") });
        }
    }

    /// <summary>Comes to shine beside the theatre when its story has been seen.</summary>
    void AddStar()
    {
        var star = Put("LittleStar", street, new(-1.75f, 3.1f, 1), 0.75f, 180); // lower than the arrow, under which the street slides along
        star.Add(new SphereCollider { Center = new(0, 0.56f, 0), Radius = 0.8f });
        EveningGarden.LetShine(this, star, 5, Color.Hex(0xffe680, 0.55f));
        var grateful = star.Add(new GratefulStar { Story = StoryType.小星星回家, Body = star.Get<Animator>()!, Thanks = "star_home" });
        grateful.Sparks = Sparks(star.Transform);
        grateful.Sparks.Transform.LocalPosition = new(0, 0.56f, 0);
        grateful.Arrive = Effect("magic");
        grateful.Giggle = Effect("star");
    }

    void AddCar()
    {
        var car = new SceneObject("Car", street);
        car.Transform.LocalPosition = new(-30, 0, -2.2f);
        // Only the model is scaled and turned. The car object above it is not, so the collider
        // below is measured in the street's units.
        var roadster = Put("Roadster", car.Transform, default, 0.6f, 90);
        Put("Rabbit", roadster.Transform.Find("Root/Body/Seat")!, default);
        car.Add(new BoxCollider { Center = new(0, 0.35f, 0), Size = new(2.2f, 0.7f, 1) }); // its body only: doors are behind it
        car.Add(new PassingCar { From = -26, To = 26, Seconds = 13, Horn = Effect("horn") });
    }

    /// <param name="cover">Another model that stands over it.</param>
    /// <param name="walls">How wide it is, without its roof.</param>
    StreetDoor Door(string model, float x, float scale, string scene, bool opensItself = false, string? cover = null, float walls = 3)
    {
        var thing = Put(model, street, new(x, 0, 1.5f), scale, 180);
        Shadow(thing.Transform, 4 * scale, 2.4f);
        if (cover != null) Put(cover, thing.Transform, default);
        // Flat and no wider than its walls: seen from the side, a deep box would take the touches meant for its neighbour.
        var box = thing.AddBox();
        // The width is cut to the walls but never widened, and the height grows by a tenth. The
        // theatre's box is at most 3.6 wide, however far its roof sticks out.
        box.Size = new(MathF.Min(box.Size.X, walls), box.Size.Y * 1.1f, 0.4f);
        var door = thing.Add(new StreetDoor { Walk = walk, Scene = scene, OpensItself = opensItself, Sound = Effect("pop") });
        return door;
    }

    /// <summary>
    /// The toy's turn is derived from its swell, times 60: a house with 0.03 gets 1.8 degrees, a
    /// flower with 0.15 gets 9.
    /// </summary>
    SceneObject Toy(string model, float x, float z, float scale, string sound, float turn, float swell)
    {
        var thing = Put(model, street, new(x, 0, z), scale, turn);
        Shadow(thing.Transform, 3 * scale, 2 * scale);
        thing.AddBox(0.9f);
        thing.Add(new HomeToy { Sound = Effect(sound), Swell = swell, Turn = new(0, 0, 60 * swell) });
        return thing;
    }

    /// <summary>
    /// The shadow hangs on the street and not on the thing, whose scale and turn therefore leave it
    /// alone. It copies the local position, which is right only for direct children of the street.
    /// </summary>
    void Shadow(Transform of, float width, float depth)
    {
        var shadow = new SceneObject("Shadow", street).Add(new SpriteRenderer
        {
            Sprite = Content.Get<Sprite>("pictures/Shadow"),
        });
        shadow.Transform.LocalPosition = of.LocalPosition with { Y = 0.03f };
        // Laid flat, the sprite's height runs along z, which is why the depth goes into the y
        // scale.
        shadow.Transform.LocalEuler = new(90, 0, 0);
        shadow.Transform.LocalScale = new(width, depth, 1);
        // Only what has a walk animation gets a shadow that follows it. Without an animator the
        // comparison with null is false, and the shadow stays where it was put.
        if (of.Get<Animator>()?.LengthOf("walk") > 0) shadow.Add<GroundShadow>().Of = of;
    }

    /// <summary>
    /// Neither starts nor repeats by itself, so whoever holds it has to play it. One burst gives
    /// about 14 * 1.4 = 20 particles.
    /// </summary>
    ParticleSystem Sparks(Transform parent) => Content.AddEffect("Sparks", parent, "SmallStar", new()
    {
        Rate = 14, PlayOnStart = false, Loop = false, Duration = 1.4f, Shape = ParticleShape.Ball, ShapeSize = new(1.2f),
        Life = new(0.6f, 1), Speed = new(0.3f, 1), Size = new(0.2f, 0.45f),
    });
}
