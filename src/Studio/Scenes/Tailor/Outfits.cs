/*
 * Models what the finch wears on neck, chest, back and feet, and lists it in All with trick,
 * sound, trims and the angle it is shown from. The builders work in the finch's own coordinates,
 * with the front towards positive z, and mostly shape the right side before Twin mirrors it. On
 * ties a shape to a joint: sleeves and feet use joints that Garment.Sew adds for their place,
 * other moving parts the name in their entry's Moving. The order of steps matters throughout,
 * since a cut or tint affects what is there already and not what is added later.
 */
using DressingHouse;
using static Studio.Clay;

namespace Studio.Tailor;

/// <summary>What is worn below the head, around the finch's body.</summary>
static class Outfits
{
    const int frill = 0xff8fc0;  // of the tutu
    const int slot = 0x8a5a1c;   // in the bell
    const int spoon = 0xd9955a;  // in the apron's pocket
    /// <summary>
    /// Needs no entry in Trims: its channels add up to about 0.71, below the 0.9 under which
    /// Garment.IsTrim keeps a colour, so openings stay dark on the bleached piece.
    /// </summary>
    const int inside = 0x3d2a4f; // what one sees in an opening that nobody fills

    /// <summary>
    /// Must stay above All, whose initializer calls Scarf: static fields are set in the order of
    /// the text, and further down this would still be null there.
    /// </summary>
    static readonly int[] rainbow = [Paint.Red, Paint.Orange, Paint.Yellow, Paint.Green, Paint.Blue, Paint.Violet];

    /// <summary>
    /// A name in Moving has to match the one given to On in the builder. WingR ends with R, so Sew
    /// adds WingL at the mirrored pivot; the others here get a single joint. Lying replaces the
    /// angle that Garment would choose by place.
    /// </summary>
    public static readonly Garment[] All =
    [
        new("RainbowScarf", Cut.Neck, Scarf(), Trick.Wobble, "effects/whoosh")
            { Moving = ("ScarfEnd", At(0.24f, 0.94f, 0.5f)), Trims = [Paint.Yellow, Paint.Blue] },
        new("BowTie", Cut.Neck, BowTie(), Trick.Spin, "effects/boing")
            { Moving = ("Bow", At(0, 0.97f, 0.6f)), Trims = [Paint.Yellow] },
        new("Bell", Cut.Neck, Bell(), Trick.Wobble, "dressing/bell")
            { Moving = ("Clapper", At(0, 0.92f, 0.58f)), Trims = [Paint.Red, slot] },
        new("RainCoat", Cut.Chest, Coat(), Trick.Bounce, "dressing/rustle")
            { Trims = [Paint.Yellow], Lying = new(-16, 14), Triangles = 2000 },
        new("Tutu", Cut.Chest, Tutu(), Trick.Twirl, "effects/magic")
            { Trims = [Paint.Teal, Paint.Yellow, frill], Lying = new(-12, 13) },
        new("Apron", Cut.Chest, Apron(), Trick.Bounce, "effects/page")
            { Trims = [Paint.Teal, Paint.Berry, spoon], Lying = new(0, 4), Triangles = 2200 },
        new("ButterflyWings", Cut.Back, Wings(), Trick.Flap, "dressing/flutter")
            { Moving = ("WingR", At(0.08f, 0.8f, -0.55f)), Trims = [Paint.Violet, Paint.Yellow, Paint.Sky], Lying = new(170, 6) },
        new("Cape", Cut.Back, Cape(), Trick.Wobble, "dressing/flutter")
            { Moving = ("CapeEnd", At(0, 1, -0.42f)), Trims = [Paint.Yellow] },
        new("RocketPack", Cut.Back, RocketPack(), Trick.Fly, "dressing/rocket")
            { Trims = [Paint.Red, Paint.Blue, Paint.Orange] },
        new("RainBoots", Cut.Feet, Boots(), Trick.Stamp, "dressing/squelch")
            { Trims = [Paint.Yellow] },
        new("ClownShoes", Cut.Feet, ClownShoes(), Trick.Stamp, "dressing/honk")
            { Trims = [Paint.Yellow, Paint.Red] },
        new("BunnySlippers", Cut.Feet, Slippers(), Trick.Stamp, "dressing/squeak")
            { Trims = [Paint.Berry] },
    ];

