using SkiaSharp;

namespace Studio;

/// <summary>Takes pictures and packs them under pictures/NAME.</summary>
static class PicturePacking
{
    public static Sprite AddPicture(this Pack pack, PictureDesign picture) =>
        pack.AddPicture("pictures/" + picture.Name, picture.Take().ToPng(), picture.Border);
    public static Sprite AddPicture(this Pack pack, Portrait portrait) => pack.AddPicture("pictures/" + portrait.Name, portrait.Take().ToPng());

    /// <summary>The picture as a file. It is gone afterwards.</summary>
    public static byte[] ToPng(this SKBitmap picture)
    {
        using (picture)
        using (var file = picture.Encode(SKEncodedImageFormat.Png, 100)) return file.ToArray();
    }
}
