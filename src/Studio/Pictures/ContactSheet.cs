/*
 * Lays labelled pictures out in a grid and writes them as PNG. The Take helpers and the queries in
 * Save turn designs into pairs of label and bitmap, mostly in parallel but in listed order, and
 * Draw pastes them into cells. Draw disposes the pictures it is given, and whoever receives a
 * sheet owns it. Motions builds a sheet for a single model from two such grids.
 */
using SkiaSharp;

namespace Studio;

/// <summary>Everything the studio makes on one picture, to be looked at by critical eyes.</summary>
public static class ContactSheet
{
    /// <summary>
    /// In pixels: a row is 262 high, the cell and below it the strip for its text.
    /// </summary>
    const int cell = 240, label = 22;

    public static void Save(string path)
    {
        // Deferred, like the queries below: the pictures are taken only when the list for Draw is
        // filled, these one after another.
        var drives = new[] { Cars.Roadster(), Cars.Truck(), Cars.Racer() }
            .Select(static car => ("Finch in " + car.Name, Photographer.Take(Cars.WithDriver(car), Small(car.BestSide))));
        var dressed = new string[][] { ["StrawHat"], ["Bow"], ["RainHat", "RainCoat"] }.Select(clothes =>
            ("Finch in " + string.Join(", ", clothes), Photographer.Take(Wardrobe.Dressed(clothes), Small(-20))));
        // The designs are created before AsParallel, so workers fetch them one at a time and only
        // the taking runs side by side. A portrait of 420 shrinks to 240 to fit its cell; one of
        // 96 keeps its size.
        var portraits = Portraits.All.Select(static create => create()).AsParallel().AsOrdered()
            .Select(static portrait => (portrait.Name, (portrait with { Height = Math.Min(portrait.Height, cell) }).Take()));
        using var sheet = Draw([.. Take(Cast.Models), .. drives, .. dressed, .. Take(Cast.Pictures), .. portraits], 8);
        Save(sheet, path);
    }

    /// <summary>What one game has of its own.</summary>
    public static void Save(string path, GameDesign game)
    {
        var portraits = game.Portraits.AsParallel().AsOrdered().Select(static portrait => (portrait.Name, portrait.Take()));
        using var sheet = Draw([.. Take(game.Models), .. portraits, .. Take(game.Pictures)], 8);
        Save(sheet, path);
    }

    static Shot Small(float turn) => new(cell, cell) { Turn = turn, Down = 8 };

    static Shot Large(float turn) => new(cell * 2, cell * 2) { Turn = turn, Down = 8 };

    static IEnumerable<(string, SKBitmap)> Take(IEnumerable<Func<ModelDesign>> models) =>
        models.Select(static create => create()).AsParallel().AsOrdered()
            .Select(static model => ($"{model.Name} {model.TriangleCount}", Photographer.Take(Posing.Pose(model), Small(model.BestSide))));

    /// <summary>
    /// Wide pictures get fewer rows so that their width fits the cell too: a frame of 3.7 by 1.9
    /// gets 115 rows and becomes 224 wide, while a square one gets 225.
    /// </summary>
    static IEnumerable<(string, SKBitmap)> Take(IEnumerable<PictureDesign> pictures) => pictures.AsParallel().AsOrdered()
        .Select(static picture => (picture.Name, picture.Take((int)(cell * 0.94f * MathF.Min(1, picture.Frame.Height / picture.Frame.Width)))));

    /// <summary>One model from three sides and coarse, then eight moments of each motion in a row.</summary>
    public static SKBitmap Motions(ModelDesign model)
    {
        const int moments = 8;
        // Kept as an array because the bounds and three pictures all go through it.
        var rest = Posing.Pose(model).ToArray();
        Vector3 low = rest.SelectMany(static each => each.Positions).Aggregate(Vector3.Min);
        Vector3 high = rest.SelectMany(static each => each.Positions).Aggregate(Vector3.Max);
        // One fixed frame for each moment. Without it Photographer would fit every pose anew, and
        // a hop or a stretch would be centred and scaled away. The diagonal of the resting box is
        // enough from any side: a box of 1 by 2 by 2 gives 3, and 3.45 with the margin.
        var shot = Small(model.BestSide) with { Frame = ((low + high) / 2, (high - low).Length() * 1.15f) };
        var sides = new List<(string, SKBitmap)>();
        foreach (float turn in (float[])[0, -35, -90])
            sides.Add(($"{model.Name} {turn}", Photographer.Take(rest, Large(turn))));
        sides.Add(("coarse", Photographer.Take(Posing.Pose(model, coarse: true), Large(-35))));
        var pictures = new List<(string, SKBitmap)>();
        foreach (var motion in model.Motions)
            for (int i = 0; i < moments; i++)
            {
                // Eighths of the length, without the end: a motion of length 2 is shown at 0, 0.25
                // and so on up to 1.75.
                float time = motion.Length * i / moments;
                pictures.Add(($"{motion.Name} {time:0.00}", Photographer.Take(Posing.Pose(model, motion, time), shot)));
            }
        // Four double cells are as wide as eight single ones, 1920 pixels, so both grids line up.
        // The four sides fill exactly one row.
        using var top = Draw(sides, moments / 2, cell * 2);
        using var below = Draw(pictures, moments);
        var whole = new SKBitmap(top.Width, top.Height + below.Height);
        using var canvas = new SKCanvas(whole);
        canvas.DrawBitmap(top, 0, 0, SKSamplingOptions.Default);
        canvas.DrawBitmap(below, 0, top.Height, SKSamplingOptions.Default);
        return whole;
    }

    public static void Save(SKBitmap picture, string path)
    {
        // A bare file name has an empty folder, which CreateDirectory would refuse.
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>
    /// Takes ownership of the pictures, so callers must not use them afterwards. An empty list
    /// still gives one blank row, which Motions relies on for a model without motions.
    /// </summary>
    static SKBitmap Draw(IReadOnlyList<(string Label, SKBitmap Picture)> pictures, int columns, int cell = cell)
    {
        // Rounds up: 9 pictures in 8 columns need 2 rows.
        int rows = (pictures.Count + columns - 1) / columns;
        var sheet = new SKBitmap(columns * cell, Math.Max(rows, 1) * (cell + label));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new(0xffc4ecfa));
        using var font = new SKFont(SKTypeface.Default, 15);
        using var ink = new SKPaint { Color = new(0xff2b2140), IsAntialias = true };
        for (int i = 0; i < pictures.Count; i++)
        {
            int x = i % columns * cell, y = i / columns * (cell + label);
            var (text, picture) = pictures[i];
            canvas.DrawBitmap(picture, x + (cell - picture.Width) / 2f, y + (cell - picture.Height) / 2f, SKSamplingOptions.Default);
            canvas.DrawText(text, x + cell / 2f, y + cell + 14, SKTextAlign.Center, font, ink);
            picture.Dispose();
        }
        return sheet;
    }
}
