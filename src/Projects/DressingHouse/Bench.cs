using Lumetto.CodingTools;
using Zorbly.Stories;

namespace DressingHouse;

/// <summary>Where a piece of clothing lies large before the child, to be worked on with a finger.</summary>
public abstract class Bench : Component
{
    protected const int Side = 512; // pixels of what is painted

    /// <summary>Between the marks of a brush of full size, as a share of what is painted: so close that its strokes are unbroken.</summary>
    protected const float Gap = 0.04f;

    const string onTheBench = "OnTheBench";

    /// <summary>What a piece may fill of the cushion.</summary>
    static readonly Vector2 frame = new(2.1f, 1.55f);

    /// <summary>Less deep than this share of its width, a piece can't be worked on from the side.</summary>
    const float thin = 0.65f;

    public Transform View = null!;
    public Transform Stand = null!;
    public Sprite Brush = null!;

    /// <summary>Lies behind the piece, so that it is seen well.</summary>
    public SceneObject Cushion = null!;

    readonly PlayingFinger finger = new();
    bool isWorking; // from the first touch of the piece until the finger lifts
    bool isThin;    // like glasses
    float aside;    // degrees that the child has turned the piece

    /// <summary>The child, or the bench itself, has finished.</summary>
    public event Action<Piece>? Done;

    public Piece? Piece { get; private set; }
    public bool IsOpen => Piece is not null;

    /// <summary>How often a finger has gone over the piece.</summary>
    public int Strokes { get; private set; }

    protected static NoAlphaCoverPaintManager Painter => NoAlphaCoverPaintManager.Instance;
    protected SkinnedMeshRenderer Cloth { get; private set; } = null!;

    /// <summary>World units to one of its mesh.</summary>
    protected float Size => Cloth.Transform.Parent!.LocalScale.X;

    /// <summary>Where a finger would meet the piece: another place for each number, and its middle if there is none.</summary>
    public Vector2 PlaceToWork(int number)
    {
        const int places = 24;
        var middle = Camera.Main!.WorldToScreen(Stand.Position).AsVector2();
        for (int i = 0; i < places; i++)
        {
            var (sin, cos) = MathF.SinCos((number * 5 + i) * 2.4f);
            var place = middle + new Vector2(cos * 1.5f, sin) * (60 + (number * 5 + i) % places * 7);
            if (Painter.ScreenPosToUV(place).X >= 0) return place;
        }
        return middle;
    }

    public void Open(Piece piece)
    {
        Piece = piece;
        Strokes = 0;
        aside = 0;
        Stand.LocalRotation = piece.Turned(0);
        Stand.LocalScale = Vector3.One;
        Cloth = piece.LayOn(Stand, frame);
        Cloth.Name = onTheBench;
        Cloth.Object.Add<MeshCollider>().Mesh = Cloth.Mesh;
        var extent = Cloth.Mesh!.High - Cloth.Mesh.Low;
        isThin = extent.Z < extent.X * thin;
        Cushion.Active = true;
        Cushion.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        Begin(piece, onTheBench);
        Stand.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
    }

    public virtual void Close()
    {
        if (Piece is not { } piece) return;
        StopAllRoutines();
        Piece = null;
        Painter.Destroy();
        Cloth.Transform.Parent!.Object.DestroyNow(); // it would be seen for one more frame
        Cushion.Active = false;
        Done?.Invoke(piece);
    }

    protected abstract void Begin(Piece piece, string model);

    /// <summary>The finger is on the piece.</summary>
    protected abstract void Work(PlayingFinger finger);

    /// <summary>The finger has gone from the piece for the first time since it came there.</summary>
    protected virtual void EndStroke() { }

    protected override void OnFrame()
    {
        if (!IsOpen) return;
        finger.Follow();
        if (!finger.IsDown || finger.WentDown) Lift();
        if (!finger.IsDown) return;
        if (Painter.ScreenPosToUV(finger.Position).X >= 0)
        {
            if (!isWorking) Strokes++;
            isWorking = true;
            Work(finger);
            return;
        }
        Painter.EndPaint();
        // A finger that came down beside the piece turns it, to get at its back. One that slips off while it works doesn't.
        if (isWorking || Pointers.Cast(finger.Position).Object is not null) return;
        aside -= finger.Delta.X * 0.35f;
        Stand.LocalRotation = Piece!.Turned(aside);
    }

    void Lift()
    {
        Painter.EndPaint();
        if (isWorking) EndStroke();
        isWorking = false;
        if (!isThin || aside % 180 == 0) return;
        aside = MathF.Round(aside / 180) * 180;
        Stand.LocalRotateTo(Piece!.Turned(aside), 0.3f).Ease(Ease.OutCubic);
    }

    protected override void OnDestroyed()
    {
        if (IsOpen) Painter.Destroy();
    }
}
