/*
 * Builds the models that stand or move beside the runner's road, and a few that span it.
 * RunnerModels takes the whole list into its own, and borrows Slice to paint its beach ball. Plain
 * things are single shapes wrapped by Prop; those with parts or motion build their ModelDesign
 * themselves. Shapes are given in the model's own space, with y = 0 as the ground for most, and a
 * moving part also names the joint it turns around. Flags and Lights share Across for cord and
 * posts.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio;

/// <summary>What rushes by beside the runner's road.</summary>
static class RunnerScenery
{
    /// <summary>
    /// Functions and not finished models, so nothing is modelled until one is called.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        Glider,
        () => Prop("AirBalloon", AirBalloon(), 900),
        Balloons,
        () => Prop("Tower", Tower(), 700),
        () => Prop("Palm", Palm(), 600),
        () => Prop("Sunshade", Sunshade(), 520),
        () => Prop("Boat", Boat(), 600),
        () => Prop("Lighthouse", Lighthouse(), 700),
        () => Prop("Lantern", Lantern(), 420),
        () => Prop("Stall", Stall(), 1300),
        Flags, Lights,
        Windmill, Bird,
        () => Prop("Roundabout", Roundabout(), 500),
        Stage,
    ];

    /// <summary>A wide wing in stripes, with two ropes down to the car.</summary>
    static ModelDesign Glider()
    {
        // A second ball, 0.55 lower and a little larger, is cut from the first. What stays is a
        // curved shell, about 0.55 thick in the middle and thin at the ends.
        var wing = Ball(At(0, 2.4f, 0), At(2.9f, 0.95f, 0.85f), 0xff6a5e).Cut(Ball(At(0, 1.85f, 0), At(3, 0.95f, 1.1f), 0), 0.06f);
        // Twin repeats each stripe on the other side, so three places give six stripes. The
        // comparison with 1.65 is exact because both sides are the same literal; change one and
        // the yellow stripe turns white.
        foreach (float x in (float[])[0.55f, 1.65f, 2.75f])
            wing = wing.Tint(Box(At(x, 2.6f, 0), At(0.28f, 2, 2), 0.01f, 0).Twin(), x == 1.65f ? 0xffd34e : 0xffffff);
        return Still("Glider").Part("Wing", wing, 800)
            .Part("Ropes", Stick(At(2.1f, 2.6f, 0), At(0.5f, 0.2f, 0), 0.07f, 0.07f, 0xfff1c9).Twin(), 120);
    }

    static Shape AirBalloon()
    {
        var balloon = Ball(At(0, 4.4f, 0), At(1.9f, 2.1f, 1.9f), 0xff7fa8).Add(Stick(At(0, 2.9f, 0), At(0, 2, 0), 1.1f, 0.5f, 0xff7fa8), 0.4f);
        for (int i = 0; i < 4; i++)
        {
            // Stripes are a quarter turn apart, and 0.4 radians turn them off the axes, away from
            // the ropes at x = 0.45 and -0.45.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + 0.4f);
            // The stripe bulges outside the balloon on purpose: its middle is 2.6 out and its
            // radius 0.75, so it reaches in to 1.85 and just touches the skin at 1.9. Moved
            // further out, the stripe would break off at the widest place.
            var side = At(sin * 2.6f, 4.6f, cos * 2.6f);
            var stripe = Stick(At(0, 2, 0), side, 0.2f, 0.75f, 0).Add(Stick(side, At(0, 6.8f, 0), 0.75f, 0.2f, 0), 0.1f);
            balloon = balloon.Tint(stripe, i % 2 == 0 ? 0xffe27a : 0xffffff);
        }
        // Basket and ropes come after the stripes, which would otherwise colour them too.
        return balloon.Add(Box(At(0, 0.5f, 0), At(0.6f, 0.5f, 0.6f), 0.2f, 0xc98b4e), 0.01f)
            .Add(Stick(At(0.45f, 0.9f, 0), At(0.45f, 2.3f, 0), 0.11f, 0.11f, 0xfff1c9).Twin(), 0.01f);
    }

    static ModelDesign Balloons()
    {
        // Both start as null, and the first balloon and string take their place. The list below
        // must hold at least one entry.
        Shape? all = null, strings = null;
        Balloon[] balloons =
        [
            new(0, 3.4f, 0, Paint.Red), new(-0.75f, 2.9f, 0.1f, Paint.Yellow),
            new(0.75f, 2.8f, -0.1f, Paint.Blue), new(0.1f, 2.5f, 0.5f, Paint.Green),
        ];
        foreach (var (x, y, z, color) in balloons)
        {
            // The small ball is the knot, at the lowest point of the balloon, and the string
            // starts right there and runs to the common point at the origin.
            var balloon = Ball(At(x, y, z), At(0.52f, 0.62f, 0.52f), color).Add(Ball(At(x, y - 0.62f, z), 0.1f, color), 0.04f);
            all = all?.Add(balloon, 0.005f) ?? balloon;
            var string_ = Stick(At(x, y - 0.6f, z), At(0, 0, 0), 0.045f, 0.045f, 0xfff6e0);
            strings = strings?.Add(string_, 0.005f) ?? string_;
        }
        // Two parts, so that thin strings have triangles of their own and don't lose them to the
        // balloons.
        return Still("Balloons").Part("Balloons", all!, 800).Part("Strings", strings!, 160);
    }

    /// <summary>One of a pair that holds a bridge.</summary>
    static Shape Tower() =>
        Box(At(0, 0, 0), At(0.7f, 10, 0.7f), 0.25f, 0xff8a5c).Add(Box(At(0, 10.2f, 0), At(1, 0.4f, 1), 0.2f, 0xffe27a), 0.05f)
            .Add(Stick(At(0, 10.5f, 0), At(0, 12, 0), 0.9f, 0.1f, 0x3fb4e8), 0.04f).Add(Ball(At(0, 12.2f, 0), 0.3f, 0xffe27a), 0.03f)
            .Tint(Box(At(0, 6, 0), At(2, 0.35f, 2), 0.05f, 0).Add(Box(At(0, 3, 0), At(2, 0.35f, 2), 0.05f, 0), 0.01f), 0xfff1c9);

    /// <summary>A piece of cake around the y axis, to colour what it holds.</summary>
    public static Shape Slice(float from, float degrees)
    {
        // The box fills the quarter where x and z run from 0 to 100. Turned by from, it loses what
        // the same box covers when turned further by degrees, and a wedge remains: Slice(90, 45)
        // keeps 45 of its 90 degrees. This holds for degrees from just above 0 to 90; beyond that
        // the piece is no wider than the quarter. It reaches 50 up and down, so what it colours
        // must lie near the origin.
        var quarter = Box(At(50, 0, 50), At(50, 50, 50), 0.01f, 0);
        return quarter.Turn(default, 0, from, 0).Cut(quarter.Turn(default, 0, from + degrees, 0), 0.001f);
    }

    static Shape Palm()
    {
        // The trunk leans towards x, and its last bead at (0.8, 3.4) is where the leaves begin.
        // Move one and the other must follow.
        var palm = Rope(0xb9814e, Bead(0, -0.2f, 0, 0.32f), Bead(0.25f, 1.5f, 0, 0.24f), Bead(0.8f, 3.4f, 0, 0.2f));
        for (int i = 0; i < 6; i++)
        {
            // Six leaves, 60 degrees apart, rise to 3.85 and then droop to 3.1 at 1.8 from the
            // trunk. Two greens alternate, which needs an even count.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            var leaf = Rope(i % 2 == 0 ? 0x4dbb5c : 0x6fd26a,
                Bead(0.8f, 3.4f, 0, 0.2f), Bead(0.8f + sin * 0.9f, 3.85f, cos * 0.9f, 0.27f), Bead(0.8f + sin * 1.8f, 3.1f, cos * 1.8f, 0.1f));
            palm = palm.Add(leaf, 0.05f);
        }
        return palm.Add(Ball(At(1, 3.1f, 0.2f), 0.2f, 0x9a5f35), 0.03f).Add(Ball(At(0.65f, 3.1f, 0.25f), 0.2f, 0x9a5f35), 0.03f);
    }

    static Shape Sunshade()
    {
        // Hollowed out like the glider's wing, by a wider ball set lower.
        var roof = Ball(At(0, 1.9f, 0), At(1.5f, 0.8f, 1.5f), 0xff6a5e).Cut(Ball(At(0, 1.45f, 0), At(1.7f, 0.8f, 1.7f), 0), 0.06f);
        for (int i = 0; i < 4; i++) roof = roof.Tint(Slice(i * 90, 45), 0xffffff);
        // The slices are cut around the upright y axis, so the tilt of 10 degrees has to come
        // last. The pole is added after the stripes and so keeps its colour.
        return roof.Add(Stick(At(0, 0, 0), At(0, 2.75f, 0), 0.14f, 0.13f, 0xfff1c9), 0.02f).Turn(default, 0, 0, 10);
    }

    /// <summary>
    /// The cutting box begins at y = 0.7 and takes the top off the hull, which leaves a flat deck.
    /// The keel reaches to -0.3, under the water line at zero. The sails are drawn in x and y and
    /// then turned by 90 degrees, so that they lie along the boat's length in z.
    /// </summary>
    static Shape Boat() =>
        Ball(At(0, 0.5f, 0), At(1, 0.8f, 2), 0xff7a5e)
            .Cut(Box(At(0, 1.7f, 0), At(3, 1, 3), 0.02f, 0), 0.08f)
            .Tint(Box(At(0, 0.55f, 0), At(3, 0.1f, 3), 0.01f, 0), 0xffffff)
            .Add(Stick(At(0, 0.5f, 0), At(0, 4.2f, 0), 0.09f, 0.07f, 0xc98b4e), 0.03f)
            .Add(new Slab([To(0.15f, 1.1f), To(0.15f, 4), To(1.9f, 1.1f)], 0, 0.07f, 0.05f, 0xfffaf0).Turn(default, 0, 90, 0), 0.01f)
            .Add(new Slab([To(-0.15f, 1.1f), To(-0.15f, 3.4f), To(-1.2f, 1.1f)], 0, 0.07f, 0.05f, 0xffe27a).Turn(default, 0, 90, 0), 0.01f);

    /// <summary>
    /// The two red bands are boxes wider than the tower. As Tint colours only what is already
    /// there, they become rings that follow its slope, and the lamp and roof added later stay clear
    /// of them.
    /// </summary>
    static Shape Lighthouse() =>
        Stick(At(0, 0, 0), At(0, 7, 0), 1.5f, 0.9f, 0xffffff)
            .Tint(Box(At(0, 1.2f, 0), At(3, 0.8f, 3), 0.01f, 0).Add(Box(At(0, 4.4f, 0), At(3, 0.8f, 3), 0.01f, 0), 0.01f), 0xff5f55)
            .Add(Box(At(0, 7.2f, 0), At(1.3f, 0.16f, 1.3f), 0.1f, 0x413a5c), 0.04f).Add(Ball(At(0, 8, 0), 0.75f, 0xffef9a), 0.05f)
            .Add(Stick(At(0, 8.6f, 0), At(0, 9.5f, 0), 0.95f, 0.1f, 0xff5f55), 0.04f).Flat();

    /// <summary>Warm paper on a post.</summary>
    static Shape Lantern() =>
        Rope(0x8d5a7a, Bead(0, 0, 0, 0.14f), Bead(0, 2.8f, 0, 0.11f), Bead(0.5f, 3.5f, 0, 0.09f), Bead(1.1f, 3.3f, 0, 0.08f))
            .Add(Ball(At(1.1f, 2.55f, 0), At(0.55f, 0.6f, 0.55f), 0xff8a4a).Tint(Ball(At(1.1f, 2.5f, 0), At(1, 0.26f, 1), 0), 0xffe27a), 0.02f)
            .Add(Ball(At(1.1f, 3.12f, 0), At(0.25f, 0.1f, 0.25f), 0x8d5a7a), 0.01f).Flat();

    /// <summary>Something nice can be had there.</summary>
    static Shape Stall()
    {
        // The roof is striped by itself before it joins the rest. Its stripes reach from 0.9 to
        // 4.9 in height and would also colour the balls on the counter.
        var roof = Box(At(0, 2.9f, 0.2f), At(2, 0.3f, 1.35f), 0.2f, 0xff6a8a);
        foreach (float x in (float[])[0.4f, 1.2f, 2]) roof = roof.Tint(Box(At(x, 2.9f, 0), At(0.2f, 2, 3), 0.01f, 0).Twin(), 0xffffff);
        return Box(At(0, 0.6f, 0.6f), At(1.7f, 0.6f, 0.35f), 0.12f, 0xffb35c)
            .Add(Stick(At(1.6f, 0, -0.6f), At(1.6f, 2.9f, -0.6f), 0.1f, 0.1f, 0xc98b4e).Twin(), 0.02f)
            .Add(Stick(At(1.6f, 1, 0.8f), At(1.6f, 2.9f, 0.8f), 0.1f, 0.1f, 0xc98b4e).Twin(), 0.02f).Add(roof, 0.03f)
            .Add(Ball(At(-0.9f, 1.4f, 0.6f), 0.28f, 0xff7fb0), 0.02f)
            .Add(Ball(At(-0.2f, 1.4f, 0.6f), 0.28f, 0xffe27a), 0.02f)
            .Add(Ball(At(0.5f, 1.4f, 0.6f), 0.28f, 0x7fe3ff), 0.02f).Flat();
    }

    /// <summary>Over the whole road, from post to post.</summary>
    static ModelDesign Flags()
    {
        Shape? line = null;
        int[] colors = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Green, Paint.Pink, Paint.Orange, Paint.Teal];
        for (int i = -5; i <= 5; i++)
        {
            // Height follows the same curve as the cord in Across, 0.03 times x squared, but 0.03
            // lower, so the flags hang from it. Change both curves together.
            float x = i * 1.05f, y = 5.35f + x * x * 0.03f;
            // In C# the remainder of a negative number is negative, so 7 is added first: i = -5
            // gives colour 2, where -5 % 7 would fall outside the array.
            var flag = new Slab([To(x - 0.36f, y), To(x + 0.36f, y), To(x, y - 0.8f)], 0, 0.06f, 0.05f, colors[(i + 7) % 7]);
            line = line?.Add(flag, 0.01f) ?? flag;
        }
        return Across("Flags", line!, 400, 0xfff6e0, 0xff9a5c);
    }

    /// <summary>The same with lamps, for the evening.</summary>
    static ModelDesign Lights()
    {
        Shape? line = null;
        int[] colors = [0xffe27a, 0xff9ad0, 0x8fe6ff, 0xffb35c];
        for (int i = -5; i <= 5; i++)
        {
            // The same curve written in i: 1.05 squared times 0.03 is about 0.033. The lamp's
            // middle is 0.28 under the cord and its radius 0.27, so it hangs right below. The 8
            // keeps the index from going negative, as with the flags.
            var lamp = Ball(At(i * 1.05f, 5.1f + i * i * 0.033f, 0), 0.27f, colors[(i + 8) % 4]);
            line = line?.Add(lamp, 0.01f) ?? lamp;
        }
        return Across("Lights", line!, 400, 0x9a86d0, 0x8d6ab8);
    }

    /// <summary>Hangs things on a cord from post to post.</summary>
    static ModelDesign Across(string name, Shape things, int triangles, int cord, int post)
    {
        // Seven beads make one half of the cord, from the middle at x = 0 to the post at 6.4, and
        // Twin makes the other.
        Vector4[] beads = new Vector4[7];
        for (int i = 0; i < beads.Length; i++)
        {
            float x = i * 6.4f / (beads.Length - 1);
            // The cord is lowest in the middle at 5.38 and meets the post at about 6.61, just
            // under its top at 6.7.
            beads[i] = Bead(x, 5.38f + x * x * 0.03f, 0, 0.05f);
        }
        return Still(name).Part("Things", things, triangles).Part("Cord", Rope(cord, beads).Twin(), 120)
            .Part("Posts", Stick(At(6.4f, 0, 0), At(6.4f, 6.7f, 0), 0.18f, 0.13f, post).Twin(), 80);
    }

    /// <summary>
    /// Common settings for the models here that have parts but no motion. One that gets a motion
    /// should not start from this.
    /// </summary>
    static ModelDesign Still(string name) => new(name) { BestSide = -20, IsStill = true };

    static ModelDesign Windmill()
    {
        var house = Stick(At(0, 0, 0), At(0, 3.6f, 0), 1.4f, 0.95f, 0xfff1d6).Add(Ball(At(0, 3.9f, 0), At(1.05f, 0.9f, 1.05f), 0xff6a5e), 0.05f)
            .Add(Ball(At(0, 0.7f, 1.25f), At(0.45f, 0.7f, 0.2f), 0x3fb4c8), 0.03f).Flat();
        Shape sails = Ball(default, 0.28f, 0xffcf4a);
        for (int i = 0; i < 4; i++)
        {
            // Each sail is made pointing up from the origin and then turned into place, at 20,
            // 110, 200 and 290 degrees.
            var sail = Box(At(0, 1.6f, 0), At(0.36f, 1.2f, 0.07f), 0.07f, i % 2 == 0 ? 0xff9ab8 : 0x8fdcff)
                .Add(Stick(default, At(0, 2.6f, 0), 0.07f, 0.06f, 0xc98b4e), 0.02f);
            sails = sails.Add(sail.Turn(default, 0, 0, i * 90 + 20), 0.02f);
        }
        // The joint and the shift of the shape are the same point, the hub in front of the house.
        // If they differ, the sails wobble around a point off their middle.
        var model = new ModelDesign("Windmill").Part("House", house, 600).Part("Sails", "Root", At(0, 3.8f, 1.3f), sails.Move(0, 3.8f, 1.3f), 500);
        // One full turn in 6 seconds, so the end meets the start when it repeats.
        model.Motion("idle", 6).Spin("Sails", At(0, 0, 360));
        return model;
    }

    static ModelDesign Bird()
    {
        var body = Ball(At(0, 0, 0), At(0.32f, 0.3f, 0.42f), 0x4fb4ff).Add(Ball(At(0, 0.28f, 0.34f), 0.26f, 0x4fb4ff), 0.08f)
            .Add(Ball(At(0, -0.1f, 0.12f), At(0.24f, 0.22f, 0.3f), 0xffffff), 0.03f)
            .Add(Stick(At(0, 0.24f, 0.56f), At(0, 0.2f, 0.76f), 0.09f, 0.03f, 0xffa02e), 0.01f)
            .Add(Ball(At(0.14f, 0.36f, 0.53f), 0.055f, 0x2b2140).Twin(), 0.005f)
            .Add(Box(At(0, 0.05f, -0.55f), At(0.16f, 0.03f, 0.22f), 0.03f, 0x2f8be0), 0.04f);
        // A wing for the side of positive x; the other is the same one turned by 180 degrees
        // around y, which works as it is alike in front and behind.
        var wing = Ball(At(0.55f, 0.08f, 0), At(0.42f, 0.05f, 0.22f), 0x2f8be0);
        // The wings' joints are at 0.2 to each side, near their inner ends, so they flap from the
        // body.
        var model = new ModelDesign("Bird").Part("Body", body.Flat(), 260)
            .Part("WingL", "Root", At(0.2f, 0.08f, 0), wing, 50).Part("WingR", "Root", At(-0.2f, 0.08f, 0), wing.Turn(default, 0, 180, 0), 50);
        // The swings of 42 and -42 mirror each other, so both wings rise together, while the body
        // bobs by 0.07 in the same beat.
        model.Motion("idle", 0.45f).Sway("Root", Channel.Position, default, At(0, 0.07f, 0))
            .Sway("WingL", Channel.Rotation, default, At(0, 0, 42)).Sway("WingR", Channel.Rotation, default, At(0, 0, -42));
        return model;
    }

    /// <summary>A hill of its own for a toy train. Its slope reaches below its zero, down to the meadow.</summary>
    static Shape Roundabout() =>
        Ball(At(0, -3.4f, 0), At(9, 4, 9), 0xa4e468)
            .Tint(Ball(default, 4.75f, 0), 0xe0ab6c)
            .Tint(Ball(default, 3.65f, 0), 0xb4ec74)
            .Cut(Box(At(0, -7, 0), At(50, 5, 50), 0.01f, 0), 0.04f);

    /// <summary>Where the festival is: steps, a curtain and a star over all.</summary>
    static ModelDesign Stage()
    {
        // The curtain is a rope from the right side up to the middle, with its twin on the left.
        // It stands at z = -1, behind the steps, which come forward to z = 4.2.
        var stage = Box(At(0, 0.5f, 0), At(9, 0.7f, 3), 0.2f, 0xffb35c).Add(Box(At(0, 0.2f, 3.4f), At(7, 0.35f, 0.8f), 0.15f, 0xffd08a), 0.03f)
            .Add(Rope(0xe8507e, Bead(8.4f, 1, -1, 0.8f), Bead(8, 5, -1, 0.7f), Bead(5, 8, -1, 0.65f), Bead(0, 9, -1, 0.7f)).Twin(), 0.05f);
        // Seven lamps from x = -6.9 to 6.9 along the front edge. The test for 0 also works for
        // negative i, where an odd number leaves -1.
        for (int i = -3; i <= 3; i++) stage = stage.Add(Ball(At(i * 2.3f, 0.9f, 3), 0.3f, i % 2 == 0 ? 0xfff27a : 0x8fe6ff), 0.02f);
        return Still("Stage").Part("Stage", stage.Flat(), 1400)
            .Part("Star", Cookie(Outline.Star(5, 1.7f, 0.9f), 0.3f, 0xffd028).Move(0, 9.6f, 0.2f), 160);
    }

    /// <summary>
    /// Where a balloon's middle floats, and its colour. The string is worked out from the same
    /// place.
    /// </summary>
    readonly record struct Balloon(float X, float Y, float Z, int Color);
}
