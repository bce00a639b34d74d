/*
 * Draws closed outlines as rows of glowing sparks, bakes each drawing into a PNG and builds a
 * firework template around it. The table of drawings drives everything: AddSkyPictures renders and
 * packs one picture and one effect per entry, and Templates fetches those effects again under the
 * same names. Templates therefore needs a pack that AddSkyPictures has already filled. Coordinates
 * run from about -1 to 1 with y upwards until Draw turns them into pixels.
 */
using SkiaSharp;
using Zorbly.Runner;

namespace Studio;

/// <summary>Fireworks that draw a picture of sparks into the sky. They are what a child has earned.</summary>
static class SkyPictures
{
    const int side = 256;   // of a picture in pixels
    const int frames = 2;   // beside each other, in which other sparks are bright, so that it twinkles

    /// <summary>Between two sparks, when the picture reaches from -1 to 1.</summary>
    const float gap = 0.115f;

    /// <summary>
    /// Lines are drawn in this order, so later ones lie on top. The fish's body spans 0.62 to
    /// either side of x = -0.2, so it ends at 0.42, just where its tail begins. Its white stripe
    /// goes down and back up: 1.36 of length gives 12 sparks, and those on the way back land on the
    /// earlier ones with the same brightness.
    /// </summary>
    static readonly Drawing[] all =
    [
        new("Heart", new(0xff4f8a, Heart(0.86f)), new(0xffc0d8, Heart(0.5f))),
        new("Star", new(0xffc928, Outline.Star(5, 0.92f, 0.44f)), new(0xfff6c0, Outline.Star(5, 0.46f, 0.22f))),
        new("Flower",
            new(0xc77bff, Around(1, static turn => 0.66f + 0.22f * MathF.Cos(5 * turn))),
            new(0xffe27a, Around(0.24f)),
            new(0xff8fd0, Around(0.46f))),
        new("Fish",
            new(0xff8a3c, Around(1, static turn => 0.5f + 0.12f * MathF.Cos(2 * turn), -0.2f)),
            new(0xffc04a, [new(0.42f, 0), new(0.88f, 0.42f), new(0.76f, 0), new(0.88f, -0.42f)]),
            new(0x8fe6ff, Around(0.05f, x: -0.48f, y: 0.12f)),
            new(0xffffff, [new(-0.06f, 0.34f), new(-0.06f, -0.34f), new(-0.06f, 0)])),
        new("Finch",
            new(0xffd028, Around(0.7f, y: -0.1f)),
            new(0x7fdcff, Around(0.07f, x: -0.27f, y: 0.06f)),
            new(0x7fdcff, Around(0.07f, x: 0.27f, y: 0.06f)),
            new(0xff8a2a, [new(-0.17f, -0.18f), new(0.17f, -0.18f), new(0, -0.38f)]),
            new(0xffa83c, [new(0, 0.66f), new(-0.2f, 0.92f), new(0, 0.8f), new(0.2f, 0.92f)])),
    ];

    /// <summary>Adds the templates, which draw as large as an eleventh of their scale.</summary>
    public static void AddSkyPictures(this Pack pack)
    {
        foreach (var drawing in all)
        {
            // The picture has to be packed under the name that the burst below asks for, which is
            // the name of the template.
            pack.AddPicture("pictures/Sky" + drawing.Name, drawing.Draw().ToPng());
            var fire = SceneObject.NewTemplate("Sky" + drawing.Name);
            fire.Add<SkyPicture>();
            // One particle carries the whole picture. It springs to full size in the first 0.16 of
            // its life, about 0.27 seconds, then creeps on to 1.1 and starts to fade at 0.62.
            // Columns has to match the number of frames that Draw puts side by side.
            pack.AddBurst("Picture", fire.Transform, fire.Name, 1, new()
            {
                Duration = 0.1f, InWorld = false, Columns = frames, SheetRounds = 9,
                Speed = 0, ShapeSize = default, Life = 1.7f, Size = 0.092f,
                SizeOverLife = new(new(0, 0.05f, 9, 9), new(0.16f, 1, 0.6f, 0.6f), new(1, 1.1f)),
                ColorOverLife = new() { Alphas = [new(1, 0), new(1, 0.62f), new(0, 1)] }, Pull = new(0, -0.0033f, 0),
            });
            pack.AddBurst("Core", fire.Transform, "SmallStar", 6, new()
            {
                Duration = 0.1f, InWorld = false, StartColor = Paint.Any(0xffffff, 0xffe27a), Shape = ParticleShape.Circle, ShapeSize = new(0.0025f),
                Speed = new(0.05f, 0.083f), Life = new(0.6f, 1), Size = new(0.01f, 0.018f), Spin = new(-200, 200),
            });
            pack.Add("effects/" + fire.Name, fire);
        }
    }

