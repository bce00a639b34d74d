/*
 * Makes the game's pictures in two ways. Signs lists flat ones, each with a clay shape, the part
 * of it to frame and a height; AddAll poses models for portraits and puts these into the pack,
 * some a second time in other colours as locked or empty. The methods further down build the
 * shapes: Add joins, Cut hollows and Tint paints. A shape given to Cut or Tint only marks a
 * region, which is why its own colour is 0. Tint reaches just what has been joined before it, so
 * the order of the calls matters.
 */
using SkiaSharp;
using static Studio.Clay;

namespace Studio.FishEatFish;

/// <summary>The signs of the game, made of clay.</summary>
static class FishPictures
{
    const int gold = 0xffc82e;

    /// <summary>
    /// The four numbers are the middle and the size of what is framed: Lock shows heights from
    /// -0.73 to 0.97, which is 0.12 less and plus half of 1.7. Bottle and Mark share shape and
    /// frame with their empty twins and differ only in colour, so the two can lie over each other
    /// without a shift.
    /// </summary>
    public static readonly PictureDesign[] Signs =
    [
        new("FishCell", Plate(0x8fe3f5, 0xc9f6fc), new(0, 0, 4, 4)) { Height = 256 },
        new("FishCellChosen", Frame(gold), new(0, 0, 4, 4)) { Height = 256 },
        new("Lock", Lock(), new(0, 0.12f, 1.5f, 1.7f)) { Height = 128 },
        new("ScoreFrame", ScoreFrame(), new(0, 0, 4.5f, 1.5f)) { Height = 96, Border = 46 },
        new("ScoreFill", new Slab(Pill(5.2f, 0.21f), 0, 0.2f, 0.19f, 0x8cf05f), new(0, 0, 11.4f, 0.8f)) { Height = 56 },
        new("Bottle", Bottle(gold, 0xfff0a0), new(0, 0.05f, 1.5f, 2.1f)) { Height = 192 },
        new("BottleEmpty", Bottle(0x9fc9dd, 0xc4e2ee), new(0, 0.05f, 1.5f, 2.1f)) { Height = 192 },
        new("Mark", Minnow(0xffa02e, 0xffd98a), new(0, 0, 2, 1.4f)) { Height = 96 },
        new("MarkEmpty", Minnow(0x8fbdd4, 0xb4d6e6), new(0, 0, 2, 1.4f)) { Height = 96 },
        new("Bone", Bone(), new(0, 0, 2.5f, 1.5f)) { Height = 120 },
        new("Ghost", Ghost(), new(0, 0.1f, 2.2f, 2.4f)) { Height = 224 },
        new("Warning", Warning(), new(0.12f, 0, 2.1f, 1.7f)) { Height = 144 },
        new("Shout", Alarm(), new(0, 0, 1.8f, 1.8f)) { Height = 96 },
        new("Exclamation", Shout(Paint.White), new(0, 0, 0.7f, 1.4f)) { Height = 96 },
        new("Target", Ring(default, 0.72f, 0.12f, 0xffe23d).Turn(default, 90, 0, 0), new(0, 0, 1.9f, 1.9f)) { Height = 160 },
        new("Clock", Clock(), new(0, 0, 2.3f, 2.3f)) { Height = 224 },
        .. Enumerable.Range(0, 10).Select(static digit =>
            new PictureDesign("Digit" + digit, Digit(digit), new(0, 0, 1.25f, 1.7f)) { Height = 144 }),
    ];

    public static void AddAll(Pack pack)
    {
        // Each turn makes pictures with names of its own, so the turns share only the pack, which
        // has to bear being filled from several threads. The number is the form's place in
        // School.Forms: reordering the forms gives the pictures to other fish.
        Parallel.For(0, School.Forms.Length, i =>
        {
            var face = Sitting("Fish" + i, 224, Fish.Create(School.Forms[i]), new(1, 1) { Turn = -62, Down = 4 }, 0.94f);
            pack.AddPicture(face);
            pack.AddPicture($"pictures/Fish{i}Locked", Recolor(face.Take(), 0x2a6592, 0x4f94c2).ToPng());
        });
        // The turn comes to -12 degrees. Its 192 is part of an angle and has nothing to do with
        // the height before it.
        var star = Sitting("BigStar", 192, Props.Make("Star"), new(1, 1) { Turn = 180 - 192 });
        pack.AddPicture(star);
        pack.AddPicture("pictures/BigStarEmpty", Recolor(star.Take(), 0x7cc9e4, 0xb9ecf6).ToPng());
        pack.AddPicture(Sitting("BigCrown", 320, Props.Make("Crown"), new(1, 1) { Turn = -8, Down = 8 }));
        pack.AddPicture(Sitting("BigHeart", 320, Props.Make("Heart"), new(1, 1) { Turn = -8 }));
    }

