/*
 * Models the hats and glasses around the finch's head and lists them in All with their place,
 * trick, sound and trims. A hat is built where it is worn and tied to joints with On. Glasses are
 * drawn around zero, brought before the right eye by BeforeEye, then mirrored and given their
 * frame by Framed. A part that moves on its own must carry the very joint name its entry gives in
 * Moving, because Garment.Sew makes the joint from that.
 */
using DressingHouse;
using static Studio.Clay;

namespace Studio.Tailor;

/// <summary>What is worn on the head and the face, around the finch's head.</summary>
static class Hats
{
    /// <summary>
    /// Shape and Trims share this constant because Garment.IsTrim compares colours: a light detail
    /// stays unbleached if it is within 0.02 of a trim.
    /// </summary>
    const int ribbon = 0xff7fb8; // around the sun hat
    const int glass = 0x9a2f7d;  // in the heart glasses

    /// <summary>
    /// Must stay above All: static fields are set in the order of the text, and All calls builders
    /// that read this. Below it, they would see zero.
    /// </summary>
    static readonly Vector3 head = At(0, 1.42f, 0);

    public static readonly Garment[] All =
    [
        new("PropellerCap", Cut.Hat, PropellerCap(), Trick.Spin, "dressing/propeller")
            { Triangles = 2000, Moving = ("Propeller", At(0, 2.12f, 0)), Trims = [Paint.Blue, Paint.Orange, Paint.Yellow] },
        new("Crown", Cut.Hat, Crown(), Trick.Sparkle, "effects/sparkle")
            { Trims = [Paint.Berry, Paint.Teal] },
        new("TopHat", Cut.Hat, TopHat(), Trick.Jump, "effects/magic")
            { Triangles = 2000, Moving = ("Lid", At(0, 2.42f, 0)), Trims = [Paint.Yellow] },
        new("WoolHat", Cut.Hat, WoolHat(), Trick.Wobble, "effects/boing")
            { Triangles = 2200, Moving = ("Bobble", At(0, 2.08f, 0)), Trims = [Paint.Pink, Paint.Yellow] },
        new("FrogHat", Cut.Hat, FrogHat(), Trick.Jump, "dressing/croak")
            { Moving = ("FrogEyes", At(0, 1.95f, 0.2f)), Trims = [Paint.Pink, Paint.White] },
        new("SunHat", Cut.Hat, SunHat(), Trick.Bounce, "effects/heart")
            { Trims = [ribbon, Paint.Yellow] },
        new("StarGlasses", Cut.Face, StarGlasses(), Trick.Sparkle, "effects/star")
            { Trims = [Paint.Yellow] },
        new("RoundGlasses", Cut.Face, RoundGlasses(), Trick.Bounce, "effects/click")
            { Trims = [Paint.Teal] },
        new("HeartGlasses", Cut.Face, HeartGlasses(), Trick.Sparkle, "effects/heart")
            { Trims = [glass] },
    ];

    /// <summary>A cap down to a height, a little wider than the head.</summary>
    static Shape Cap(int color, float rim, float room = 0.05f) =>
        Ball(head, At(0.64f, 0.57f, 0.57f) + new Vector3(room), color).Cut(Box(At(0, rim - 1, 0), At(2, 1, 2), 0.02f, 0), 0.05f);

    /// <summary>
    /// Two equal radii make the star a round disc. It stands upright around zero, so it is laid
    /// flat before it is lifted; turning it afterwards would swing it away.
    /// </summary>
    static Shape Brim(float radius, float height, int color) =>
        Cookie(Outline.Star(24, radius, radius), 0.055f, color).Turn(default, 90, 0, 0).Move(0, height, 0);

    static Shape PropellerCap()
    {
        const int sun = 0xffe04d;
        // Seen from above, the boxes cover two opposite quarters, x and z from 0 to 1 and from -1
        // to 0, so the colours alternate.
        var cap = Cap(Paint.Red, 1.68f)
            .Tint(Box(At(0.5f, 2, 0.5f), At(0.5f, 1, 0.5f), 0.01f, 0), sun)
            .Tint(Box(At(-0.5f, 2, -0.5f), At(0.5f, 1, 0.5f), 0.01f, 0), sun)
            .Add(Ball(At(0, 1.73f, 0.52f), At(0.4f, 0.05f, 0.34f), Paint.Blue).Turn(At(0, 1.73f, 0.4f), -28, 0, 0), 0.03f); // above all glasses
        // One blade is mirrored into two. The joint is on the stick's axis, so they spin on the
        // spot.
        var propeller = Stick(At(0, 2, 0), At(0, 2.16f, 0), 0.05f, 0.05f, Paint.Orange)
            .Add(Ball(At(0.25f, 2.17f, 0), At(0.26f, 0.045f, 0.11f), Paint.Yellow).Twin(), 0.02f)
            .Add(Ball(At(0, 2.18f, 0), 0.08f, Paint.Orange), 0.01f);
        return cap.On(Cut.Hat).Add(propeller.On("Propeller"), 0.005f);
    }

