/// <summary>Lets an element of the user interface be dragged.</summary>
public class XMoveUI : Component, IBeginDrag, IDrag, IEndDrag, IPointerDown, IPointerUp
{
    protected bool IfCanDrag = true, IsDragging;

    // Where it was when it started.
    protected SceneObject? ObjParent;
    /// <summary>
    /// OnStarted fills these, so until it runs they hold defaults, and nothing here updates them
    /// later.
    /// </summary>
    protected Vector3 OriLocalPos, OriLocalScale, OriPos, OriScale;
    protected Quaternion OriLocalRotation, OriRotation;

    /// <summary>
    /// Counted afresh at each event: 0 touches, as with a mouse, or 1 may move it, while 2 may not.
    /// </summary>
    bool MayMove => IfCanDrag && Input.Touches.Count <= 1;

    public virtual void Init() => IfCanDrag = true;

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (MayMove) IsDragging = true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        Log.Info("u  want  drag============");
        // Tests MayMove and not IsDragging, so a drag that began with two fingers starts to move
        // the element once one is lifted. Its origin goes to the finger, as no offset from the
        // grip is kept.
        if (MayMove) Transform.Position = XUtility.ScreenToUi(pointer, (RectTransform)Transform);
    }

    public virtual void OnEndDrag(PointerEvent pointer) => IsDragging = false;
    public virtual void OnPointerDown(PointerEvent pointer) { }
    public virtual void OnPointerUp(PointerEvent pointer) { }

    protected override void OnStarted()
    {
        ObjParent = Transform.Parent?.Object;
        OriLocalPos = Transform.LocalPosition;
        OriLocalScale = Transform.LocalScale;
        OriLocalRotation = Transform.LocalRotation;
        OriPos = Transform.Position;
        OriScale = Transform.Scale;
        OriRotation = Transform.Rotation;
    }
}