    static Shape Scarf()
    {
        var scarf = Ring(default, 0.45f, 0.145f, Paint.Red).Move(0, 0.99f, 0);
        // Twelve patches, 30 degrees apart, go through the six colours twice. They overlap on the
        // inside of the ring, while on the outside some of its red shows between them.
        for (int i = 0; i < 12; i++)
        {
            float angle = i * 30;
            scarf = scarf.Tint(Box(At(0, 1, 0.45f), At(0.12f, 0.3f, 0.3f), 0.01f, 0).Turn(default, 0, angle, 0), rainbow[i % 6]);
        }
        var end = Rope(Paint.Blue, Bead(0.24f, 0.94f, 0.5f, 0.13f), Bead(0.3f, 0.76f, 0.58f, 0.11f), Bead(0.34f, 0.52f, 0.57f, 0.13f));
        // Bands of half height 0.06 at steps of 0.12 meet without gaps, from 0.88 down to 0.40.
        // They take rainbow[1] to rainbow[4], orange to blue.
        for (int i = 0; i < 4; i++) end = end.Tint(Box(At(0.3f, 0.82f - i * 0.12f, 0.5f), At(0.4f, 0.06f, 0.4f), 0.01f, 0), rainbow[i + 1]);
        // The fringe comes after the bands, whose lowest would otherwise colour its upper ends.
        for (int i = -1; i <= 1; i++)
            end = end.Add(Stick(At(0.34f + i * 0.08f, 0.44f, 0.57f), At(0.35f + i * 0.1f, 0.31f, 0.57f), 0.045f, 0.035f, Paint.Yellow), 0.01f);
        return scarf.On(Cut.Neck).Add(end.On("ScarfEnd"), 0.02f);
    }

    static Shape BowTie()
    {
        var dots = Dots(Bead(0.16f, 1.02f, 0.68f, 0.035f), Bead(0.27f, 0.95f, 0.66f, 0.035f), Bead(0.3f, 1.06f, 0.66f, 0.03f));
        // The dots are tinted before Twin, so three become six. The knot is added after it, as it
        // sits in the middle, on the axis the bow spins around.
        var bow = Ball(At(0.19f, 0.97f, 0.6f), At(0.2f, 0.15f, 0.09f), Paint.Violet).Turn(At(0, 0.97f, 0.6f), 0, 0, 8)
            .Tint(dots, Paint.Yellow).Twin()
            .Add(Ball(At(0, 0.97f, 0.64f), At(0.08f, 0.09f, 0.08f), Paint.Yellow), 0.01f);
        return Ring(At(0, 0.97f, 0), 0.5f, 0.05f, Paint.Violet).On(Cut.Neck).Add(bow.On("Bow"), 0.005f);
    }

    static Shape Bell()
    {
        // The slot and its hole are painted on, not cut. The whole bell hangs on the joint
        // Clapper, whose pivot at 0.92 is above the bell's centre, so it swings from near its top
        // while the collar stays.
        var bell = Ball(At(0, 0.82f, 0.64f), At(0.17f, 0.17f, 0.15f), Paint.Gold)
            .Tint(Box(At(0, 0.8f, 0.7f), At(0.2f, 0.018f, 0.3f), 0.01f, 0), slot)
            .Tint(Ball(At(0, 0.75f, 0.78f), 0.04f, 0), slot);
        return Ring(At(0, 0.99f, 0), 0.49f, 0.065f, Paint.Red).On(Cut.Neck).Add(bell.On("Clapper"), 0.005f);
    }

