/*
 * Describes buttons, icons, a panel and a hand as clay shapes, with x to the right, y up and the
 * front towards +z. Cookie turns an outline into a rimmed base, Button sets an icon on the round
 * one, and the helpers below build the icons. Filling All takes no pictures: a design holds its
 * shape and frame until PictureDesign.Take bakes them. Portraits borrows the round cookie as its
 * ground.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>Buttons, icons and panels. A button is a soft cookie with its sign pressed on, so that a finger wants to press it.</summary>
static class Buttons
{
    const int sign = 0xfffaf0;
    /// <summary>
    /// Has to stand above All: static fields are set from top to bottom, and filling All already
    /// reads it.
    /// </summary>
    static readonly Vector2[] circle = Outline.Star(32, 0.72f, 0.72f);

    public static readonly PictureDesign[] All =
    [
        Button("Back", 0xff9a3c, Line(0.13f, (0.36f, 0), (-0.34f, 0)).Add(Line(0.13f, (-0.02f, 0.34f), (-0.36f, 0), (-0.02f, -0.34f)), 0.02f)),
        Button("Pause", 0xffc02e, Line(0.14f, (-0.19f, 0.26f), (-0.19f, -0.26f)).Add(Line(0.14f, (0.19f, 0.26f), (0.19f, -0.26f)), 0.01f)),
        Button("Play", 0x5fd068, Triangle(0.06f, 0.36f)),
        Button("Skip", 0x4aa8ff, Triangle(-0.25f, 0.25f).Add(Triangle(0.1f, 0.25f), 0.01f).Add(Line(0.085f, (0.4f, 0.24f), (0.4f, -0.24f)), 0.01f)),
        Button("Ok", 0x5fd068, Line(0.14f, (-0.32f, 0), (-0.08f, -0.26f), (0.36f, 0.28f))),
        Button("Home", 0xff7fa0, House()),
        Button("Parents", 0xb58cf0, Person(-0.15f, 0.02f, 1.45f).Add(Person(0.27f, -0.14f, 0.95f), 0.005f)),
        Button("ButtonRound", 0x4fc3f7, null),
        new("ButtonWide", Cookie(Pill(0.9f), 0x4fc3f7), new(0, 0, 3.7f, 1.9f)) { Lean = 16 },
        new("ButtonWideGreen", Cookie(Pill(0.9f), 0x5fd068), new(0, 0, 3.7f, 1.9f)) { Lean = 16 },
        new("Panel", Panel(), new(0, 0, 4, 4)) { Height = 512, Border = 128 },
        new("Hand", Hand(), new(0, 0.04f, 1.9f, 2.3f)) { Height = 320 },
    ];

    /// <summary>A round button without a sign.</summary>
    public static PictureDesign Cookie(int color) => Button("Cookie", color, null);

    static PictureDesign Button(string name, int color, Shape? icon)
    {
        var cookie = Cookie(circle, color);
        return new(name, icon == null ? cookie : cookie.Add(icon.Move(0, 0, 0.2f), 0.02f), new(0, 0, 1.9f, 1.9f)) { Lean = 16 };
    }

    /// <summary>A round rim around a slightly hollow face of a lighter colour.</summary>
    static Shape Cookie(Vector2[] outline, int color)
    {
        // With 0x4fc3f7, red 79 becomes 96, green 195 becomes 226, and blue 247 would become 284
        // but stops at 255. Without Min it would spill into the bits of green when the three are
        // packed below.
        var rgb = Vector3.Min(Paint.Rgb(color) * 1.12f + new Vector3(0.03f), Vector3.One) * 255;
        // Each point moves 0.03 towards the origin, so no point may lie on the origin, where
        // Normalize gives NaN.
        var face = new Slab(Array.ConvertAll(outline, point => point - Vector2.Normalize(point) * 0.03f), 0.42f, 0.26f, 0.02f, 0);
        return new Slab(outline, 0, 0.22f, 0.2f, color).Cut(face, 0.08f)
            .Tint(face.Move(0, 0, -0.03f), (int)rgb.X << 16 | (int)rgb.Y << 8 | (int)rgb.Z);
    }

    /// <summary>
    /// Pushes the halves of the circle apart by reach. Rounding gives points a hair off x = 0 the
    /// sign 0, so they stay in the middle of the long edges. A reach of 0.9 adds 1.8 to the width,
    /// hence frames of 3.7 instead of 1.9.
    /// </summary>
    static Vector2[] Pill(float reach) =>
        [.. circle.Select(point => point with { X = point.X + MathF.Sign(MathF.Round(point.X, 3)) * reach })];

    /// <summary>
    /// Needs at least two points: with fewer the loop never runs and the result is null.
    /// </summary>
    static Shape Line(float thickness, params (float X, float Y)[] points)
    {
        Shape? line = null;
        for (int i = 1; i < points.Length; i++)
        {
            var piece = Stick(At(points[i - 1].X, points[i - 1].Y, 0), At(points[i].X, points[i].Y, 0), thickness, thickness, sign);
            line = line?.Add(piece, 0.01f) ?? piece;
        }
        return line!;
    }

    static Shape Triangle(float x, float size) =>
        new Slab([To(x - size * 0.6f, size * 0.78f), To(x + size * 0.75f, 0), To(x - size * 0.6f, -size * 0.78f)], 0, 0.13f, 0.12f, sign);

    static Shape Person(float x, float y, float size)
    {
        // Takes the lower part off the ball, so that the shoulders end flat.
        var ground = Box(At(x, y - 0.5f * size, 0), At(1, 0.22f * size, 1), 0.01f, 0);
        var shoulders = Ball(At(x, y - 0.2f * size, 0), At(0.21f, 0.24f, 0.12f) * size, sign).Cut(ground, 0.03f);
        return Ball(At(x, y + 0.15f * size, 0), 0.14f * size, sign).Add(shoulders, 0.003f);
    }

    /// <summary>
    /// The door repeats the colour of the Home button in All and so looks like a hole down to the
    /// cookie; change both together.
    /// </summary>
    static Shape House() =>
        new Slab([To(-0.25f, 0.06f), To(0.25f, 0.06f), To(0.25f, -0.3f), To(-0.25f, -0.3f)], 0, 0.1f, 0.08f, sign)
            .Add(new Slab([To(-0.4f, 0.07f), To(0, 0.4f), To(0.4f, 0.07f)], 0, 0.14f, 0.09f, sign), 0.02f)
            .Tint(Box(At(0, -0.3f, 0), At(0.1f, 0.22f, 1), 0.09f, 0), 0xff7fa0);

    static Shape Panel()
    {
        // The frame shows 4 units in 512 pixels, so the Border of 128 is 1 unit wide: the corners
        // at 1.5 lie inside it, and the middle from -1 to 1 is left to stretch.
        Vector2[] square = [To(-1.5f, -1.5f), To(-1.5f, 1.5f), To(1.5f, 1.5f), To(1.5f, -1.5f)];
        var face = new Slab(square, 0.6f, 0.5f, 0.2f, 0);
        return new Slab(square, 0, 0.3f, 0.29f, 0xffb347).Add(new Slab(square, 0, 0.2f, 0.42f, 0xffb347), 0.05f).Cut(face, 0.12f)
            .Tint(face.Move(0, 0, -0.06f), 0xfffcec);
    }

    /// <summary>A glove that points up; its fingertip is in the middle of the upper edge.</summary>
    static Shape Hand()
    {
        Shape hand = Ball(At(0.05f, -0.22f, 0), At(0.46f, 0.42f, 0.26f), 0xffffff)
            .Add(Rope(0xffffff, Bead(-0.14f, -0.1f, 0.04f, 0.19f), Bead(-0.08f, 0.45f, 0.05f, 0.18f), Bead(0, 0.9f, 0.04f, 0.165f)), 0.05f)
            .Add(Rope(0xffffff, Bead(-0.3f, -0.34f, 0.05f, 0.17f), Bead(-0.56f, -0.14f, 0.1f, 0.155f), Bead(-0.62f, 0.1f, 0.1f, 0.14f)), 0.06f);
        for (int i = 0; i < 3; i++)
            hand = hand.Add(Ball(At(0.15f + i * 0.2f, 0.06f - i * 0.08f, 0.16f), At(0.13f, 0.21f, 0.17f), 0xffffff), 0.015f);
        return hand.Add(new Slab([To(-0.24f, -0.72f), To(0.32f, -0.72f), To(0.34f, -0.84f), To(-0.26f, -0.84f)], 0, 0.3f, 0.14f, Paint.Teal), 0.02f);
    }
}
