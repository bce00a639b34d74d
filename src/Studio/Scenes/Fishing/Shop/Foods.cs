/*
 * Shapes the foods for bait and finds them by name. Model looks a name up in All, calls that
 * food's Make and wraps the Shape as a prop named "Food" plus the name. Long foods are ropes of
 * beads laid along z; Meat and YellowFish are drawn upright as flat outlines, patterned, and laid
 * down by a last turn of -90 degrees. The names are keys, so they must match what callers ask for,
 * letter for letter.
 */
using static Studio.Clay;

namespace Studio.Fishing;

/// <summary>What goes into bait, about one and a half long and lying along z. None has a face: they get cut.</summary>
static class Foods
{
    /// <summary>Models by the names that the kitchen knows, with the colour inside.</summary>
    public static readonly Food[] All =
    [
        new("山芋", 0xfffdf2, Yam), new("玉米", 0xffd43a, Corn), new("肉", 0xff8d84, Meat), new("红薯", 0xffa244, SweetPotato),
        new("蚯蚓", 0xb4f08c, Worm), new("海藻", 0x8fe08a, Seaweed), new("虾仁", 0xffc4ae, Shrimp), new("小黄鱼", 0xffb84a, YellowFish),
    ];

    /// <summary>
    /// First throws when no food has this name, so a misspelt one fails at once. The shape is made
    /// anew at each call.
    /// </summary>
    public static ModelDesign Model(string name) =>
        Props.Prop("Food" + name, All.First(food => food.Name == name).Make(), name == "玉米" ? 1500 : 600);

    static Shape Yam()
    {
        var yam = Rope(0xe9cfa0,
            Bead(0.02f, 0, -0.62f, 0.13f), Bead(-0.02f, 0, -0.25f, 0.34f),
            Bead(0.03f, 0, 0.3f, 0.37f), Bead(-0.03f, 0.02f, 0.68f, 0.1f));
        // Touch looks straight down from y = 3 and gives the point where it meets the skin, so
        // each mark lies on the surface however thick the yam is there. Only x and z need
        // choosing.
        foreach (var (x, z) in ((float, float)[])[(0.1f, -0.3f), (-0.18f, 0.05f), (0.16f, 0.28f), (-0.05f, 0.46f)])
            yam = yam.Tint(Ball(yam.Touch(At(x, 3, z), -Vector3.UnitY), At(0.09f, 0.06f, 0.035f), 0), 0xb98d58);
        return yam;
    }

    static Shape Corn()
    {
        Shape corn = Rope(0xffc21f, Bead(0, 0, -0.42f, 0.26f), Bead(0, 0, 0.1f, 0.3f), Bead(0, 0, 0.62f, 0.15f));
        for (int row = 0; row < 7; row++)
        {
            // The rows follow the cob: the radius grows from 0.27 to 0.30 over the first four,
            // then shrinks to 0.295, 0.25 and 0.205 towards the tip. z runs from -0.42 to 0.57.
            float z = -0.42f + row * 0.165f, radius = row < 4 ? 0.27f + row * 0.01f : 0.34f - (row - 3) * 0.045f;
            for (int i = 0; i < 9; i++)
            {
                // Nine kernels stand 40 degrees apart, and odd rows are turned by half of that, so
                // kernels sit in the gaps of the row before.
                var (sin, cos) = MathF.SinCos((i + row % 2 * 0.5f) * MathF.Tau / 9);
                corn = corn.Add(Ball(At(sin * radius, cos * radius, z), At(0.09f, 0.09f, 0.085f), i % 2 == 0 ? 0xffd84a : 0xffcb2e), 0.015f);
            }
        }
        var leaf = Ball(At(0.24f, 0, -0.52f), At(0.09f, 0.22f, 0.42f), Paint.Green).Turn(At(0.2f, 0, -0.8f), 0, 14, 0);
        return corn.Add(leaf.Twin(), 0.03f).Add(Ball(At(0, 0, -0.72f), 0.16f, 0x8fd65a), 0.08f);
    }