    /// <summary>Wide at the hem, so that short legs can run in it, and short enough to show what they wear.</summary>
    static Shape Coat()
    {
        // The box cuts the hem flat at -0.76 + 1 = 0.24, and the white band just above it follows.
        var coat = Ball(At(0, 0.6f, 0), At(0.62f, 0.44f, 0.58f), Paint.Blue)
            .Add(Stick(At(0, 0.6f, 0), At(0, 0.24f, 0), 0.56f, 0.64f, Paint.Blue), 0.1f)
            .Cut(Box(At(0, -0.76f, 0), At(2, 1, 2), 0.02f, 0), 0.06f).Tint(Box(At(0, 0.28f, 0), At(1, 0.045f, 1), 0.01f, 0), Paint.White);
        coat = coat.Tint(Box(At(0, 0.5f, 1), At(0.018f, 1, 1), 0.01f, 0), 0x2a78cc)
            .Add(Ring(At(0, 0.98f, 0), 0.43f, 0.085f, Paint.Yellow), 0.02f);
        // Touch looks from far in front back along z for the coat's surface, so the buttons follow
        // its curve. They are 0.17 apart with a radius of 0.065, so a new one doesn't land on the
        // one before.
        foreach (float y in (float[])[0.76f, 0.59f, 0.42f])
            coat = coat.Add(Ball(coat.Touch(At(0, y, 4), -Vector3.UnitZ), 0.065f, Paint.Yellow), 0.01f);
        var pocket = Ball(coat.Touch(At(0.3f, 0.45f, 4), -Vector3.UnitZ), At(0.13f, 0.09f, 0.05f), 0x7fc0ff);
        // The neck is darkened after the collar is on, so that the collar's inner side is dark as
        // well.
        coat = coat.Add(pocket.Twin(), 0.01f).Tint(Ball(At(0, 1.08f, 0), At(0.4f, 0.16f, 0.4f), 0), inside);
        // Held out, so that it touches the coat at the shoulder only; arms take it along.
        var sleeve = Stick(At(0.45f, 0.84f, 0.03f), At(0.68f, 0.79f, 0.03f), 0.205f, 0.215f, Paint.Blue)
            .Add(Ring(default, 0.175f, 0.055f, Paint.Yellow).Turn(default, 0, 0, 78).Move(0.76f, 0.77f, 0.03f), 0.01f);
        // The joint is given before Twin, so that the mirrored sleeve belongs to SleeveL.
        return coat.On(Cut.Chest).Add(sleeve.On("SleeveR").Twin(), 0.05f);
    }

