namespace Lumetto.JypTools;

/// <inheritdoc/>
public class DragGestures2D : CodingTools.DragEvent2D
{
    public delegate void VoidDelegate(PointerEvent pointer, SceneObject go, DragGestures2D component);

    /// <summary>The axis on which it stays where it is.</summary>
    public new enum LimitShaft { Null, X, Y }

    public DragGestures2D SetAction(Canvas canvas, VoidDelegate? onDownBefore, VoidDelegate? onDown, VoidDelegate? onDrag, VoidDelegate? onEndDrag)
    {
        SetCanvas(canvas);
        OnOffset(_ => onDownBefore?.Invoke(PointerEventData!, Object, this));
        OnDown(_ => onDown?.Invoke(PointerEventData!, Object, this));
        OnDrag(_ => onDrag?.Invoke(PointerEventData!, Object, this));
        OnDragEnd(_ => onEndDrag?.Invoke(PointerEventData!, Object, this));
        return this;
    }

    public new DragGestures2D SetUpdatePositionState(bool state)
    {
        base.SetUpdatePositionState(state);
        return this;
    }

    public DragGestures2D SetLimitShaft(LimitShaft limitShaft)
    {
        base.SetLimitShaft((CodingTools.LimitShaft)limitShaft);
        return this;
    }

    /// <summary>From the finger to the element, until the next press.</summary>
    public DragGestures2D SetOffset(Vector3 offset)
    {
        InitOffset = offset;
        return this;
    }

    /// <summary>On a canvas that lies on the screen itself, the element comes to lie there too.</summary>
    protected override Vector3 Lock(Vector3 now, Vector3 wanted) => base.Lock(AreaLimitCamera == null ? now with { Z = 0 } : now, wanted);

    /// <summary>Here the callback may still change the offset that was found.</summary>
    protected override void ChooseOffset(PointerEvent eventData)
    {
        InitOffset = Transform.Position - PointerToWorld(eventData.Position);
        OffsetAction?.Invoke(this);
    }

    public PointerEvent? GetPointerEventData() => PointerEventData;
    public Vector3 GetPosition(PointerEvent pointer) => PointerToWorld(pointer.Position);
    public void UpdatePosition(PointerEvent pointer) => Follow(pointer);
}