    static Shape Crown()
    {
        // The boxes cut the stick's ends flat: the top at 3.12 - 1 = 2.12, the bottom at 0.8 + 1 =
        // 1.8.
        var crown = Stick(At(0, 1.86f, 0), At(0, 2.02f, 0), 0.43f, 0.47f, Paint.Gold)
            .Cut(Box(At(0, 3.12f, 0), At(2, 1, 2), 0.01f, 0), 0.03f)
            .Cut(Box(At(0, 0.8f, 0), At(2, 1, 2), 0.01f, 0), 0.03f)
            .Tint(Box(At(0, 1.86f, 0), At(1, 0.045f, 1), 0.01f, 0), Paint.Berry);
        for (int i = 0; i < 7; i++)
        {
            // Point 0 is at the front, where sin is 0 and cos is 1. Points 0 and 6 are neighbours
            // and both berry, as seven is odd.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            crown = crown.Add(Stick(At(sin * 0.43f, 2.05f, cos * 0.43f), At(sin * 0.5f, 2.32f, cos * 0.5f), 0.1f, 0.05f, Paint.Gold), 0.02f)
                .Add(Ball(At(sin * 0.51f, 2.36f, cos * 0.51f), 0.07f, i % 2 == 0 ? Paint.Berry : Paint.Teal), 0.005f);
        }
        return crown.On(Cut.Hat);
    }

    static Shape TopHat()
    {
        const int felt = 0x5b3fa6;
        var crown = Stick(At(0, 1.8f, 0), At(0, 2.3f, 0), 0.4f, 0.43f, felt)
            .Cut(Box(At(0, 3.34f, 0), At(2, 1, 2), 0.01f, 0), 0.03f)
            .Cut(Box(At(0, 0.78f, 0), At(2, 1, 2), 0.01f, 0), 0.03f);
        var hat = Brim(0.66f, 1.84f, felt).Add(crown, 0.06f).Tint(Box(At(0, 1.98f, 0), At(0.5f, 0.08f, 0.5f), 0.01f, 0), Paint.Yellow);
        var star = Cookie(Outline.Soft(Outline.Star(5, 0.13f, 0.07f)), 0.05f, Paint.Yellow).Move(0, 2.56f, 0);
        // Its underside at 2.33 meets the crown's cut top at 2.34, so no gap shows while it rests.
        var lid = Ball(At(0, 2.41f, 0), At(0.46f, 0.08f, 0.46f), felt).Add(star, 0.02f);
        return hat.On(Cut.Hat).Add(lid.On("Lid"), 0.04f);
    }

    static Shape WoolHat()
    {
        var hat = Cap(Paint.Teal, 1.62f, 0.07f);
        for (int i = 0; i < 3; i++) hat = hat.Tint(Box(At(0, 1.85f + i * 0.12f, 0), At(1, 0.028f, 1), 0.01f, 0), Paint.Yellow);
        return hat.Add(Ring(At(0, 1.67f, 0), 0.6f, 0.1f, 0xfff3dc), 0.03f).On(Cut.Hat)
            .Add(Ball(At(0, 2.2f, 0), 0.2f, Paint.Pink).On("Bobble"), 0.02f);
    }

    static Shape FrogHat()
    {
        const int skin = 0x6fd15a;
        // A thin crescent with its lips at 1.79 and 1.74 in the middle. The slab made from it
        // covers z from 0 to 1, so the back of the hat gets no smile.
        Vector2[] smile = Outline.Soft(To(-0.24f, 1.85f), To(0, 1.79f), To(0.24f, 1.85f), To(0, 1.74f));
        var hat = Cap(skin, 1.66f, 0.07f)
            .Tint(Ball(At(0.36f, 1.82f, 0.55f), At(0.09f, 0.06f, 0.2f), 0).Twin(), Paint.Pink)
            .Tint(new Slab(smile, 0.5f, 0.5f, 0.01f, 0), 0x2f6b3a);
        var white = Ball(At(0.27f, 2.05f, 0.3f), 0.13f, Paint.White).Tint(Ball(At(0.26f, 2.05f, 0.43f), 0.075f, 0), Paint.Ink);
        // Mirrored before it gets its joint, so both eyes hang on the single joint FrogEyes and
        // move together.
        var eyes = Ball(At(0.27f, 2.02f, 0.2f), 0.19f, skin).Add(white, 0.01f).Twin();
        return hat.On(Cut.Hat).Add(eyes.On("FrogEyes"), 0.04f);
    }

