/*
 * Makes the game's flat pictures in two ways. Clay lists shapes with the view to take of each,
 * built by the small Shape methods below. AddFishingPictures photographs posed models or paints
 * pixels one by one, and puts the results into the pack as PNG files. It has to run before the
 * fish table is filled, because FishingGame.AddTable reads the Caught pictures from the pack.
 */
using SkiaSharp;
using static Studio.Clay;

namespace Studio.Fishing;

/// <summary>Flat pictures of the game.</summary>
static class FishingPictures
{
    /// <summary>
    /// A star whose two radii are equal is a circle. It must stay above Clay: static fields are set
    /// in the order they are written, and Arrow and Slot read this one while Clay is being filled.
    /// </summary>
    static readonly Vector2[] circle = Outline.Star(32, 0.72f, 0.72f);

    /// <summary>
    /// Pictures that stand in for one another, such as both frames, both jars and both suns, share
    /// view and height, so nothing shifts when they are swapped.
    /// </summary>
    public static readonly PictureDesign[] Clay =
    [
        new("Arrow", Arrow(), new(0, 0, 1.9f, 1.9f)) { Height = 160 },
        new("FoodFrame", Frame(0xffe2b0, 0xfff6e2), new(0, 0, 3.2f, 2.04f)) { Height = 200 },
        new("FoodFrameChosen", Frame(0xffb52e, 0xffe9a6), new(0, 0, 3.2f, 2.04f)) { Height = 200 },
        new("Confetti", new Slab(Outline.Star(5, 0.85f, 0.5f), 0, 0.2f, 0.16f, 0xffffff), new(0, 0, 1.9f, 1.9f)) { Height = 64 },
        new("CoinJar", Jar(0xbfeaf6), new(0, -0.02f, 2, 2.1f)) { Height = 220 },
        new("CoinJarGold", Jar(Paint.Gold), new(0, -0.02f, 2, 2.1f)) { Height = 220 },
        new("Wheel", Wheel(), new(0, 0, 4.3f, 4.3f)) { Height = 560 },
        new("TurnArrow", TurnArrow(), new(0, 0, 4.6f, 4.6f)) { Height = 560 },
        new("SunClock", Sun(0xffc42e, 0xffe48a), new(0, 0, 2.3f, 2.3f)) { Height = 256 },
        new("SunClockRed", Sun(0xff6a3c, 0xffb08a), new(0, 0, 2.3f, 2.3f)) { Height = 256 },
        new("Slot", Slot(), new(0, 0, 1.9f, 1.9f)) { Height = 128 },
        new("Mark", Mark(), new(0, 0, 1.4f, 2.3f)) { Height = 200 },
    ];

    /// <summary>
    /// Photographs come first, then the painted pictures.
    /// </summary>
    public static void AddFishingPictures(this Pack pack)
    {
        foreach (var (name, _, _) in Foods.All)
        {
            var from = new Shot(200, 200) { Turn = -58, Down = 48, Smoothness = 4 };
            pack.AddPicture("pictures/Food" + name, Png(Photographer.Take(Posing.Pose(Foods.Model(name)), from)));
        }
        pack.AddPicture("pictures/SmallCoin", Png(Photographer.Take(Posing.Pose(Props.Make("Coin")), new(128, 128) { Turn = -14, Smoothness = 4 })));
        // Kept open for all orders and for CaughtFish, and disposed at the end of the method.
        using var fish = Caught(School.Forms[0]);
        // Levels 0, 1 and 2 show 4, 6 and 8 fish.
        for (int level = 0; level < 3; level++) pack.AddPicture($"pictures/Order{level}", Png(Order(fish, 4 + 2 * level)));
        var bream = Fish.Create(PondFish.Forms[0]);
        var ready = Photographer.Take(Posing.Pose(bream, bream["talk"], 0.15f), new(480, 420) { Turn = -62, Smoothness = 3 });
        pack.AddPicture("pictures/ReadyFish", Png(ready));
        // Png disposes what it is given, so it gets a copy and the using above keeps its own.
        pack.AddPicture("pictures/CaughtFish", Png(fish.Copy()));
        // Each model named in FishingGame.Fish must be a form of the school or the pond, or First
        // throws.
        foreach (string kind in FishingGame.Fish.Select(static fish => fish.Model))
            pack.AddPicture("pictures/Caught" + kind, Png(Caught(School.Forms.Concat(PondFish.Forms).First(form => form.Name == kind))));
        pack.AddPicture("pictures/Puff", Soft(0xfffaf0, 0.9f));
        pack.AddPicture("pictures/Drop", Soft(0x8adcf8, 1));
        pack.AddPicture("pictures/White", Flat(Color.White));
        pack.AddPicture("pictures/TimeBar", Flat(Color.Hex(0x62d35a)));
        pack.AddPicture("pictures/TimeBarRed", Flat(Color.Hex(0xff5a3c)));
        pack.AddPicture("pictures/Stripes", Stripes());
        // The ground is 8 pixels longer and higher than the light below, which leaves a rim of 4
        // on each side when one is centred on the other.
        pack.AddPicture("pictures/ClockGround", Bar(210, 23, static _ => Color.Hex(0x8a5c38)));
        pack.AddPicture("pictures/ClockLight", Bar(202, 15, static at => Color.Mix(Color.Hex(0xff8a4a), Color.Hex(0xffe06a), at)));
        // Clear up to 19 pixels from the middle, then darker until half strength at 24 and beyond.
        pack.AddPicture("pictures/Spot", Shade(512, static far => Math.Clamp((far - 19) / 5, 0, 1) * 0.5f, 0x2b2140));
        // Clear up to 40 pixels. The middle of an edge, 64 away, gets about 0.19, and only the
        // corners, near 90, come close to the full 0.4.
        pack.AddPicture("pictures/Rim", Shade(128, static far => Math.Clamp((far - 40) / 50, 0, 1) * 0.4f, 0xff4a3c));
    }

