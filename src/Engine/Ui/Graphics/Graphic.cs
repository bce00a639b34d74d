namespace Engine;

/// <summary>Something that a canvas shows in the rectangle of its object.</summary>
public abstract class Graphic : Component, ITweenTarget<Graphic>
{
    readonly FlatMesh mesh = new();
    [Authored] Color color = Color.White;
    [Authored] Material? material;
    bool isStale = true;
    Rect built;

    /// <summary>Whether it holds pointers up. What is mere decoration lets them through.</summary>
    public bool TakesPointers = true;

    /// <summary>Pointers meet the ellipse inside its rectangle only, as the picture of a round button shows it.</summary>
    public bool IsRound;

    public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>Its opacity alone.</summary>
    public float Alpha { get => color.a; set => Color = color.WithAlpha(value); }

    /// <summary>Null for the usual look.</summary>
    public Material? Material { get => material; set => material = value; }

    /// <summary>The place it fills.</summary>
    public RectTransform Box => (RectTransform)Transform;

    /// <summary>Whether a point of the world that lies on its rectangle belongs to it.</summary>
    internal bool Covers(Vector3 place)
    {
        if (!IsRound) return true;
        var (rect, local) = (Box.Rect, Transform.ToLocal(place));
        return ((new Vector2(local.X, local.Y) - rect.Center) * 2 / rect.Size).Length() <= 1;
    }

    /// <summary>What its widget does to its colour, beside the colour itself.</summary>
    internal Color Tint = Color.White;

    /// <summary>Makes its quads anew before it is drawn next.</summary>
    protected void Redraw()
    {
        isStale = true;
        Version++;
    }

    /// <summary>Rises whenever its look may have changed.</summary>
    internal int Version { get; private set; }

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }

    /// <summary>Fills the mesh in the space of its object.</summary>
    /// <param name="mesh">Comes empty.</param>
    private protected abstract void Build(FlatMesh mesh, in CanvasScale canvas);

    /// <summary>Whether what it built is out of date for reasons outside of its own properties.</summary>
    private protected virtual bool IsOutdated(in CanvasScale canvas) => false;

    protected override void OnCreated() => RectTransform.Ensure(Object);
    protected override void OnAuthored() => Redraw();

    protected override void OnEnabled() => Canvas.MarkContent();
    protected override void OnDisabled() => Canvas.MarkContent();
    protected override void OnParentChanged() => Canvas.MarkContent();

    /// <summary>Its quads in the world, up to date; null when nothing of it can be seen.</summary>
    internal FlatMesh? Prepare(Color tint, in CanvasScale canvas)
    {
        // Invisible covers that only catch presses are common, and may be as big as the screen.
        if (color.a <= 0 && material is null) return null;
        var rect = Box.Rect;
        if (isStale || rect != built || IsOutdated(canvas))
        {
            // Before building: a build that fails would fail again in each frame.
            (isStale, built) = (false, rect);
            mesh.Clear();
            try { Build(mesh, canvas); }
            catch (Exception error) { Log.Exception(error); }
        }
        if (mesh.IsEmpty) return null;
        mesh.Place(Transform, tint * Tint);
        return mesh;
    }
}
