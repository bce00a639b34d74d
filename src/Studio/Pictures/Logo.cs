/*
 * Builds six letters from sticks, ropes and rings, each in its own coordinates with its left edge
 * near x = 0. All offers them upright and singly, then Word tilts, lifts and joins the same shapes
 * into the title. Both read the one table of letters, so a change there shows in both.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>The title in rolled clay: each letter alone, to hop in one by one, and the whole word.</summary>
static class Logo
{
    /// <summary>
    /// Half the thickness of a roll. The letters' widths are measured between centre lines, so
    /// frames and gaps have to leave room for it on both sides.
    /// </summary>
    const float thick = 0.26f;

    /// <summary>
    /// Has to stand above All, which reads it while the static fields are set in order.
    /// </summary>
    static readonly Letter[] letters =
    [
        new("Z", 1.02f, 0, 5, Lines(Paint.Red, (0, 1.45f), (0.95f, 1.45f), (0, 0), (1, 0))),
        new("O", 0.98f, 0.06f, 0, Singer()),
        new("R", 0.62f, -0.03f, -4, Lines(Paint.Green, (0.05f, 0), (0.05f, 0.92f))
            .Add(Curve(Paint.Green, (0.05f, 0.5f), (0.24f, 0.86f), (0.62f, 0.92f)), 0.025f)),
        new("B", 0.98f, 0.04f, 3, Lines(Paint.Blue, (0.05f, 0.1f), (0.05f, 1.55f)).Add(Bowl(0.52f, 0.46f, 0.45f, Paint.Blue), 0.025f)),
        new("L", 0.3f, -0.02f, -5, Curve(0xff7fb0, (0.05f, 1.55f), (0.05f, 0.7f), (0.07f, 0.14f), (0.32f, 0))),
        new("Y", 0.92f, 0.03f, 4, Lines(Paint.Orange, (0.02f, 0.95f), (0.45f, 0.12f))
            .Add(Curve(Paint.Orange, (0.9f, 0.95f), (0.5f, 0.1f), (0.3f, -0.4f), (0, -0.55f)), 0.025f)),
    ];

    /// <summary>
    /// The same frame height and pixel height for each letter keeps their scale and base line
    /// equal.
    /// </summary>
    public static readonly PictureDesign[] All =
    [
        .. letters.Select(static letter =>
            new PictureDesign("Letter" + letter.Name, letter.Clay, new(letter.Width / 2, 0.5f, letter.Width + 0.6f, 2.7f)) { Height = 320 }),
        Word(),
    ];

    static PictureDesign Word()
    {
        // Two half rolls take 0.52 of it, which leaves about 0.05 between neighbours.
        const float gap = 0.57f;
        float x = 0;
        Shape? word = null;
        foreach (var (_, width, lift, tilt, clay) in letters)
        {
            // Tilted first, around the letter's own middle; after the move that pivot would no
            // longer fit.
            var letter = clay.Turn(At(width / 2, 0.5f, 0), 0, 0, tilt).Move(x, lift, 0);
            word = word?.Add(letter, 0.01f) ?? letter;
            x += width + gap;
        }
        // x ends one gap too far, at 8.24, so the middle is (8.24 - 0.57) / 2 = 3.835.
        return new("Title", word!, new((x - gap) / 2, 0.48f, x + 0.35f, 2.75f)) { Height = 400 };
    }

    static Shape Lines(int color, params (float X, float Y)[] points)
    {
        Shape? line = null;
        for (int i = 1; i < points.Length; i++)
        {
            var piece = Stick(At(points[i - 1].X, points[i - 1].Y, 0), At(points[i].X, points[i].Y, 0), thick, thick, color);
            line = line?.Add(piece, 0.025f) ?? piece;
        }
        return line!;
    }

    static Shape Curve(int color, params (float X, float Y)[] points) =>
        Rope(color, Array.ConvertAll(points, static point => Bead(point.X, point.Y, 0, thick)));

    /// <summary>An o that sings: its hole is the mouth.</summary>
    static Shape Singer() => Bowl(0.5f, 0.47f, 0.47f, Paint.Yellow)
        .Add(Ball(At(0.71f, 0.87f, 0.24f), At(0.1f, 0.125f, 0.07f), Paint.Ink).Tint(Ball(At(0.74f, 0.92f, 0.3f), 0.04f, 0), Paint.White), 0.005f)
        .Add(Ball(At(0.29f, 0.87f, 0.24f), At(0.1f, 0.125f, 0.07f), Paint.Ink).Tint(Ball(At(0.32f, 0.92f, 0.3f), 0.04f, 0), Paint.White), 0.005f);

    /// <summary>
    /// The ring is stood up to face the viewer while it is still at the origin, its pivot, and only
    /// then moved.
    /// </summary>
    static Shape Bowl(float x, float y, float radius, int color) => Ring(default, radius, thick, color).Turn(default, 90, 0, 0).Move(x, y, 0);

    readonly record struct Letter(string Name, float Width, float Lift, float Tilt, Shape Clay);
}
