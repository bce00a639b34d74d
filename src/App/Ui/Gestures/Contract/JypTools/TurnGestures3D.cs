namespace Lumetto.JypTools;

/// <inheritdoc/>
public class TurnGestures3D : CodingTools.TurnEvent, IBeginDrag
{
    public delegate void VoidDelegate(SceneObject go, TurnGestures3D component, float angle);

    Action<TurnGestures3D>? _onBeginDrag;
    Camera? _camera;

    public TurnGestures3D SetAction(VoidDelegate? turnUpate, Action<TurnGestures3D>? onDown, Action<TurnGestures3D>? onEndDrag, Action<TurnGestures3D>? onBeginDrag)
    {
        _onBeginDrag = onBeginDrag;
        OnUpdate(angle => turnUpate?.Invoke(Object, this, angle));
        OnDown(() => onDown?.Invoke(this));
        OnDragEnd(() => onEndDrag?.Invoke(this));
        return this;
    }

    /// <param name="direction">1 with the clock, -1 against it, 0 both, and with any other it can't be turned.</param>
    public TurnGestures3D SetTurnDirection(int direction)
    {
        TurnDirection = direction switch { 0 => TurnDirectionType.无方向, 1 => TurnDirectionType.顺时针, -1 => TurnDirectionType.逆时针, _ => (TurnDirectionType)(-1) };
        return this;
    }

    /// <param name="shaft">0 for the object's x, 1 for y, 2 for z.</param>
    public TurnGestures3D SetShaft(int shaft)
    {
        TurnShaft = (TurnShaftType)shaft;
        return this;
    }

    public new TurnGestures3D SetCamera(Camera? camera)
    {
        base.SetCamera(_camera = camera);
        return this;
    }

    public new TurnGestures3D DirectionRectify()
    {
        base.DirectionRectify();
        return this;
    }

    /// <summary>Lets it run on when it is released in full swing.</summary>
    public TurnGestures3D SetGo()
    {
        SetContinue();
        return this;
    }

    /// <summary>Where a point lies from another, in degrees.</summary>
    public float GetAngle2(Vector2 p1, Vector2 p2) => float.RadiansToDegrees(MathF.Atan2(p2.Y - p1.Y, p2.X - p1.X));

    /// <summary>The last step was one in which it can be turned.</summary>
    public bool IsRightDirection() => IsAccepted;

    /// <summary>Turns it by so many degrees.</summary>
    public void AngleUpdate(float disAngle) => Turn(disAngle);

    /// <summary>The main camera sees it unless another was set.</summary>
    public override void OnPointerDown(PointerEvent eventData)
    {
        if (_camera == null) SetCamera(Camera.Main);
        base.OnPointerDown(eventData);
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (IsFollowed(pointer)) _onBeginDrag?.Invoke(this);
    }
}