    static Shape SunHat()
    {
        var crown = Ball(At(0, 1.78f, 0), At(0.56f, 0.44f, 0.52f), 0xffe9b8)
            .Cut(Box(At(0, 0.74f, 0), At(2, 1, 2), 0.01f, 0), 0.03f)
            .Tint(Box(At(0, 1.85f, 0), At(0.62f, 0.09f, 0.62f), 0.01f, 0), ribbon);
        var hat = Brim(0.92f, 1.76f, 0xffe09a).Add(crown, 0.06f);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            hat = hat.Add(Ball(At(0.3f + sin * 0.12f, 1.92f + cos * 0.12f, 0.47f), At(0.085f, 0.085f, 0.05f), Paint.White), 0.01f);
        }
        // Turned last and around the head's centre, so that crown, brim and flower tilt as one and
        // still fit the head.
        return hat.Add(Ball(At(0.3f, 1.92f, 0.51f), 0.07f, Paint.Yellow), 0.01f).Turn(head, -8, 0, 0).On(Cut.Hat);
    }

    /// <summary>
    /// Expects the right glass in its place before the eye. The bridge spans the middle and stays
    /// single; arms and hinges are mirrored on their own.
    /// </summary>
    static Shape Framed(Shape right, int color, int hinge) => right.Twin()
        .Add(Stick(At(-0.14f, 1.49f, 0.66f), At(0.14f, 1.49f, 0.66f), 0.035f, 0.035f, color), 0.02f)
        .Add(Stick(At(0.46f, 1.5f, 0.56f), At(0.66f, 1.5f, 0.12f), 0.035f, 0.035f, color).Twin(), 0.02f)
        .Add(Ball(At(0.49f, 1.5f, 0.57f), 0.06f, hinge).Twin(), 0.01f).On(Cut.Face);

    /// <summary>Turns what lies around zero to its place before the right eye.</summary>
    static Shape BeforeEye(this Shape glass, float z = 0.63f) => glass.Turn(default, 0, 22, 0).Move(0.28f, 1.48f, z);

    static Shape StarGlasses()
    {
        // The hole of 0.13 is smaller than the star's inner radius of 0.18, which leaves a rim all
        // around.
        var star = Cookie(Outline.Soft(Outline.Star(5, 0.29f, 0.18f)), 0.05f, Paint.Violet).Cut(Ball(default, 0.13f, 0), 0.02f);
        return Framed(star.BeforeEye(), Paint.Violet, Paint.Yellow);
    }

    static Shape RoundGlasses() =>
        Framed(Ring(default, 0.19f, 0.05f, Paint.Berry).Turn(default, 90, 0, 0).BeforeEye(), Paint.Berry, Paint.Teal);

    static Shape HeartGlasses()
    {
        // The smaller heart adds no clay, it colours the glass. The gleam is tinted after it, or
        // the glass would cover it.
        var heart = Cookie(Heart(1), 0.05f, 0xff5f8f)
            .Tint(new Slab(Heart(0.66f), 0, 0.2f, 0.01f, 0), glass)
            .Tint(Ball(At(-0.08f, 0.07f, 0.05f), At(0.05f, 0.03f, 0.05f), 0), 0xfff0ff);
        return Framed(heart.BeforeEye(0.64f), 0xff5f8f, glass);
    }

    /// <summary>
    /// Corners are scaled before softening: at 0.66 the lowest moves from -0.22 to about -0.145.
    /// </summary>
    static Vector2[] Heart(float size)
    {
        Vector2[] heart =
        [
            To(0, 0.1f), To(0.12f, 0.2f), To(0.24f, 0.1f), To(0.17f, -0.08f),
            To(0, -0.22f), To(-0.17f, -0.08f), To(-0.24f, 0.1f), To(-0.12f, 0.2f),
        ];
        return Outline.Soft(Array.ConvertAll(heart, point => point * size));
    }
}
