/*
 * Builds the clay models of the bait shop out of boxes, balls, sticks and rings. Fixed things and
 * furniture come first, then a tub and a till that also carry motions. A single list holds a
 * function for each model, so nothing is shaped until someone calls one of them. Methods that
 * return a bare shape are wrapped there with a name and a number, while the others name their
 * parts themselves. The only shared state is that list and three wood colours, so the models don't
 * depend on the order in which they are built.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio.Fishing;

/// <summary>The bait shop and what stands in it, as large as the animals.</summary>
static class ShopThings
{
    const int wood = 0xd99a5b, light = 0xeeb87a, dark = 0xb3743f;

    /// <summary>
    /// The list holds functions, not models: each call builds a new design. A new shape or model
    /// that isn't entered here isn't offered by this class, as the methods below are private.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        Walls,
        Counter,
        () => Prop("Tabletop", Tabletop(), 700),
        () => Prop("Shelf", Shelf(), 1200),
        () => Prop("ShopLamp", Lantern(), 600),
        () => Prop("OrderBubble", Bubble(), 1200),
        () => Prop("Tub", Tub(), 900),
        () => Prop("TubWater", Water(default), 200),
        Till,
        FishTub,
    ];

    /// <summary>A wall of planks with a wide opening to the water, and the floor before it.</summary>
    static ModelDesign Walls()
    {
        var model = new ModelDesign("ShopWalls");
        // Box takes a centre and half sizes, so a plank from low to high has its middle at their
        // mean and half their difference as height. Half a width of 0.36 at steps of 0.7 lets
        // neighbours overlap by 0.02 and leaves no slit.
        Shape Plank(float x, float low, float high, int color) => Box(At(x, (low + high) / 2, 2.2f), At(0.36f, (high - low) / 2, 0.1f), 0.07f, color);
        int[] colors = [wood, light, 0xe2a768];
        for (int i = -8; i <= 9; i++)
        {
            float x = i * 0.7f;
            // Adding 9 keeps the index from going below zero: i = -8 gives 1 % 3 = 1, where a
            // negative remainder would fall outside the array.
            int color = colors[(i + 9) % 3];
            // Six planks, with x from -1.4 to 2.1, are split into a piece below 1.05 and one above
            // 2.95. Everything in the frame below is centred on the same 0.35, so moving the
            // opening means moving the frame too.
            bool isOpen = i is >= -2 and <= 3;
            // Painted below, as by the sea.
            var plank = (isOpen ? Plank(x, 0, 1.05f, color).Add(Plank(x, 2.95f, 4.2f, color), 0.001f) : Plank(x, 0, 4.2f, color))
                .Tint(Box(At(x, 0, 2.2f), At(1, 0.95f, 1), 0.01f, 0), (i & 1) == 0 ? 0x7fcbc4 : 0x93d6ce);
            model.Part($"Plank{i}", plank, 130);
        }
        // Sill, lintel and two posts cover the cut edges. The posts at -1.78 and 2.48 sit where
        // the outer open planks end, at -1.76 and 2.46.
        var sill = Box(At(0.35f, 1.05f, 2.05f), At(2.35f, 0.1f, 0.28f), 0.08f, dark)
            .Add(Box(At(0.35f, 2.95f, 2.1f), At(2.35f, 0.1f, 0.2f), 0.08f, dark), 0.001f)
            .Add(Box(At(-1.78f, 2, 2.1f), At(0.1f, 1, 0.18f), 0.08f, dark), 0.03f)
            .Add(Box(At(2.48f, 2, 2.1f), At(0.1f, 1, 0.18f), 0.08f, dark), 0.03f);
        for (int i = 0; i < 7; i++)
        {
            // The centre lies as deep as the board's half thickness, so the top of the floor is
            // exactly at height 0. Half depths of 0.36 at steps of 0.72 let the boards just touch.
            var board = Box(At(0, -0.1f, -2.6f + i * 0.72f), At(7.5f, 0.1f, 0.36f), 0.06f, i % 2 == 0 ? 0xc98a50 : 0xd69a5e);
            model.Part($"Floor{i}", board, 90);
        }
        return model.Part("Frame", sill, 400);
    }

    /// <summary>With a lifebuoy, for children who lean too far over the water.</summary>
    static ModelDesign Counter()
    {
        var model = new ModelDesign("Counter").Part("Top", Box(At(0, 0.96f, 0), At(1.5f, 0.1f, 0.5f), 0.09f, 0xf6cf98), 200);
        for (int i = -3; i <= 3; i++)
        {
            var plank = Box(At(i * 0.39f, 0.45f, 0), At(0.2f, 0.46f, 0.36f), 0.08f, i % 2 == 0 ? 0xc07e4a : wood);
            // Part names start at Plank0, because i runs from -3.
            model.Part($"Plank{i + 3}", plank, 100);
        }
        var buoy = Ring(default, 0.27f, 0.1f, 0xfffaf0);
        // The ring still lies flat here, so the four red bands are spread by turning about the
        // upright axis, to 45, 135, 225 and 315 degrees. It is stood up only afterwards; the other
        // way round the bands would miss their places.
        for (int i = 0; i < 4; i++) buoy = buoy.Tint(Box(At(0.3f, 0, 0), At(0.2f, 1, 0.09f), 0.01f, 0).Turn(default, 0, i * 90 + 45, 0), 0xf4564f);
        return model.Part("Buoy", buoy.Turn(default, 90, 0, 0).Move(0.2f, 0.46f, -0.4f), 450);
    }

    /// <summary>
    /// Five boards whose top is at height 0, so whatever lies on the table can be placed by its own
    /// bottom. They are 1.48 deep at steps of 1.5, which leaves a groove of 0.02 between them.
    /// </summary>
    static Shape Tabletop()
    {
        Shape table = Box(At(0, -0.2f, -3), At(14, 0.2f, 0.74f), 0.08f, 0xd0925a);
        for (int i = 1; i < 5; i++)
            table = table.Add(Box(At(0, -0.2f, -3 + i * 1.5f), At(14, 0.2f, 0.74f), 0.08f, i % 2 == 0 ? 0xd0925a : 0xdaa065), 0.005f);
        return table;
    }

    /// <summary>Jars, floats and a coil of rope.</summary>
    static Shape Shelf()
    {
        Shape shelf = Box(default, At(0.95f, 0.06f, 0.24f), 0.05f, dark);
        foreach (var (x, color) in ((float, int)[])[(-0.7f, Paint.Red), (-0.36f, Paint.Teal), (0.02f, Paint.Yellow)])
            shelf = shelf.Add(Box(At(x, 0.25f, 0), At(0.13f, 0.19f, 0.13f), 0.08f, color)
                .Add(Ball(At(x, 0.47f, 0), At(0.14f, 0.05f, 0.14f), 0xfff2dc), 0.01f), 0.01f);
        // The float is red only above its middle: the tinting box reaches from 0.2 upwards, and
        // 0.2 is the height of the ball's centre.
        return shelf.Add(Ball(At(0.38f, 0.2f, 0), 0.15f, Paint.White).Tint(Box(At(0.38f, 1.2f, 0), At(1, 1, 1), 0.01f, 0), Paint.Red), 0.01f)
            .Add(Ring(At(0.72f, 0.13f, 0), 0.13f, 0.07f, 0xe8cf9e), 0.01f).Add(Ring(At(0.72f, 0.22f, 0), 0.11f, 0.06f, 0xf2ddb4), 0.02f);
    }

    /// <summary>
    /// The origin is the middle of the lamp, not the top of its cord, which ends 1.2 above it.
    /// </summary>
    static Shape Lantern() =>
        Ball(default, At(0.24f, 0.27f, 0.24f), 0xffe9a0)
            .Add(Ball(At(0, 0.26f, 0), At(0.2f, 0.08f, 0.2f), dark), 0.01f)
            .Add(Ball(At(0, -0.25f, 0), At(0.17f, 0.07f, 0.17f), dark), 0.01f)
            .Add(Stick(At(0, 0.3f, 0), At(0, 1.2f, 0), 0.025f, 0.025f, dark), 0.01f);

    /// <summary>A customer's wish: a bubble with its little tail.</summary>
    static Shape Bubble()
    {
        Vector2[] cloud = Outline.Soft(
            To(-0.8f, 0), To(-0.62f, 0.5f), To(0, 0.64f), To(0.62f, 0.5f), To(0.8f, 0), To(0.62f, -0.5f), To(0, -0.62f), To(-0.62f, -0.5f));
        return Cookie(cloud, 0.1f, 0xfffdf6)
            .Add(Ball(At(-0.48f, -0.87f, 0), At(0.14f, 0.12f, 0.09f), 0xfffdf6), 0.01f)
            .Add(Ball(At(-0.61f, -1.13f, 0), At(0.08f, 0.07f, 0.07f), 0xfffdf6), 0.01f);
    }

    /// <summary>
    /// The pale gleam is placed relative to the water, so it comes along wherever the water is put.
    /// </summary>
    static Shape Water(Vector3 place) =>
        Ball(place, At(0.5f, 0.07f, 0.5f), 0x59c8f6).Tint(Ball(place + At(-0.1f, 0.06f, -0.15f), At(0.2f, 0.1f, 0.05f), 0), 0xb9efff);

    static Shape Tub()
    {
        // Narrower than the tub at every height, so the cut leaves a wall, and its rounded lower
        // end stays above the bottom.
        var hole = Stick(At(0, 0.45f, 0), At(0, 1.4f, 0), 0.36f, 0.46f, 0);
        var tub = Stick(At(0, 0.2f, 0), At(0, 0.75f, 0), 0.5f, 0.6f, wood)
            .Cut(Box(At(0, 1.75f, 0), At(2, 1, 2), 0.01f, 0), 0.05f).Flat()
            .Cut(hole, 0.06f);
        for (int i = 0; i < 8; i++)
        {
            // The half step puts the first strip at 22.5 degrees and the others 45 apart, so the z
            // axis falls between two strips.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            tub = tub.Tint(Stick(At(sin * 0.6f, -0.2f, cos * 0.6f), At(sin * 0.66f, 1, cos * 0.66f), 0.035f, 0.035f, 0), dark);
        }
        // The hoops are added after the strips are tinted, or the strips would colour them as
        // well.
        return tub.Add(Ring(At(0, 0.2f, 0), 0.51f, 0.05f, 0xffc23f), 0.01f).Add(Ring(At(0, 0.58f, 0), 0.58f, 0.05f, 0xffc23f), 0.01f);
    }

    /// <summary>A tub on the counter that wants to be taken along.</summary>
    static ModelDesign FishTub()
    {
        // The water's height of 0.62 is given twice, to the part and to its shape, so a new level
        // has to be set in both. Tub and water hang on the one joint Body, which is why they
        // squash and sway together.
        var model = new ModelDesign("FishTub").Joint("Body", "Root", 0, 0, 0).Part("Tub", "Body", default, Tub(), 700)
            .Part("Water", "Body", At(0, 0.62f, 0), Water(At(0, 0.62f, 0)), 200);
        // It hops within 0.55 seconds and then rests until 1.6. The first and last keys are equal,
        // so the repeat doesn't jump.
        model.Motion("idle", 1.6f)
            .Scale("Body", (0, 1, 1, 1), (0.15f, 1.07f, 0.92f, 1.07f), (0.35f, 0.96f, 1.06f, 0.96f), (0.55f, 1, 1, 1), (1.6f, 1, 1, 1));
        model.Motion("carried", 0.8f)
            .Sway("Body", Channel.Rotation, default, At(3, 0, 4))
            .Sway("Body", Channel.Position, default, At(0, 0.05f, 0), 0, 2);
        return model;
    }

    /// <summary>A till with a drawer that jumps out.</summary>
    static ModelDesign Till()
    {
        var box = Box(At(0, 0.24f, 0), At(0.42f, 0.24f, 0.32f), 0.1f, 0xf4785a)
            .Add(Box(At(0, 0.56f, 0.1f), At(0.34f, 0.16f, 0.16f), 0.08f, 0xffd27a), 0.04f);
        // Six keys in two rows of three: i % 3 picks the column and the whole-number division i /
        // 3 the row. For i = 4 that is x = 0 and z = -0.23.
        for (int i = 0; i < 6; i++)
            box = box.Add(Ball(At(-0.2f + i % 3 * 0.2f, 0.49f, -0.12f - i / 3 * 0.11f), 0.055f, i % 2 == 0 ? Paint.White : Paint.Teal), 0.01f);
        var drawer = Box(At(0, 0.14f, -0.05f), At(0.36f, 0.1f, 0.28f), 0.05f, dark).Add(Ball(At(0, 0.14f, -0.36f), 0.06f, Paint.Gold), 0.02f);
        var model = new ModelDesign("Till").Part("Box", box, 600).Part("Drawer", drawer, 250);
        model.Motion("idle", 2).Move("Drawer", (0, 0, 0, 0));
        // The drawer shoots out to -0.34, springs back to -0.27 and settles at -0.3. The closing
        // motion starts from that same -0.3, so the two must change together.
        model.Motion("open", 0.5f, loops: false)
            .Move("Drawer", (0, 0, 0, 0), (0.18f, 0, 0, -0.34f), (0.3f, 0, 0, -0.27f), (0.5f, 0, 0, -0.3f))
            .Scale("Box", (0, 1, 1, 1), (0.12f, 0.94f, 1.1f, 0.94f), (0.3f, 1, 1, 1));
        // The box stays still until the drawer is home at 0.2, and only then bulges from the
        // knock.
        model.Motion("close", 0.4f, loops: false)
            .Move("Drawer", (0, 0, 0, -0.3f), (0.2f, 0, 0, 0), (0.4f, 0, 0, 0))
            .Scale("Box", (0, 1, 1, 1), (0.2f, 1, 1, 1), (0.26f, 1.08f, 0.9f, 1.08f), (0.4f, 1, 1, 1));
        return model;
    }
}
