using SkiaSharp;

namespace Studio;

/// <summary>All models and the pictures that films need, for the studio alone.</summary>
static class StoryFilmCast
{
    /// <summary>How many times the triangles of the game: a film is drawn slowly and seen large.</summary>
    const int fineness = 4;

    public static Pack Make()
    {
        var pack = new Pack("films", static (_, _) => { });
        Parallel.ForEach(Studio.Cast.Models.Concat(Studio.Cast.Story), create => pack.AddModel(create().Refine(fineness)));
        var portraits = Portraits.All.Select(static create => create());
        foreach (var portrait in portraits.Where(static portrait => portrait.Name.StartsWith("Small", StringComparison.Ordinal)))
            pack.AddPicture("pictures/" + portrait.Name, Png(portrait.Take()));
        pack.AddPicture("pictures/Sky", Png(Backdrops.Sky()));
        pack.AddPicture("pictures/Shadow", Png(Backdrops.Shadow()));
        pack.AddPicture("pictures/Glow", Png(Backdrops.Glow()));
        EveningGarden.AddMaterials(pack);
        foreach (string file in Directory.GetFiles("content/sound/effects", "*.ogg")) // things of the set that answer touches name them
            pack.AddSound("sound/effects/" + Path.GetFileNameWithoutExtension(file), file);
        return pack;
    }

    static byte[] Png(SKBitmap picture)
    {
        using (picture)
        using (var file = picture.Encode(SKEncodedImageFormat.Png, 100)) return file.ToArray();
    }
}
