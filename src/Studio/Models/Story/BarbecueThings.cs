/*
 * Models the food, tools and tableware of the barbecue out of cut, tinted and joined clay. All
 * lists functions, not models, so a shape is built only when its entry is called, and anew on the
 * next call. An entry takes its shape from a method below or makes it on the spot, shrinks it by
 * small if it is one of the first seven, and hands it to Props.Prop with a name. A cut or tint
 * reaches just the clay that is already there when it is called, so the order within a chain
 * matters.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>The barbecue's food and tools. Food is modelled a tenth as large: the table it lies on is a small world of its own.</summary>
static class BarbecueThings
{
    const float small = 0.1f;
    const int wood = 0xd9a066, leaf = 0x3fae55;

    public static readonly Func<ModelDesign>[] All =
    [
        () => Props.Prop("Slice", Slice(0x3fae55, 0xcff2a0, 0xfff7c8, 0.1f).Scale(small), 420),
        () => Props.Prop("TomatoSlice", Slice(0xe8342f, 0xff7a5c, 0xffe08a, 0.17f).Scale(small), 420),
        () => Props.Prop("CarrotSlice", Slice(0xff8a1f, 0xffb13d, 0xffd56b, 0.07f).Scale(small), 420),
        () => Props.Prop("Cob", Cob().Scale(small), 1500),
        () => Props.Prop("Bread", Bread().Scale(small), 1500),
        () => Props.Prop("Marshmallow", Marshmallow().Scale(small), 900),
        () => Props.Prop("Skewer", Skewer().Scale(small), 160),
        () => Props.Prop("Table", Table(), 500),
        () => Props.Prop("Rack", Rack(), 500), () => Props.Prop("Embers", Embers(), 2600), () => Props.Prop("Grate", Grate(), 1200),
        () => Props.Prop("Fan", Fan(), 900),
        // Vegetables lie along x from their zero, to be cut off from the other end.
        () => Props.Prop("Cucumber", Cucumber(), 600),
        () => Props.Prop("Tomato", Tomato(), 700),
        () => Props.Prop("Carrot", Carrot(), 700),
        () => Props.Prop("Knife", Knife(), 500),
        () => Props.Prop("Jug", Jug(), 1400),
        () => Props.Prop("Glass", Glass(), 800),
        () => Props.Prop("Juice", Juice(), 400),
        () => Props.Prop("Board", Box(At(0, 0.05f, 0), At(0.8f, 0.07f, 1.15f), 0.06f, 0xffe0ac), 200),
        () => Props.Prop("Frame", Frame(), 400),
        () => Props.Prop("Bowl", Bowl(), 700),
        () => Props.Prop("Plate", Plate(), 4000),
        () => Props.Prop("Brush", Brush(), 500),
        () => Props.Prop("Fork", Fork(), 500),
        () => Props.Prop("Shaker", Shaker(), 500),
    ];

    /// <summary>
    /// The parameter seed is the half width of a pip. Even at 0.17 the six pips stay apart, since
    /// neighbours on a circle of 0.42 are 0.42 away from one another and two half widths make 0.34.
    /// </summary>
    static Shape Slice(int skin, int flesh, int seeds, float seed)
    {
        // A stick has round ends, so two boxes cut it flat: the one centred at z 1.32 and reaching
        // 1 each way begins at 0.32, which leaves a slice 0.64 thick. The flesh tint of radius
        // 0.74 leaves a rind of 0.16.
        var slice = Stick(At(0, 0, -0.2f), At(0, 0, 0.2f), 0.9f, 0.9f, skin)
            .Cut(Box(At(0, 0, 1.32f), At(2, 2, 1), 0.02f, 0), 0.08f)
            .Cut(Box(At(0, 0, -1.32f), At(2, 2, 1), 0.02f, 0), 0.08f)
            .Tint(Stick(At(0, 0, -3), At(0, 0, 3), 0.74f, 0.74f, 0), flesh);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            // Reaches 2 along z, right through the slice, so the pips show on both faces.
            slice = slice.Tint(Ball(At(sin * 0.42f, cos * 0.42f, 0), At(seed, seed, 2), 0), seeds);
        }
        return slice;
    }

    static Shape Cob()
    {
        Shape cob = Stick(At(0, 0, -0.9f), At(0, 0, 0.9f), 0.5f, 0.38f, 0xffc928);
        for (int ring = -2; ring <= 2; ring++)
            for (int i = 0; i < 7; i++)
            {
                // Odd rings are shifted by half a step so that the kernels interlock. In C# -1 % 2
                // is -1, so ring -1 shifts back and ring 1 forward, which comes to the same
                // pattern, a whole step apart.
                var (sin, cos) = MathF.SinCos((i + ring % 2 * 0.5f) * MathF.Tau / 7);
                cob = cob.Add(Ball(At(sin * 0.4f, cos * 0.4f, ring * 0.4f), 0.24f, 0xffdb4d), 0.05f);
            }
        return cob;
    }

    /// <summary>Dough and jam wound around a stick, as long as a cob. The dough is darker than the bellies before which it is roasted.</summary>
    static Shape Bread()
    {
        // Four turns of nine steps give 36 stretches, and the + 1 below adds the bead that ends
        // the last one, so z runs from -0.85 to 0.85. The jam begins half a turn later than the
        // dough and so lies between its windings.
        const int turns = 4, steps = 9;
        return Strand(0xf0b458, 0.25f, 0).Add(Strand(0xe8506a, 0.17f, MathF.PI), 0.01f);

        static Shape Strand(int color, float thickness, float begin) => Rope(color, [.. Enumerable.Range(0, turns * steps + 1).Select(step =>
        {
            var (sin, cos) = MathF.SinCos(begin + step * MathF.Tau / steps);
            // The cast comes before the division; with whole numbers the quotient would be 0 up to
            // the last step.
            return Bead(sin * 0.25f, cos * 0.25f, (float)step / (turns * steps) * 1.7f - 0.85f, thickness);
        })]);
    }

    /// <summary>Three on a stick, as long as a cob.</summary>
    static Shape Marshmallow()
    {
        // The two outer ones sit at 0.62, twice the half length of 0.31, so neighbours just touch
        // and the small blend joins them.
        Shape sweets = Ball(default, At(0.46f, 0.46f, 0.31f), 0xffb3cf);
        foreach (float end in (float[])[-0.62f, 0.62f]) sweets = sweets.Add(Ball(At(0, 0, end), At(0.46f, 0.46f, 0.31f), 0xfffdf8), 0.01f);
        return sweets;
    }

    static Shape Skewer() =>
        Stick(At(0, 0, -2.6f), At(0, 0, 6), 0.13f, 0.13f, wood).Add(Ball(At(0, 0, -2.6f), 0.26f, Paint.Red), 0.03f);

    /// <summary>
    /// Starts at x 0, since the round end of radius 0.22 is centred at 0.22, and rests on y 0 for
    /// the same reason.
    /// </summary>
    static Shape Cucumber() =>
        Stick(At(0.22f, 0.22f, 0), At(1.08f, 0.22f, 0), 0.22f, 0.22f, leaf)
            .Tint(Box(At(0, 0.44f, 0), At(3, 0.05f, 0.07f), 0.02f, 0), 0x8fdc7a);

    static Shape Tomato() =>
        Ball(At(0.42f, 0.36f, 0), At(0.42f, 0.36f, 0.4f), 0xe8342f)
            .Add(Ball(At(0.42f, 0.72f, 0), At(0.2f, 0.05f, 0.17f), leaf), 0.01f)
            .Add(Stick(At(0.42f, 0.7f, 0), At(0.46f, 0.86f, 0), 0.04f, 0.03f, leaf), 0.01f);

    static Shape Carrot() =>
        Stick(At(0.26f, 0.24f, 0), At(1.2f, 0.16f, 0), 0.24f, 0.1f, 0xff8a1f)
            .Add(Stick(At(0.06f, 0.26f, 0), At(-0.22f, 0.36f, 0.1f), 0.06f, 0.08f, leaf), 0.02f)
            .Add(Stick(At(0.06f, 0.26f, 0), At(-0.24f, 0.3f, -0.1f), 0.06f, 0.08f, 0x5fc25a), 0.02f);

    /// <summary>Three planks, with the joints between them.</summary>
    static Shape Table()
    {
        // The joints are colour, not grooves: three thin boxes gathered into one volume for a
        // single tint. The top of the table lies at y 0.
        var joints = Together(
            Box(At(0, 0, 0), At(9, 1, 0.03f), 0.01f, 0),
            Box(At(0, 0, 1.3f), At(9, 1, 0.03f), 0.01f, 0),
            Box(At(0, 0, -1.3f), At(9, 1, 0.03f), 0.01f, 0));
        return Box(At(0, -0.3f, 0), At(7, 0.3f, 3.2f), 0.16f, 0xe8b57c).Tint(joints, 0xd49c62);
    }

    static Shape Knife() =>
        Box(At(0, 0.2f, 0.2f), At(0.04f, 0.22f, 0.55f), 0.03f, 0xe3e6fa)
            .Add(Stick(At(0, 0.28f, -0.35f), At(0, 0.3f, -0.85f), 0.085f, 0.1f, Paint.Red), 0.02f);

    /// <summary>With a straw that is bent at its top.</summary>
    static Shape Glass() =>
        Stick(At(0, 0.12f, 0), At(0, 0.72f, 0), 0.24f, 0.27f, 0xd8f2ff).Flat(0.02f)
            .Cut(Box(At(0, 1.86f, 0), At(2, 1, 2), 0.01f, 0), 0.02f)
            .Add(Ring(At(0, 0.85f, 0), 0.26f, 0.035f, 0x8fdcff), 0.01f)
            .Add(Stick(At(0.05f, 0.7f, 0), At(0.3f, 1.35f, 0), 0.045f, 0.045f, 0x5fc95a), 0.01f)
            .Add(Stick(At(0.3f, 1.35f, 0), At(0.5f, 1.4f, 0), 0.045f, 0.045f, 0x5fc95a), 0.01f);

    /// <summary>What is in a full glass.</summary>
    static Shape Juice() =>
        Stick(At(0, 0.04f, 0), At(0, 0.78f, 0), 0.25f, 0.285f, 0xff4f78)
            .Cut(Box(At(0, -0.96f, 0), At(2, 1, 2), 0.01f, 0), 0.01f)
            .Cut(Box(At(0, 1.82f, 0), At(2, 1, 2), 0.01f, 0), 0.01f);

    /// <summary>
    /// The opening reaches 0.86 by 1.21 from the middle, 0.06 more each way than the board, so the
    /// board fits inside.
    /// </summary>
    static Shape Frame() =>
        Box(default, At(0.98f, 0.04f, 1.33f), 0.04f, 0xffd83a).Cut(Box(default, At(0.86f, 1, 1.21f), 0.04f, 0), 0.02f);

    static Shape Bowl() =>
        Ball(At(0, 0.42f, 0), At(1.15f, 0.5f, 0.95f), Paint.Sky)
            .Cut(Ball(At(0, 0.72f, 0), At(1.02f, 0.55f, 0.82f), 0), 0.03f)
            .Cut(Box(At(0, 1.52f, 0), At(3, 1, 3), 0.01f, 0), 0.03f).Flat();

    static Shape Plate() =>
        Ball(At(0, 0.1f, 0), At(1.35f, 0.13f, 1.25f), Paint.White)
            .Cut(Ball(At(0, 0.28f, 0), At(1.1f, 0.16f, 1), 0), 0.04f)
            .Tint(Ring(At(0, 0.16f, 0), 1.16f, 0.05f, 0), Paint.Blue)
            .Add(Ring(At(0, 0.13f, 0), 1.27f, 0.08f, Paint.White), 0.02f);

    /// <summary>Its bristles are red from the sauce.</summary>
    static Shape Brush() =>
        Stick(At(0, 0.55f, 0), At(0.5f, 1.9f, -0.3f), 0.1f, 0.12f, Paint.Red)
            .Add(Box(At(0, 0.4f, 0), At(0.26f, 0.14f, 0.12f), 0.05f, wood), 0.03f)
            .Add(Box(At(0, 0.14f, 0), At(0.24f, 0.17f, 0.1f), 0.05f, 0xfff0d0), 0.02f)
            .Tint(Box(At(0, -0.9f, 0), At(1, 1, 1), 0.01f, 0), 0xc8452a);

    static Shape Shaker() =>
        Stick(At(0, 0.05f, 0), At(0, 0.62f, 0), 0.3f, 0.26f, 0xbfeaff)
            .Add(Ball(At(0, 0.86f, 0), At(0.28f, 0.2f, 0.28f), 0x8a7fb0), 0.02f).Flat();

    /// <summary>Held at its zero, upright.</summary>
    static Shape Fork()
    {
        const int steel = 0xd5d9f2;
        var fork = Stick(At(0, -0.25f, 0), At(0, 0.4f, 0), 0.07f, 0.05f, Paint.Blue)
            .Add(Box(At(0, 0.5f, 0), At(0.19f, 0.06f, 0.05f), 0.04f, steel), 0.03f);
        for (int i = -1; i <= 1; i++) fork = fork.Add(Stick(At(i * 0.15f, 0.5f, 0), At(i * 0.15f, 0.85f, 0), 0.05f, 0.035f, steel), 0.02f);
        return fork;
    }

    static Shape Rack() =>
        Box(At(0, -0.12f, 0), At(1.75f, 0.3f, 1.35f), 0.16f, 0xe8474a).Cut(Box(At(0, 0.2f, 0), At(1.5f, 0.3f, 1.12f), 0.08f, 0), 0.04f);

    /// <summary>The grid that food lies on.</summary>
    static Shape Grate()
    {
        // The first bar, at -0.96, is what the loop adds to; with i from -2 to 3 that makes seven
        // bars 0.32 apart, up to 0.96. They reach 0.06 past the rack's opening at both ends and so
        // end inside its walls.
        var grate = Bar(-0.96f);
        for (int i = -2; i <= 3; i++) grate = grate.Add(Bar(i * 0.32f), 0.01f);
        return grate;

        static Shape Bar(float z) => Stick(At(-1.56f, 0.12f, z), At(1.56f, 0.12f, z), 0.045f, 0.045f, 0x8d87ab);
    }

    /// <summary>A round paper fan on a stick, to blow on the fire with. It is held upright.</summary>
    static Shape Fan()
    {
        // The disc is finished before the stick is added: its faces are cut at z 0.07 either way,
        // which would shave a stick of radius 0.08. The tints go from large to small, as the later
        // one covers the earlier.
        var fan = Stick(At(0, 1.1f, -0.05f), At(0, 1.1f, 0.05f), 0.62f, 0.62f, 0xffd23c)
            .Cut(Box(At(0, 0, 1.07f), At(3, 3, 1), 0.02f, 0), 0.03f)
            .Cut(Box(At(0, 0, -1.07f), At(3, 3, 1), 0.02f, 0), 0.03f)
            .Tint(Stick(At(0, 1.1f, -1), At(0, 1.1f, 1), 0.44f, 0.44f, 0), 0xff7a5c)
            .Tint(Stick(At(0, 1.1f, -1), At(0, 1.1f, 1), 0.22f, 0.22f, 0), 0xfff3d0);
        return fan.Add(Stick(At(0, -0.05f, 0), At(0, 0.6f, 0), 0.08f, 0.07f, wood), 0.02f);
    }

    /// <summary>Full of berry juice to its rim, with a slice of orange; its spout is on the left, where it pours.</summary>
    static Shape Jug() => Stick(At(0, 0.3f, 0), At(0, 1, 0), 0.42f, 0.34f, 0xff4f78).Flat().Cut(Box(At(0, 2.1f, 0), At(2, 1, 2), 0.01f, 0), 0.03f)
        .Add(Ring(At(0, 1.09f, 0), 0.33f, 0.04f, 0x8fdcff), 0.01f)
        .Add(Ball(At(-0.36f, 1.02f, 0), At(0.16f, 0.1f, 0.12f), 0xff4f78), 0.04f)
        .Add(Ball(At(0.12f, 1.2f, -0.2f), At(0.24f, 0.24f, 0.05f), 0xff9a1f), 0.01f)
        .Tint(Ball(At(0.12f, 1.2f, -0.26f), At(0.18f, 0.18f, 0.06f), 0), 0xffd27a)
        .Add(Stick(At(0.34f, 0.95f, 0), At(0.66f, 0.85f, 0), 0.06f, 0.06f, Paint.Blue), 0.01f)
        .Add(Stick(At(0.66f, 0.85f, 0), At(0.62f, 0.42f, 0), 0.06f, 0.06f, Paint.Blue), 0.02f)
        .Add(Stick(At(0.62f, 0.42f, 0), At(0.38f, 0.35f, 0), 0.06f, 0.06f, Paint.Blue), 0.02f);

    /// <summary>Coals that glow.</summary>
    static Shape Embers()
    {
        var coals = Box(At(0, -0.15f, 0), At(1.5f, 0.09f, 1.12f), 0.04f, 0x57364e);
        // A fixed seed lays the coals the same way at every build. Adding, dropping or reordering
        // a draw shifts the coals that follow.
        var chance = new Random(3);
        for (int i = 0; i < 24; i++)
        {
            // Three rows of eight: i = 10 is column 2 of the middle row, so x is -0.55 and z 0,
            // plus up to 0.08 and 0.12 of chance.
            var place = At(-1.28f + i % 8 * 0.365f + chance.NextSingle() * 0.08f, -0.08f, (i / 8 - 1) * 0.68f + chance.NextSingle() * 0.12f);
            var coal = Ball(place, At(0.2f, 0.13f + chance.NextSingle() * 0.05f, 0.26f), 0x4a3048);
            var glow = Ball(place + At(0.04f, 0.12f, -0.06f), At(0.15f, 0.1f, 0.17f), 0);
            // The glow is tinted onto its own coal before that joins the others, so it can't
            // colour a neighbour.
            coals = coals.Add(coal.Tint(glow, i % 3 == 0 ? 0xffc04a : 0xff7038), 0.02f);
        }
        return coals;
    }
}
