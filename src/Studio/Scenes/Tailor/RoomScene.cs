/*
 * Puts together the tailor's room with its friends, closet, mirror, album, paint table and tub.
 * Build makes the HouseParts first; each later step then creates its objects, fills in its own
 * fields of parts and reads those filled before it, so the order of the calls matters. Three
 * places share the scene and are kept apart along x: the closet's shelf at -100, the room at 0 and
 * the stage at 100. The helpers at the end place models, shadows, marks and music for all these
 * steps.
 */
using DressingHouse;
using Zorbly.Home;
using Zorbly.Stories;

namespace Studio.Tailor;

/// <summary>The tailor's room, and far beside it the stage behind its curtain.</summary>
sealed partial class RoomScene : SceneDesign
{
    /// <summary>
    /// The same distance to the other side, -far, is where the closet's lens and stand are.
    /// </summary>
    const float far = 100;      // between the room and the stage
    /// <summary>
    /// The friends are put on this layer and the mirror's lens draws it alone, through the mask 1
    /// &lt;&lt; 9.
    /// </summary>
    const int seenInMirror = 9; // layer

    /// <summary>
    /// The carpet, the Star mark and the aim of the mirror's lens all follow this point.
    /// </summary>
    static readonly Vector3 carpet = new(-0.55f, 0, -1.1f);

    /// <summary>
    /// Used both for the camera and for parts.View, so that the camera starts exactly where that
    /// mark stands.
    /// </summary>
    static readonly Vector3 eye = new(0, 3.3f, -11.6f), goal = new(0, 1.2f, 0);

    /// <summary>
    /// Both fields are set in Build before the first step that reads them; until then they are null
    /// in spite of their types.
    /// </summary>
    Transform room = null!;
    HouseParts parts = null!;

    public override string Name => "InitScene";

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = new()
        {
            Sun = new(1, 0.92f, 0.78f), FromAbove = new(0.95f, 0.9f, 0.95f), FromBelow = new(0.85f, 0.66f, 0.55f),
        };
        var camera = Look(eye, goal);
        camera.Background = Color.Hex(0xffe3c4);
        camera.Add(new FitView { Aspect = 1.75f }); // from the sewing table to the washtub
        camera.Add<AudioListener>();
        parts = Root("Parts").Add(new HouseParts { Camera = camera });
        parts.View = Spot("View", eye, goal);
        parts.Carpet = Spot("Star", carpet, carpet + Vector3.UnitZ);
        parts.Music = Music("room", isPlaying: true);
        parts.Whoosh = Sound("effects/whoosh");
        parts.Pop = Sound("effects/pop");
        parts.Splash = Sound("effects/splash");