    /// <summary>
    /// The width of 150 is also the column width in Order; change both together.
    /// </summary>
    static SKBitmap Caught(FishForm form) => Photographer.Take(Posing.Pose(Fish.Create(form)), new(150, 120) { Turn = -68, Smoothness = 4 });

    /// <summary>As many fish as a customer wants, in two rows: a child counts them.</summary>
    static SKBitmap Order(SKBitmap fish, int count)
    {
        // Needs an even count, since there is room for two rows only.
        int columns = count / 2;
        // The second row starts at 138 and a fish is 120 high, so 258 of the 260 pixels are used.
        var picture = new SKBitmap(columns * 150, 260, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        // With three columns, fish 5 goes to column 2 of row 1, at 300 across and 138 down.
        for (int i = 0; i < count; i++) canvas.DrawBitmap(fish, i % columns * 150, i / columns * 134 + 4, SKSamplingOptions.Default);
        // Two columns are already 300 wide. Three shrink from 450 by 260 to 300 by 173, and four
        // from 600 by 260 to 300 by 130, which keeps the fish in shape.
        if (columns == 2) return picture;
        // All orders fill the same bubble.
        return picture.Resize(new SKImageInfo(300, 520 / columns), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    /// <summary>
    /// Takes over the picture and disposes it, so the caller must not use it afterwards.
    /// </summary>
    static byte[] Png(SKBitmap picture)
    {
        using (picture)
        using (var file = picture.Encode(SKEncodedImageFormat.Png, 100)) return file.ToArray();
    }

    /// <summary>A round spot that fades out.</summary>
    static byte[] Soft(int color, float strength)
    {
        const int size = 64;
        var spot = new Texture2D(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                // Measured from pixel centres, and 1 at the middle of each edge.
                float far = new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / (size / 2);
                // Full strength up to two thirds of the way out, then down to nothing at the edge:
                // at 0.8 it is 0.6 of the strength.
                spot[x, y] = Color.Hex(color, strength * Math.Clamp((1 - far) * 3, 0, 1));
            }
        return spot.ToPng();
    }

    /// <summary>A strip with round ends, coloured along its length.</summary>
    static byte[] Bar(int width, int height, Func<float, Color> color)
    {
        // The width must not be less than the height, or the limits of the clamp below cross and
        // it throws.
        var bar = new Texture2D(width, height);
        float round = height / 2f;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                // The way to the nearest point on the bar's middle line. Between the two ends only
                // the height counts, which makes the sides straight and the ends round.
                var off = new Vector2(x + 0.5f - Math.Clamp(x + 0.5f, round, width - round), y + 0.5f - round);
                // The last pixel fades, so the edge looks smooth: in a bar 23 high the top row is
                // 11 from the middle line and gets 11.5 - 11 = 0.5.
                bar[x, y] = color((float)x / width).WithAlpha(Math.Clamp(round - off.Length(), 0, 1));
            }
        return bar.ToPng();
    }

    /// <summary>Darkness around a free middle, by the distance in pixels.</summary>
    static byte[] Shade(int size, Func<float, float> alpha, int color)
    {
        // The middle is found by whole division, so the size should be even.
        var shade = new Texture2D(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++) shade[x, y] = Color.Hex(color, alpha(new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length()));
        return shade.ToPng();
    }

    /// <summary>
    /// The 16 pixels have to match the 4 by 4 size.
    /// </summary>
    static byte[] Flat(Color color) => new Texture2D(4, 4, Enumerable.Repeat((Pixel)color, 16).ToArray()).ToPng();

    static byte[] Stripes()
    {
        // Gold and white take 16 pixels each, and 64 holds two whole pairs, so copies set side by
        // side join without a seam.
        var stripes = new Texture2D(64, 4);
        for (int y = 0; y < 4; y++)
            for (int x = 0; x < 64; x++) stripes[x, y] = x % 32 < 16 ? Color.Hex(0xffd34a) : Color.Hex(0xffffff, 0.9f);
        return stripes.ToPng();
    }

    static Shape Frame(int rim, int face)
    {
        Vector2[] box = [To(-1.2f, -0.6f), To(-1.2f, 0.6f), To(1.2f, 0.6f), To(1.2f, -0.6f)];
        // The two factors differ because the box is twice as wide as high: 1.2 * 0.03 and 0.6 *
        // 0.06 both add 0.036, an even margin all round.
        var inner = Array.ConvertAll(box, static point => point * new Vector2(1.03f, 1.06f));
        return new Slab(box, 0, 0.3f, 0.29f, rim).Tint(new Slab(inner, 0.3f, 0.4f, 0.02f, 0), face);
    }

    static Shape Arrow()
    {
        // The point lies at positive x, so the arrow looks right.
        var triangle = new Slab([To(-0.22f, 0.32f), To(0.36f, 0), To(-0.22f, -0.32f)], 0.24f, 0.14f, 0.1f, 0xfffdf6);
        return new Slab(circle, 0, 0.2f, 0.18f, 0xff9a3c).Add(triangle, 0.01f);
    }

    /// <summary>
    /// A disc hollowed by a smaller copy of itself, which leaves a rim; the floor gets a darker
    /// colour.
    /// </summary>
    static Shape Slot() =>
        new Slab(circle, 0, 0.14f, 0.12f, 0x9a6a42)
            .Cut(new Slab(circle, 0.2f, 0.2f, 0.02f, 0).Scale(0.86f), 0.05f)
            .Tint(new Slab(circle, 0.1f, 0.3f, 0.02f, 0).Scale(0.85f), 0x7b5232);

    /// <summary>
    /// The stroke ends near -0.29 and the dot begins at -0.48. Their blend of 0.01 is far too small
    /// to close that gap.
    /// </summary>
    static Shape Mark() =>
        Rope(0xff5a3c, Bead(0, 0.75f, 0, 0.3f), Bead(0, -0.12f, 0, 0.17f)).Add(Ball(At(0, -0.72f, 0), 0.24f, 0xff5a3c), 0.01f);

    /// <summary>
    /// An inside in the glass's own colour looks empty, any other looks filled. The tinting ball is
    /// deeper than the jar, so its colour reaches the front.
    /// </summary>
    static Shape Jar(int inside) =>
        Ball(At(0, -0.2f, 0), At(0.78f, 0.72f, 0.4f), 0xbfeaf6).Tint(Ball(At(0, -0.2f, 0), At(0.66f, 0.6f, 1), 0), inside)
            .Add(Box(At(0, 0.58f, 0), At(0.52f, 0.14f, 0.36f), 0.1f, 0xd99a5b), 0.03f)
            .Tint(Ball(At(-0.42f, 0.05f, 0.3f), At(0.1f, 0.22f, 0.3f), 0), Paint.White);

    /// <summary>A ship's wheel for small hands.</summary>
    static Shape Wheel()
    {
        // Turned so that the ring lies in the plane of x and y, where the spokes are.
        Shape wheel = Ring(default, 1.35f, 0.24f, 0xf0602e).Turn(default, 90, 0, 0);
        for (int i = 0; i < 6; i++)
        {
            // Sine goes to x and cosine to y, so spoke 0 points straight up. It alone is blue,
            // which lets the eye follow the wheel's turning.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            wheel = wheel.Add(Stick(At(sin, cos, 0) * 0.3f, At(sin, cos, 0) * 1.72f, 0.13f, 0.15f, i == 0 ? 0x2f9fe0 : 0xffe2a0), 0.02f)
                .Add(Ball(At(sin, cos, 0) * 1.82f, 0.21f, i == 0 ? 0x2f9fe0 : 0xffe2a0), 0.03f);
        }
        return wheel.Add(Ball(default, At(0.48f, 0.48f, 0.34f), 0xffc93a), 0.03f)
            .Add(Ball(At(0, 0, 0.3f), At(0.2f, 0.2f, 0.12f), Paint.White), 0.01f);
    }

    static Shape TurnArrow()
    {
        var beads = new Vector4[9];
        for (int i = 0; i < beads.Length; i++)
        {
            // Runs from -0.9 to 1.5 radians, from the upper left over the top to the right side.
            var (sin, cos) = MathF.SinCos(-0.9f + i * 0.3f);
            beads[i] = Bead(sin * 1.95f, cos * 1.95f, 0, 0.14f);
        }
        // The last of the nine beads, at about (1.95, 0.14), carries the tip. With another number
        // of beads this index must change too.
        var (x, y) = (beads[8].X, beads[8].Y);
        var tip = new Slab([To(-0.42f, 0.3f), To(0.42f, 0.3f), To(0, -0.4f)], 0, 0.16f, 0.13f, Paint.White);
        return Rope(Paint.White, beads).Add(tip.Turn(default, 0, 0, 8).Move(x + 0.05f, y - 0.15f, 0), 0.03f);
    }

    static Shape Sun(int color, int face)
    {
        Shape sun = Ball(default, At(0.7f, 0.7f, 0.3f), color).Tint(Ball(At(0, 0, 0.3f), At(0.52f, 0.52f, 0.3f), 0), face);
        for (int i = 0; i < 10; i++)
        {
            // Ten rays, 36 degrees apart, the first straight up.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            sun = sun.Add(Stick(At(sin, cos, 0) * 0.82f, At(sin, cos, 0) * 0.98f, 0.11f, 0.07f, color), 0.02f);
        }
        return sun;
    }
}
