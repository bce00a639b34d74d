namespace Lumetto.CodingTools;

/// <summary>Turns its object like a dial: a finger circles around its middle.</summary>
public class TurnEvent : Component, IPointerDown, IDrag, IPointerUp
{
    public enum TurnDirectionType { 无方向, 顺时针, 逆时针 }
    public enum TurnShaftType { x轴, y轴, z轴 }

    const int _defaultId = 100;

    /// <summary>The only way in which it can be turned, if there is one.</summary>
    public TurnDirectionType TurnDirection = TurnDirectionType.顺时针;

    /// <summary>The object's own axis.</summary>
    public TurnShaftType TurnShaft = TurnShaftType.z轴;

    int _dir = 1;
    Camera? _camera;
    bool _isContinue, _isDragEnd, _isDowned;
    int _currentPointerId = _defaultId;
    float _disAngle; // the last step in degrees, positive against the clock
    Vector2 _originPosition, _previousDragPosition;
    PointerEvent? _pointerEventData;
    Action? _downAction, _dragEndAction;
    Action<float>? _updateAction;

    public TurnEvent OnDown(Action? callback) { _downAction = callback; return this; }

    /// <summary>Called at each step with its degrees, positive against the clock.</summary>
    public TurnEvent OnUpdate(Action<float>? callback) { _updateAction = callback; return this; }
    public TurnEvent OnDragEnd(Action? callback) { _dragEndAction = callback; return this; }
    public TurnEvent SetTurnDirection(TurnDirectionType direction) { TurnDirection = direction; return this; }
    public TurnEvent SetShaft(TurnShaftType shaft) { TurnShaft = shaft; return this; }

    /// <param name="camera">The one that sees the object; null for a canvas on the screen.</param>
    public TurnEvent SetCamera(Camera? camera) { _camera = camera; return this; }

    /// <summary>Lets it run on when it is released in full swing.</summary>
    public TurnEvent SetContinue() { _isContinue = true; return this; }

    /// <summary>For objects that are seen from behind. What is told of the steps stays the same.</summary>
    public TurnEvent DirectionRectify() { _dir = -1; return this; }

    /// <summary>Ends everything that is under way, running on included.</summary>
    public void InIt()
    {
        _isDowned = _isDragEnd = _isContinue = false;
        _currentPointerId = _defaultId;
    }

    public virtual void OnPointerDown(PointerEvent eventData)
    {
        if (_currentPointerId == _defaultId) _currentPointerId = eventData.Pointer;
        if (eventData.Pointer != _currentPointerId) return;
        _pointerEventData = eventData;
        _isDowned = true;
        _isDragEnd = false;
        // A tap that stops it isn't meant to bring the old swing back.
        _disAngle = 0;
        _originPosition = (_camera == null ? Transform.Position : _camera.WorldToScreen(Transform.Position)).AsVector2();
        _previousDragPosition = eventData.Position;
        _downAction?.Invoke();
    }

    public void OnDrag(PointerEvent eventData)
    {
        if (eventData.Pointer != _currentPointerId) return;
        _pointerEventData = eventData;
        _disAngle = AngleOf(eventData.Position) - AngleOf(_previousDragPosition);
        _previousDragPosition = eventData.Position;
        if (IsAccepted) Turn();
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        if (eventData.Pointer != _currentPointerId) return;
        LetGo();
        _dragEndAction?.Invoke();
        _isDragEnd = _isContinue && IsAccepted && MathF.Abs(_disAngle) > 3;
    }

    protected override void OnFrame()
    {
        if (!_isDragEnd) return;
        _isDragEnd = MathF.Abs(_disAngle) > 0.5f;
        if (!_isDragEnd) return;
        _disAngle *= 0.9f;
        Turn();
    }

    protected override void OnDisabled()
    {
        LetGo();
        _isDragEnd = false;
    }

    /// <summary>The finger may have been lifted while the app was away.</summary>
    protected override void OnPaused(bool paused)
    {
        if (!paused && _isDowned) OnPointerUp(_pointerEventData!);
    }

    /// <summary>Steps of nearly a whole turn are none: the finger has only passed the place where angles begin anew.</summary>
    protected bool IsAccepted => MathF.Abs(_disAngle) < 100 && TurnDirection switch
    {
        TurnDirectionType.顺时针 => _disAngle < 0,
        TurnDirectionType.逆时针 => _disAngle > 0,
        TurnDirectionType.无方向 => true,
        _ => false,
    };

    protected bool IsFollowed(PointerEvent eventData) => eventData.Pointer == _currentPointerId;
    void LetGo() => (_isDowned, _currentPointerId) = (false, _defaultId);

    void Turn() => Turn(_disAngle);

    protected void Turn(float step)
    {
        float angle = _dir * step;
        Transform.Turn(TurnShaft switch
        {
            TurnShaftType.x轴 => new(angle, 0, 0),
            TurnShaftType.y轴 => new(0, angle, 0),
            TurnShaftType.z轴 => new(0, 0, angle),
            _ => default,
        });
        _updateAction?.Invoke(_disAngle);
    }

    /// <summary>In degrees. There is none in the very middle, so steps from or to there aren't accepted.</summary>
    float AngleOf(Vector2 finger)
    {
        var way = _originPosition - finger;
        return way == default ? float.NaN : float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