    /// <summary>
    /// Puts one model in the middle of the picture, filling the given share of its height: 0.94 of
    /// 224 is about 211 pixels. Callers use the shot for its angles.
    /// </summary>
    static Portrait Sitting(string name, int height, ModelDesign model, Shot from, float size = 0.98f) =>
        new(name, height) { Models = [new(Posing.Pose(model), from, 0.5f, 0.5f, size)] };

    /// <summary>Keeps light and shade, between two other colours.</summary>
    static SKBitmap Recolor(SKBitmap picture, int dark, int bright)
    {
        // Works in place: the bitmap passed in is overwritten and returned, so its old colours are
        // gone afterwards.
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                var pixel = picture.GetPixel(x, y);
                // Empty pixels stay untouched; the others keep their alpha, so soft edges stay
                // soft.
                if (pixel.Alpha == 0) continue;
                // The weights add up to 1, so black gives 0 and the dark colour, white gives 1 and
                // the bright one. Pure green gives 0.55, a little past the middle between them.
                float light = (pixel.Red * 0.3f + pixel.Green * 0.55f + pixel.Blue * 0.15f) / 255;
                var color = Vector3.Lerp(Paint.Rgb(dark), Paint.Rgb(bright), light) * 255;
                picture.SetPixel(x, y, new((byte)color.X, (byte)color.Y, (byte)color.Z, pixel.Alpha));
            }
        return picture;
    }

    static Vector2[] Square(float half) => [To(-half, -half), To(-half, half), To(half, half), To(half, -half)];
    /// <summary>
    /// Pulls a circle apart: a star with two equal radii is round, and each point moves outwards by
    /// reach on its own side. Pill(1.5, 0.5) is thus 4 wide and 1 high. Rounding makes a tiny stray
    /// x count as 0, so the points at top and bottom stay in the middle instead of jumping to one
    /// side.
    /// </summary>
    static Vector2[] Pill(float reach, float radius) =>
        [.. Outline.Star(24, radius, radius).Select(point => point with { X = point.X + MathF.Sign(MathF.Round(point.X, 3)) * reach })];

    /// <summary>
    /// The tint repeats the cut's slab a little further back, 0.56 instead of 0.62, so it reaches
    /// past the floor of the hollow and colours it.
    /// </summary>
    static Shape Plate(int rim, int face) => new Slab(Square(1.35f), 0, 0.3f, 0.29f, rim).Add(new Slab(Square(1.35f), 0, 0.2f, 0.5f, rim), 0.04f)
        .Cut(new Slab(Square(1.3f), 0.62f, 0.46f, 0.32f, 0), 0.1f).Tint(new Slab(Square(1.3f), 0.56f, 0.46f, 0.32f, 0), face);

    static Shape ScoreFrame()
    {
        // Has the same reach as the outer pill and a radius smaller by 0.14, which leaves a rim of
        // even width all around.
        var hollow = Pill(1.5f, 0.36f);
        return new Slab(Pill(1.5f, 0.5f), 0, 0.2f, 0.19f, 0x1f8fc4)
            .Cut(new Slab(hollow, 0.3f, 0.24f, 0.02f, 0), 0.06f)
            .Tint(new Slab(hollow, 0.28f, 0.24f, 0.02f, 0), 0x14608f);
    }

    static Shape Frame(int color)
    {
        Shape? frame = null;
        // Straight sides at a distance of 1.72 that stop at 1, which leaves room for the round
        // corners.
        Link[] sides = [new(-1, -1.72f, 1, -1.72f), new(1.72f, -1, 1.72f, 1), new(1, 1.72f, -1, 1.72f), new(-1.72f, 1, -1.72f, -1)];
        foreach (var (x, y, toX, toY) in sides)
        {
            var side = Stick(At(x, y, 0), At(toX, toY, 0), 0.16f, 0.16f, color);
            // The first side has nothing to join, so it becomes the frame itself. After the loop
            // the frame can't be null, which the code below relies on.
            frame = frame?.Add(side, 0.02f) ?? side;
        }
        // The signs mirror one corner into all four. For (1, 1) the rope runs from (1, 1.72) over
        // (1.53, 1.53) to (1.72, 1), close to a circle of radius 0.72 around (1, 1). It starts and
        // ends where the sides do and is as thick, so no step shows.
        foreach (var (x, y) in ((float, float)[])[(1, 1), (1, -1), (-1, 1), (-1, -1)])
            frame = frame!.Add(Rope(color, Bead(x, y * 1.72f, 0, 0.16f), Bead(x * 1.53f, y * 1.53f, 0, 0.16f), Bead(x * 1.72f, y, 0, 0.16f)), 0.02f);
        return frame!;
    }

    static Shape Lock()
    {
        var keyhole = Together(Ball(At(0, -0.14f, 0.2f), 0.1f, 0), Box(At(0, -0.32f, 0.2f), At(0.04f, 0.13f, 0.2f), 0.02f, 0));
        // The shackle's ends at height 0 are sunk into the body, which reaches up to 0.2 (-0.2 +
        // 0.4).
        return Rope(0xd7e6f0,
            Bead(-0.3f, 0, 0, 0.1f), Bead(-0.3f, 0.42f, 0, 0.1f),
            Bead(0, 0.72f, 0, 0.1f), Bead(0.3f, 0.42f, 0, 0.1f), Bead(0.3f, 0, 0, 0.1f))
            .Add(Box(At(0, -0.2f, 0), At(0.52f, 0.4f, 0.2f), 0.16f, gold), 0.02f)
            .Tint(keyhole, Paint.Ink);
    }

    /// <summary>
    /// The star's slab is far deeper than the bottle, so its colour meets the curved front
    /// everywhere.
    /// </summary>
    static Shape Bottle(int color, int light) => Ball(At(0, -0.25f, 0), At(0.56f, 0.6f, 0.4f), color)
        .Add(Stick(At(0, 0.2f, 0), At(0, 0.62f, 0), 0.24f, 0.2f, color), 0.14f)
        .Add(Ring(At(0, 0.64f, 0), 0.2f, 0.07f, color), 0.03f)
        .Add(Stick(At(0, 0.7f, 0), At(0, 0.88f, 0), 0.15f, 0.17f, 0xb5764a), 0.02f)
        .Tint(new Slab(Outline.Soft(Outline.Star(5, 0.3f, 0.14f)), 0, 2, 0.02f, 0).Move(0, -0.25f, 0), light)
        .Tint(Ball(At(-0.33f, 0.02f, 0.3f), At(0.08f, 0.17f, 0.2f), 0), Paint.White);

    static Shape Minnow(int color, int belly)
    {
        Vector2[] tail = Outline.Soft(
            To(-0.3f, 0.05f), To(-0.62f, 0.34f), To(-0.84f, 0.36f), To(-0.72f, 0), To(-0.84f, -0.36f), To(-0.62f, -0.34f), To(-0.3f, -0.05f));
        var eye = Ball(At(0.38f, 0.1f, 0.22f), At(0.1f, 0.11f, 0.06f), Paint.White).Tint(Ball(At(0.4f, 0.1f, 0.3f), 0.065f, 0), Paint.Ink);
        // The box's upper edge lies at -0.13 (-1.13 + 1), so all of the body below it takes the
        // belly's colour. The tail is joined after that and keeps the main colour, though it hangs
        // down to -0.36.
        return Ball(At(0.14f, 0, 0), At(0.55f, 0.36f, 0.26f), color)
            .Tint(Box(At(0, -1.13f, 0), At(3, 1, 2), 0.01f, 0), belly)
            .Add(Cookie(tail, 0.1f, color), 0.06f)
            .Add(eye, 0.01f);
    }

    static Shape Bone()
    {
        Shape bone = Stick(At(-0.75f, 0, 0), At(0.4f, 0, 0), 0.07f, 0.08f, Paint.White)
            .Add(Ball(At(0.66f, 0, 0), At(0.36f, 0.33f, 0.2f), Paint.White), 0.05f)
            .Add(Stick(At(-0.72f, 0, 0), At(-0.98f, 0.3f, 0), 0.08f, 0.06f, Paint.White), 0.04f)
            .Add(Stick(At(-0.72f, 0, 0), At(-0.98f, -0.3f, 0), 0.08f, 0.06f, Paint.White), 0.04f);
        for (int i = 0; i < 3; i++)
        {
            // The ribs get shorter towards the tail: x is 0.16, -0.12 and -0.4, with a reach of
            // 0.38, 0.31 and 0.24. Their tips lie 0.08 further back than their middles, so they
            // lean that way.
            float x = 0.16f - i * 0.28f, reach = 0.38f - i * 0.07f;
            bone = bone.Add(Rope(Paint.White, Bead(x - 0.08f, reach, 0, 0.05f), Bead(x, 0, 0, 0.06f), Bead(x - 0.08f, -reach, 0, 0.05f)), 0.03f);
        }
        return bone.Tint(Ball(At(0.74f, 0.09f, 0.2f), 0.085f, 0), Paint.Ink);
    }

    /// <summary>A fish of air with a halo, who finds it all rather funny.</summary>
    static Shape Ghost()
    {
        var eyes = Together(Ball(At(0.22f, 0.1f, 0.3f), At(0.09f, 0.13f, 0.3f), 0), Ball(At(-0.22f, 0.1f, 0.3f), At(0.09f, 0.13f, 0.3f), 0));
        var cheeks = Together(Ball(At(0.4f, -0.1f, 0.3f), At(0.1f, 0.06f, 0.3f), 0), Ball(At(-0.4f, -0.1f, 0.3f), At(0.1f, 0.06f, 0.3f), 0));
        // The halo is tilted before it's moved up: Turn goes around the origin, so after the move
        // it would swing the ring away from its place over the head.
        return Ball(At(0, 0, 0), At(0.62f, 0.58f, 0.34f), 0xe8fbff)
            .Add(Rope(0xe8fbff, Bead(-0.3f, -0.35f, 0, 0.3f), Bead(-0.55f, -0.72f, 0, 0.17f), Bead(-0.4f, -0.98f, 0, 0.07f)), 0.12f)
            .Add(Ball(At(0.62f, -0.1f, 0), At(0.24f, 0.13f, 0.1f), 0xd3f4ff).Turn(At(0.5f, -0.1f, 0), 0, 0, 25), 0.04f)
            .Add(Ball(At(-0.62f, -0.1f, 0), At(0.24f, 0.13f, 0.1f), 0xd3f4ff).Turn(At(-0.5f, -0.1f, 0), 0, 0, -25), 0.04f)
            .Add(Ring(default, 0.34f, 0.06f, gold).Turn(default, 22, 0, 0).Move(0, 0.92f, 0), 0.001f)
            .Tint(eyes, Paint.Ink)
            .Tint(Ball(At(0, -0.2f, 0.3f), At(0.12f, 0.09f, 0.3f), 0), Paint.Mouth)
            .Tint(cheeks, Paint.Blush);
    }

    /// <summary>A red drop that points to the right.</summary>
    static Shape Warning()
    {
        // Runs from the tip over the top and back below, mirrored in height. It reaches from -0.74
        // to 0.98, so its middle is 0.12, the x that Signs frames.
        Vector2[] drop = Outline.Soft(
            To(0.98f, 0), To(0.46f, 0.5f), To(-0.1f, 0.66f), To(-0.62f, 0.36f),
            To(-0.74f, 0), To(-0.62f, -0.36f), To(-0.1f, -0.66f), To(0.46f, -0.5f));
        return new Slab(drop, 0, 0.2f, 0.15f, 0xff4a3d);
    }

    /// <summary>
    /// The mark is made smaller first and then moved, so the move isn't scaled. 0.32 brings it just
    /// to the front of the ball, which is 0.3 deep.
    /// </summary>
    static Shape Alarm() =>
        Ball(default, At(0.8f, 0.8f, 0.3f), 0xff4a3d).Add(Shout(Paint.White).Scale(0.85f).Move(0, -0.02f, 0.32f), 0.02f);

    /// <summary>
    /// The stroke ends at -0.17 and the dot begins at -0.29. The tiny blend keeps this gap open.
    /// </summary>
    static Shape Shout(int color) => Stick(At(0, 0.5f, 0), At(0, -0.08f, 0), 0.15f, 0.09f, color).Add(Ball(At(0, -0.42f, 0), 0.13f, color), 0.001f);

    /// <summary>
    /// A ring lies flat by itself, so it's turned by 90 degrees to face the viewer.
    /// </summary>
    static Shape Clock() => Ring(default, 0.86f, 0.16f, gold).Turn(default, 90, 0, 0).Add(Ball(default, At(0.84f, 0.84f, 0.08f), 0xfff6d8), 0.02f)
        .Add(Ball(At(0, 1.02f, 0), 0.1f, 0xff7a4a), 0.03f);

    /// <summary>
    /// Draws a digit as strokes through points. Where it has a sharp corner, two strokes share an
    /// end, as those of 7 do at (0.3, 0.5). The last case is meant for 9 but takes any other number
    /// too; Signs asks only for 0 to 9.
    /// </summary>
    static Shape Digit(int digit)
    {
        const int color = 0xff5a3c;
        (float X, float Y)[][] lines = digit switch
        {
            0 => [[(0, 0.52f), (0.3f, 0.3f), (0.3f, -0.3f), (0, -0.52f), (-0.3f, -0.3f), (-0.3f, 0.3f), (0, 0.52f)]],
            1 => [[(-0.2f, 0.3f), (0.05f, 0.52f)], [(0.05f, 0.52f), (0.05f, -0.52f)]],
            2 => [[(-0.28f, 0.32f), (0, 0.53f), (0.28f, 0.28f), (0.06f, -0.12f), (-0.28f, -0.5f)], [(-0.28f, -0.5f), (0.3f, -0.5f)]],
            3 => [[(-0.26f, 0.4f), (0.02f, 0.53f), (0.27f, 0.28f), (0, 0.04f)], [(0, 0.04f), (0.3f, -0.22f), (0.02f, -0.53f), (-0.28f, -0.4f)]],
            4 => [[(0.1f, 0.52f), (-0.32f, -0.14f)], [(-0.32f, -0.14f), (0.34f, -0.14f)], [(0.14f, 0.2f), (0.14f, -0.52f)]],
            5 =>
            [
                [(0.26f, 0.5f), (-0.22f, 0.5f)], [(-0.22f, 0.5f), (-0.25f, 0.06f)],
                [(-0.25f, 0.06f), (0.08f, 0.14f), (0.3f, -0.18f), (0.04f, -0.52f), (-0.28f, -0.38f)],
            ],
            6 => [[(0.18f, 0.52f), (-0.18f, 0.2f), (-0.28f, -0.2f), (0, -0.52f), (0.28f, -0.22f), (0, 0.06f), (-0.26f, -0.14f)]],
            7 => [[(-0.3f, 0.5f), (0.3f, 0.5f)], [(0.3f, 0.5f), (-0.08f, -0.52f)]],
            8 => [[(0, 0.04f), (0.24f, 0.28f), (0, 0.53f), (-0.24f, 0.28f), (0, 0.04f), (0.28f, -0.24f), (0, -0.53f), (-0.28f, -0.24f), (0, 0.04f)]],
            _ => [[(0.26f, 0.14f), (0, -0.06f), (-0.28f, 0.22f), (0, 0.52f), (0.28f, 0.2f), (0.18f, -0.2f), (-0.18f, -0.52f)]],
        };
        // Aggregate has no start value and would throw without strokes, so each digit needs at
        // least one.
        return lines.Select(static line => Rope(color, Array.ConvertAll(line, static point => Bead(point.X, point.Y, 0, 0.135f))))
            .Aggregate(static (a, b) => a.Add(b, 0.01f));
    }

    /// <summary>A straight piece between two points.</summary>
    readonly record struct Link(float X, float Y, float ToX, float ToY);
}
