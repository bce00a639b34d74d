namespace DressingHouse;

/// <summary>All clothes, with what children have painted on them, which is kept from visit to visit.</summary>
public sealed class Closet : Component
{
    public List<Piece> Pieces = [];

    public Piece Get(string name) => Pieces.First(piece => piece.Name == name);

    /// <summary>The piece has these colours from now on.</summary>
    public void Keep(Piece piece, Texture2D paint)
    {
        Directory.CreateDirectory(Folder);
        SafeFile.Write(FileOf(piece), paint.ToPng());
        Show(piece, paint);
    }

    protected override void OnCreated()
    {
        foreach (var piece in Pieces)
            if (File.Exists(FileOf(piece))) Show(piece, Texture2D.Read(File.ReadAllBytes(FileOf(piece))));
    }

    protected override void OnDestroyed()
    {
        foreach (var piece in Pieces) Free(piece);
    }

    static string Folder => Path.Combine(Folders.Persistent, "dressing", "clothes");
    static string FileOf(Piece piece) => Path.Combine(Folder, piece.Name + ".png");

    static void Show(Piece piece, Texture2D paint)
    {
        piece.Paint ??= new("PaintedClay");
        piece.Paint.MainTexture?.Unload();
        piece.Paint.MainTexture = paint;
    }

    static void Free(Piece piece)
    {
        piece.Paint?.MainTexture?.Unload();
        piece.Paint?.Unload();
        piece.Paint = null;
    }
}
