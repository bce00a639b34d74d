using SkiaSharp;
using static Studio.Clay;

namespace Studio;

/// <summary>Flat pictures for the runner's screen, and soft spots of light for its effects.</summary>
static class RunnerPictures
{
    const int sign = 0xfffaf0;

    public static readonly PictureDesign[] All =
    [
        new("Charge", Buttons.Cookie(0xffb92e).Clay.Add(Bolt(0.56f, sign).Move(0, 0, 0.2f), 0.02f), new(0, 0, 1.9f, 1.9f)) { Lean = 16, Height = 420 },
        new("Later", Buttons.Cookie(0x8fb4f0).Clay.Add(Cross().Move(0, 0, 0.2f), 0.02f), new(0, 0, 1.9f, 1.9f)) { Lean = 16, Height = 180 },
        new("Bolt", Bolt(0.8f, 0xffd028), new(0, 0, 1.5f, 1.9f)) { Height = 160 },
        new("Battery", Box(default, At(1.9f, 0.5f, 0.3f), 0.3f, 0xfff6dc).Add(Box(At(2, 0, 0), At(0.2f, 0.24f, 0.2f), 0.14f, 0xfff6dc), 0.04f)
            .Tint(Box(default, At(1.68f, 0.31f, 1), 0.22f, 0), 0x6d5a86), new(0.05f, 0, 4.4f, 1.2f)) { Height = 120 },
        new("Arrow", Arrow(), new(0, 0, 1.7f, 1.7f)) { Height = 200 },
        .. Enumerable.Range(1, 3).Select(Number),
    ];

    public static void AddRunnerPictures(this Pack pack)
    {
        var rocket = RunnerModels.All[0]();
        pack.AddPicture("pictures/Rocket", new Portrait("Rocket", 160) { Models = [new(Posing.Pose(rocket), new Shot(1, 1) { Turn = -20 }, 0.5f, 0.5f, 0.94f)] }.Take().ToPng());
        pack.AddPicture("pictures/Glow", Spot(1.6f).ToPng());
        pack.AddPicture("pictures/Puff", Spot(0.5f).ToPng());
        pack.AddPicture("pictures/SkyLamp", SkyLamp().ToPng());
        pack.Add("materials/Glow", new Material("Glow"));
    }

    static Shape Bolt(float size, int color) => new Slab(
        [To(0.15f * size, size), To(-0.55f * size, -0.12f * size), To(-0.08f * size, -0.12f * size), To(-0.18f * size, -size), To(0.55f * size, 0.2f * size), To(0.08f * size, 0.2f * size)],
        0, 0.13f, 0.08f, color);

    static Shape Cross() => Stick(At(-0.26f, -0.26f, 0), At(0.26f, 0.26f, 0), 0.13f, 0.13f, sign).Add(Stick(At(-0.26f, 0.26f, 0), At(0.26f, -0.26f, 0), 0.13f, 0.13f, sign), 0.01f);

    static Shape Arrow() => new Slab([To(-0.6f, 0.24f), To(0.02f, 0.24f), To(0.02f, 0.62f), To(0.66f, 0), To(0.02f, -0.62f), To(0.02f, -0.24f), To(-0.6f, -0.24f)], 0, 0.2f, 0.12f, 0xffd028);

    static PictureDesign Number(int number)
    {
        const float thick = 0.2f;
        var (clay, color) = number switch
        {
            1 => (Rope(Paint.Green, Bead(-0.32f, 0.42f, 0, thick), Bead(0.05f, 0.75f, 0, thick), Bead(0.05f, 0, 0, thick), Bead(0.05f, -0.75f, 0, thick)), Paint.Green),
            2 => (Rope(Paint.Yellow, Bead(-0.42f, 0.42f, 0, thick), Bead(0, 0.78f, 0, thick), Bead(0.42f, 0.4f, 0, thick), Bead(0, -0.2f, 0, thick), Bead(-0.42f, -0.72f, 0, thick))
                .Add(Stick(At(-0.42f, -0.72f, 0), At(0.48f, -0.72f, 0), thick, thick, Paint.Yellow), 0.03f), Paint.Yellow),
            _ => (Rope(Paint.Red, Bead(-0.36f, 0.6f, 0, thick), Bead(0.05f, 0.8f, 0, thick), Bead(0.4f, 0.42f, 0, thick), Bead(0, 0.06f, 0, thick))
                .Add(Rope(Paint.Red, Bead(0, 0.06f, 0, thick), Bead(0.46f, -0.32f, 0, thick), Bead(0.05f, -0.78f, 0, thick), Bead(-0.4f, -0.58f, 0, thick)), 0.03f), Paint.Red),
        };
        return new("Number" + number, clay, new(0, 0, 1.6f, 2.2f)) { Height = 360 };
    }

    /// <summary>A bag of paper with a flame in it, in its own light.</summary>
    static SKBitmap SkyLamp()
    {
        const int size = 128;
        var lamp = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(lamp);
        using var shine = new SKPaint { Shader = SKShader.CreateRadialGradient(new(64, 68), 62, [new(0xb0ffa040), new(0x40ff8030), new(0x00ff8030)], [0.2f, 0.6f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(64, 68, 62, shine);
        using var bag = SKPath.ParseSvgPathData("M46 96C40 78 34 62 36 48C38 28 90 28 92 48C94 62 88 78 82 96C72 101 56 101 46 96Z");
        using var paper = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(64, 92), 66, [new(0xfffffbd8), new(0xffffd866), new(0xffff9a4a), new(0xfff0704a)], [0.1f, 0.4f, 0.75f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPath(bag, paper);
        return lamp;
    }

    /// <summary>A white spot that fades to its rim.</summary>
    static SKBitmap Spot(float fall)
    {
        const int size = 64;
        var spot = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float near = Math.Clamp(1 - new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / (size / 2), 0, 1);
                spot.SetPixel(x, y, new(255, 255, 255, (byte)(MathF.Pow(near, fall) * 255)));
            }
        return spot;
    }
}
