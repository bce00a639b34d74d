/*
 * Shapes the things around the pond from simple solids that are joined, cut and painted. All lists
 * functions that each give one finished ModelDesign: plain things are a Shape wrapped by Prop,
 * while those with several parts, joints or motions build their design themselves. Add, Cut, Tint
 * and Turn hand back a result that has to be kept, hence the many reassignments. Boxes and balls
 * are given by their middle and half their size, and a shape that only cuts or tints has the
 * colour 0, since just its volume counts.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio.Fishing;

/// <summary>The quiet pond: its banks, the jetty, and what drifts on the water. The water itself lies at 0.</summary>
static class PondThings
{
    const int wood = 0xc98d55, light = 0xdba46a, dark = 0x9a6a42;

    /// <summary>
    /// These are functions and not models, so nothing is shaped until one is called, and each call
    /// shapes it anew.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        Jetty,
        () => Prop("FarBank", FarBank(), 900),
        Reeds,
        Lily,
        Whirl,
        FishingRod,
        () => Prop("Hook", Hook(), 300),
        () => Prop("Gull", Gull(), 500),
        () => Prop("Ripple", Ring(default, 0.5f, 0.022f, 0xe8fbff), 100),
        () => Prop("Rings", Ring(default, 0.5f, 0.035f, 0xe8fbff).Add(Ring(default, 0.32f, 0.03f, 0xe8fbff), 0.001f), 260),
    ];

    static ModelDesign Jetty()
    {
        var model = new ModelDesign("Jetty");
        for (int i = 0; i < 8; i++)
        {
            // Planks lie 0.42 apart and are 0.38 wide, which leaves gaps of 0.04. The first is at
            // z = -1.4, the last at -1.4 + 7 * 0.42 = 1.54. Half lengths go 2.6, 2.54, 2.48 in
            // turn, so the edge looks uneven.
            var plank = Box(At(0, 0.18f, -1.4f + i * 0.42f), At(2.6f - i % 3 * 0.06f, 0.09f, 0.19f), 0.08f, i % 2 == 0 ? wood : light);
            model.Part($"Plank{i}", plank, 110);
        }
        // Only the post at x = 2.5 is shaped, with its cap and a ring around it; Twin below
        // mirrors it to the other side.
        Shape posts = Stick(At(2.5f, -0.6f, -1.45f), At(2.5f, 0.75f, -1.45f), 0.17f, 0.16f, dark)
            .Add(Ball(At(2.5f, 0.78f, -1.45f), At(0.2f, 0.09f, 0.2f), 0xf2d9ac), 0.02f)
            .Add(Ring(At(2.5f, 0.42f, -1.45f), 0.2f, 0.06f, 0xf2e2bb), 0.02f);
        return model.Part("Posts", posts.Twin(), 500);
    }

    static Shape FarBank()
    {
        Shape bank = Ball(At(0, -0.3f, 0), At(7, 0.9f, 1.4f), 0x8dbb5c).Tint(Ball(At(0, -0.55f, 0), At(8, 0.75f, 2.2f), 0), 0xf4d8a4);
        // Larger bushes sit higher, so that they don't sink into the bank: size 1.1 has its middle
        // at 0.88, size 0.45 at 0.685.
        foreach (var (x, size) in ((float, float)[])[(-5, 0.9f), (-3.4f, 0.6f), (3.2f, 0.8f), (4.8f, 1.1f), (0.6f, 0.45f)])
            bank = bank.Add(Ball(At(x, 0.55f + size * 0.3f, 0.3f), At(size, size * 0.85f, size * 0.7f), x > 0 ? 0x6ea34d : 0x7cb056), 0.12f);
        // The box reaches up to -0.55 and takes away everything below, which lies under the water
        // anyway. It comes last so that it cuts the finished bank.
        return bank.Cut(Box(At(0, -1.55f, 0), At(19, 1, 9), 0.01f, 0), 0.05f);
    }

    static ModelDesign Reeds()
    {
        Shape? reeds = null;
        foreach (var (x, z, height) in (Reed[])[new(-0.3f, 0, 1.5f), new(0, 0.2f, 1.9f), new(0.28f, -0.1f, 1.6f), new(0.5f, 0.15f, 1.1f)])
        {
            // The stalk leans 0.1 towards +x by its top, and the brown head follows that lean. It
            // spans 0.82 to 1.08 of the height: for 1.5, from 1.23 to 1.62.
            var reed = Rope(0x6fae4a, Bead(x, -0.1f, z, 0.07f), Bead(x + 0.03f, height * 0.5f, z, 0.055f), Bead(x + 0.1f, height, z, 0.045f))
                .Add(Stick(At(x + 0.085f, height * 0.82f, z), At(x + 0.12f, height * 1.08f, z), 0.11f, 0.1f, 0x9b5d35), 0.02f);
            reeds = reeds?.Add(reed, 0.01f) ?? reed;
        }
        for (int i = 0; i < 4; i++)
        {
            // The leaves fan out because x grows faster with i at the tip than at the foot: the
            // first goes from -0.3 to -0.65, the last from 0.36 to 0.61.
            var leaf = Rope(0x8cc95c,
                Bead(i * 0.22f - 0.3f, 0, 0.1f, 0.075f), Bead(i * 0.3f - 0.45f, 0.55f, 0.12f, 0.06f), Bead(i * 0.42f - 0.65f, 0.95f, 0.14f, 0.025f));
            reeds = reeds!.Add(leaf, 0.01f);
        }
        // All of it hangs on one joint at the foot, so the sway tilts the bunch as a whole and the
        // bottom stays put.
        var model = new ModelDesign("Reeds").Joint("Stem", "Root", 0, 0, 0).Skin(reeds!.On("Stem"), 700);
        model.Motion("idle", 4.5f).Sway("Stem", Channel.Rotation, default, At(1.5f, 0, 4));
        return model;
    }

    static ModelDesign Lily()
    {
        Shape petals = Ball(At(0, 0.24f, 0), 0.1f, Paint.Yellow);
        for (int i = 0; i < 7; i++)
        {
            var petal = Ball(At(0, 0.2f, 0.2f), At(0.09f, 0.07f, 0.2f), i % 2 == 0 ? 0xffb3d0 : 0xffd3e4);
            // Each petal is made pointing along +z, tilted up by 28 degrees and then turned about
            // the middle in steps of 360 / 7. Seven is odd, so the first and the last, which are
            // neighbours, share a colour.
            petals = petals.Add(petal.Turn(At(0, 0.12f, 0), -28, i * 360f / 7, 0), 0.015f);
        }
        // The box covers z from 0 to 1 and cuts the notch from the middle of the leaf out to its
        // edge.
        var leaves = Ball(At(0, 0.02f, 0), At(0.62f, 0.07f, 0.56f), 0x55b56a).Cut(Box(At(0, 0, 0.5f), At(0.09f, 1, 0.5f), 0.05f, 0), 0.04f)
            .Add(Ball(At(0.75f, 0.02f, 0.5f), At(0.4f, 0.06f, 0.36f), 0x6cc77c), 0.01f)
            .Add(Ball(At(-0.62f, 0.02f, 0.62f), At(0.3f, 0.05f, 0.28f), 0x6cc77c), 0.01f);
        var model = new ModelDesign("Lily").Part("Leaf", leaves.Add(petals, 0.01f), 750);
        model.Motion("idle", 5)
            .Sway("Root", Channel.Rotation, default, At(2, 6, 2))
            .Sway("Root", Channel.Position, default, At(0.03f, 0.015f, 0.02f), 0.3f);
        return model;
    }

    /// <summary>Two sheets of water that turn, one in the other; swallowing, they turn faster.</summary>
    static ModelDesign Whirl()
    {
        var model = new ModelDesign("Whirl")
            .Part("Wide", "Root", At(0, 0.03f, 0), Arms(1, 3, 0x1f7fb0, 0xf4fdff), 700)
            .Part("Deep", "Root", At(0, 0.08f, 0), Arms(0.62f, 2, 0x0f4a78, 0xbfeefa), 500);
        // Whole turns let the loop close without a jump: one for Wide and two for Deep in the same
        // 3 seconds.
        model.Motion("idle", 3).Spin("Wide", At(0, 360, 0)).Spin("Deep", At(0, 720, 0));
        // Again whole turns, three and six in 2.6 seconds, and the scale returns to 1, so it ends
        // in the pose in which idle begins.
        model.Motion("xw", 2.6f, loops: false).Spin("Wide", At(0, 1080, 0)).Spin("Deep", At(0, 2160, 0))
            .Scale("Root", (0, 1, 1, 1), (0.3f, 1.25f, 1, 1.25f), (1.8f, 1.15f, 1, 1.15f), (2.6f, 1, 1, 1));
        return model;

        static Shape Arms(float radius, int count, int water, int foam)
        {
            Shape sheet = Ball(At(0, radius < 1 ? 0.08f : 0.03f, 0), At(radius, 0.05f, radius), water);
            for (int arm = 0; arm < count; arm++)
            {
                var beads = new Vector4[8];
                for (int i = 0; i < beads.Length; i++)
                {
                    // Arms start evenly around the circle, and each bead goes 0.42 radians
                    // further, about 168 degrees from first to last, which bends the arm into a
                    // spiral.
                    var (sin, cos) = MathF.SinCos(arm * MathF.Tau / count + i * 0.42f);
                    // From 0.12 of the radius for the first bead to 0.925 for the last, growing
                    // thicker on the way. As the rope only tints, whatever passes the rim leaves
                    // no bump.
                    float far = radius * (0.12f + i * 0.115f);
                    beads[i] = Bead(cos * far, 0.06f, sin * far, radius * (0.035f + i * 0.008f));
                }
                sheet = sheet.Tint(Rope(0, beads).Scale(1), foam);
            }
            return sheet;
        }
    }

    /// <summary>Held at its zero, it reaches forward and up. Its tip bends.</summary>
    static ModelDesign FishingRod()
    {
        const int yellow = 0xffd04a;
        var grip = Rope(yellow, Bead(0, -0.18f, -0.35f, 0.085f), Bead(0, 0, 0, 0.085f), Bead(0, 0.55f, 0.75f, 0.06f))
            .Tint(Ball(At(0, -0.08f, -0.16f), 0.3f, 0), 0xa8693c);
        // It starts with the same bead that ends the grip, and the joint Tip sits at that very
        // point. Move one and the other two must follow, or the rod comes apart where it bends.
        var tip = Rope(yellow, Bead(0, 0.55f, 0.75f, 0.06f), Bead(0, 1, 1.3f, 0.045f), Bead(0, 1.28f, 1.75f, 0.035f))
            .Tint(Ball(At(0, 1.28f, 1.75f), 0.16f, 0), Paint.Red);
        var reel = Ring(At(0, -0.14f, 0.18f), 0.13f, 0.07f, Paint.Teal).Turn(At(0, -0.14f, 0.18f), 0, 0, 90)
            .Add(Ball(At(0.14f, -0.14f, 0.18f), 0.055f, Paint.White), 0.02f);
        return new ModelDesign("FishingRod") { BestSide = -90 }
            .Joint("Tip", "Root", 0, 0.55f, 0.75f)
            .Skin(grip.On("Root").Add(tip.On("Tip"), 0.06f), 500)
            .Part("Reel", "Root", At(0, -0.14f, 0.18f), reel, 250);
    }

    /// <summary>
    /// The tinting box covers everything above y = 0, so the upper half is red and the lower half
    /// stays white.
    /// </summary>
    static Shape Hook() =>
        Ball(default, At(0.1f, 0.115f, 0.1f), Paint.White)
            .Tint(Box(At(0, 1, 0), At(1, 1, 1), 0.01f, 0), Paint.Red)
            .Add(Stick(At(0, 0.08f, 0), At(0, 0.19f, 0), 0.025f, 0.02f, Paint.Red), 0.01f);

    static Shape Gull()
    {
        // One wing, on the +x side; Twin adds the other when it joins the body.
        var wing = Rope(Paint.White, Bead(0.1f, 0.04f, 0.03f, 0.07f), Bead(0.42f, 0.2f, 0, 0.065f), Bead(0.85f, 0.1f, -0.12f, 0.03f))
            .Tint(Ball(At(0.85f, 0.1f, -0.1f), 0.2f, 0), 0x9aa7c9);
        return Ball(default, At(0.16f, 0.14f, 0.34f), Paint.White)
            .Add(Ball(At(0, 0.09f, 0.3f), 0.13f, Paint.White), 0.06f)
            .Add(Stick(At(0, 0.07f, 0.42f), At(0, 0.05f, 0.54f), 0.04f, 0.025f, Paint.Orange), 0.01f)
            .Add(wing.Twin(), 0.04f);
    }

    /// <summary>
    /// A record, so that the loop in Reeds can take it apart into x, z and height.
    /// </summary>
    readonly record struct Reed(float X, float Z, float Height);
}
