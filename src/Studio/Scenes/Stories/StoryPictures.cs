/*
 * Makes portraits of clay models and two woven textures for the screens of stories. The entries of
 * All are functions, so a model is built only when one is called, and again at each call. Slot and
 * Wish wrap a model in a portrait and put their own word before its name; the models come from the
 * private builders here or are looked up by name among things made for other scenes. Cloth and
 * Folds are separate from these and paint bitmaps directly.
 */
using SkiaSharp;
using static Studio.Clay;

namespace Studio;

/// <summary>Flat pictures for the stories' screens.</summary>
static class StoryPictures
{
    /// <summary>
    /// BarbecueScene asks for SlotSkewer, SlotGrill, SlotSauce, SlotPlate, SlotParty, WishBread and
    /// WishMarshmallow by these names, so a change of name here must be made there too.
    /// </summary>
    public static readonly Func<Portrait>[] All =
    [
        () => new("LittleStar", 320) { Models = [new(Posing.Pose(LittleStar.Create("LittleStar", isDusty: false)), new(1, 1), 0.5f, 0.5f, 0.96f)] },
        () => new("Apple", 96) { Models = [new(Posing.Pose(Apple()), new(1, 1), 0.5f, 0.5f, 0.96f)] },
        () => new("Microphone", 256) { Models = [new(Posing.Pose(Microphone()), new(1, 1) { Turn = -15 }, 0.5f, 0.5f, 0.96f)] },
        () => new("Listening", 320) { Ground = Buttons.Cookie(0xffcf38) }, () => new("Misheard", 320) { Ground = Buttons.Cookie(0xff6f61) },
        () => Slot("Skewer", Food()),
        () => Slot("Grill", StreetThings.All.Select(static make => make()).First(static thing => thing.Name == "Grill")),
        () => Slot("Sauce", Tool("Brush")), () => Slot("Plate", Tool("Plate"), 40), () => Slot("Party", Props.Make("Heart")),
        () => Wish("", Food(), -20), () => Wish("Bread", Tool("Bread"), 70), () => Wish("Marshmallow", Tool("Marshmallow"), 70),
        () => new("SlotFirefly", 140) { Models = [new(Posing.Pose(Evening.Firefly()), new(1, 1) { Turn = -35, Down = 5 }, 0.5f, 0.5f, 0.94f)] },
    ];

    /// <summary>A checked cloth for a table, with a border.</summary>
    public static SKBitmap Cloth()
    {
        // Stripes start half a check in: across, the first covers 32 to 96 and the last ends at
        // 1248, which leaves 32 plain pixels at either side. The rows leave the same, from 32 to
        // 480 of 512.
        const int width = 1280, height = 512, check = 64;
        var cloth = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(cloth);
        canvas.Clear(new(0xff, 0xf8, 0xea));
        // Half transparent, so that squares where two stripes cross come out darker than the
        // stripes.
        using var stripe = new SKPaint { Color = new(0xff, 0x7a, 0x7a, 0x70) };
        for (int x = 0; x < width; x += 2 * check) canvas.DrawRect(x + check / 2, 0, check, height, stripe);
        for (int y = 0; y < height; y += 2 * check) canvas.DrawRect(0, y + check / 2, width, check, stripe);
        // The caller owns the bitmap and has to dispose of it; only canvas and paint are released
        // here.
        return cloth;
    }

    /// <summary>A curtain's folds, to be stretched in its length.</summary>
    public static SKBitmap Folds()
    {
        // The colour depends on x alone, so four rows are enough for any length.
        const int width = 256, folds = 4;
        var (low, high) = (Paint.Rgb(0x3a2d86), Paint.Rgb(0x6a54bd));
        var cloth = new SKBitmap(width, 4, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int x = 0; x < width; x++)
        {
            // Four whole turns in 256 pixels make folds of 64, and the right edge continues into
            // the left one. The inner sine makes each fold brighten quickly, in about 23 pixels,
            // and darken slowly.
            float at = x * MathF.Tau * folds / width;
            var color = Vector3.Lerp(low, high, 0.5f + 0.5f * MathF.Sin(at + 0.5f * MathF.Sin(at))) * 255;
            for (int y = 0; y < cloth.Height; y++) cloth.SetPixel(x, y, new((byte)color.X, (byte)color.Y, (byte)color.Z));
        }
        return cloth;
    }

    static Portrait Slot(string name, ModelDesign model, float down = 8) =>
        new("Slot" + name, 192) { Models = [new(Posing.Pose(model), new(1, 1) { Turn = -20, Down = down }, 0.5f, 0.5f, 0.94f)] };
    static Portrait Wish(string name, ModelDesign food, float turn) => new("Wish" + name, 256)
    {
        Ground = Buttons.Cookie(0xfffdf6),
        Models = [new(Posing.Pose(food), new(1, 1) { Turn = turn, Down = 8 }, 0.5f, 0.5f, 0.62f)],
    };
    /// <summary>
    /// Builds things one after another until the name fits; a name that none has makes First throw.
    /// </summary>
    static ModelDesign Tool(string name) => BarbecueThings.All.Select(static make => make()).First(thing => thing.Name == name);

    static ModelDesign Food()
    {
        Shape skewer = Stick(At(-0.8f, -0.8f, 0), At(0.8f, 0.8f, 0), 0.05f, 0.05f, 0xe9bd83);
        // Centres lie 0.36 times the root of 2, about 0.51, apart, so balls of radius 0.25 nearly
        // touch.
        for (int i = -1; i <= 1; i++) skewer = skewer.Add(Ball(At(i * 0.36f, i * 0.36f, 0), 0.25f, i == 0 ? Paint.Yellow : 0x6fd15a), 0.01f);
        return Props.Prop("Food", skewer, 1500);
    }

    static ModelDesign Apple()
    {
        // The stem begins at 0.5, inside the ball of radius 0.6, so no gap shows between them.
        var apple = Ball(default, 0.6f, 0xf0423c)
            .Add(Stick(At(0, 0.5f, 0), At(0.08f, 0.85f, 0), 0.06f, 0.05f, 0x8a5a3a), 0.03f)
            .Add(Ball(At(0.3f, 0.78f, 0), At(0.24f, 0.1f, 0.08f), 0x5fc25a), 0.02f);
        return Props.Prop("Apple", apple, 800);
    }

    static ModelDesign Microphone()
    {
        var head = Ball(At(0, 0.55f, 0), At(0.42f, 0.46f, 0.4f), Paint.Pink);
        // The boxes reach 1 sideways, well past the head's 0.42, so each band runs all around it.
        for (int i = -1; i <= 1; i++) head = head.Tint(Box(At(0, 0.55f + i * 0.2f, 0), At(1, 0.035f, 1), 0.01f, 0), 0xffd0dc);
        // The handle's top at 0.2 is inside the head, whose lowest point is 0.55 - 0.46 = 0.09,
        // and the ring hides the seam.
        var handle = Stick(At(0, 0.2f, 0), At(0, -0.75f, 0), 0.22f, 0.15f, Paint.Violet)
            .Add(Ring(At(0, 0.16f, 0), 0.25f, 0.075f, Paint.Yellow), 0.02f);
        return Props.Prop("Microphone", handle.Add(head, 0.01f), 2500);
    }
}
