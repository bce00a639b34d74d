/*
 * Draws the flat pictures of the dressing house and puts them into a pack as PNG. Add is the way
 * in: clothes are shot from their posed models, while brush, stamps, patterns, splash, beam and
 * velvet are drawn by callbacks on a clear canvas from Draw. Each of these bitmaps ends in Keep,
 * which encodes and frees it. The signs in Tools go another way: they are clay shapes, handed out
 * as designs and not added here.
 */
using SkiaSharp;
using static Studio.Clay;

namespace Studio.Tailor;

/// <summary>Flat pictures of the dressing house: clothes for the shelf, shapes to paint with, patterns, a splash of mud and velvet.</summary>
static class DressingPictures
{
    const int side = 512;

    const string star = "M64 4 L82 44 L125 48 L92 77 L102 120 L64 97 L26 120 L36 77 L3 48 L46 44 Z",
        fish = "M8 64 C20 24 70 22 94 54 L122 30 Q112 64 122 98 L94 74 C70 106 20 104 8 64 Z",
        rocket = "M64 4 C96 34 92 66 86 84 L110 106 L80 98 L76 102 L64 126 L52 102 L48 98 L18 106 L42 84 C36 66 32 34 64 4 Z";

    /// <summary>
    /// Add stores a picture called Pattern plus the name for each of these, so a new name needs its
    /// KeepPattern call there.
    /// </summary>
    public static readonly string[] Patterns = ["Dots", "Stripes", "Hearts"];

    /// <summary>A white pot that takes on any colour, and two signs to lie on it.</summary>
    public static readonly PictureDesign[] Tools =
        [Buttons.Cookie(0xffffff) with { Name = "ToolPot" }, Sign("ToolRainbow", Rainbow()), Sign("ToolSponge", Sponge())];

    public static void Add(Pack pack)
    {
        // Portraits are made on several threads and gathered in full before the loop below touches
        // the pack. Each carries its name, as the order may change.
        var clothes = DressingGame.Clothes.AsParallel().Select(static each => (each.Name, Portrait(each))).ToArray();
        foreach (var (name, picture) in clothes) Keep(pack, "Cloth" + name, picture);
        Keep(pack, "BrushDot", Draw(64, static canvas => Soft(canvas, 32, 32, 31)));
        Keep(pack, "StampStar", Draw(128, static canvas => Punch(canvas, star, 0, 0, 0)));
        Keep(pack, "StampFish", Draw(128, static canvas => Punch(canvas, fish, 32, 56, 7)));
        Keep(pack, "StampRocket", Draw(128, static canvas => Punch(canvas, rocket, 64, 46, 11)));
        KeepPattern(pack, "Dots", 0xffffe27a, 0xffff5f8f, 48, static (canvas, x, y, paint) => canvas.DrawCircle(x, y, 13, paint));
        // Each mark is as wide as the step, so they join into unbroken stripes, 22 high with 26
        // between, and the shift of odd rows doesn't show.
        KeepPattern(pack, "Stripes", 0xff7fd8ff, 0xffffffff, 48, static (canvas, x, y, paint) => canvas.DrawRect(x - 24, y - 11, 48, 22, paint));
        KeepPattern(pack, "Hearts", 0xffffc4e0, 0xffe8386f, 56, Heart);
        Keep(pack, "Splat", Draw(128, Splat));
        Keep(pack, "Beam", Draw(64, static canvas =>
        {
            // The far end is white without opacity, not transparent black, so the light fades
            // without turning grey.
            using var light = SKShader.CreateLinearGradient(new(0, 0), new(0, 64), [SKColors.White, new(0x00ffffff)], SKShaderTileMode.Clamp);
            using var fade = new SKPaint { Shader = light };
            canvas.DrawRect(0, 0, 64, 64, fade);
        }));
        Keep(pack, "Velvet", Draw(side, Velvet));
    }

    static PictureDesign Sign(string name, Shape clay) => new(name, clay, new(0, 0, 2.2f, 2.2f)) { Lean = 16 };

    static Shape Rainbow()
    {
        Shape rainbow = Ball(At(0, -0.5f, 0), 0.18f, Studio.Paint.White);
        int[] colors = [Studio.Paint.Violet, Studio.Paint.Blue, Studio.Paint.Green, Studio.Paint.Yellow, Studio.Paint.Red];
        // Radii grow from 0.3 for violet to 0.94 for red. Each ring is 0.18 across but only 0.16
        // from the next, so they overlap and leave no gap.
        for (int i = 0; i < colors.Length; i++)
            rainbow = rainbow.Add(Ring(default, 0.3f + i * 0.16f, 0.09f, colors[i]).Turn(default, 90, 0, 0).Move(0, -0.5f, 0), 0.005f);
        // The box's top lies at y = -0.5, the centre of the rings, so just their upper half
        // remains as an arch.
        return rainbow.Cut(Box(At(0, -1.5f, 0), At(2, 1, 2), 0.01f, 0), 0.03f);
    }

