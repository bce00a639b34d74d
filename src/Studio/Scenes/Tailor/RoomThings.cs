/*
 * Models the furniture of the room and the stage out of simple solids that are joined, cut and
 * coloured. All pairs each model's name with the method that shapes it, and the scene asks for the
 * models by these names. Adding, cutting and tinting give back a shape, so the methods pass on or
 * reassign the result at every step, and a later tint covers an earlier one. Wide pieces are
 * shrunk to a tenth here and enlarged again when the scene puts them up, mostly at scale 10.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio.Tailor;

/// <summary>The tailor's room and what stands in it, and the stage behind the curtain.</summary>
static class RoomThings
{
    const int wood = 0xd9955a;
    const int darkWood = 0xb06a35;
    /// <summary>
    /// The room camera's background has the same colour, so that the two match where the wall ends.
    /// </summary>
    const int wall = 0xffe3c4;
    const int velvet = 0xe23b5a;

    /// <summary>
    /// Holds functions and not finished models, so nothing is shaped until an entry is called.
    /// Mirror and Curtain stand without a wrapper because they return a whole ModelDesign
    /// themselves. A name changed here must also be changed where the scene puts the model.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        () => Prop("RoomFloor", Floor().Scale(0.1f), 700),
        () => Prop("RoomWall", Wall().Scale(0.1f), 900),
        () => Prop("RoomWindow", Window(), 1600),
        () => Prop("ClothRail", ClothRail().Scale(0.1f), 2400),
        () => Prop("Carpet", Carpet(), 700),
        Mirror,
        () => Prop("PaintTable", PaintTable(), 1800),
        () => Prop("WashTub", WashTub(), 1300),
        () => Prop("Cushion", Cushion(), 3000),
        () => Prop("PhotoFrame", PhotoFrame(), 260),
        () => Prop("SewingTable", SewingTable(), 1700),
        () => Prop("YarnBasket", Yarn(), 1000),
        () => Prop("TailorsDummy", Mannequin(), 700),
        Curtain,
        () => Prop("Runway", Runway().Scale(0.1f), 2600),
        () => Prop("StageBack", StageBack().Scale(0.1f), 900),
        () => Prop("StageStar", StageStar(), 1200),
        () => Prop("Spotlight", Spotlight(), 300),
    ];

    /// <summary>
    /// A star whose inner and outer points reach equally far is a round disc. The ring lies flat by
    /// itself, so it is turned upright to run round the disc's edge.
    /// </summary>
    static Shape Cushion() =>
        Cookie(Outline.Star(32, 1.1f, 1.1f), 0.05f, 0xc9efe9).Add(Ring(default, 1.12f, 0.1f, 0xfff6e6).Turn(default, 90, 0, 0), 0.01f);

    /// <summary>
    /// Box takes its middle and half its size. The cutter reaches from 0.01 to 0.11 in z, so it
    /// leaves a recess open to the front with a thin back, and the photo is laid into it.
    /// </summary>
    static Shape PhotoFrame() =>
        Box(default, At(0.56f, 0.44f, 0.05f), 0.05f, Paint.Gold).Cut(Box(At(0, 0, 0.06f), At(0.48f, 0.36f, 0.05f), 0.01f, 0), 0.01f);

    static Shape Floor()
    {
        // The middle is at -0.5 and half the height is 0.5, so the top lies exactly at 0, where
        // everything stands.
        var floor = Box(At(0, -0.5f, 0), At(14, 0.5f, 7), 0.01f, wood);
        // Seven strips, 1 wide and 2 apart from middle to middle. They reach past both ends of the
        // floor so that no plain edge is left.
        for (int i = -3; i <= 3; i++) floor = floor.Tint(Box(At(0, 0, i * 2), At(20, 1, 0.5f), 0.01f, 0), 0xe3a26a);
        return floor;
    }

    static Shape Wall()
    {
        var paper = Box(At(0, 3.5f, 0), At(14, 4, 0.2f), 0.02f, wall);
        // The 29 stripes run down behind the panelling; the tint below is applied after them and
        // covers their lower ends.
        for (int i = -14; i <= 14; i++) paper = paper.Tint(Box(At(i, 4, 0), At(0.24f, 6, 2), 0.01f, 0), 0xffd3ab);
        // The panelling ends at 1.05 and the moulding around 1.08 hides that border.
        return paper.Tint(Box(At(0, 0.1f, 0), At(20, 0.95f, 2), 0.01f, 0), 0x9adfd6)
            .Add(Box(At(0, 1.08f, -0.16f), At(14, 0.09f, 0.13f), 0.05f, 0xfff6e8), 0.01f)
            .Add(Box(At(0, 0.1f, -0.16f), At(14, 0.13f, 0.1f), 0.05f, 0xfff6e8), 0.01f);
    }

    /// <summary>Bolts of cloth that hang in bows from a rail below the ceiling.</summary>
    static Shape ClothRail()
    {
        const float wide = 1.7f;
        int[] cloths = [0xff9ac1, 0x7fd8dc, 0xffd566, 0xa98be8];
        var rail = Stick(At(-8.6f, 0, 0), At(8.6f, 0, 0), 0.07f, 0.07f, wood);
        // Ten bows of 1.7 go from -8.5 to 8.5, just within the rail. Each ends at x + wide, where
        // the next begins, and a golden knob covers the joint.
        for (int i = -5; i < 5; i++)
        {
            float x = i * wide;
            // The remainder of a negative number is negative in C#, so 8, a multiple of the four
            // colours, is added first: i = -5 gives 3 and not -1.
            var cloth = Rope(cloths[(i + 8) % cloths.Length],
                Bead(x, 0, -0.1f, 0.1f), Bead(x + wide * 0.25f, -0.3f, -0.14f, 0.17f), Bead(x + wide * 0.5f, -0.42f, -0.16f, 0.21f),
                Bead(x + wide * 0.75f, -0.3f, -0.14f, 0.17f), Bead(x + wide, 0, -0.1f, 0.1f));
            rail = rail.Add(cloth, 0.01f).Add(Ball(At(x, 0, -0.2f), 0.13f, Paint.Gold), 0.01f);
        }
        return rail;
    }

    static Shape Carpet()
    {
        // Stretches a circle of radius 1 into an oval that reaches 1.47 sideways and 1.17 in
        // depth.
        Vector2[] oval = Array.ConvertAll(Outline.Star(24, 1, 1), static point => point * To(1.47f, 1.17f));
        // The disc is made upright and laid down by the turn. The tints go from the largest to the
        // smallest, for each one paints over the middle of the one before; in reverse order only
        // the cream would be left.
        var carpet = Cookie(oval, 0.035f, Paint.Berry).Turn(default, 90, 0, 0)
            .Tint(Ball(At(0, 0, 0), At(1.28f, 1, 1.02f), 0), Paint.Cream)
            .Tint(Ball(At(0, 0, 0), At(1.1f, 1, 0.87f), 0), Paint.Teal)
            .Tint(Ball(At(0, 0, 0), At(0.62f, 1, 0.5f), 0), Paint.Yellow);
        return carpet.Flat();
    }

    /// <summary>A standing mirror. Its glass is a picture of its own.</summary>
    static ModelDesign Mirror()
    {
        // The cutter reaches from 0 to 0.28 in z, so it hollows only the front half of the frame.
        // AddGlass in the scene lays its disc into this hollow, so the sizes and the height of
        // 1.65 belong together.
        var frame = Ball(At(0, 1.65f, 0), At(0.84f, 1.36f, 0.12f), Paint.Gold).Cut(Ball(At(0, 1.65f, 0.14f), At(0.68f, 1.2f, 0.14f), 0), 0.02f)
            .Add(Ball(At(0, 3.02f, 0), At(0.2f, 0.16f, 0.12f), Paint.Berry), 0.04f)
            .Add(Stick(At(0.5f, 0.5f, 0), At(0.72f, 0.06f, 0.3f), 0.09f, 0.1f, Paint.Gold).Twin(), 0.05f)
            .Add(Stick(At(0, 0.5f, -0.1f), At(0, 0.06f, -0.6f), 0.08f, 0.08f, Paint.Gold), 0.05f);
        return Prop("Mirror", frame, 1200);
    }

    static Shape PaintTable()
    {
        // The top of the table is at 0.86 + 0.09 = 0.95, the height at which the pots and the jar
        // begin.
        var table = Box(At(0, 0.86f, 0), At(0.98f, 0.09f, 0.6f), 0.06f, Paint.Cream)
            .Add(Stick(At(0.78f, 0, 0.4f), At(0.74f, 0.8f, 0.4f), 0.08f, 0.1f, wood).Twin(), 0.03f)
            .Add(Stick(At(0.78f, 0, -0.4f), At(0.74f, 0.8f, -0.4f), 0.08f, 0.1f, wood).Twin(), 0.03f);
        // Each call replaces table with one that has a further pot, so all of them must come
        // before the table is returned.
        AddPaint(-0.7f, 0.25f, Paint.Red);
        AddPaint(-0.36f, 0.36f, Paint.Yellow);
        AddPaint(0, 0.28f, Paint.Blue);
        AddPaint(0.36f, 0.36f, Paint.Green);
        AddPaint(0.7f, 0.22f, 0xff7fc8);
        // Kept apart from the table until the splashes have been tinted, so that these cannot
        // colour the jar or the brushes.
        var jar = Stick(At(0.45f, 0.95f, -0.2f), At(0.45f, 1.25f, -0.2f), 0.15f, 0.16f, Paint.Sky);
        foreach (var (x, color) in ((float, int)[])[(-0.12f, Paint.Red), (0.02f, Paint.Violet), (0.15f, Paint.Orange)])
        {
            // The brushes spread like a fan, since x counts half at the foot and double at the
            // top: for -0.12 the handle goes from 0.39 to 0.21, for 0.15 from 0.525 to 0.75.
            var brush = Stick(At(0.45f + x * 0.5f, 1.2f, -0.2f), At(0.45f + x * 2, 1.75f, -0.25f), 0.035f, 0.04f, wood);
            jar = jar.Add(brush.Add(Ball(At(0.45f + x * 2.1f, 1.8f, -0.25f), At(0.07f, 0.11f, 0.06f), color), 0.01f), 0.005f);
        }
        // Old splashes of paint.
        return table.Tint(Ball(At(-0.3f, 0.9f, 0.6f), 0.09f, 0), Paint.Blue).Tint(Ball(At(0.5f, 0.9f, 0.6f), 0.07f, 0), 0xff7fc8).Add(jar, 0.005f);

        void AddPaint(float x, float z, int color)
        {
            var pot = Stick(At(x, 0.95f, z), At(x, 1.14f, z), 0.13f, 0.14f, 0xffffff);
            // The tint begins at 1.16, above the pot's upper end point, so only the top shows the
            // paint and the sides stay white.
            table = table.Add(pot.Tint(Box(At(x, 1.3f, z), At(0.5f, 0.14f, 0.5f), 0.01f, 0), color), 0.01f);
        }
    }

    static Shape WashTub()
    {
        // The cutting box begins at 1.72 - 1 = 0.72 and takes off all above it. The ring added
        // last lies at the same height and covers the cut edge.
        var tub = Stick(At(0, 0.2f, 0), At(0, 0.62f, 0), 0.66f, 0.78f, 0x8fc7ff).Cut(Box(At(0, 1.72f, 0), At(2, 1, 2), 0.01f, 0), 0.04f).Flat()
            .Tint(Together(Box(At(0, 0.22f, 0), At(2, 0.05f, 2), 0.01f, 0), Box(At(0, 0.52f, 0), At(2, 0.05f, 2), 0.01f, 0)), 0x4f8fe0)
            .Add(Ring(At(0, 0.72f, 0), 0.76f, 0.07f, 0x4f8fe0), 0.01f);
        // The foam is centred at 0.78, a little above the rim, so that it bulges out of the tub.
        // Each call builds on the tub left by the last.
        AddFoam(-0.4f, 0.1f, 0.25f);
        AddFoam(-0.1f, 0.32f, 0.22f);
        AddFoam(0.28f, 0.2f, 0.27f);
        AddFoam(0.1f, -0.2f, 0.3f);
        AddFoam(0.5f, -0.1f, 0.18f);
        AddFoam(-0.3f, -0.3f, 0.22f);
        return tub;

        void AddFoam(float x, float z, float radius) => tub = tub.Add(Ball(At(x, 0.78f, z), radius, Paint.White), 0.03f);
    }

    /// <summary>Red velvet on a rod, with a star above, because the stage is behind it. Something seems to poke it now and then.</summary>
    static ModelDesign Curtain()
    {
        Shape cloth = Box(At(0, 1.5f, 0), At(1.35f, 1.5f, 0.06f), 0.05f, 0xb92a48);
        // Thirteen folds from -1.26 to 1.26 in two reds by turns. Odd negative numbers leave -1,
        // which is not 0 either, so the pattern holds on both sides.
        for (int i = -6; i <= 6; i++)
        {
            var fold = Stick(At(i * 0.21f, 0.08f, 0.06f), At(i * 0.21f, 2.95f, 0.06f), 0.115f, 0.09f, i % 2 == 0 ? velvet : 0xd23250);
            cloth = cloth.Add(fold, 0.03f);
        }
        var rod = Stick(At(-1.55f, 3.06f, 0.08f), At(1.55f, 3.06f, 0.08f), 0.1f, 0.1f, Paint.Gold)
            .Add(Ball(At(1.62f, 3.06f, 0.08f), 0.16f, Paint.Gold).Twin(), 0.01f)
            .Add(Cookie(Outline.Soft(Outline.Star(5, 0.36f, 0.21f)), 0.09f, Paint.Yellow).Move(0, 3.28f, 0.2f), 0.01f);
        // The rod and the cloth are separate parts so that only the cloth moves. Its pivot at
        // height 3 is close to the rod, so it swings as if it hung there.
        var curtain = new ModelDesign("RoomCurtain").Part("Rod", rod, 700)
            .Part("Cloth", "Root", At(0, 3, 0), cloth.Tint(Box(At(0, 0.16f, 0), At(1.5f, 0.07f, 1), 0.01f, 0), Paint.Gold), 1200);
        // In each round of 6 seconds the cloth hangs still for 3, is poked twice, near 3.25 and
        // 3.85, and settles by 5.3. First and last keys are equal, so the round can repeat without
        // a jump. The scale makes it narrower and deeper meanwhile, as if something pushed from
        // behind.
        curtain.Motion("idle", 6)
            .Turn("Cloth",
                (0, 0, 0, 0), (3, 0, 0, 0), (3.25f, -5, 0, 0.6f), (3.6f, 1.5f, 0, 0), (3.85f, -6, 0, -0.8f),
                (4.3f, 1.2f, 0, 0), (4.8f, -0.6f, 0, 0), (5.3f, 0, 0, 0), (6, 0, 0, 0))
            .Scale("Cloth", (0, 1, 1, 1), (3, 1, 1, 1), (3.4f, 0.96f, 1, 1.2f), (3.9f, 0.95f, 1, 1.2f), (4.6f, 1, 1, 1), (6, 1, 1, 1));
        return curtain;
    }

    /// <summary>
    /// The order of the tints builds the view: sky over the whole pane, then a green hill and a
    /// white cloud upon it. The bars are added last so that no tint colours them.
    /// </summary>
    static Shape Window() => Ball(default, At(0.72f, 0.72f, 0.1f), 0xfff6e8).Tint(Ball(At(0, 0, 0.1f), At(0.56f, 0.56f, 0.3f), 0), Paint.Sky)
        .Tint(Ball(At(-0.1f, -0.5f, 0.1f), At(0.5f, 0.3f, 0.3f), 0), 0x8fdc5f).Tint(Ball(At(0.2f, 0.2f, 0.1f), At(0.2f, 0.08f, 0.3f), 0), Paint.White)
        .Add(Box(At(0, 0, 0.1f), At(0.045f, 0.6f, 0.04f), 0.02f, 0xfff6e8)
            .Add(Box(At(0, 0, 0.1f), At(0.6f, 0.045f, 0.04f), 0.02f, 0xfff6e8), 0.01f), 0.005f);

    static Shape SewingTable()
    {
        var table = Box(At(0, 0.78f, 0), At(0.75f, 0.07f, 0.45f), 0.05f, darkWood)
            .Add(Stick(At(0.6f, 0, 0), At(0.56f, 0.74f, 0), 0.07f, 0.09f, darkWood).Twin(), 0.03f);
        // The foot of the machine begins at 0.92 - 0.07 = 0.85, exactly on the table top.
        var machine = Box(At(0, 0.92f, 0), At(0.46f, 0.07f, 0.18f), 0.05f, Paint.Teal)
            .Add(Stick(At(0.34f, 0.95f, 0), At(0.34f, 1.35f, 0), 0.12f, 0.11f, Paint.Teal), 0.04f)
            .Add(Stick(At(0.34f, 1.38f, 0), At(-0.3f, 1.38f, 0), 0.11f, 0.12f, Paint.Teal), 0.05f)
            .Add(Stick(At(-0.32f, 1.3f, 0), At(-0.32f, 1.06f, 0), 0.05f, 0.02f, 0xdfe6ff), 0.02f)
            .Add(Stick(At(0.1f, 1.46f, 0), At(0.1f, 1.66f, 0), 0.08f, 0.08f, Paint.Red), 0.01f)
            .Add(Ball(At(0.52f, 1.38f, 0), At(0.06f, 0.17f, 0.17f), Paint.Yellow), 0.01f);
        return table.Add(machine, 0.01f).Add(Ball(At(-0.35f, 0.87f, 0.3f), At(0.42f, 0.04f, 0.22f), 0xff9ac1), 0.01f);
    }

    static Shape Yarn()
    {
        // Everything above 0.38 is cut away. The balls of yarn have their middles between 0.44 and
        // 0.5, so they look out over the edge.
        var basket = Stick(At(0, 0.1f, 0), At(0, 0.34f, 0), 0.36f, 0.46f, 0xe0a868)
            .Cut(Box(At(0, 1.38f, 0), At(2, 1, 2), 0.01f, 0), 0.03f).Flat()
            .Tint(Box(At(0, 0.2f, 0), At(1, 0.03f, 1), 0.01f, 0), darkWood);
        return basket.Add(Ball(At(-0.18f, 0.46f, 0.06f), 0.23f, Paint.Red), 0.01f)
            .Add(Ball(At(0.2f, 0.44f, 0.1f), 0.21f, Paint.Teal), 0.01f)
            .Add(Ball(At(0.02f, 0.5f, -0.16f), 0.22f, Paint.Yellow), 0.01f);
    }

    /// <summary>
    /// The yellow rope across the chest is used as a tint, so it colours a sagging band on the body
    /// and adds no thickness.
    /// </summary>
    static Shape Mannequin() =>
        Ball(At(0, 1.35f, 0), At(0.36f, 0.5f, 0.3f), 0xf6d7b0)
            .Add(Stick(At(0, 1.8f, 0), At(0, 1.98f, 0), 0.12f, 0.1f, 0xf6d7b0), 0.06f)
            .Add(Ball(At(0, 2.06f, 0), 0.11f, darkWood), 0.01f)
            .Add(Stick(At(0, 0.1f, 0), At(0, 0.9f, 0), 0.06f, 0.06f, darkWood), 0.02f)
            .Add(Ball(At(0, 0.04f, 0), At(0.34f, 0.08f, 0.34f), darkWood), 0.03f)
            .Tint(Rope(0, Bead(-0.34f, 1.5f, 0.2f, 0.05f), Bead(0, 1.36f, 0.3f, 0.05f), Bead(0.34f, 1.5f, 0.2f, 0.05f)), Paint.Yellow).Flat();

    static Shape Runway()
    {
        // The top lies at 0, so those who walk at height 0 step on it. The lighter tint is
        // narrower than the block and leaves a pink border of 0.35 on each side.
        var way = Box(At(0, -0.2f, 0), At(1.5f, 0.2f, 4.2f), 0.06f, 0xffb9dc).Tint(Box(At(0, 0, 0), At(1.15f, 1, 5), 0.01f, 0), 0xfff0f8);
        // Eleven lamps on each side, from -3.9 to 3.9, stay within the runway's half length of
        // 4.2.
        for (int i = -5; i <= 5; i++) way = way.Add(Ball(At(1.4f, 0.03f, i * 0.78f), 0.09f, Paint.Yellow).Twin(), 0.01f);
        return way;
    }

    static Shape StageBack()
    {
        Shape cloth = Box(At(0, 2.6f, 0.2f), At(9.7f, 2.8f, 0.3f), 0.1f, 0x6a3fa8);
        // Twenty-five stripes, 0.8 apart, from -9.6 to 9.6. They are tinted and not added, so the
        // cloth stays smooth.
        for (int i = -12; i <= 12; i++) cloth = cloth.Tint(Box(At(i * 0.8f, 2.6f, 0), At(0.2f, 4, 1), 0.01f, 0), 0x8a5fe0);
        return cloth;
    }

    /// <summary>Shines above the runway, with lamps around it.</summary>
    static Shape StageStar()
    {
        var star = Cookie(Outline.Soft(Outline.Star(5, 1, 0.6f)), 0.14f, Paint.Yellow);
        for (int i = 0; i < 10; i++)
        {
            // The lamps go round from the top at a distance of 1.25, outside the star's points.
            // Their number must be even, or two of the same colour would meet at the top.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            star = star.Add(Ball(At(sin * 1.25f, cos * 1.25f, 0), 0.1f, i % 2 == 0 ? Paint.Pink : Paint.Cream), 0.005f);
        }
        return star;
    }

    /// <summary>
    /// Only the lower end, below -0.06, has the colour of light. The lamp's origin is near this
    /// end, and there the scene attaches the beam.
    /// </summary>
    static Shape Spotlight() =>
        Stick(At(0, 0, 0), At(0, 0.4f, 0), 0.2f, 0.14f, 0x5a62a8).Tint(Box(At(0, -0.2f, 0), At(1, 0.14f, 1), 0.01f, 0), 0xfff3b0);
}