    /// <summary>
    /// Keeps the order of the table, so an index means the same drawing in both.
    /// </summary>
    public static SceneObject[] Templates(Pack pack) => Array.ConvertAll(all, drawing => pack.Get<SceneObject>("effects/Sky" + drawing.Name));

    static Vector2[] Heart(float size) => Curve(turn =>
    {
        // The curve alone reaches from about -1.06 up to 0.75, so 0.12 is added to y to bring it
        // nearer the middle before scaling.
        float x = MathF.Pow(MathF.Sin(turn), 3);
        float y = (13 * MathF.Cos(turn) - 5 * MathF.Cos(2 * turn) - 2 * MathF.Cos(3 * turn) - MathF.Cos(4 * turn)) / 16;
        return new Vector2(x, y + 0.12f) * size;
    });

    /// <summary>A closed line about a middle.</summary>
    static Vector2[] Around(float radius, Func<float, float>? shape = null, float x = 0, float y = 0) => Curve(turn =>
    {
        var (sin, cos) = MathF.SinCos(turn);
        return new Vector2(x, y) + new Vector2(cos, sin) * radius * (shape?.Invoke(turn) ?? 1);
    });

    /// <summary>
    /// Stops one step short of a full turn, because Sparks joins the last point to the first
    /// itself.
    /// </summary>
    static Vector2[] Curve(Func<float, Vector2> at) => [.. Enumerable.Range(0, 120).Select(step => at(step * MathF.Tau / 120))];

    /// <summary>A closed line of sparks.</summary>
    readonly record struct Line(int Color, Vector2[] Points);

    sealed record Drawing(string Name, params Line[] Lines)
    {
        /// <summary>
        /// The caller owns the returned bitmap.
        /// </summary>
        public SKBitmap Draw()
        {
            var sheet = new SKBitmap(side * frames, side, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var canvas = new SKCanvas(sheet);
            // Counts on across all lines, so bright and dim keep alternating where a new line
            // starts.
            int number = 0;
            foreach (var line in Lines)
                foreach (var place in Sparks(line.Points))
                {
                    for (int frame = 0; frame < frames; frame++)
                    {
                        // Bitmaps count y downwards, hence the minus. The factor 0.46 leaves a
                        // margin: a point at 0.92 lies 236 pixels into its frame, and a bright
                        // spark of radius 12.8 ends at 249, short of the neighbouring frame at
                        // 256.
                        var middle = new SKPoint((frame + 0.5f + place.X * 0.46f) * side, (0.5f - place.Y * 0.46f) * side);
                        // Spark 3 is dim in frame 0 and bright in frame 1, its neighbours the
                        // other way round.
                        bool isBright = (number + frame) % 2 == 0;
                        Spark(canvas, middle, side * (isBright ? 0.05f : 0.036f), line.Color);
                    }
                    number++;
                }
            return sheet;
        }

        static void Spark(SKCanvas canvas, SKPoint middle, float radius, int color)
        {
            var paint = new SKColor((uint)color | 0xff000000);
            // The rim keeps the spark's own colour at zero alpha, so the glow thins out without
            // changing its hue.
            SKColor[] colors = [SKColors.White, paint, paint.WithAlpha(70), paint.WithAlpha(0)];
            using var light = SKShader.CreateRadialGradient(middle, radius, colors, [0.08f, 0.42f, 0.56f, 1], SKShaderTileMode.Clamp);
            using var brush = new SKPaint { Shader = light };
            canvas.DrawCircle(middle, radius, brush);
        }

        /// <summary>Evenly spread over the line, whose ends meet.</summary>
        static IEnumerable<Vector2> Sparks(Vector2[] points)
        {
            float length = 0;
            for (int i = 0; i < points.Length; i++) length += Vector2.Distance(points[i], points[(i + 1) % points.Length]);
            // Rounds to a whole number of sparks and stretches the gap to fit: a circle of radius
            // 0.24 is about 1.51 long, which gives 13 sparks 0.116 apart. At least 1 avoids
            // dividing by zero on a line without length.
            float step = length / MathF.Max(1, MathF.Round(length / gap)), next = 0, passed = 0;
            for (int i = 0; i < points.Length; i++)
            {
                Vector2 from = points[i], to = points[(i + 1) % points.Length];
                float way = Vector2.Distance(from, to);
                // What is left of a step carries over into the next stretch, so corners don't
                // disturb the spacing. The small tolerance keeps rounding from putting a last
                // spark on top of the first, and a stretch of length zero never reaches the
                // division.
                for (; next < passed + way - 1e-3f; next += step) yield return Vector2.Lerp(from, to, (next - passed) / way);
                passed += way;
            }
        }
    }
}
