/*
 * Models small things such as clouds, plants, treasure and toys, and offers them in All as
 * functions that build a new design on each call. A shape method usually returns plain clay, which
 * Prop wraps into a design with one part called Body; Idle may then add a motion that moves Body
 * by that name. Flower and Rod make their designs themselves, since they need several joints or
 * parts. Prop, Flat and Make also serve other models.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>Things in the air, on land and in treasure chests. What stands on the ground has its zero there; the rest in its middle.</summary>
static class Props
{
    /// <summary>
    /// The motions close on themselves: the coin makes one whole turn, and the heart's last key
    /// lies at 1.1, the length of its motion, with the same scale as the first. Keep that when
    /// changing a length or a key.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        () => Prop("Cloud",
            Cloud(new(-0.12f, 0.12f, 0.5f), new(-0.68f, -0.08f, 0.36f), new(0.5f, 0, 0.42f), new(1, -0.16f, 0.28f), new(-1.1f, -0.2f, 0.22f)), 700),
        () => Prop("CloudSmall", Cloud(new(0.08f, 0.06f, 0.36f), new(-0.36f, -0.1f, 0.25f), new(0.5f, -0.1f, 0.26f)), 400),
        () => Prop("Sun", Sun(), 1000),
        () => Prop("Tree", Tree(), 1000),
        () => Prop("Pine", Pine(), 900),
        () => Prop("Bush", Bush(), 800),
        Flower,
        () => Prop("Mushroom", Mushroom(), 500),
        () => Prop("Rock", Ball(At(0, 0.28f, 0), At(0.62f, 0.46f, 0.5f), 0xe8b184)
            .Add(Ball(At(0.46f, 0.16f, 0.2f), At(0.34f, 0.27f, 0.32f), 0xf7cfa0), 0.06f)
            .Add(Ball(At(-0.2f, 0.66f, 0.08f), At(0.34f, 0.12f, 0.3f), Paint.Green), 0.04f).Flat(), 500),
        () => Prop("Boulder", Ball(At(0, 0.5f, 0), At(0.5f, 0.75f, 0.46f), 0x86a4f0)
            .Add(Ball(At(-0.42f, 0.26f, 0.12f), At(0.4f, 0.4f, 0.36f), 0xa3bcff), 0.08f)
            .Add(Ball(At(0.42f, 0.14f, 0.22f), At(0.28f, 0.22f, 0.26f), 0xc6d6ff), 0.06f).Flat(), 500),
        () => Prop("Coin", Coin(), 700).Idle(1.8f, static coin => coin.Spin("Body", At(0, 360, 0))),
        () => Prop("Star", Star(), 700).Idle(2.4f, static star => star
            .Sway("Body", Channel.Rotation, default, At(0, 22, 9))
            .Sway("Body", Channel.Scale, At(1, 1, 1), new(0.04f), 0, 2)),
        () => Prop("Crown", Crown(), 1000),
        () => Prop("Heart", Heart(), 500).Idle(1.1f, static heart => heart
            .Scale("Body",
                (0, 1, 1, 1), (0.12f, 1.13f, 1.1f, 1.1f), (0.26f, 0.98f, 0.98f, 1),
                (0.38f, 1.08f, 1.06f, 1.05f), (0.56f, 0.99f, 0.99f, 1), (1.1f, 1, 1, 1))),
        () => Prop("Bubble", Bubble(), 500).Idle(2, static bubble => bubble
            .Sway("Body", Channel.Scale, At(1, 1, 1), At(0.05f, -0.05f, 0.05f))),
        Rod,
        () => Prop("Rocket", Rocket(), 900),
        () => Prop("Firework", Firework(), 1000),
    ];

    /// <summary>
    /// Names are known only once a design is built, so this builds the entries in order until one
    /// matches: asking for Sun also models both clouds. An unknown name builds them all and then
    /// throws.
    /// </summary>
    public static ModelDesign Make(string name) => All.Select(static create => create()).First(prop => prop.Name == name);

    /// <summary>
    /// The part name Body is what the idle motions in the list refer to, so renaming it means
    /// changing them too.
    /// </summary>
    public static ModelDesign Prop(string name, Shape shape, int triangles) =>
        new ModelDesign(name) { BestSide = -20 }.Part("Body", shape, triangles);

    /// <summary>The one small motion that makes a thing ask to be touched.</summary>
    static ModelDesign Idle(this ModelDesign prop, float length, Action<Motion> fill)
    {
        // The motion is filled right here, while the design is being made, so a design from the
        // list already carries it.
        fill(prop.Motion("idle", length));
        return prop;
    }

    /// <summary>Cuts off what would be in the ground. A round rim needs some <paramref name="softness"/>.</summary>
    public static Shape Flat(this Shape shape, float softness = 0.04f) => shape.Cut(Box(At(0, -5, 0), At(50, 5, 50), 0.01f, 0), softness);

    /// <summary>
    /// Needs at least one puff, since Aggregate throws on an empty list. The box ends at -0.36 and
    /// gives the cloud a flat belly: a puff at height 0 with radius 0.42 loses its lowest 0.06.
    /// </summary>
    static Shape Cloud(params Puff[] puffs) => puffs
        .Select(puff => Ball(At(puff.X, puff.Y, 0), At(puff.Radius, puff.Radius, puff.Radius * 0.8f), 0xffffff))
        .Aggregate((a, b) => a.Add(b, 0.04f))
        .Cut(Box(At(0, -1.36f, 0), At(3, 1, 3), 0.02f, 0), 0.14f);

    static Shape Sun()
    {
        var sun = Ball(default, At(0.55f, 0.55f, 0.3f), 0xffd93b);
        for (int i = 0; i < 10; i++)
        {
            // Sine goes to X and cosine to Y, so the first ray points straight up and the others
            // follow clockwise, 36 degrees apart. Flower and firework are laid out in the same
            // way.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            sun = sun.Add(Stick(At(sin, cos, 0) * 0.68f, At(sin, cos, 0) * 0.86f, 0.1f, 0.07f, Paint.Orange), 0.03f);
        }
        return sun;
    }

    static Shape Tree()
    {
        var crown = Ball(At(0, 1.65f, 0), At(0.72f, 0.68f, 0.66f), Paint.Green)
            .Add(Ball(At(0.5f, 1.35f, 0.1f), 0.44f, Paint.Green), 0.16f)
            .Add(Ball(At(-0.5f, 1.38f, 0.06f), 0.46f, Paint.Green), 0.16f)
            .Add(Ball(At(0.1f, 2.05f, 0.02f), 0.44f, Paint.Green), 0.16f)
            .Tint(Ball(At(-0.2f, 2.1f, 0.3f), 0.35f, 0), 0x74d85c, 0.5f);
        // Each apple is set where a line from the front meets the crown, so only X and Y are
        // chosen and the depth follows the clay. The crown grows in the loop, so an apple too near
        // an earlier one would land on it.
        foreach (var (x, y) in ((float, float)[])[(-0.42f, 1.5f), (0.15f, 1.75f), (0.55f, 1.3f), (0.05f, 1.3f), (0.3f, 2.15f)])
            crown = crown.Add(Ball(crown.Touch(At(x, y, 4), -Vector3.UnitZ), 0.115f, Paint.Red), 0.01f);
        // The lowest bead reaches below the ground and is cut there, which leaves a wide foot. The
        // trunk ends at 1.36, well inside the crown.
        return Rope(Paint.Brown, Bead(0, -0.1f, 0, 0.25f), Bead(0.03f, 0.4f, 0, 0.16f), Bead(0, 1.2f, 0, 0.16f))
            .Add(Stick(At(0, 0.6f, 0), At(0.36f, 1, 0.05f), 0.09f, 0.07f, Paint.Brown), 0.06f).Flat().Add(crown, 0.04f);
    }

    static Shape Pine()
    {
        Shape pine = Stick(At(0, 0, 0), At(0, 0.6f, 0), 0.17f, 0.14f, Paint.Brown).Flat();
        Skirt[] skirts = [new(0.72f, 0.66f, 0x2f9e62), new(1.2f, 0.52f, 0x3fb56a), new(1.64f, 0.37f, 0x5fcf7a)];
        foreach (var (y, radius, color) in skirts)
        {
            var cone = Stick(At(0, y, 0), At(0, y + radius * 0.95f, 0), radius, radius * 0.22f, color);
            // Trims the round underside of the cone at 0.06 below its Y. The cut has to come
            // before the cone joins the tree: the box is wide and deep enough to take the trunk
            // and the lower skirts with it.
            pine = pine.Add(cone.Cut(Box(At(0, y - 1.06f, 0), At(2, 1, 2), 0.02f, 0), 0.12f), 0.03f);
        }
        return pine;
    }

    static Shape Bush()
    {
        var bush = Ball(At(0, 0.36f, 0), At(0.52f, 0.5f, 0.44f), Paint.Leaf)
            .Add(Ball(At(0.46f, 0.24f, 0.05f), At(0.36f, 0.36f, 0.34f), Paint.Leaf), 0.14f)
            .Add(Ball(At(-0.46f, 0.26f, 0.05f), At(0.38f, 0.38f, 0.34f), Paint.Leaf), 0.14f).Flat();
        // Blossoms go on after the bush is cut flat and, like the apples of the tree, find their
        // depth by touching the clay from the front.
        foreach (var (x, y) in ((float, float)[])[(-0.5f, 0.38f), (-0.08f, 0.6f), (0.22f, 0.34f), (0.55f, 0.3f), (-0.2f, 0.24f)])
            bush = bush.Add(Ball(bush.Touch(At(x, y, 4), -Vector3.UnitZ), 0.09f, 0xff7fb8), 0.01f);
        return bush;
    }

    /// <summary>Nods in the wind: the stem bends at its foot, and the blossom follows late.</summary>
    static ModelDesign Flower()
    {
        Shape petals = Ball(At(0, 0.85f, 0.06f), At(0.15f, 0.15f, 0.1f), Paint.Yellow);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            petals = petals.Add(Ball(At(sin * 0.24f, 0.85f + cos * 0.24f, 0), At(0.145f, 0.145f, 0.07f), 0xff7fb8), 0.015f);
        }
        // On comes after the leaves and before the petals, so stem and leaves follow the Stem
        // joint and the petals keep Blossom. Each leaf turns about a point near the stem, by 28
        // degrees one way or the other.
        var flower = Rope(Paint.Leaf, Bead(0, 0, 0, 0.055f), Bead(0.04f, 0.4f, -0.02f, 0.05f), Bead(0, 0.8f, -0.04f, 0.05f))
            .Add(Ball(At(0.2f, 0.26f, 0), At(0.19f, 0.07f, 0.08f), Paint.Green).Turn(At(0.05f, 0.2f, 0), 0, 0, 28), 0.03f)
            .Add(Ball(At(-0.18f, 0.32f, 0), At(0.17f, 0.07f, 0.08f), Paint.Green).Turn(At(-0.02f, 0.26f, 0), 0, 0, -28), 0.03f).On("Stem")
            .Add(petals.On("Blossom"), 0.01f);
        // Both joints must exist before the skin that names them. Blossom hangs on Stem, so it is
        // carried along when the stem bends and adds its own sway, 0.14 late, on top.
        return new ModelDesign("Flower") { BestSide = -20 }.Joint("Stem", "Root", 0, 0, 0).Joint("Blossom", "Stem", 0, 0.72f, 0).Skin(flower, 600)
            .Idle(3.2f, static wind => wind
                .Sway("Stem", Channel.Rotation, default, At(2, 0, 5))
                .Sway("Blossom", Channel.Rotation, default, At(5, 0, 8), 0.14f)
                .Sway("Blossom", Channel.Scale, At(1, 1, 1), new(0.03f), 0, 2));
    }

    static Shape Mushroom()
    {
        // The box ends at 0.46, just under the middle of the ball, so a little more than the upper
        // half stays as the cap.
        var cap = Ball(At(0, 0.5f, 0), At(0.5f, 0.42f, 0.5f), Paint.Red).Cut(Box(At(0, -0.54f, 0), At(2, 1, 2), 0.02f, 0), 0.08f);
        var dots = Dots(Bead(0, 0.72f, 0.42f, 0.13f), Bead(0.38f, 0.66f, 0.26f, 0.11f), Bead(-0.36f, 0.62f, 0.3f, 0.1f), Bead(0.1f, 0.93f, 0, 0.12f));
        // The dots are painted while the cap is still alone, so they cannot stain the stem.
        return Stick(At(0, 0.05f, 0), At(0, 0.5f, 0), 0.22f, 0.16f, Paint.Cream).Flat().Add(cap.Tint(dots, Paint.White), 0.03f);
    }

    /// <summary>With a window that shines in it.</summary>
    static Shape Bubble()
    {
        // Serves as the middle of the shine and as the point it turns about, so the turn tilts the
        // shine without moving it.
        var spot = At(-0.2f, 0.24f, 0.42f);
        return Ball(default, 0.5f, 0xb8ecff).Tint(Ball(spot, At(0.13f, 0.09f, 0.2f), 0).Turn(spot, 0, 0, 35), Paint.White);
    }

    /// <summary>
    /// A ring is made lying flat, as the crown uses it; the quarter turn stands it up to face the
    /// front like the disc and the star.
    /// </summary>
    static Shape Coin() =>
        Ring(default, 0.4f, 0.085f, Paint.Gold).Turn(default, 90, 0, 0)
            .Add(Ball(default, At(0.4f, 0.4f, 0.075f), 0xf79a1c), 0.01f)
            .Add(Cookie(Outline.Star(5, 0.2f, 0.1f), 0.12f, 0xffe25a), 0.01f);

    static Shape Star() => Cookie(Outline.Star(5, 0.5f, 0.28f), 0.16f, 0xffd028).Add(Ball(default, At(0.34f, 0.34f, 0.24f), 0xffd028), 0.12f);

    static Shape Heart()
    {
        // Only the right half, its lowest bead on the middle line so that it meets its mirror
        // image in one tip.
        var half = Rope(Paint.Red, Bead(0.25f, 0.17f, 0, 0.3f), Bead(0.17f, -0.05f, 0, 0.25f), Bead(0, -0.42f, 0, 0.08f));
        var shine = Ball(At(-0.3f, 0.3f, 0.3f), At(0.09f, 0.13f, 0.3f), 0).Turn(At(-0.3f, 0.3f, 0), 0, 0, -35);
        // The ball fills the crease where the halves meet. The shine is painted after mirroring,
        // so it shows on one side only.
        return half.Add(half.Mirror(), 0.06f).Add(Ball(At(0, -0.06f, 0), At(0.2f, 0.28f, 0.265f), Paint.Red), 0.1f).Tint(shine, 0xffb0b0);
    }

    static Shape Crown()
    {
        Shape crown = Ring(default, 0.46f, 0.1f, Paint.Gold);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            // Half a step further round, so a pearl sits midway between two points.
            var between = MathF.SinCos((i + 0.5f) * MathF.Tau / 7);
            var foot = At(sin * 0.46f, 0.02f, cos * 0.46f);
            // Further out than the foot, 0.56 against 0.46, so the points lean outwards.
            var top = At(sin * 0.56f, 0.48f, cos * 0.56f);
            // The first point faces the front with a red jewel. As seven is odd, the last one is
            // red too, next to the first.
            crown = crown.Add(Stick(foot, top, 0.15f, 0.05f, 0xffcf3a), 0.08f)
                .Add(Ball(top + At(0, 0.05f, 0), 0.085f, i % 2 == 0 ? Paint.Red : Paint.Blue), 0.01f)
                .Add(Ball(At(between.Sin * 0.54f, 0, between.Cos * 0.54f), 0.06f, Paint.White), 0.01f);
        }
        return crown;
    }

    /// <summary>
    /// Paint comes before the added pieces, so stripes and nose colour touch only the hull. The
    /// nose box begins at 0.35 and the hull ends at 0.65, which makes the top 0.3 red. Fins, stick
    /// and flame keep their own colours.
    /// </summary>
    static Shape Rocket() =>
        Ball(At(0, 0.1f, 0), At(0.24f, 0.55f, 0.24f), Paint.Blue)
            .Tint(Together(Box(At(0, 0.1f, 0), At(1, 0.08f, 1), 0.01f, 0), Box(At(0, -0.2f, 0), At(1, 0.08f, 1), 0.01f, 0)), Paint.White)
            .Tint(Box(At(0, 1.35f, 0), At(1, 1, 1), 0.01f, 0), Paint.Red)
            .Add(Ball(At(0.25f, -0.32f, 0), At(0.09f, 0.2f, 0.06f), Paint.Red).Turn(At(0.25f, -0.32f, 0), 0, 0, 25).Twin(), 0.04f)
            .Add(Stick(At(0, -0.4f, 0), At(0, -1.1f, 0), 0.045f, 0.045f, Paint.Brown), 0.03f)
            .Add(Ball(At(0, -0.52f, 0.05f), At(0.12f, 0.17f, 0.1f), Paint.Yellow), 0.02f);

    /// <summary>A fishing rod to hold at its zero, with a float and a hook that no fish needs to fear.</summary>
    static ModelDesign Rod()
    {
        // The second bead lies at zero, where the rod is held. The brown grip is painted before
        // the red ring goes on, so the ring stays red.
        var rod = Rope(Paint.Yellow,
            Bead(-0.25f, -0.3f, 0, 0.1f), Bead(0, 0, 0, 0.1f), Bead(0.7f, 1, 0, 0.07f), Bead(1.25f, 1.55f, 0, 0.05f), Bead(1.6f, 1.7f, 0, 0.045f))
            .Tint(Ball(At(-0.12f, -0.15f, 0), 0.3f, 0), Paint.Brown)
            .Add(Ring(default, 0.12f, 0.06f, Paint.Red).Turn(default, 90, 0, 0).Move(0.22f, 0.12f, 0), 0.02f);
        var hook = Rope(0x8d8fb8,
            Bead(1.62f, 0.3f, 0, 0.04f), Bead(1.64f, 0.1f, 0, 0.04f), Bead(1.54f, 0.02f, 0, 0.04f), Bead(1.46f, 0.1f, 0, 0.04f));
        // The box begins at 0.72, the middle of the float, so its upper half turns red.
        var tackle = Ball(At(1.61f, 0.72f, 0), At(0.14f, 0.16f, 0.14f), Paint.White)
            .Tint(Box(At(1.6f, 1.72f, 0), At(1, 1, 1), 0.01f, 0), Paint.Red)
            .Add(hook, 0.01f);
        // The line starts at the last bead of the rod, 1.6 and 1.7, and ends at 0.25, inside the
        // top of the hook. These places are written out separately, so moving the tip means moving
        // line, float and hook as well.
        return new ModelDesign("Rod") { BestSide = -20 }
            .Part("Stick", rod, 400)
            .Part("Line", Stick(At(1.6f, 1.7f, 0), At(1.62f, 0.25f, 0), 0.024f, 0.024f, Paint.White), 60)
            .Part("Tackle", tackle, 300);
    }

    /// <summary>A burst of coloured drops. Scaled up from nothing, it explodes.</summary>
    static Shape Firework()
    {
        int[] colors = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Pink, Paint.Green, Paint.Violet];
        Shape burst = Ball(default, 0.17f, 0xfff2a0);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            // Long and short drops take turns. Six colours over twelve drops give opposite drops
            // the same colour and length: red, blue and pink... are picked by index, so reordering
            // the list also changes which colours fly far.
            float far = i % 2 == 0 ? 0.95f : 0.68f;
            // Thin inside and thick outside, 0.03 to 0.1, which gives the shape of a flying drop.
            // Each begins at 0.42 of its reach, clear of the ball in the middle.
            burst = burst.Add(Stick(At(sin, cos, 0) * (far * 0.42f), At(sin, cos, 0) * far, 0.03f, 0.1f, colors[i % 6]), 0.01f);
        }
        return burst;
    }

    /// <summary>One of the balls that make a cloud.</summary>
    readonly record struct Puff(float X, float Y, float Radius);

    /// <summary>One of the cones that make a pine.</summary>
    readonly record struct Skirt(float Y, float Radius, int Color);
}