    static Shape Meat()
    {
        Vector2[] fat = Outline.Soft(
            To(-0.42f, -0.5f), To(0.1f, -0.66f), To(0.46f, -0.3f), To(0.34f, 0.2f), To(0.3f, 0.6f), To(-0.12f, 0.68f), To(-0.46f, 0.24f));
        // It has to stay inside the outline of the fat at every point, for the strip left between
        // the two is the pale rim.
        Vector2[] lean = Outline.Soft(
            To(-0.34f, -0.42f), To(0.08f, -0.56f), To(0.36f, -0.27f), To(0.25f, 0.18f), To(0.2f, 0.5f), To(-0.1f, 0.58f), To(-0.36f, 0.2f));
        // The order matters: lean and streaks are painted while the slice still stands upright,
        // the bone is set on its front at z = 0.13, and only then does the last turn lay it down
        // with the bone on top.
        return Cookie(fat, 0.2f, 0xfff0dc)
            .Tint(new Slab(lean, 0, 1, 0.02f, 0), 0xf4574f)
            .Tint(Rope(0, Bead(-0.2f, 0.32f, 0, 0.045f), Bead(0, 0.1f, 0, 0.055f), Bead(-0.05f, -0.24f, 0, 0.045f)).Through(), 0xffd9cb)
            .Add(Ring(default, 0.1f, 0.07f, Paint.White).Turn(default, 90, 0, 0).Move(0.1f, -0.3f, 0.13f), 0.02f)
            .Turn(default, -90, 0, 0);
    }

    static Shape SweetPotato()
    {
        var potato = Rope(0xc0466a,
            Bead(0, 0, -0.75f, 0.05f), Bead(0.03f, 0, -0.32f, 0.28f), Bead(-0.03f, 0, 0.2f, 0.36f), Bead(0.02f, 0, 0.72f, 0.07f));
        foreach (var (x, z) in ((float, float)[])[(0.12f, -0.2f), (-0.15f, 0.12f), (0.1f, 0.36f)])
            potato = potato.Tint(Ball(potato.Touch(At(x, 3, z), -Vector3.UnitY), At(0.11f, 0.06f, 0.025f), 0), 0x93304f);
        return potato;
    }

    /// <summary>A green one made of jelly.</summary>
    static Shape Worm()
    {
        var beads = new Vector4[9];
        // The sine makes it wriggle by 0.2 to either side, while z goes evenly from -0.72 to 0.72.
        // Even beads are thick and odd ones thin, which gives the rings.
        for (int i = 0; i < beads.Length; i++) beads[i] = Bead(MathF.Sin(i * 1.05f) * 0.2f, 0, -0.72f + i * 0.18f, i % 2 == 0 ? 0.17f : 0.135f);
        var worm = Rope(0x6ed35a, beads);
        // Paints a light band around each thin bead, 1, 3, 5 and 7. The ball is wide but only 0.05
        // deep along z, so it colours a slice and not the whole worm.
        for (int i = 1; i < 8; i += 2) worm = worm.Tint(Ball(At(beads[i].X, 0, beads[i].Z), At(0.4f, 0.4f, 0.05f), 0), 0xa8f07e);
        return worm;
    }

    static Shape Seaweed()
    {
        Shape bunch = Ball(At(0, 0, -0.6f), At(0.2f, 0.16f, 0.14f), 0x2f9e62);
        // Three fronds share a foot at z = -0.6. The sign of i spreads them to the left, straight
        // on and to the right.
        for (int i = -1; i <= 1; i++)
        {
            int green = i == 0 ? 0x3fb56a : 0x59c96f;
            Shape frond = Rope(green,
                Bead(0, 0, -0.6f, 0.11f), Bead(i * 0.2f + 0.06f, 0.03f, -0.15f, 0.14f),
                Bead(i * 0.3f - 0.06f, 0, 0.3f, 0.13f), Bead(i * 0.36f + 0.04f, 0.02f, 0.7f, 0.07f));
            for (int bump = 0; bump < 5; bump++)
            {
                // Bumps change sides as they go up, and their middle drifts outwards with the
                // frond: for i = 1 the first is at 0.12 + 0.14 = 0.26, the last at 0.34 + 0.14 =
                // 0.48.
                float x = i * (0.12f + bump * 0.055f) + (bump % 2 == 0 ? 0.14f : -0.12f);
                frond = frond.Add(Ball(At(x, 0.02f, -0.34f + bump * 0.21f), At(0.11f, 0.08f, 0.1f), green), 0.05f);
            }
            bunch = bunch.Add(frond, 0.04f);
        }
        return bunch;
    }