    /// <summary>A ballet dress: a bodice with straps and a bow over a stiff skirt of two frills.</summary>
    static Shape Tutu()
    {
        // The cuts leave a bodice from 0.36 to 0.88, and the flat top is painted dark to look
        // open. The frills are added after the cuts, because the lower one at 0.33 would lose its
        // underside to them.
        var dress = Ball(At(0, 0.6f, 0), At(0.59f, 0.6f, 0.55f), Paint.Berry)
            .Cut(Box(At(0, 1.88f, 0), At(2, 1, 2), 0.02f, 0), 0.04f)
            .Cut(Box(At(0, -0.64f, 0), At(2, 1, 2), 0.02f, 0), 0.04f)
            .Tint(Ball(At(0, 0.94f, 0), At(0.44f, 0.14f, 0.4f), 0), inside)
            .Add(Frill(0.33f, 0.66f, frill), 0.02f).Add(Frill(0.42f, 0.56f, 0xffc4df), 0.02f);
        // Runs from the chest over the right shoulder to the back.
        var straps = Rope(Paint.Teal,
            Bead(0.24f, 0.84f, 0.46f, 0.05f), Bead(0.36f, 0.97f, 0.28f, 0.05f), Bead(0.4f, 1, 0, 0.05f),
            Bead(0.36f, 0.96f, -0.28f, 0.05f), Bead(0.24f, 0.84f, -0.46f, 0.05f));
        var bow = Ball(At(0.13f, 0.68f, 0.6f), At(0.14f, 0.1f, 0.06f), Paint.Teal).Twin().Add(Ball(At(0, 0.68f, 0.62f), 0.06f, Paint.Yellow), 0.01f);
        return dress.Add(straps.Twin(), 0.02f).Add(bow, 0.005f).On(Cut.Chest);

        // A flat disc with sixteen bumps melted into its edge. Within this function frill is the
        // shape being built and hides the colour constant of that name.
        static Shape Frill(float height, float radius, int color)
        {
            const int waves = 16;
            var frill = Ball(At(0, height, 0), At(radius, 0.07f, radius), color);
            for (int i = 0; i < waves; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / waves);
                frill = frill.Add(Ball(At(sin * radius, height - 0.02f, cos * radius), At(0.12f, 0.075f, 0.12f), color), 0.05f);
            }
            return frill;
        }
    }

    /// <summary>A bib on a skirt, with a loop for the neck, ribbons to a bow behind, and a spoon in its pocket.</summary>
    static Shape Apron()
    {
        // Only a form to lay cloth on: it is never added to the result, so its colour 0 doesn't
        // show.
        var body = Ball(At(0, 0.62f, 0), At(0.57f, 0.53f, 0.54f), 0).Add(Stick(At(0, 0.5f, 0), At(0, 0.16f, 0), 0.54f, 0.64f, 0), 0.1f);
        // Front lists the right corners from top to bottom and appends them mirrored from bottom
        // to top, so that the outline closes without crossing itself: five corners become ten. Its
        // slab covers z from 0 to 1.2, which leaves the back bare.
        var apron = body.Layer(Front(To(0.24f, 1), To(0.25f, 0.68f), To(0.5f, 0.58f), To(0.6f, 0.34f), To(0.5f, 0.28f)), 0.05f, 0x9fd8ff)
            .Tint(Box(At(0, 0.29f, 0), At(1, 0.06f, 1), 0.01f, 0), Paint.Teal);
        // Laid on the same body as the apron but 0.08 thick instead of 0.05, so it stands out by
        // 0.03. The heart does so by 0.02.
        var pocket = body.Layer(Front(To(0.22f, 0.58f), To(0.2f, 0.43f), To(0.1f, 0.4f)), 0.08f, Paint.Teal);
        var ladle = Stick(At(0.12f, 0.48f, 0.68f), At(0.16f, 0.62f, 0.66f), 0.035f, 0.035f, spoon)
            .Add(Ball(At(0.18f, 0.7f, 0.64f), At(0.075f, 0.1f, 0.045f), spoon), 0.02f);
        // Ends at x = 0 behind the neck, where its mirrored half meets it and closes the loop. The
        // ribbons below meet in the same way.
        var loop = Rope(Paint.Teal,
            Bead(0.21f, 0.96f, 0.42f, 0.045f), Bead(0.36f, 1.06f, 0.28f, 0.045f),
            Bead(0.42f, 1.1f, 0, 0.045f), Bead(0.3f, 1.08f, -0.32f, 0.045f), Bead(0, 1.06f, -0.44f, 0.045f)).Twin();
        var ribbons = Rope(Paint.Teal,
            Bead(0.5f, 0.56f, 0.24f, 0.045f), Bead(0.56f, 0.57f, 0, 0.035f),
            Bead(0.45f, 0.6f, -0.38f, 0.035f), Bead(0, 0.62f, -0.6f, 0.035f))
            .Add(Ball(At(0.16f, 0.64f, -0.6f), At(0.16f, 0.1f, 0.05f), Paint.Teal), 0.02f)
            .Add(Stick(At(0.03f, 0.6f, -0.63f), At(0.14f, 0.34f, -0.68f), 0.04f, 0.05f, Paint.Teal), 0.02f).Twin();
        var heart = body.Layer(new Slab(Heart(), 0.6f, 0.6f, 0.01f, 0), 0.07f, Paint.Berry);
        return apron.Add(pocket, 0.005f).Add(ladle, 0.005f).Add(heart, 0.005f).Add(loop, 0.01f).Add(ribbons, 0.01f).On(Cut.Chest);

        // The right half of an outline, seen from the front.
        static Shape Front(params Vector2[] right) =>
            new Slab([.. right, .. right.Reverse().Select(static corner => corner with { X = -corner.X })], 0.6f, 0.6f, 0.01f, 0);

        static Vector2[] Heart() => Outline.Soft(
            To(0, 0.88f), To(0.07f, 0.92f), To(0.12f, 0.86f), To(0.08f, 0.78f),
            To(0, 0.72f), To(-0.08f, 0.78f), To(-0.12f, 0.86f), To(-0.07f, 0.92f));
    }

    static Shape Wings()
    {
        // The right wing, drawn flat with its root at zero. Spots are tinted there too, before the
        // wing is turned and moved to the back, so their places are relative to the root.
        Vector2[] outline = Outline.Soft(
            To(0, 0), To(0.45f, 0.5f), To(0.95f, 0.62f), To(1.02f, 0.15f), To(0.6f, -0.08f), To(0.72f, -0.48f), To(0.36f, -0.56f));
        var wing = Cookie(outline, 0.05f, 0xff9ad5)
            .Tint(Ball(At(0.7f, 0.32f, 0), At(0.17f, 0.17f, 0.2f), 0), Paint.Yellow)
            .Tint(Ball(At(0.5f, -0.3f, 0), At(0.12f, 0.12f, 0.2f), 0), Paint.Sky)
            .Tint(Ball(At(0.4f, 0.2f, 0), At(0.07f, 0.07f, 0.2f), 0), Paint.White)
            .Turn(default, 0, 12, 0).Move(0.06f, 0.82f, -0.56f);
        // The root ends up close to the pivot of WingR, so the wings flap from the body, which
        // stays on the back.
        return Ball(At(0, 0.78f, -0.54f), At(0.1f, 0.26f, 0.1f), Paint.Violet).On(Cut.Back).Add(wing.On("WingR").Twin(), 0.01f);
    }

    /// <summary>Narrow at the neck and wide at the hem, in folds.</summary>
    static Shape Cape()
    {
        const float back = -0.17f;
        var cloth = Stick(At(0, 0.98f, back), At(0, 0.1f, back), 0.44f, 0.74f, Paint.Red);
        // Nine folds reach 4 * 0.32 = 1.28 radians, about 73 degrees, to either side of straight
        // behind.
        for (int fold = -4; fold <= 4; fold++)
        {
            var (sin, cos) = MathF.SinCos(fold * 0.32f);
            Vector3 neck = At(0.42f * sin, 0.96f, back - 0.42f * cos), hem = At(0.76f * sin, 0.08f, back - 0.76f * cos);
            cloth = cloth.Add(Stick(neck, hem, 0.03f, 0.13f, Paint.Red), 0.05f);
        }
        // Hollows the cone with one set further forward. At the neck the outer cone spans z from
        // -0.61 to 0.27 and the inner one from -0.47 to 0.37: that leaves cloth 0.14 thick behind
        // and none in front. The folds are there already, so they don't stick out on the inside.
        cloth = cloth.Cut(Stick(At(0, 1.02f, back + 0.12f), At(0, 0.04f, back + 0.14f), 0.42f, 0.76f, 0), 0.03f)
            .Cut(Box(At(0, -0.88f, 0), At(2, 1, 2), 0.02f, 0), 0.04f)
            .Cut(Box(At(0, 2.06f, 0), At(2, 1, 2), 0.02f, 0), 0.04f)
            .Tint(Box(At(0, 0.12f, 0), At(2, 0.08f, 2), 0.01f, 0), Paint.Yellow)
            .Tint(new Slab(Outline.Star(5, 0.29f, 0.14f), -1, 0.8f, 0.01f, 0).Move(0, 0.58f, 0), Paint.Yellow);
        return Ring(At(0, 1, 0), 0.46f, 0.07f, Paint.Yellow).On(Cut.Back).Add(cloth.On("CapeEnd"), 0.03f);
    }

    static Shape RocketPack()
    {
        var tube = Stick(At(0.4f, 0.55f, -0.62f), At(0.4f, 1.15f, -0.62f), 0.2f, 0.2f, 0xdfe6ff)
            .Tint(Box(At(0.4f, 0.85f, -0.62f), At(0.3f, 0.06f, 0.3f), 0.01f, 0), Paint.Blue)
            .Add(Stick(At(0.4f, 1.28f, -0.62f), At(0.4f, 1.62f, -0.62f), 0.19f, 0.03f, Paint.Red), 0.02f)
            .Add(Stick(At(0.4f, 0.36f, -0.62f), At(0.4f, 0.1f, -0.62f), 0.15f, 0.03f, Paint.Orange), 0.02f)
            .Add(Ball(At(0.66f, 0.52f, -0.62f), At(0.12f, 0.16f, 0.04f), Paint.Red), 0.02f);
        // The box reaches 0.3 to either side and the tubes begin at 0.2, so it holds both
        // together. Nothing moves on its own: all of it is on the back's joint.
        return tube.Twin().Add(Box(At(0, 0.8f, -0.58f), At(0.3f, 0.2f, 0.1f), 0.05f, 0x8fa3e6), 0.03f).On(Cut.Back);
    }

    /// <summary>
    /// One right boot, cut flat at 0.01 for the sole and mirrored at the end. The joint comes
    /// before Twin, so the left boot follows FootL.
    /// </summary>
    static Shape Boots() => Rope(0xff5a52, Bead(0.21f, 0.34f, 0, 0.17f), Bead(0.21f, 0.15f, 0.02f, 0.17f), Bead(0.23f, 0.14f, 0.24f, 0.175f))
        .Cut(Box(At(0.2f, -0.99f, 0.1f), At(1, 1, 1), 0.01f, 0), 0.03f).Tint(Box(At(0.2f, 0.03f, 0.1f), At(1, 0.045f, 1), 0.01f, 0), Paint.Yellow)
        .Add(Ring(default, 0.14f, 0.06f, Paint.Yellow).Move(0.21f, 0.46f, 0), 0.03f)
        .Tint(Ball(At(0.21f, 0.54f, 0), At(0.13f, 0.08f, 0.13f), 0), inside).On("FootR").Twin();

    /// <summary>Far too long, with a fat toe, a tongue and a bobble.</summary>
    static Shape ClownShoes()
    {
        // Toe, sole and ankle melt into one another before the box cuts them flat at 0.02, which
        // gives them a common sole.
        var shoe = Ball(At(0.25f, 0.17f, 0.46f), At(0.23f, 0.17f, 0.24f), Paint.Blue)
            .Add(Stick(At(0.22f, 0.15f, -0.02f), At(0.24f, 0.13f, 0.35f), 0.17f, 0.15f, Paint.Blue), 0.05f)
            .Add(Stick(At(0.21f, 0.2f, -0.02f), At(0.21f, 0.3f, -0.03f), 0.16f, 0.15f, Paint.Blue), 0.03f)
            .Cut(Box(At(0.2f, -0.98f, 0.1f), At(1, 1, 1), 0.01f, 0), 0.02f).Tint(Box(At(0.2f, 0.03f, 0.1f), At(1, 0.05f, 1), 0.01f, 0), Paint.Red);
        return shoe.Add(Ring(default, 0.13f, 0.05f, Paint.Yellow).Move(0.21f, 0.4f, -0.03f), 0.02f)
            .Tint(Ball(At(0.21f, 0.46f, -0.03f), At(0.12f, 0.07f, 0.12f), 0), inside)
            .Add(Ball(At(0.25f, 0.27f, 0.66f), 0.085f, Paint.Yellow), 0.01f) // before every hem
            .Add(Stick(At(0.13f, 0.29f, 0.2f), At(0.34f, 0.29f, 0.2f), 0.03f, 0.03f, Paint.Yellow), 0.01f).On("FootR").Twin();
    }

    static Shape Slippers()
    {
        var slipper = Ball(At(0.23f, 0.14f, 0.16f), At(0.2f, 0.17f, 0.34f), 0xffb9d2).Cut(Box(At(0.2f, -0.99f, 0.1f), At(1, 1, 1), 0.01f, 0), 0.03f)
            .Tint(Dots(Bead(0.15f, 0.23f, 0.42f, 0.04f), Bead(0.31f, 0.23f, 0.42f, 0.04f)), Paint.Ink);
        foreach (float x in (float[])[0.15f, 0.31f])
        {
            // The ears lean apart from the shoe's middle at 0.23: the one at 0.15 has its tip at
            // 0.094, the one at 0.31 at 0.366.
            Vector3 foot = At(x, 0.26f, 0.24f), tip = At(x + (x - 0.23f) * 0.7f, 0.56f, 0.16f);
            // Shifted forwards, so that it colours the ear's front and not its back.
            var lining = Stick(foot + At(0, 0.08f, 0.07f), tip + At(0, 0, 0.06f), 0.03f, 0.03f, 0);
            slipper = slipper.Add(Stick(foot, tip, 0.06f, 0.055f, 0xffb9d2).Tint(lining, Paint.Berry), 0.02f);
        }
        return slipper.Add(Ball(At(0.23f, 0.18f, 0.51f), 0.045f, Paint.Berry), 0.01f).On("FootR").Twin();
    }
}
