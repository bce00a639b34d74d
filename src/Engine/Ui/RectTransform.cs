namespace Engine;

/// <summary>
/// The place of a user interface element: a rectangle that hangs by its anchors in its parent's rectangle.
/// Computed when it is read, and only if something it depends on has changed.
/// </summary>
public class RectTransform : Transform, ITweenTarget<RectTransform>
{
    [Authored] Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), sizeDelta = new(100), anchoredPosition;
    Vector2 size;
    bool isPlaced; // only while its parents are, too

    /// <summary>Where its lower left corner hangs: shares of the parent's width and height.</summary>
    public Vector2 AnchorMin { get => anchorMin; set { if (anchorMin != value) { anchorMin = value; Change(); } } }
    public Vector2 AnchorMax { get => anchorMax; set { if (anchorMax != value) { anchorMax = value; Change(); } } }

    /// <summary>The point, as shares of its own size, that its position means and about which it turns.</summary>
    public Vector2 Pivot { get => pivot; set { if (pivot != value) { pivot = value; Change(); } } }

    /// <summary>Its size beyond the distance of its anchors; its size itself when they are together.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set { if (sizeDelta != value) { sizeDelta = value; Change(); } } }

    /// <summary>From the point between its anchors to its pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (anchoredPosition == value) return;
            // A mere move leaves everything below in its place, so nothing needs a new layout.
            if (isPlaced) RawLocalPosition += new Vector3(value - anchoredPosition, 0);
            anchoredPosition = value;
            Touch();
        }
    }

    public Vector3 AnchoredPosition3
    {
        get => new(anchoredPosition, RawLocalPosition.Z);
        set
        {
            RawLocalPosition = RawLocalPosition with { Z = value.Z };
            anchoredPosition = new(value.X, value.Y);
            Change();
        }
    }

    /// <summary>From the lower anchor to its lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var moved = value - OffsetMin;
            sizeDelta -= moved;
            anchoredPosition += moved * (Vector2.One - pivot);
            Change();
        }
    }

    /// <summary>From the upper anchor to its upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var moved = value - OffsetMax;
            sizeDelta += moved;
            anchoredPosition += moved * pivot;
            Change();
        }
    }

    /// <summary>Its real size. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get { Settle(); return size; }
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    /// <summary>Its rectangle in its own space, where the pivot is 0.</summary>
    public Rect Rect
    {
        get
        {
            var now = Size;
            return new(-pivot.X * now.X, -pivot.Y * now.Y, now.X, now.Y);
        }
    }

    /// <summary>Its four corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = ToWorld(new(rect.X, rect.Y, 0));
        corners[1] = ToWorld(new(rect.X, rect.Y + rect.Height, 0));
        corners[2] = ToWorld(new(rect.X + rect.Width, rect.Y + rect.Height, 0));
        corners[3] = ToWorld(new(rect.X + rect.Width, rect.Y, 0));
    }

    /// <summary>Where a point of the screen lies in its own space.</summary>
    /// <param name="point">In screen units, as pointers give it.</param>
    /// <param name="camera">The one that sees it; null for a canvas on the screen.</param>
    public Vector2 FromScreen(Vector2 point, Camera? camera)
    {
        var local = ToLocal(PointerRay.Through(point, camera).At(this));
        return new(local.X, local.Y);
    }

    /// <summary>Hangs it between two points of its parent, with an equal margin on all sides.</summary>
    public void Stretch(Vector2 from, Vector2 to, float margin = 0)
    {
        (anchorMin, anchorMax) = (from, to);
        sizeDelta = new(-2 * margin);
        anchoredPosition = (pivot - new Vector2(0.5f)) * sizeDelta;
        Change();
    }

    /// <summary>Fills its parent.</summary>
    public void Fill(float margin = 0) => Stretch(Vector2.Zero, Vector2.One, margin);

    /// <summary>Hangs it at one point of its parent (shares of its size) with a size of its own.</summary>
    public void Place(Vector2 anchor, Vector2 position, Vector2 size)
    {
        anchorMin = anchorMax = anchor;
        anchoredPosition = position;
        sizeDelta = size;
        Change();
    }

    /// <summary>Gives an object with a plain transform a rectangle in its place.</summary>
    internal static RectTransform Ensure(SceneObject thing) => thing.Transform as RectTransform ?? thing.Add<RectTransform>();

    Vector2 ParentSize => Parent is RectTransform parent ? parent.Size : Vector2.Zero;

    /// <summary>The point between its anchors, in its parent's space.</summary>
    Vector2 Hook
    {
        get
        {
            if (Parent is not RectTransform parent) return Vector2.Zero;
            return parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot);
        }
    }

    private protected override void Settle()
    {
        if (isPlaced) return;
        size = ParentSize * (anchorMax - anchorMin) + sizeDelta;
        RawLocalPosition = new(Hook + anchoredPosition, RawLocalPosition.Z);
        isPlaced = true;
    }

    private protected override void OnMoved()
    {
        var position = RawLocalPosition;
        anchoredPosition = new Vector2(position.X, position.Y) - Hook;
    }

    protected override void OnAuthored() => Change();
    private protected override void OnParentSet() => Change();
    private protected override void OnChildrenChanged() => Canvas.MarkContent();
    internal override void OnActivity() => Canvas.MarkContent();

    void Change()
    {
        Layouts.IsStale = true;
        Unplace();
        Touch();
    }

    void Unplace()
    {
        if (!isPlaced) return;
        isPlaced = false;
        foreach (var child in ChildList)
            if (child is RectTransform rect) rect.Unplace();
    }
}
