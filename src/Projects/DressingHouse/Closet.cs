namespace DressingHouse;

/// <summary>All clothes, with what children have painted on them, which is kept from visit to visit.</summary>
public sealed class Closet : Component
{
    public List<Piece> Pieces = [];

    public Piece Get(string name) => Pieces.First(piece => piece.Name == name);

    /// <summary>The piece has these colours from now on.</summary>
    /// <param name="picture">How it lies on the shelf.</param>
    public void Keep(Piece piece, Texture2D paint, Texture2D picture)
    {
        Directory.CreateDirectory(Folder);
        SafeFile.Write(FileOf(piece), paint.ToPng());
        SafeFile.Write(PictureOf(piece), picture.ToPng());
        Show(piece, paint, picture);
    }

    protected override void OnCreated()
    {
        foreach (var piece in Pieces)
            if (File.Exists(FileOf(piece)) && File.Exists(PictureOf(piece))) Show(piece, Read(FileOf(piece)), Read(PictureOf(piece)));
    }

    protected override void OnDestroyed()
    {
        foreach (var piece in Pieces) Free(piece);
    }

    static string Folder => Path.Combine(Folders.Persistent, "dressing", "clothes");
    static string FileOf(Piece piece) => Path.Combine(Folder, piece.Name + ".png");
    static string PictureOf(Piece piece) => Path.Combine(Folder, piece.Name + ".shelf.png");
    static Texture2D Read(string file) => Texture2D.Read(File.ReadAllBytes(file));

    static void Show(Piece piece, Texture2D paint, Texture2D picture)
    {
        if (piece.Paint is not null) FreePicture(piece);
        piece.Picture = new(picture);
        piece.Paint ??= new("PaintedClay");
        piece.Paint.MainTexture?.Unload();
        piece.Paint.MainTexture = paint;
    }

    static void Free(Piece piece)
    {
        if (piece.Paint is not { } paint) return;
        FreePicture(piece);
        paint.MainTexture?.Unload();
        paint.Unload();
        piece.Paint = null;
    }

    static void FreePicture(Piece piece)
    {
        piece.Picture!.Texture.Unload();
        piece.Picture.Unload();
    }
}
