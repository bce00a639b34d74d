/*
 * Builds the pieces of a street, from the ground to houses, stall and fountain, and two kinds of
 * bunting. All holds functions, so a model is built only when its entry is called; Flags and
 * LooseFlags are not in it and are called by name. Shapes are modelled where they stand in the
 * whole model, and signs and stars that sway get a joint at their own middle, so that they turn in
 * place. Shape calls return their result, which the loops must assign, while Part and Motion
 * change the model they are called on.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>What stands along the street.</summary>
static class StreetThings
{
    /// <summary>Length of a piece of the street.</summary>
    public const float Piece = 12;

    public static readonly Func<ModelDesign>[] All =
    [
        () => Home.House("BlueHouse", 0x4aa8ff, Paint.Orange),
        () => Home.House("GreenHouse", 0x62c96a, Paint.Berry),
        () => Home.House("LilacHouse", 0xa98af0, Paint.Yellow),
        Ground, Theatre, TailorsHouse, Grill, Stall, Lamp, Fountain, Postbox,
    ];

    /// <summary>Road, kerb, pavement and grass, modelled a tenth as large. Neighbours lie over each other's round ends.</summary>
    static ModelDesign Ground()
    {
        // The slab is 13.4 long for a piece of 12, so 0.7 hangs over at each end. Along z the
        // pavement tint covers -0.5 to 2.9 and the road -7.5 to -0.5; the kerb comes last because
        // it lies across their border. What no tint covers stays grass.
        var street = Box(At(0, -0.5f, 3), At(Piece / 2 + 0.7f, 0.5f, 8), 0.02f, 0x8bd75f)
            .Tint(Box(At(0, 0, 1.2f), At(9, 1, 1.7f), 0.02f, 0), 0xffe6b8)
            .Tint(Box(At(0, 0, -4), At(9, 1, 3.5f), 0.02f, 0), 0x8fa3e6)
            .Tint(Box(At(0, 0, -0.5f), At(9, 1, 0.16f), 0.02f, 0), Paint.White);
        var model = Props.Prop("Street", street.Scale(0.1f), 900);
        // Dashes lie at -4, 0 and 4, and the first of the next piece is at 12 - 4 = 8, so they
        // stay evenly spaced over the join.
        for (int i = -1; i <= 1; i++)
        {
            var dash = Box(At(i * 4, -0.1f, -2.4f), At(1, 0.13f, 0.13f), 0.1f, Paint.White);
            // The brackets make the sum a number before it joins the name, which gives Line1 to
            // Line3. The dash is shrunk by the same tenth as the street.
            model.Part("Line" + (i + 2), dash.Scale(0.1f), 120);
        }
        return model;
    }

    /// <summary>A small theatre with its curtain half open, and a star on top.</summary>
    public static ModelDesign Theatre()
    {
        const int frame = 0xffc23c, curtain = 0xf2506a;
        // The opening is cut back only to z 0, so a rear wall remains, and the stage lies just
        // before it, from 0.06 to 0.18.
        var house = Box(At(0, 1.5f, 0), At(1.45f, 1.5f, 0.45f), 0.22f, frame)
            .Cut(Box(At(0, 1.45f, 0.55f), At(1.1f, 0.95f, 0.55f), 0.12f, 0), 0.06f)
            .Add(Box(At(0, 0.28f, 0.35f), At(1.55f, 0.28f, 0.5f), 0.14f, 0xb5713c), 0.03f).Flat();
        var stage = Box(At(0, 1.45f, 0.12f), At(1.1f, 0.95f, 0.06f), 0.02f, 0x2b3590);
        var drape = Ball(At(0.92f, 1.45f, 0.3f), At(0.2f, 1, 0.12f), curtain);
        for (int i = 0; i < 3; i++)
        {
            Vector3 top = At(0.55f + i * 0.17f, 2.35f, 0.3f), end = At(0.85f + i * 0.1f, 0.6f, 0.32f);
            drape = drape.Add(Stick(top, end, 0.11f, 0.1f, curtain), 0.05f);
        }
        for (int i = -4; i <= 4; i++) drape = drape.Add(Ball(At(i * 0.27f, 2.33f, 0.38f), At(0.17f, 0.2f, 0.1f), 0xff7c92), 0.03f);
        // Moved by the same amounts as its joint below; if one changes alone, the star swings
        // around a point beside itself.
        var star = Cookie(Outline.Soft(Outline.Star(5, 0.5f, 0.3f)), 0.14f, 0xffe14a).Move(0, 3.25f, 0.1f);
        var theatre = new ModelDesign("Theatre") { BestSide = -10 }
            .Part("Body", house, 1300).Part("Stage", stage, 500)
            .Part("Curtain", drape.Twin(), 900).Part("Star", "Root", At(0, 3.25f, 0.1f), star, 400);
        theatre.Motion("idle", 2.4f).Sway("Star", Channel.Rotation, default, At(0, 25, 8)).Sway("Star", Channel.Scale, Vector3.One, new(0.06f), 0, 2);
        return theatre;
    }

    /// <summary>A cottage like a sewing box: a button for a sign, a roof with stitches, and a window wide enough to look out of.</summary>
    public static ModelDesign TailorsHouse()
    {
        const int wall = 0xfff0d8, roof = 0x2fb8b4, frame = 0xb06a35;
        // The opening goes back to z 0.05, so there is a room behind the window. The frame made
        // below, 0.42 by 0.44 inside, is 0.02 narrower each way and hides the cut edge.
        var house = Box(At(0, 1, -0.1f), At(1.35f, 1.05f, 0.75f), 0.3f, wall)
            .Cut(Box(At(-0.62f, 1.2f, 0.55f), At(0.44f, 0.46f, 0.5f), 0.1f, 0), 0.03f).Flat();
        var top = Ball(At(0, 1.8f, -0.1f), At(1.72f, 1.15f, 1.15f), roof).Cut(Box(At(0, 0.92f, 0), At(3, 1, 3), 0.02f, 0), 0.12f);
        for (int i = -4; i <= 4; i++) top = top.Tint(Box(At(i * 0.36f, 2.1f, 0), At(0.12f, 0.035f, 3), 0.01f, 0), Paint.White);
        var chimney = Stick(At(0.85f, 2.5f, -0.3f), At(0.85f, 3.1f, -0.3f), 0.19f, 0.21f, Paint.Pink)
            .Tint(Box(At(0.85f, 2.9f, 0), At(0.5f, 0.05f, 1), 0.01f, 0), Paint.White);
        house = house.Add(top, 0.03f).Add(chimney, 0.04f);
        var window = Box(At(-0.62f, 1.2f, 0.66f), At(0.56f, 0.58f, 0.07f), 0.06f, frame)
            .Cut(Box(At(-0.62f, 1.2f, 0.66f), At(0.42f, 0.44f, 0.4f), 0.08f, 0), 0.02f)
            .Add(Box(At(-0.62f, 0.6f, 0.78f), At(0.62f, 0.07f, 0.16f), 0.05f, frame), 0.02f);
        foreach (var (x, color) in ((float, int)[])[(-1, Paint.Red), (-0.74f, Paint.Yellow), (-0.48f, Paint.Pink), (-0.22f, Paint.Violet)])
            window = window.Add(Ball(At(x, 0.72f, 0.88f), 0.1f, color), 0.01f);
        var door = Box(At(0.62f, 0.72f, 0.64f), At(0.42f, 0.72f, 0.07f), 0.07f, frame)
            .Add(Box(At(0.62f, 0.7f, 0.7f), At(0.33f, 0.63f, 0.07f), 0.06f, 0xf2506a), 0.01f)
            .Add(Ball(At(0.4f, 0.68f, 0.79f), 0.06f, Paint.Yellow), 0.01f).Flat();
        var model = new ModelDesign("TailorsHouse") { BestSide = -15 }
            .Part("Body", house, 3000).Part("Window", window, 800).Part("Door", door, 500)
            .Part("Button", "Root", At(0, 2.5f, 1.2f), Button().Move(0, 2.5f, 1.2f), 500);
        model.Motion("idle", 3).Sway("Button", Channel.Rotation, default, At(0, 16, 12)).Sway("Button", Channel.Scale, Vector3.One, new(0.05f), 0, 2);
        return model;
    }

    static Shape Button()
    {
        // Faces +z: the two boxes leave a disc 0.2 thick, and the ball then hollows only the
        // front, down to z 0.06.
        var button = Stick(At(0, 0, -0.06f), At(0, 0, 0.06f), 0.42f, 0.42f, 0xff8fc0)
            .Cut(Box(At(0, 0, 1.1f), At(1, 1, 1), 0.02f, 0), 0.05f)
            .Cut(Box(At(0, 0, -1.1f), At(1, 1, 1), 0.02f, 0), 0.05f)
            .Cut(Ball(At(0, 0, 0.18f), At(0.3f, 0.3f, 0.12f), 0), 0.03f);
        foreach (var hole in (Vector3[])[At(-0.1f, -0.1f, 0.1f), At(0.1f, -0.1f, 0.1f), At(-0.1f, 0.1f, 0.1f), At(0.1f, 0.1f, 0.1f)])
            button = button.Tint(Ball(hole, 0.05f, 0), 0x8f2438);
        return button;
    }

    /// <summary>A round barbecue with skewers on it.</summary>
    static ModelDesign Grill()
    {
        var bowl = Ball(At(0, 1, 0), At(0.72f, 0.52f, 0.6f), 0xe8474a).Cut(Box(At(0, 2.05f, 0), At(2, 1, 2), 0.02f, 0), 0.05f)
            .Add(Ring(At(0, 1.03f, 0), 0.66f, 0.07f, 0xffb63c), 0.02f);
        Shape legs = Stick(At(0.3f, 0.7f, 0.2f), At(0.55f, 0, 0.4f), 0.06f, 0.06f, 0x6c6796)
            .Add(Stick(At(0.15f, 0.7f, -0.25f), At(0.3f, 0, -0.5f), 0.06f, 0.06f, 0x6c6796), 0.01f).Twin();
        var food = Ball(At(0, 1.02f, 0), At(0.6f, 0.05f, 0.5f), 0x4a3550);
        for (int i = -1; i <= 1; i++)
        {
            float x = i * 0.3f;
            food = food.Add(Stick(At(x, 1.12f, -0.45f), At(x, 1.12f, 0.62f), 0.025f, 0.025f, 0xc98d50), 0.01f);
            for (int k = -1; k <= 1; k++)
                food = food.Add(Ball(At(x, 1.14f, k * 0.2f), At(0.11f, 0.09f, 0.085f), k == 0 ? Paint.Yellow : 0x6fd15a), 0.01f);
        }
        return new ModelDesign("Grill") { BestSide = -20 }
            .Part("Bowl", bowl.Add(legs, 0.03f), 1100).Part("Food", food, 1100);
    }

    /// <summary>A striped roof over the barbecue, with a skewer for a sign.</summary>
    static ModelDesign Stall()
    {
        const int stripes = 7;
        const float wide = 0.42f;
        var roof = Box(At(0, 2.32f, 0), At(stripes * wide / 2, 0.1f, 0.75f), 0.08f, Paint.White).Turn(At(0, 2.32f, 0), 14, 0, 0);
        for (int i = 0; i < stripes; i++)
        {
            // Centres the stripes: with seven of 0.42, x runs from -1.26 to 1.26. The 2f keeps the
            // half that whole-number division would drop if stripes were even.
            float x = (i - (stripes - 1) / 2f) * wide;
            int color = i % 2 == 0 ? 0xf0564a : 0xfff8ea;
            // The tint box is upright though the roof is tilted, and so is big enough in y and z
            // to take in the whole slope. In x it is just one stripe wide, so it leaves the
            // neighbours and their scallops alone.
            roof = roof.Tint(Box(At(x, 2.3f, 0), At(wide / 2, 1, 2), 0.01f, 0), color)
                .Add(Ball(At(x, 2.12f, 0.72f), At(wide / 2, 0.22f, 0.07f), color), 0.01f);
        }
        // The back poles are 0.2 taller, since the roof slopes down to the front.
        Shape poles = Stick(At(1.3f, 0, 0.6f), At(1.3f, 2.15f, 0.6f), 0.075f, 0.065f, 0xb5713c)
            .Add(Stick(At(1.3f, 0, -0.6f), At(1.3f, 2.35f, -0.6f), 0.075f, 0.065f, 0xb5713c), 0.01f).Twin();
        Shape sign = Stick(At(-0.85f, 2.95f, 0.2f), At(0.85f, 2.95f, 0.2f), 0.06f, 0.06f, 0xe9bd83);
        int[] food = [0x6fd15a, Paint.Yellow, Paint.Red, 0x6fd15a];
        // The start of -0.51 is one and a half steps of 0.34 and centres four pieces; another
        // number of pieces needs another start.
        for (int i = 0; i < food.Length; i++) sign = sign.Add(Ball(At(-0.51f + i * 0.34f, 2.95f, 0.2f), At(0.2f, 0.28f, 0.24f), food[i]), 0.01f);
        var stall = new ModelDesign("Stall") { BestSide = -10 }
            .Part("Roof", roof, 2200)
            .Part("Poles", poles.Flat(), 500)
            .Part("Sign", "Root", At(0, 2.95f, 0.2f), sign, 1300);
        stall.Motion("idle", 2.6f)
            .Sway("Sign", Channel.Rotation, At(0, 0, 16), At(0, 14, 10))
            .Sway("Sign", Channel.Scale, Vector3.One, new(0.05f), 0, 2);
        return stall;
    }

    /// <summary>A string of them, six long, hanging from its ends.</summary>
    public static ModelDesign Flags()
    {
        Shape flags = FlagRope();
        for (int i = 0; i < flagCount; i++) flags = flags.Add(Flag(i), 0.01f);
        return Props.Prop("Flags", flags, 1600);
    }

    /// <summary>The same, but each can swing by itself.</summary>
    public static ModelDesign LooseFlags()
    {
        var flags = Props.Prop("LooseFlags", FlagRope(), 400);
        // A flag has its joint at TopOf, on the rope, so it swings from its upper edge. The parts
        // are named Flag0 to Flag9.
        for (int i = 0; i < flagCount; i++) flags.Part("Flag" + i, "Root", TopOf(i), Flag(i), 120);
        return flags;
    }

    const int flagCount = 10;
    static readonly int[] flagColors = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Pink, 0x5fd068];

    /// <summary>
    /// A parabola for t from 0 to 1: x runs from -3 to 3, and y is 0 at the ends and -0.65 in the
    /// middle.
    /// </summary>
    static Vector3 Hang(float t) => At((t - 0.5f) * 6, -2.6f * t * (1 - t), 0);
    /// <summary>
    /// The half puts a flag in the middle of its tenth of the rope: flag 0 is at t 0.05, so x is
    /// -2.7 and y about -0.12.
    /// </summary>
    static Vector3 TopOf(int flag) => Hang((flag + 0.5f) / flagCount);
    /// <summary>
    /// Eleven beads give ten stretches. The 10f is needed, as whole-number division would put the
    /// first ten beads on one point.
    /// </summary>
    static Shape FlagRope() =>
        Rope(Paint.White, [.. Enumerable.Range(0, 11).Select(static i => new Vector4(Hang(i / 10f), 0.035f))]);

    static Shape Flag(int number)
    {
        var top = TopOf(number);
        // Narrows from 0.19 to 0.03 and so hangs as a pennant, cut flat at z 0.05 in front. Five
        // colours serve ten flags: 0 and 5 are both red.
        return Stick(top - At(0, 0.05f, 0), top - At(0, 0.4f, 0), 0.19f, 0.03f, flagColors[number % flagColors.Length])
            .Cut(Box(top + At(0, 0, 1.05f), At(1, 1, 1), 0.01f, 0), 0.02f);
    }

    static ModelDesign Postbox()
    {
        var box = Ball(At(0, 0.85f, 0), At(0.36f, 0.42f, 0.32f), Paint.Red)
            .Add(Stick(At(0, 0, 0), At(0, 0.6f, 0), 0.13f, 0.12f, 0x8a7fb0), 0.02f).Flat();
        var slit = Box(At(0, 0.98f, 0.3f), At(0.2f, 0.035f, 0.3f), 0.02f, 0);
        var label = Box(At(0, 0.72f, 0.31f), At(0.15f, 0.1f, 0.02f), 0.03f, Paint.White);
        return Props.Prop("Postbox", box.Tint(slit, Paint.Ink).Add(label, 0.01f), 700);
    }

    static ModelDesign Lamp()
    {
        const int iron = 0x5a62a8;
        var post = Stick(At(0, 0, 0), At(0, 2.7f, 0), 0.09f, 0.07f, iron).Add(Ball(At(0, 0.08f, 0), At(0.24f, 0.12f, 0.24f), iron), 0.05f);
        var lid = Ball(At(0, 3.22f, 0), At(0.26f, 0.09f, 0.26f), iron);
        return Props.Prop("Lamp", post.Flat().Add(Ball(At(0, 2.95f, 0), 0.32f, 0xfff0b0), 0.01f).Add(lid, 0.02f), 700);
    }

    static ModelDesign Fountain()
    {
        var stone = Ring(At(0, 0.3f, 0), 1.05f, 0.2f, 0xd9d4f4).Add(Ball(At(0, 0.1f, 0), At(1.15f, 0.15f, 1.15f), 0xd9d4f4), 0.04f)
            .Add(Stick(At(0, 0, 0), At(0, 1.1f, 0), 0.2f, 0.14f, 0xc6bfec), 0.05f).Add(Ring(At(0, 1.15f, 0), 0.42f, 0.1f, 0xd9d4f4), 0.03f).Flat();
        // The water is a part of its own, so that the idle motion moves it and leaves the stone
        // still.
        var water = Ball(At(0, 0.3f, 0), At(1, 0.08f, 1), 0x5cc8ff).Add(Ball(At(0, 1.17f, 0), At(0.4f, 0.08f, 0.4f), 0x8adcff), 0.001f);
        var fountain = new ModelDesign("Fountain") { BestSide = -20 }.Part("Stone", stone, 1200).Part("Water", water, 400);
        fountain.Motion("idle", 1.6f).Sway("Water", Channel.Scale, Vector3.One, At(0.01f, 0.12f, 0.01f));
        return fountain;
    }
}
