using Lumetto.CodingTools;

namespace DressingHouse;

/// <summary>Where a piece of clothing lies large before the child, to be worked on with a finger.</summary>
public abstract class Bench : Component
{
    protected const int Side = 512; // pixels of what is painted

    const string onTheBench = "OnTheBench";
    const float usual = 1.6f, wide = 2.2f; // the longest side; the width of what is thin
    const float tilt = -14, fromAbove = 22; // hats have their good side on top

    public Transform View = null!, Stand = null!;
    public Sprite Brush = null!;

    /// <summary>Lies behind the piece, so that it is seen well.</summary>
    public SceneObject Cushion = null!;

    Vector2 last;
    Transform model = null!;
    bool isWorking; // from the first touch of the piece until the finger lifts
    bool isThin, isTurned; // like glasses; since the finger came down

    /// <summary>The child, or the bench itself, has finished.</summary>
    public event Action<Piece>? Done;

    public Piece? Piece { get; private set; }
    public bool IsOpen => Piece is not null;
    float Tilt => Piece!.Place == "Hat" ? fromAbove : tilt;

    /// <summary>How often a finger has gone over the piece.</summary>
    public int Strokes { get; private set; }

    protected static NoAlphaCoverPaintManager Painter => NoAlphaCoverPaintManager.Instance;
    protected SkinnedMeshRenderer Cloth { get; private set; } = null!;

    /// <summary>Its longest side as it lies here.</summary>
    protected float Length { get; private set; }

    /// <summary>World units to one of its mesh.</summary>
    protected float Size { get; private set; }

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
        model = piece.Cloth!.Copy(Stand).Transform;
        Cloth = model.Object.GetInChildren<SkinnedMeshRenderer>()!;
        Cloth.Name = onTheBench;
        Cloth.Object.Add<MeshCollider>().Mesh = Cloth.Mesh;
        var (low, high) = (Cloth.Mesh!.Low, Cloth.Mesh.High);
        var extent = high - low;
        isThin = extent.Z < extent.X * 0.65f;
        isTurned = false;
        float longest = MathF.Max(extent.X, MathF.Max(extent.Y, extent.Z));
        Size = isThin ? MathF.Min(wide / extent.X, usual / extent.Y) : usual / longest;
        Length = longest * Size;
        model.LocalScale = new(Size);
        model.LocalPosition = (low + high) * (-0.5f * Size);
        Stand.LocalEuler = Turned(Tilt, 0);
        Stand.LocalScale = Vector3.One;
        Cushion.Active = true;
        Cushion.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        Begin(piece, onTheBench);
        Stand.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
    }

    /// <summary>How the piece lies when its good side is seen: what is worn on the back shows its back.</summary>
    protected Vector3 Turned(float down, float aside) => Piece!.Place == "Back" ? new(-down, aside, 0) : new(down, 180 + aside, 0);

    public virtual void Close()
    {
        if (Piece is not { } piece) return;
        Piece = null;
        Painter.Destroy();
        model.Object.Destroy();
        Cushion.Active = false;
        Done?.Invoke(piece);
    }

    protected abstract void Begin(Piece piece, string model);

    /// <summary>The finger is on the piece.</summary>
    protected abstract void Work(Vector2 finger);
    protected virtual void Lift() => Painter.EndPaint();

    protected override void OnFrame()
    {
        if (!IsOpen) return;
        var finger = Input.MousePosition;
        if (!Input.IsDown())
        {
            isWorking = false;
            Lift();
            // Seen from its edge there is nothing to paint on.
            if (isThin && isTurned) Stand.LocalRotateTo(new Vector3(Turned(Tilt, 0).X, MathF.Round(Stand.LocalEuler.Y / 180) * 180, 0), 0.3f).Ease(Ease.OutCubic);
            isTurned = false;
        }
        else if (Painter.ScreenPosToUV(finger).X >= 0)
        {
            if (!isWorking) Strokes++;
            isWorking = true;
            Work(finger);
        }
        else
        {
            Lift();
            // A finger that came down beside the piece turns it, to get at its back. One that slips off while it works doesn't.
            if (!isWorking && !Input.WentDown() && !Pointers.IsOverObject())
            {
                Stand.LocalEuler += new Vector3(0, (last.X - finger.X) * 0.35f, 0);
                isTurned = true;
            }
        }
        last = finger;
    }

    protected override void OnDestroyed()
    {
        if (IsOpen) Painter.Destroy();
    }
}
