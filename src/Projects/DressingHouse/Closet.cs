namespace DressingHouse;

/// <summary>All clothes, with what children have painted on them, which is kept from visit to visit.</summary>
public sealed class Closet : Component
{
    const int pictureSide = 224; // pixels

    /// <summary>Nearly what the lens sees.</summary>
    static readonly Vector2 frame = new(1.3f);

    public List<Piece> Pieces = [];

    /// <summary>Takes the pictures of painted pieces for the shelf. Nothing else is near its stand.</summary>
    public Camera Lens = null!;
    public Transform Stand = null!;

    public Piece Get(string name) => Pieces.First(piece => piece.Name == name);

    /// <summary>The piece has these colours from now on, also if the program ends before the next frame.</summary>
    public void Keep(Piece piece, Texture2D paint)
    {
        Show(piece, paint);
        PictureFile.Save(FileOf(piece), paint);
    }

    /// <summary>How a piece lies on the shelf.</summary>
    public Sprite? PictureOf(Piece piece) => piece.Paint is null ? piece.Picture : piece.PaintedPicture ??= new(TakePicture(piece));

    protected override void OnCreated()
    {
        foreach (var piece in Pieces)
            if (PictureFile.Load(FileOf(piece)) is { } paint) Show(piece, paint);
    }

    protected override void OnDestroyed()
    {
        foreach (var piece in Pieces) Free(piece);
    }

    static string FileOf(Piece piece) => Path.Combine(Folders.Persistent, "dressing", "clothes", piece.Name + ".png");

    /// <summary>Friends who wear the piece go on showing the same material.</summary>
    static void Show(Piece piece, Texture2D paint)
    {
        FreePicture(piece);
        piece.Paint ??= piece.Coated(null);
        piece.Paint.MainTexture?.Unload();
        piece.Paint.MainTexture = paint;
    }

    /// <summary>Of a painted piece.</summary>
    internal Texture2D TakePicture(Piece piece)
    {
        Stand.LocalRotation = piece.Turned(0);
        var cloth = piece.LayOn(Stand, frame);
        cloth.SharedMaterial = piece.Paint!;
        var film = new RenderTexture(pictureSide, pictureSide);
        Lens.Target = film;
        Lens.Render();
        Lens.Target = null;
        var picture = film.Read();
        film.Unload();
        cloth.Transform.Parent!.Object.DestroyNow();
        return picture;
    }

    static void Free(Piece piece)
    {
        FreePicture(piece);
        piece.Paint?.MainTexture?.Unload();
        piece.Paint?.Unload();
        piece.Paint = null;
    }

    static void FreePicture(Piece piece)
    {
        piece.PaintedPicture?.Texture.Unload();
        piece.PaintedPicture?.Unload();
        piece.PaintedPicture = null;
    }
}
