/*
 * Builds the grounds, houses and fence of a scene as clay models, listed in All as functions that
 * each make a new one. Grounds start in Ground, which puts the land in as the first part; Strew
 * then reads that part back, drops small things onto its surface and adds each as a part of its
 * own. The house works the other way round: its plain wall is shaped first, and frame, door and
 * window are laid on it as thin coats.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio;

/// <summary>Ground and buildings for the scene where everything starts.</summary>
static class Home
{
    /// <summary>
    /// Nothing is modelled until an entry is called. House has two overloads; the entry takes the
    /// one without parameters, because only that fits the delegate.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        () => Ground("Meadow", Meadow(), 560)
            .Strew("Daisy", Daisy, 60, (-1.9f, 0.9f), (-3, 0.3f), (1.9f, 0.6f), (2.9f, -0.5f))
            .Strew("Tuft", Tuft, 60, (-2.4f, -0.6f), (1.7f, 1.7f), (-1.6f, 1.9f)),
        Hill,
        SeaFloor,
        House,
        () => Prop("Fence", Fence(), 600),
    ];

    /// <summary>
    /// The last cut takes away the underside: the box reaches 5 up from -5.6, so clay below -0.6
    /// goes, with a wide soft rim. The path is only paint on the grass, and its beads grow from
    /// 0.32 to 0.7 towards the front.
    /// </summary>
    static Shape Meadow() =>
        Ball(At(0, -0.5f, 0), At(5, 0.62f, 3.4f), 0x86d957)
            .Add(Ball(At(-2.6f, -0.25f, -1.2f), At(1.9f, 0.62f, 1.4f), 0x9be56b), 0.3f)
            .Add(Ball(At(2.8f, -0.25f, -1), At(1.7f, 0.55f, 1.4f), 0x9be56b), 0.3f)
            .Tint(Rope(0,
                Bead(0.2f, 0.1f, -2.4f, 0.32f), Bead(-0.5f, 0.1f, -0.8f, 0.42f),
                Bead(0.5f, 0.1f, 0.8f, 0.5f), Bead(0, 0, 3.6f, 0.7f)), 0xffdf9e)
            .Cut(Box(At(0, -5.6f, 0), At(9, 5, 9), 0.01f, 0), 0.4f);

    /// <summary>The hole of a small neighbour: behind the round door frame it goes down.</summary>
    static ModelDesign Hill()
    {
        // These balls only mark where the lighter green goes. Their own colour, 0, is not the one
        // that Tint is given.
        var light = Together(Ball(At(-1.5f, 1.3f, 0.5f), At(0.7f, 0.4f, 0.6f), 0), Ball(At(1.7f, 0.9f, 0.9f), At(0.5f, 0.35f, 0.5f), 0));
        var hill = Ball(At(0, -0.6f, 0), At(3.4f, 2.2f, 2.2f), 0x8fdc5f)
            .Tint(light, 0xa8e878).Flat(0.3f);
        // Feels for the slope from far in front, so the burrow stays on the surface when the hill
        // changes shape.
        var door = hill.Touch(At(0.3f, 0.5f, 6), -Vector3.UnitZ);
        // Disc and ring are made lying flat around zero. The turn tips them up to face mostly
        // forward before they move to the door.
        var burrow = Ball(default, At(0.5f, 0.1f, 0.5f), 0x6b4430)
            .Add(Ring(default, 0.5f, 0.12f, Paint.Brown), 0.01f).Turn(default, 62, 0, 0).Move(door);
        return Ground("Hill", hill, 220).Part("Burrow", "Root", door, burrow, 200)
            .Strew("Daisy", Daisy, 60, (-1.3f, 1), (1.9f, 0.5f)).Strew("Tuft", Tuft, 60, (-0.6f, 0.9f));
    }

    /// <summary>Soft sand with what the tide forgot.</summary>
    static ModelDesign SeaFloor()
    {
        var sand = Ball(At(0, -0.5f, 0), At(4, 0.75f, 2.6f), Paint.Sand).Add(Ball(At(1.6f, -0.05f, 0.4f), At(1.1f, 0.42f, 0.9f), 0xffe9bd), 0.3f)
            .Add(Ball(At(-1.8f, -0.1f, -0.2f), At(1.2f, 0.5f, 1), Paint.Sand), 0.3f).Cut(Box(At(0, -5.4f, 0), At(9, 5, 9), 0.01f, 0), 0.4f);
        return Ground("SeaFloor", sand, 270)
            .Strew("Pebble", static at => Ball(at, At(0.24f, 0.17f, 0.2f), 0x8fb4f0), 50, (-0.7f, 0.8f), (2.9f, 0.4f))
            .Strew("SmallPebble", static at => Ball(at, At(0.15f, 0.12f, 0.14f), 0xc79bff), 40, (-0.3f, 1))
            .Strew("Star", Starfish, 120, (0.6f, 1.2f))
            .Strew("Snail", static at => Stick(at + At(0, 0.06f, 0), at + At(0.36f, 0.12f, 0.1f), 0.17f, 0.04f, Paint.Pink), 60, (-2, 0.8f));
    }

    /// <summary>
    /// The outline stands upright, so 76 degrees lays it nearly flat, and the last 14 tilt it a
    /// little towards the front.
    /// </summary>
    static Shape Starfish(Vector3 at) =>
        Cookie(Outline.Soft(Outline.Star(5, 0.42f, 0.18f)), 0.1f, Paint.Orange).Turn(default, -76, 0, 0).Move(at.X, at.Y + 0.07f, at.Z);

    static ModelDesign Ground(string name, Shape shape, int triangles) => new ModelDesign(name) { BestSide = -20 }.Part("Ground", shape, triangles);

    /// <summary>Lays the same thing on several places of the ground. In one mesh with so much land, nothing would be left of it.</summary>
    static ModelDesign Strew(this ModelDesign model, string name, Func<Vector3, Shape> make, int triangles, params (float X, float Z)[] places)
    {
        // Joint 0 is the root and joint 1 the first part added, so the land must go in before
        // anything else. Hill can add its burrow before strewing, because the land still comes
        // first.
        var ground = model.Joints[1].Part!.Clay;
        for (int i = 0; i < places.Length; i++)
        {
            // Comes down from a height of 6, so the land has to stay lower than that.
            var place = ground.Touch(At(places[i].X, 6, places[i].Z), -Vector3.UnitY);
            // Numbers start at 0 in each call, giving Daisy0, Daisy1 and so on; two calls on one
            // model need different names to keep the parts apart. The triangles count for each
            // piece, so four daisies at 60 take 240.
            model.Part(name + i, "Root", place, make(place), triangles, ground);
        }
        return model;
    }

    /// <summary>Looks up, and towards the camera.</summary>
    static Shape Daisy(Vector3 at) =>
        Ball(default, At(0.22f, 0.22f, 0.08f), Paint.White)
            .Add(Ball(At(0, 0, 0.06f), At(0.1f, 0.1f, 0.08f), Paint.Yellow), 0.01f)
            .Turn(default, -40, 0, 0).Move(at.X, at.Y + 0.14f, at.Z);

    static Shape Tuft(Vector3 at) => Stick(at, at + At(0, 0.4f, 0), 0.1f, 0.04f, Paint.Green)
        .Add(Stick(at, at + At(0.2f, 0.28f, 0), 0.09f, 0.04f, Paint.Green), 0.03f)
        .Add(Stick(at, at + At(-0.2f, 0.3f, 0), 0.09f, 0.04f, Paint.Green), 0.03f);

    /// <summary>A cosy pot with a mushroom for a roof and a round door for a bird.</summary>
    static ModelDesign House() => House("House", 0xff5f55, Paint.Teal);

    /// <summary>
    /// The colours are for roof and door only; walls, woodwork, dots and chimney are the same in
    /// each house.
    /// </summary>
    public static ModelDesign House(string name, int roofColor, int doorColor)
    {
        const int wood = 0xb06a35;
        // The box ends at 1.5, the middle of the ball, so just the upper half stays as a cap. The
        // walls reach 1.72 and so end inside it.
        var roof = Ball(At(0, 1.5f, 0), At(1.32f, 1.02f, 1.25f), roofColor).Cut(Box(At(0, 0.5f, 0), At(3, 1, 3), 0.02f, 0), 0.14f);
        var dots = Dots(
            Bead(-0.5f, 2.2f, 0.75f, 0.23f), Bead(0.45f, 1.95f, 1.02f, 0.19f), Bead(1.05f, 2.05f, 0.3f, 0.2f),
            Bead(0.15f, 2.5f, 0.3f, 0.19f), Bead(-1.1f, 1.85f, 0.5f, 0.15f));
        var walls = Ball(At(0, 0.72f, 0), At(0.98f, 1, 0.94f), 0xffebc2).Flat();
        var house = walls.Add(roof.Tint(dots, Paint.White), 0.04f)
            .Add(Stick(At(0.62f, 2.1f, -0.2f), At(0.62f, 2.75f, -0.2f), 0.15f, 0.17f, 0xffb25e), 0.05f);

        // Coats on the wall follow its curve.
        var frame = walls.Layer(new Slab(Arch(0.36f, 1.02f), 0.8f, 0.8f, 0.01f, 0), 0.05f, wood);
        // A thicker coat than the frame, 0.085 against 0.05, so the door stands out from it. The
        // arch is 0.08 narrower on each side, which leaves the frame showing as a rim.
        var door = walls.Layer(new Slab(Arch(0.28f, 0.92f), 0.8f, 0.8f, 0.01f, 0), 0.085f, doorColor)
            .Add(Ball(At(0.18f, 0.5f, 1.01f), 0.055f, Paint.Yellow), 0.01f);
        // A rod from the middle of the house, turned 42 degrees, marks a round patch where it
        // leaves the wall. The thinner rod with the same turn and move paints the pane, leaving a
        // wooden rim of 0.07.
        var window = walls.Layer(Stick(At(0, 0, 0), At(0, 0, 2), 0.22f, 0.22f, 0).Turn(default, 0, 42, 0).Move(0, 0.95f, 0), 0.06f, wood)
            .Tint(Stick(At(0, 0, 0), At(0, 0, 2), 0.15f, 0.15f, 0).Turn(default, 0, 42, 0).Move(0, 0.95f, 0), Paint.Sky);

        return new ModelDesign(name) { BestSide = -20 }
            .Part("Body", house, 1000)
            .Part("Frame", "Root", At(0, 0.5f, 0.9f), frame, 200, house)
            .Part("Door", "Root", At(-0.28f, 0.5f, 0.92f), door, 300, house)
            .Part("Window", "Root", At(0.6f, 0.95f, 0.68f), window, 300, house);
    }

    /// <summary>Round above, straight below.</summary>
    static Vector2[] Arch(float half, float top)
    {
        // Runs from the lower right over the top to the lower left. For half 0.36 and top 1.02 the
        // sides end at 0.66 and the curve peaks at 1.02. The top must lie well above half, or the
        // sides would have no length.
        var arch = new List<Vector2> { new(half, 0.02f) };
        for (int i = 0; i <= 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 12);
            arch.Add(new(cos * half, top - half + sin * half));
        }
        arch.Add(new(-half, 0.02f));
        return [.. arch];
    }

    static Shape Fence()
    {
        Shape fence = Stick(At(-0.9f, 0.3f, -0.05f), At(0.9f, 0.3f, -0.05f), 0.07f, 0.07f, 0xfff0c8)
            .Add(Stick(At(-0.9f, 0.55f, -0.05f), At(0.9f, 0.55f, -0.05f), 0.07f, 0.07f, 0xfff0c8), 0.01f);
        // Five pales, in front of the rails. In C# -1 % 2 is -1, not 0, so both odd pales still
        // get the darker colour.
        for (int i = -2; i <= 2; i++)
            fence = fence.Add(Stick(At(i * 0.38f, 0.02f, 0.03f), At(i * 0.38f, 0.72f, 0.03f), 0.11f, 0.1f, i % 2 == 0 ? 0xffe9c4 : 0xffd9a0), 0.02f);
        return fence.Flat();
    }
}