        room = Root("Room").Transform;
        // The closet comes first because the friends and the paint table take parts.Closet, and
        // the album comes before the stage because the catwalk takes parts.Album. In another order
        // they would be handed null.
        AddCloset();
        BuildRoom();
        AddFriends();
        parts.Album = AddAlbum();
        parts.Table = AddTable();
        parts.Tub = AddTub();
        parts.Stage = BuildStage();
        AddScreens();
    }

    void AddCloset()
    {
        parts.Closet = Root("Closet").Add<Closet>();
        parts.Closet.Lens = Root("Shelf lens").Add(new Camera { FieldOfView = 24, Enabled = false, Background = default });
        // The lens is not turned, so it looks along +z at the stand 3.4 units away, where its 24
        // degrees take in about 1.45 units.
        parts.Closet.Lens.Transform.LocalPosition = new(-far, 0, -3.4f);
        parts.Closet.Stand = Spot("Shelf stand", new(-far, 0, 0), new(-far, 0, 1));
        // Something for each part of the body is seen at once.
        var byPlace = DressingGame.Clothes.GroupBy(static each => each.Place).SelectMany(static same => same.Index());
        // A piece of clothing without a moving part gets an empty joint name instead of null.
        foreach (var (_, cloth) in byPlace.OrderBy(static each => each.Index))
            parts.Closet.Pieces.Add(new()
            {
                Name = cloth.Name, Place = cloth.Place, Moving = cloth.Moving?.Joint ?? "", Trick = cloth.Trick, Sound = Sound(cloth.Sound),
                Cloth = Content.Get<SceneObject>("models/" + cloth.Name), Picture = Sprite("Cloth" + cloth.Name),
                Lying = cloth.Lying, Trims = [.. cloth.Trims.Select(static trim => Color.Hex(trim))],
            });
        parts.Muddy = ["Apron", "RainBoots", "RainCoat"];
    }

    void BuildRoom()
    {
        Put("RoomFloor", room, default, 10);
        Put("RoomWall", room, new(0, 0, 3.8f), 10, 180);
        Put("Carpet", room, carpet with { Y = 0.01f }, 1.05f);
        Put("ClothRail", room, new(0, 4.55f, 3.4f), 10);
        Toy("RoomWindow", -2.6f, 2.75f, 3.5f, 1, "sparkle", 0.05f);
        Toy("SewingTable", -4.9f, 0, 2.6f, 1.25f, "engine", 0.05f);
        Toy("YarnBasket", -3.1f, 0, 2.4f, 1, "boing", 0.12f);
        Toy("TailorsDummy", 5.6f, 0, 2.9f, 1.2f, "pop", 0.06f);
        parts.Curtain = Stand("RoomCurtain", 0.1f, 3.3f, 1, 180);
        parts.Curtain.AddBox();
        // Turned 30 degrees away from facing the viewer squarely, towards the side where the
        // carpet lies.
        parts.Mirror = Stand("Mirror", -3.2f, 0.6f, 0.95f, 150);
        parts.Mirror.AddBox();
        AddGlass();
    }

    /// <summary>
    /// Reads parts.Mirror, so the mirror must already stand. The glass is its child and moves,
    /// turns and scales with it.
    /// </summary>
    void AddGlass()
    {
        var glass = new SceneObject("Glass", parts.Mirror.Transform).Add(new MeshRenderer { Mesh = Content.Add("meshes/Glass", Oval()) });
        glass.Transform.LocalPosition = new(0, 1.65f, 0.1f);
        // The disc is seen from its -z side while the front of the mirror is +z, hence the half
        // turn.
        glass.Transform.LocalEuler = new(0, 180, 0);
        // Slightly larger than the hollow in the mirror's frame, which reaches 0.68 by 1.2 from
        // its middle, so that the edge of the disc is covered by the rim.
        glass.Transform.LocalScale = new(0.7f, 1.22f, 1);
        // The mirror's position is local to the room and the lens is a root. The two agree only as
        // long as the room's root stays at the origin, unturned and unscaled.
        var from = parts.Mirror.Transform.LocalPosition + new Vector3(0, 1.7f, 0);
        // Since only the friends' layer is drawn, the room and the shadows are missing from the
        // reflection and the background colour fills the rest.
        var lens = Root("Mirror lens").Add(new Camera
        {
            FieldOfView = 46, Enabled = false, CullingMask = 1 << seenInMirror, Background = Color.Hex(0xcdeaf5), IsSmooth = false,
        });
        lens.Transform.LocalPosition = from;
        lens.Transform.LocalRotation = Quaternion.Looking(carpet + new Vector3(0, 1.25f, 0) - from, Vector3.UnitY);
        glass.Add<Looking>().Lens = lens;
    }

    /// <summary>A disc two units wide that is seen looking along +z. Its picture has left and right exchanged, as in a mirror.</summary>
    static Mesh Oval()
    {
        const int corners = 36;
        var angles = Enumerable.Range(0, corners).Select(static i => i * MathF.Tau / corners);
        // Point 0 is the middle and points 1 to 36 run clockwise from the top. The triangles join
        // the middle to two neighbours; for i = 35 the remainder brings the last one back to point
        // 1, giving 0, 36, 1.
        Vector3[] rim = [default, .. angles.Select(static angle => new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0))];
        // The exchange of sides is in the first coordinate: the right edge, X = 1, takes 0 from
        // the picture and the left edge, X = -1, takes 1. Up and down stay as they are.
        return new()
        {
            Positions = rim, Normals = [.. rim.Select(static _ => -Vector3.UnitZ)], Colors = [.. rim.Select(static _ => Vector4.One)],
            Uvs = [.. rim.Select(static point => new Vector2(0.5f - point.X / 2, 0.5f + point.Y / 2))],
            Triangles = [.. Enumerable.Range(0, corners).SelectMany(static i => new[] { 0, i + 1, (i + 1) % corners + 1 })],
        };
    }

    void AddFriends()
    {
        // One burst is shared by all three friends.
        var stars = Content.AddBurst("Stars", room, "SmallStar", 18, new()
        {
            Duration = 0.5f, Shape = ParticleShape.Ball, ShapeSize = new(0.5f), Life = new(0.5f, 1),
            Speed = new(0.5f, 1.8f), Size = new(0.15f, 0.4f),
        });
        AddFriend("Finch", 1.05f, 2.4f);
        AddFriend("Rabbit", 2.15f, 1.9f);
        AddFriend("Hedgehog", -1.9f, 1.9f);

        void AddFriend(string kind, float x, float z)
        {
            var friend = Put(kind + "Doll", room, new(x, 0, z), 1, 180);
            // The model is called for instance FinchDoll, but the object in the scene bears the
            // plain kind.
            friend.Name = kind;
            Cut.AddPlaces(friend, kind);
            // Done after Cut.AddPlaces, so that whatever this puts below the friend is on the
            // layer too. An object added later has to be given the layer itself to show in the
            // mirror.
            foreach (var part in friend.WithAllBelow()) part.Layer = seenInMirror;
            Shadow(friend.Transform, 2.4f);
            friend.Add(new CapsuleCollider { Center = new(0, 1.05f, 0), Radius = 0.7f, Height = 2.3f });
            parts.Friends.Add(friend.Add(new Friend
            {
                OwnScarf = friend.Transform.Find("Root/Body/Scarf"),
                Closet = parts.Closet, Stars = stars, Proud = Sound("effects/star"), Step = Sound("effects/footstep"),
                Boing = Sound("effects/boing"), Giggle = Sound(kind == "Rabbit" ? "effects/boing" : "effects/sparkle"),
            }));
        }
    }

    Album AddAlbum()
    {
        var album = Root("Album").Add<Album>();
        AddFrame(2.55f, 3.1f, -4);
        AddFrame(3.9f, 3.2f, 3);
        AddFrame(5.2f, 3.05f, -2);
        AddFrame(-4, 3.2f, 4);
        AddFrame(2.5f, 2.05f, 3);
        AddFrame(3.85f, 2.1f, -3);
        // Stands about 2.6 units before the first frame, at 2.55, 3.1, and looks almost at its
        // middle. Moving that frame means moving this mark.
        album.View = Spot("ViewPhoto", new(2.65f, 3.2f, 0.9f), new(2.58f, 3.08f, 3.5f));
        album.Lens = Root("Lens").Add(new Camera { FieldOfView = 24, Enabled = false });
        // This lens is at the stage and not in the room: it looks at the spot Front on the runway,
        // 1.25 above the floor.
        album.Lens.Transform.LocalPosition = new(far, 1.9f, -8.6f);
        var friends = new Vector3(far, 1.25f, -1.6f);
        album.Lens.Transform.LocalRotation = Quaternion.Looking(friends - album.Lens.Transform.LocalPosition, Vector3.UnitY);
        return album;

        void AddFrame(float x, float y, float turn)
        {
            var frame = Put("PhotoFrame", room, new(x, y, 3.5f), 1.12f, 180);
            // Replaces the turn given to Put in order to add the tilt. Turn below is twice the
            // tilt the other way, so a frame hung at -4 degrees gets 8.
            frame.Transform.LocalEuler = new(0, 180, turn);
            frame.AddBox();
            frame.Add(new HomeToy { Sound = Sound("dressing/camera"), Turn = new(0, 0, -2 * turn), Swell = 0.15f });
            // The count is taken before the photo is added at the end, so the meshes are named
            // Photo0 to Photo5 and no name comes twice.
            var mesh = Content.Add("meshes/Photo" + album.Frames.Count, MeshShapes.Quad());
            var photo = new SceneObject("Photo", frame.Transform).Add(new MeshRenderer { Mesh = mesh });
            // Between the bottom of the frame's recess at 0.01 and its front at 0.05, so the photo
            // neither sinks into the wood nor sticks out.
            photo.Transform.LocalPosition = new(0, 0, 0.04f);
            photo.Transform.LocalEuler = new(0, 180, 0);
            photo.Transform.LocalScale = new(0.98f, 0.74f, 1);
            album.Frames.Add(photo);
        }
    }

    PaintTable AddTable()
    {
        var thing = Stand("PaintTable", 3.55f, 0.9f, 1.15f, 180);
        thing.AddBox();
        var table = thing.Add(new PaintTable
        {
            Closet = parts.Closet, Brush = Sprite("BrushDot"), Wet = Sound("dressing/brush"),
            Stamped = Sound("effects/plop"), Chosen = Sound("effects/pop"), Restored = Sound("effects/magic"),
        });
        Bench(table, new(3.55f, 2.85f, -0.45f), new(0, 0, -3.9f)); // before the brushes that stand on it
        return table;
    }

    WashTub AddTub()
    {
        var thing = Stand("WashTub", 3.8f, -1.3f, 0.9f, 180);
        thing.AddBox();
        var tub = thing.Add(new WashTub
        {
            Brush = Sprite("BrushDot"), Splat = Sprite("Splat"), Scrub = Sound("dressing/scrub"), Clean = Sound("effects/magic"),
        });
        tub.Foam = Content.AddEffect("Foam", room, "SmallBubble", new()
        {
            Rate = 0, Duration = 0.5f, Shape = ParticleShape.Ball, ShapeSize = new(0.16f), Life = new(0.5f, 1), Speed = new(0.1f, 0.6f),
            Size = new(0.08f, 0.24f), Pull = new(0, -0.5f, 0),
        });
        Bench(tub, new(3.8f, 1.95f, -1.4f), new(0, -0.35f, -5)); // the tub is seen below the piece
        return tub;
    }

    /// <summary>The piece floats above it, near to the child's eyes.</summary>
    /// <param name="eyes">From the middle of the piece. They look straight ahead.</param>
    void Bench(Bench bench, Vector3 middle, Vector3 eyes)
    {
        // Stand and View are roots and the cushion hangs in the room, yet all use the same
        // numbers; this too relies on the room being at the origin.
        bench.Stand = Spot("Stand" + bench.Name, middle, middle + Vector3.UnitZ);
        bench.Cushion = Put("Cushion", room, middle + new Vector3(0, 0, 1.3f), 1.34f, 180);
        bench.Cushion.Active = false;
        // For the tub this gives 1.95 - 0.35 = 1.6 in height and -1.4 - 5 = -6.4 in depth, looking
        // along +z.
        bench.View = Spot("View" + bench.Name, middle + eyes, middle + eyes + Vector3.UnitZ);
    }

    // ---- what many of them need ----

    SceneObject Stand(string model, float x, float z, float scale, float turn)
    {
        var thing = Put(model, room, new(x, 0, z), scale, turn);
        // The shadow is 1.3 times as wide as the scaled model: a width of 2 at scale 0.9 gives
        // 2.34.
        Shadow(thing.Transform, thing.Size().Size.X * scale * 1.3f);
        return thing;
    }

    void Toy(string model, float x, float y, float z, float scale, string sound, float swell)
    {
        var thing = Put(model, room, new(x, y, z), scale, 180);
        // Only what stands on the floor gets a shadow; the window hangs at 2.75 and gets none.
        if (y == 0) Shadow(thing.Transform, thing.Size().Size.X * scale * 1.3f);
        thing.AddBox();
        thing.Add(new HomeToy { Sound = Sound("effects/" + sound), Swell = swell });
    }

    /// <summary>
    /// The shadow is a sibling of the thing, not a child, so it does not tilt or swell with it. The
    /// thing must be in its place before the call, because the position is read once here; for one
    /// with an Animator, GroundShadow is also given the thing itself.
    /// </summary>
    void Shadow(Transform of, float width)
    {
        var shadow = new SceneObject("Shadow", of.Parent).Add(new SpriteRenderer { Sprite = Sprite("Shadow") });
        // Lifted above the floor at 0 and the carpet, which would otherwise cover it.
        shadow.Transform.LocalPosition = of.LocalPosition with { Y = 0.07f };
        shadow.Transform.LocalEuler = new(90, 0, 0);
        shadow.Transform.LocalScale = new(width, width * 0.7f, 1);
        if (of.Get<Animator>() != null) shadow.Add<GroundShadow>().Of = of;
    }

    /// <summary>
    /// Makes a root that looks from place to towards. The two must differ, or there is no direction
    /// to look in.
    /// </summary>
    Transform Spot(string name, Vector3 place, Vector3 towards)
    {
        var spot = Root(name).Transform;
        spot.LocalPosition = place;
        spot.LocalRotation = Quaternion.Looking(towards - place, Vector3.UnitY);
        return spot;
    }

    /// <summary>
    /// Tunes loop. With isPlaying false the source is only prepared, and whoever holds it has to
    /// start it.
    /// </summary>
    AudioSource Music(string name, bool isPlaying) =>
        Root("Music" + name).Add(new AudioSource { Clip = Sound("dressing/" + name), Loop = true, PlayOnStart = isPlaying, Volume = 0.4f });

    Sprite Sprite(string name) => Content.Get<Sprite>("pictures/" + name);
}