    static Shape Sponge()
    {
        var sponge = Box(default, At(0.85f, 0.58f, 0.25f), 0.2f, 0xffd23f);
        Hole(-0.5f, 0.2f, 0.1f);
        Hole(-0.1f, -0.2f, 0.13f);
        Hole(0.35f, 0.22f, 0.12f);
        Hole(0.55f, -0.25f, 0.08f);
        Hole(-0.55f, -0.3f, 0.08f);
        Hole(0.05f, 0.3f, 0.07f);
        return sponge.Add(Ball(At(0.75f, 0.55f, 0.2f), 0.22f, 0x9fe0ff), 0.01f).Add(Ball(At(0.4f, 0.75f, 0.2f), 0.14f, 0xc8f0ff), 0.01f);

        // Only tints a darker patch on the front; nothing is cut out of the sponge.
        void Hole(float x, float y, float radius) => sponge = sponge.Tint(Ball(At(x, y, 0.25f), radius, 0), 0xe8a51e);
    }

    static SKBitmap Portrait(Garment cloth)
    {
        var model = cloth.Sew();
        var from = new Shot(1, 1) { Turn = cloth.Lying.X, Down = cloth.Lying.Y };
        return new Portrait(cloth.Name, 224) { Models = [new(Posing.Pose(model), from, 0.5f, 0.5f, 0.92f)] }.Take();
    }

    static void Keep(Pack pack, string name, SKBitmap picture)
    {
        using (picture)
        using (var file = picture.Encode(SKEncodedImageFormat.Png, 100)) pack.AddPicture("pictures/" + name, file.ToArray());
    }

    static SKBitmap Draw(int size, Action<SKCanvas> draw)
    {
        var picture = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        draw(canvas);
        return picture;
    }

    /// <summary>
    /// Alpha comes first in the colour, so 0xffffff alone would be invisible. This method's name
    /// hides the Paint class, which is why Rainbow writes Studio.Paint in full.
    /// </summary>
    static SKPaint Paint(uint color) => new() { Color = new(color), IsAntialias = true };

    static void Soft(SKCanvas canvas, float x, float y, float radius)
    {
        // Solid to 82 percent of the radius, then fading: for the brush's 31 that is 25.4 pixels
        // of full white and 5.6 of soft edge.
        SKColor[] colors = [SKColors.White, SKColors.White, new(0x00ffffff)];
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), radius, colors, [0, 0.82f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, radius, paint);
    }

    static SKPath Drawn(string way) => SKPath.ParseSvgPathData(way);

    /// <summary>A white shape with a hole for an eye or a window.</summary>
    static void Punch(SKCanvas canvas, string way, float x, float y, float hole)
    {
        using var paint = Paint(0xffffffff);
        canvas.DrawPath(Drawn(way), paint);
        // Clear mode erases to transparent instead of painting, so a stamp's hole can be seen
        // through. A radius of 0, as for the star, erases nothing.
        using var clear = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawCircle(x, y, hole, clear);
    }

    static void Heart(SKCanvas canvas, float x, float y, SKPaint paint)
    {
        // The path lies around the origin, so the canvas is moved to the mark and then put back,
        // or the moves would add up.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.DrawPath(Drawn("M0 17 C-36 -3 -14 -27 0 -7 C14 -27 36 -3 0 17 Z"), paint);
        canvas.Restore();
    }

    static void KeepPattern(Pack pack, string name, uint ground, uint mark, int step, Action<SKCanvas, float, float, SKPaint> draw) =>
        Keep(pack, "Pattern" + name, Draw(side, canvas => Tile(canvas, ground, mark, step, draw)));

    static void Tile(SKCanvas canvas, uint ground, uint mark, int step, Action<SKCanvas, float, float, SKPaint> draw)
    {
        canvas.Clear(new(ground));
        using var paint = Paint(mark);
        // Odd rows are shifted by half a step, like bricks: with a step of 48, row 0 has marks at
        // -48, 0, 48 and row 1 at -24, 24, 72.
        for (int row = 0; row * step <= side; row++)
            for (int column = -1; column * step <= side; column++) draw(canvas, column * step + row % 2 * step / 2f, row * step, paint);
    }

    static void Splat(SKCanvas canvas)
    {
        using var paint = Paint(0xffffffff);
        canvas.DrawCircle(64, 64, 34, paint);
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            // Remainders vary the nine drops without chance: i * 5 % 9 and i * 4 % 9 each give 0
            // to 8 once. Distances run from 33 to 45 and radii from 7 to 14.2; drop 1 lies at 40.5
            // with radius 10.6.
            float way = 33 + i * 5 % 9 * 1.5f;
            canvas.DrawCircle(64 + cos * way, 64 + sin * way, 7 + i * 4 % 9 * 0.9f, paint);
            if (i % 3 == 0) canvas.DrawCircle(64 + cos * 56, 64 + sin * 56, 5, paint);
        }
    }

    static void Velvet(SKCanvas canvas)
    {
        const int fold = 64;
        for (int x = 0; x < side; x++)
        {
            // 512 / 64 gives 8 whole folds, so the left and right edges match. The light falls
            // from 1 at x = 0 to 0 at x = 32, and red with it from 240 to 150, within a byte.
            float light = 0.5f + 0.5f * MathF.Cos(x * MathF.Tau / fold);
            using var paint = new SKPaint { Color = new((byte)(150 + 90 * light), (byte)(28 + 40 * light), (byte)(58 + 44 * light)) };
            canvas.DrawRect(x, 0, 1, side, paint);
        }
        using var gold = Paint(0xffffc93c);
        // Drawn last, over the velvet, from y = 478 to 496, which leaves 16 pixels of velvet below
        // it.
        canvas.DrawRect(0, side - 34, side, 18, gold);
    }
}
