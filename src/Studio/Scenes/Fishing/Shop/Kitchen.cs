/*
 * Shapes the tools, bowls and baits of the kitchen. All lists functions that each give a finished
 * model; most wrap one Shape with Prop, and only Mixer builds its own design, because its lid,
 * bowl and body move apart. The baits at the end of the list come from the table Baits, one model
 * for each entry. Many shapes are made round or whole first, then cut open, painted and edged with
 * a ring, so the order of the calls decides which colour ends up on top.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio.Fishing;

/// <summary>Things to cook with. They stand on their zero and are about as large as the food.</summary>
static class Kitchen
{
    const int wood = 0xc98a4b, light = 0xe3ad6c, dark = 0x9a6236, tin = 0xa9d8ee;

    /// <summary>The order in which the game lists its colours.</summary>
    public static readonly BaitKind[] Baits =
        [new("Green", 0x5fd04c, 0xb6f59a), new("Red", 0xf4564f, 0xffb0a0), new("Yellow", 0xffca2e, 0xfff0a0), new("White", 0xfff8ec, 0xe8d5bd)];

    /// <summary>
    /// Has to stay below Baits: static fields are set from top to bottom, and the spread at the end
    /// reads Baits at once. Moved above it, this would find null and the class would fail to load.
    /// The models themselves are still shaped only when a function is called.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        () => Prop("CuttingBoard", Board(), 1600),
        () => Prop("Herbs", Herbs(), 700),
        () => Prop("Jug", Jug(), 2000),
        () => Prop("Basin", Bowl(1.15f, 0.62f, 0x4fb9d8, 0x86cfe6), 2200),
        () => Prop("WaterBasin", Bowl(1.1f, 0.7f, 0x4fb4f0, 0xc8ecff), 2000),
        () => Prop("Water", Ball(default, At(1, 0.12f, 1), 0x59c8f6).Tint(Ball(At(-0.3f, 0.1f, 0.25f), At(0.4f, 0.2f, 0.09f), 0), 0xb9efff), 250),
        () => Prop("FlourBag", FlourBag(), 900),
        () => Prop("Flour", Heap(0xfffaf0), 300),
        () => Prop("Dough", Dough(), 700),
        Mixer,
        () => Prop("MixButton", MixButton(), 500),
        () => Prop("Tray", Tray(), 800),
        () => Prop("Crumbs", Crumbs(), 200),
        () => Prop("FoodPlace", Ring(default, 0.5f, 0.05f, 0xfff2c4).Scale(1), 200),
        () => Prop("CutLine", Dashes(), 200),
        () => Prop("MixLight", Ball(default, 0.9f, 0xffe04a), 150),
        .. Baits.Select(static bait => new Func<ModelDesign>(() => Prop("Bait" + bait.Name, Bait(bait.Color, bait.Speck), 350))),
    ];

    /// <summary>With a ring to hang it up.</summary>
    static Shape Board() =>
        Box(At(0, 0.12f, 0), At(2.1f, 0.13f, 1.45f), 0.12f, 0xb87a48)
            .Add(Ring(At(2.42f, 0.12f, 0), 0.27f, 0.125f, 0xb87a48), 0.12f);

    /// <summary>
    /// Only the neck is hollowed, to look open from above; the belly stays solid. The band also
    /// crosses the handle, which doesn't show because both have the same blue.
    /// </summary>
    static Shape Jug() =>
        Ball(At(0, 0.62f, 0), At(0.6f, 0.66f, 0.6f), 0xfff4de)
            .Add(Stick(At(0, 1, 0), At(0, 1.35f, 0), 0.36f, 0.42f, 0xfff4de), 0.15f)
            .Cut(Stick(At(0, 1.2f, 0), At(0, 2, 0), 0.24f, 0.27f, 0), 0.05f)
            .Add(Ring(default, 0.3f, 0.08f, 0x59b8e8).Turn(default, 90, 0, 0).Move(0.66f, 0.8f, 0), 0.05f)
            .Tint(Box(At(0, 0.62f, 0), At(2, 0.1f, 2), 0.01f, 0), 0x59b8e8).Flat();

    /// <summary>
    /// It faces +z. A ring lies flat by default, so it is turned by 90 degrees to stand around the
    /// button.
    /// </summary>
    static Shape MixButton() =>
        Ball(default, At(0.5f, 0.5f, 0.24f), Paint.Red)
            .Add(Ring(At(0, 0, 0), 0.55f, 0.13f, 0xfff1d0).Turn(default, 90, 0, 0).Move(0, 0, -0.05f), 0.02f)
            .Tint(Ball(At(-0.16f, 0.2f, 0.2f), At(0.13f, 0.08f, 0.2f), 0), 0xffa59c);

    /// <summary>A pot of something green.</summary>
    static Shape Herbs()
    {
        // The box removes all above y = 0.7, which gives the pot a level top, and the ring at 0.68
        // hides the cut edge.
        var pot = Stick(At(0, 0.3f, 0), At(0, 0.6f, 0), 0.42f, 0.52f, 0xe8875a).Flat()
            .Cut(Box(At(0, 1.7f, 0), At(2, 1, 2), 0.01f, 0), 0.06f)
            .Add(Ring(At(0, 0.68f, 0), 0.5f, 0.09f, 0xf29a6a), 0.03f);
        for (int i = 0; i < 9; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, scatter the nine tufts without
            // lining them up, while the distance from the middle grows from 0.1 to 0.46.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = 0.1f + i * 0.045f;
            pot = pot.Add(Ball(At(sin * far, 1.05f + i % 3 * 0.17f, cos * far), At(0.2f, 0.15f, 0.2f), i % 2 == 0 ? 0x59b84f : 0x7fd05f), 0.04f);
        }
        return pot;
    }

    /// <summary>
    /// The height is both the middle of the ball and the level at which it is cut, so the bowl is a
    /// lower half that rests on 0 and has its rim at the given height.
    /// </summary>
    static Shape Bowl(float radius, float height, int outside, int inside)
    {
        // Raised by 0.14 to leave a floor: for a height of 0.62 its lowest point is 0.76 - 0.61 =
        // 0.15.
        var hole = Ball(At(0, height + 0.14f, 0), At(radius * 0.88f, height * 0.98f, radius * 0.88f), 0);
        // The ball that tints is slightly larger than the hole, so the paint reaches just into the
        // wall and covers all of the inside. The rings are added after it and keep the outer
        // colour.
        return Ball(At(0, height, 0), At(radius, height, radius), outside).Cut(Box(At(0, height + 2, 0), At(4, 2, 4), 0.01f, 0), 0.1f)
            .Cut(hole, 0.1f).Tint(Ball(At(0, height + 0.14f, 0), At(radius * 0.91f, height * 1.03f, radius * 0.91f), 0), inside)
            .Add(Ring(At(0, height - 0.02f, 0), radius * 0.95f, 0.08f, outside), 0.04f)
            .Add(Ring(At(0, 0.05f, 0), radius * 0.42f, 0.1f, outside), 0.06f).Flat();
    }

    static Shape FlourBag()
    {
        // The ear is only an outline that tints the bag. It adds no relief, so its points may
        // change without touching the bag's form.
        Vector2[] ear = Outline.Soft(To(0, 1.3f), To(0.2f, 0.98f), To(0.17f, 0.62f), To(0, 0.42f), To(-0.17f, 0.62f), To(-0.2f, 0.98f));
        return Box(At(0, 0.95f, 0), At(0.72f, 0.95f, 0.5f), 0.32f, 0xffe9c6)
            .Add(Ball(At(0, 0.5f, 0), At(0.8f, 0.5f, 0.58f), 0xffe9c6), 0.2f)
            .Add(Ball(At(0, 1.86f, 0), At(0.6f, 0.22f, 0.3f), 0xfff6e4), 0.1f)
            .Tint(Box(At(0, 1.55f, 0), At(2, 0.07f, 2), 0.01f, 0), 0xf4785a)
            .Tint(new Slab(ear, 0, 2, 0.02f, 0), 0xffc23f).Flat();
    }

    /// <summary>
    /// Three balls melt into one mound. The main one is centred on 0, so Flat is what gives it a
    /// base to stand on.
    /// </summary>
    static Shape Heap(int color) =>
        Ball(default, At(1, 0.55f, 1), color)
            .Add(Ball(At(0.2f, 0.3f, 0.1f), At(0.5f, 0.4f, 0.5f), color), 0.2f)
            .Add(Ball(At(-0.35f, 0.2f, -0.2f), At(0.4f, 0.35f, 0.4f), color), 0.2f).Flat(0.1f);

    /// <summary>Folded over itself by hands that take their time.</summary>
    static Shape Dough() =>
        Ball(At(0, 0.45f, 0), At(0.95f, 0.5f, 0.9f), 0xffe7b8)
            .Add(Rope(0xffedc8, Bead(-0.6f, 0.6f, 0.3f, 0.28f), Bead(0, 0.85f, 0.1f, 0.34f), Bead(0.55f, 0.66f, -0.25f, 0.26f)), 0.1f)
            .Add(Rope(0xffedc8, Bead(-0.3f, 0.72f, -0.42f, 0.24f), Bead(0.2f, 0.95f, -0.2f, 0.22f), Bead(0.42f, 0.74f, 0.32f, 0.24f)), 0.08f)
            .Flat(0.1f);

    static Shape Bait(int color, int speck)
    {
        // The second ball, a little off the middle, makes the bait look rolled by hand. It also
        // means that the distance to the skin differs by direction, which the specks below have to
        // allow for.
        var ball = Ball(default, At(0.5f, 0.46f, 0.5f), color).Add(Ball(At(0.1f, 0.12f, 0.06f), 0.4f, color), 0.1f);
        // Directions from the middle more than places. Each is pushed out to three times its
        // length, and Touch looks back from there to find the skin: (0.1, 0.6, 0) starts at (0.3,
        // 1.8, 0), well outside the ball.
        Vector3[] specks =
        [
            new(0.3f, 0.3f, -0.4f), new(-0.3f, 0.2f, -0.4f), new(0, -0.1f, -0.6f), new(0.4f, 0, 0.4f),
            new(-0.3f, 0.4f, 0.2f), new(0.1f, 0.6f, 0), new(-0.5f, -0.1f, 0), new(0.1f, 0.2f, 0.6f),
        ];
        foreach (var place in specks)
            ball = ball.Tint(Ball(ball.Touch(place * 3, -place), 0.075f, 0), speck);
        return ball;
    }

    /// <summary>Where to cut.</summary>
    static Shape Dashes()
    {
        Shape? dashes = null;
        for (int i = -3; i <= 3; i++)
        {
            // Seven dashes, each 0.16 long, with their middles 0.36 apart from -1.08 to 1.08, so
            // the line reaches 1.16 either way along z.
            var dash = Stick(At(0, 0, i * 0.36f - 0.08f), At(0, 0, i * 0.36f + 0.08f), 0.04f, 0.04f, Paint.White);
            dashes = dashes?.Add(dash, 0.001f) ?? dash;
        }
        // Never null, for the loop above runs seven times and its first dash becomes the shape.
        return dashes!;
    }

    static Shape Crumbs()
    {
        Shape? crumbs = null;
        // The fixed seed scatters the crumbs the same way each time. Three numbers are drawn for
        // each crumb, x, z and then size, so one more draw in the loop would move nearly all of
        // them.
        var random = new Random(4);
        for (int i = 0; i < 9; i++)
        {
            float x = random.NextSingle() * 1.6f - 0.8f, z = random.NextSingle() * 1.6f - 0.8f;
            var crumb = Ball(At(x, 0.03f, z), 0.05f + random.NextSingle() * 0.05f, 0xfff0cf);
            crumbs = crumbs?.Add(crumb, 0.001f) ?? crumb;
        }
        return crumbs!;
    }

    /// <summary>Four hollows in a row.</summary>
    static Shape Tray()
    {
        var tray = Box(At(0, 0.16f, 0), At(2.5f, 0.17f, 0.72f), 0.15f, tin);
        // Middles at -1.8, -0.6, 0.6 and 1.8, as many hollows as Baits has entries. They go down
        // to 0.42 - 0.3 = 0.12, so the tray keeps a floor.
        for (int i = 0; i < 4; i++) tray = tray.Cut(Ball(At(-1.8f + i * 1.2f, 0.42f, 0), At(0.52f, 0.3f, 0.52f), 0), 0.06f);
        return tray;
    }

    /// <summary>
    /// A fat friendly machine: an open bowl on a round body, a lid on a hinge behind, a button as large as a hand, and a
    /// spout from which bait falls.
    /// </summary>
    static ModelDesign Mixer()
    {
        const int body = 0x59c3b8, trim = 0xfff1d0;
        // Kept apart because its size ties to the tint below, which must be a little larger to
        // colour the wall that the cut leaves. It ends at 1.98 and the bowl at 1.8, so the floor
        // is 0.18 thick.
        var hole = Ball(At(0, 3.1f, 0), At(1.28f, 1.12f, 1.28f), 0);
        var bowl = Ball(At(0, 2.9f, 0), At(1.5f, 1.1f, 1.5f), trim)
            .Cut(Box(At(0, 5, 0), At(4, 2, 4), 0.01f, 0), 0.1f)
            .Cut(hole, 0.1f)
            .Tint(Ball(At(0, 3.1f, 0), At(1.32f, 1.17f, 1.32f), 0), 0xffe3b4)
            .Add(Ring(At(0, 2.98f, 0), 1.42f, 0.12f, 0xffb03a), 0.05f);
        // The dark-looking mouth of the spout is a hollow cut into the end of the thick stick at
        // the side. The last stick is the neck that carries the bowl.
        var machine = Box(At(0, 0.95f, 0), At(1.55f, 0.98f, 1.3f), 0.55f, body)
            .Tint(Box(At(0, 0.2f, 0), At(3, 0.16f, 3), 0.01f, 0), trim)
            .Add(Stick(At(1.25f, 0.9f, 0.1f), At(2.05f, 0.75f, 0.1f), 0.42f, 0.5f, 0xffb03a), 0.08f)
            .Cut(Ball(At(2.5f, 0.7f, 0.1f), At(0.42f, 0.36f, 0.36f), 0), 0.05f)
            .Add(Stick(At(0, 1.8f, 0), At(0, 2, 0), 0.75f, 0.62f, trim), 0.12f).Flat();
        // The box takes away all below 3.05, which leaves a dome. Its joint lies at z = 1.45,
        // right at the dome's edge, so turning the part swings it like a lid on a hinge.
        var lid = Ball(At(0, 3.05f, 0), At(1.46f, 0.75f, 1.46f), body).Cut(Box(At(0, 1.05f, 0), At(4, 2, 4), 0.01f, 0), 0.1f)
            // With a window as wide as a hand: who kneads wants to see the dough.
            .Cut(Stick(At(0, 2, 0), At(0, 5, 0), 1, 1, 0), 0.06f).Add(Ring(At(0, 3.56f, 0), 1.04f, 0.09f, 0xffb03a), 0.03f);
        var model = new ModelDesign("Mixer") { BestSide = 160 }
            .Part("Machine", machine, 1600)
            .Part("Bowl", "Root", At(0, 2.2f, 0), bowl, 2200, machine)
            .Part("Lid", "Root", At(0, 3.05f, 1.45f), lid, 2400);
        model.Motion("idle", 2).Turn("Lid", (0, 0, 0, 0)).Scale("Machine", (0, 1, 1, 1), (1, 1.01f, 0.99f, 1.01f), (2, 1, 1, 1));
        // The lid first presses down by 6 degrees, swings past to 118 and settles at 110. The body
        // squashes and stretches with it and is back at 1 before the end.
        model.Motion("open", 0.9f, loops: false)
            .Turn("Lid", (0, 0, 0, 0), (0.12f, -6, 0, 0), (0.5f, 118, 0, 0), (0.65f, 104, 0, 0), (0.9f, 110, 0, 0))
            .Scale("Machine", (0, 1, 1, 1), (0.12f, 1.04f, 0.95f, 1.04f), (0.3f, 0.98f, 1.04f, 0.98f), (0.55f, 1, 1, 1));
        // Starts at 110, exactly where open ends; change one and the other has to follow, or the
        // lid jumps. It bounces up to 7 degrees before it lies still.
        model.Motion("close", 0.7f, loops: false).Turn("Lid", (0, 110, 0, 0), (0.4f, -2, 0, 0), (0.5f, 7, 0, 0), (0.62f, 0, 0, 0))
            .Scale("Machine", (0, 1, 1, 1), (0.4f, 1, 1, 1), (0.48f, 1.05f, 0.93f, 1.05f), (0.7f, 1, 1, 1));
        // The lid rattles twice and is back at 0 for the loop to close. Bowl and body get opposite
        // signs in their scale, so one grows wide while the other grows narrow.
        model.Motion("shake", 0.4f).Turn("Lid", (0, 0, 0, 0), (0.1f, 5, 0, 0), (0.2f, 0, 0, 0), (0.3f, 4, 0, 0), (0.4f, 0, 0, 0))
            .Sway("Root", Channel.Rotation, default, At(1.5f, 0, 2), 0, 2)
            .Sway("Machine", Channel.Scale, At(1, 1, 1), At(0.025f, -0.03f, 0.025f), 0.2f, 2)
            .Sway("Bowl", Channel.Scale, At(1, 1, 1), At(-0.02f, 0.03f, -0.02f), 0.2f, 2);
        return model;
    }

    /// <summary>
    /// Name becomes part of the model's name: "Green" is found as "BaitGreen".
    /// </summary>
    public readonly record struct BaitKind(string Name, int Color, int Speck);
}