    /// <summary>Peeled and curled up.</summary>
    static Shape Shrimp()
    {
        var beads = new Vector4[7];
        for (int i = 0; i < beads.Length; i++)
        {
            // The angle runs from -0.5 to 3.22 radians, a little over half a circle, which is the
            // curl. The beads thin from 0.26 to 0.128 towards the tail.
            var (sin, cos) = MathF.SinCos(-0.5f + i * 0.62f);
            beads[i] = Bead(0.12f - cos * 0.42f, 0, sin * 0.5f, 0.26f - i * 0.022f);
        }
        var shrimp = Rope(0xffe6dc, beads);
        // Starts at 1, so no stripe is centred on the thick front bead. Each stripe is turned 36
        // degrees further than the last, from 24 to -156, to stay across the bending body.
        for (int i = 1; i < 7; i++)
        {
            var stripe = Ball(At(beads[i].X * 1.12f, 0.1f, beads[i].Z * 1.05f), At(0.3f, 0.4f, 0.045f), 0);
            shrimp = shrimp.Tint(stripe.Turn(At(beads[i].X, 0, beads[i].Z), 0, 60 - i * 36, 0), 0xff9a7a);
        }
        var fin = Ball(At(0.1f, 0, 0), At(0.17f, 0.05f, 0.09f), 0xff7a55);
        var tail = fin.Turn(default, 0, 25, 0).Add(fin.Turn(default, 0, -35, 0), 0.02f);
        // The tail is placed from the last bead, so it follows when the curl changes. Scale comes
        // last: all numbers above are those of a shrimp before it shrinks to 0.85.
        return shrimp.Add(tail.Move(beads[6].X + 0.06f, 0, beads[6].Z - 0.02f), 0.03f).Scale(0.85f);
    }

    /// <summary>More a biscuit than a fish.</summary>
    static Shape YellowFish()
    {
        // The points go once around from the nose at the top, and the left side mirrors the right.
        // A point moved on one side needs its partner moved too.
        Vector2[] outline = Outline.Soft(
            To(0, 0.72f), To(0.3f, 0.4f), To(0.3f, 0), To(0.1f, -0.36f), To(0.3f, -0.7f),
            To(0, -0.6f), To(-0.3f, -0.7f), To(-0.1f, -0.36f), To(-0.3f, 0), To(-0.3f, 0.4f));
        // Through puts each pattern on both faces, so the fish looks the same from below once it
        // is laid down.
        return Cookie(outline, 0.17f, 0xffc93a)
            .Tint(Ring(default, 0.3f, 0.03f, 0).Turn(default, 90, 0, 0).Move(0, 0.6f, 0).Through(), 0xf29a1c)
            .Tint(Rope(0, Bead(-0.16f, 0.08f, 0, 0.03f), Bead(0, -0.02f, 0, 0.03f), Bead(0.16f, 0.08f, 0, 0.03f)).Through(), 0xf29a1c)
            .Tint(Rope(0, Bead(-0.13f, -0.14f, 0, 0.03f), Bead(0, -0.24f, 0, 0.03f), Bead(0.13f, -0.14f, 0, 0.03f)).Through(), 0xf29a1c)
            .Turn(default, -90, 0, 0);
    }

    /// <summary>A pattern for both faces of something flat.</summary>
    static Shape Through(this Shape pattern) => new Through(pattern.Turn(default, 0, 90, 0)).Turn(default, 0, -90, 0);

    /// <param name="Inside">Its colour where it is cut.</param>
    public readonly record struct Food(string Name, int Inside, Func<Shape> Make);
}
