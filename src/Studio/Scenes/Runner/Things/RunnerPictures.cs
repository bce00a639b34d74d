/*
 * Describes the runner's signs, arrow and countdown numbers as clay shapes to be rendered, and
 * paints its glow, puff and sky lamp pixel by pixel or with Skia. All lists the clay pictures,
 * while AddRunnerPictures puts the rest straight into the pack, together with a portrait of the
 * rocket and the glow material. The clay shapes face the viewer in x and y, and each picture names
 * the frame it is cut to.
 */
using SkiaSharp;
using static Studio.Clay;

namespace Studio;

/// <summary>Flat pictures for the runner's screen, and soft spots of light for its effects.</summary>
static class RunnerPictures
{
    /// <summary>
    /// The cream of the marks on both signs.
    /// </summary>
    const int sign = 0xfffaf0;

    /// <summary>
    /// The last number in each frame is its height in clay units, and Height the size of the
    /// picture, so a shape that grows needs a larger frame too.
    /// </summary>
    public static readonly PictureDesign[] All =
    [
        Sign("Charge", 0xffb92e, Bolt(0.56f, sign)) with { Height = 420 },
        Sign("Later", 0x8fb4f0, Cross()) with { Height = 180 },
        new("Bolt", Bolt(0.8f, 0xffd028), new(0, 0, 1.5f, 1.9f)) { Height = 160 },
        new("Battery", Box(default, At(1.9f, 0.5f, 0.3f), 0.3f, 0xfff6dc).Add(Box(At(2, 0, 0), At(0.2f, 0.24f, 0.2f), 0.14f, 0xfff6dc), 0.04f)
            .Tint(Box(default, At(1.68f, 0.31f, 1), 0.22f, 0), 0x6d5a86), new(0.05f, 0, 4.4f, 1.2f)) { Height = 120 },
        new("Arrow", Arrow(), new(0, 0, 1.7f, 1.7f)) { Height = 200 },
        .. Enumerable.Range(1, 3).Select(Number),
    ];

    /// <summary>A mark on a round cookie that leans back.</summary>
    static PictureDesign Sign(string name, int color, Shape mark) =>
        new(name, Buttons.Cookie(color).Clay.Add(mark.Move(0, 0, 0.2f), 0.02f), new(0, 0, 1.9f, 1.9f)) { Lean = 16 };

    /// <summary>
    /// The rocket is the first entry of RunnerModels.All, and is built anew here only for its
    /// portrait.
    /// </summary>
    public static void AddRunnerPictures(this Pack pack)
    {
        var rocket = RunnerModels.All[0]();
        var portrait = new Portrait("Rocket", 160) { Models = [new(Posing.Pose(rocket), new Shot(1, 1) { Turn = -20 }, 0.5f, 0.5f, 0.94f)] };
        pack.AddPicture(portrait);
        // A high power gathers the light in the middle, a low one fills the disc: halfway to the
        // rim the glow has an alpha of 84 and the puff 180.
        pack.AddPicture("pictures/Glow", Spot(1.6f).ToPng());
        pack.AddPicture("pictures/Puff", Spot(0.5f).ToPng());
        pack.AddPicture("pictures/SkyLamp", SkyLamp().ToPng());
        pack.Add("materials/Glow", new Material("Glow"));
    }

    static Shape Bolt(float size, int color)
    {
        // Drawn two units high and scaled by size, so one outline serves the sign at 0.56 and the
        // single bolt at 0.8.
        Vector2[] outline = [To(0.15f, 1), To(-0.55f, -0.12f), To(-0.08f, -0.12f), To(-0.18f, -1), To(0.55f, 0.2f), To(0.08f, 0.2f)];
        return new Slab(Array.ConvertAll(outline, point => point * size), 0, 0.13f, 0.08f, color);
    }

    static Shape Cross() =>
        Stick(At(-0.26f, -0.26f, 0), At(0.26f, 0.26f, 0), 0.13f, 0.13f, sign)
            .Add(Stick(At(-0.26f, 0.26f, 0), At(0.26f, -0.26f, 0), 0.13f, 0.13f, sign), 0.01f);

    static Shape Arrow()
    {
        Vector2[] outline =
            [To(-0.6f, 0.24f), To(0.02f, 0.24f), To(0.02f, 0.62f), To(0.66f, 0), To(0.02f, -0.62f), To(0.02f, -0.24f), To(-0.6f, -0.24f)];
        return new Slab(outline, 0, 0.2f, 0.12f, 0xffd028);
    }

    static PictureDesign Number(int number)
    {
        // Two and three are made of two ropes that share a point, such as (-0.42, -0.72) for the
        // two, which keeps the corner there sharp. Three is the default case, so a four would need
        // a case of its own or it would look like a three.
        var clay = number switch
        {
            1 => Line(Paint.Green, (-0.32f, 0.42f), (0.05f, 0.75f), (0.05f, 0), (0.05f, -0.75f)),
            2 => Line(Paint.Yellow, (-0.42f, 0.42f), (0, 0.78f), (0.42f, 0.4f), (0, -0.2f), (-0.42f, -0.72f))
                .Add(Line(Paint.Yellow, (-0.42f, -0.72f), (0.48f, -0.72f)), 0.03f),
            _ => Line(Paint.Red, (-0.36f, 0.6f), (0.05f, 0.8f), (0.4f, 0.42f), (0, 0.06f))
                .Add(Line(Paint.Red, (0, 0.06f), (0.46f, -0.32f), (0.05f, -0.78f), (-0.4f, -0.58f)), 0.03f),
        };
        return new("Number" + number, clay, new(0, 0, 1.6f, 2.2f)) { Height = 360 };

        static Shape Line(int color, params (float X, float Y)[] points) =>
            Rope(color, Array.ConvertAll(points, static point => Bead(point.X, point.Y, 0, 0.2f)));
    }

    /// <summary>A bag of paper with a flame in it, in its own light.</summary>
    static SKBitmap SkyLamp()
    {
        const int size = 128;
        var lamp = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(lamp);
        // Alpha comes first in these colours. The glow falls from 0xb0 to 0 at the rim of the
        // circle, so no edge shows; the paper drawn over it is opaque.
        SKColor[] glow = [new(0xb0ffa040), new(0x40ff8030), new(0x00ff8030)];
        using var shine = new SKPaint { Shader = SKShader.CreateRadialGradient(new(64, 68), 62, glow, [0.2f, 0.6f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(64, 68, 62, shine);
        using var bag = SKPath.ParseSvgPathData("M46 96C40 78 34 62 36 48C38 28 90 28 92 48C94 62 88 78 82 96C72 101 56 101 46 96Z");
        SKColor[] warm = [new(0xfffffbd8), new(0xffffd866), new(0xffff9a4a), new(0xfff0704a)];
        using var paper = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(64, 92), 66, warm, [0.1f, 0.4f, 0.75f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(bag, paper);
        return lamp;
    }

    /// <summary>A white spot that fades to its rim.</summary>
    static SKBitmap Spot(float fall)
    {
        const int size = 64;
        // Alpha is kept apart from colour, so each pixel stays pure white and only its alpha
        // fades.
        var spot = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                // Measures from the pixel's middle, hence the half: the four pixels around the
                // centre come out alike at 0.98. In the corner the distance is 44.5 and the value
                // would be -0.39; without the clamp, a power of that would not be a number.
                float near = Math.Clamp(1 - new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / (size / 2), 0, 1);
                spot.SetPixel(x, y, new(255, 255, 255, (byte)(MathF.Pow(near, fall) * 255)));
            }
        return spot;
    }
}
