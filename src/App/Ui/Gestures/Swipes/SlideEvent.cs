namespace Lumetto.CodingTools;

/// <summary>Tells when a finger has slid far enough up, down, left or right from its object. It follows one finger at a time.</summary>
public class SlideEvent : Component, IPointerDown, IDrag, IPointerUp
{
    public enum Direction { Null, 从下到上, 从上到下, 从右到左, 从左到右 }

    const int _defaultId = 100;

    Direction _direction;
    float _disX = (int)Screen.Width / 20, _disY = (int)Screen.Width / 10; // screen units that a slide has to exceed
    Vector2 _startDragPosition, _previousDragPosition;
    int _currentPointerId = _defaultId;
    Action? _downAction, _dragAction, _completeAction;
    Action<Direction, PointerEvent>? _updateAction;

    public SlideEvent OnDown(Action? callback) { _downAction = callback; return this; }

    /// <summary>Called at each step of any finger.</summary>
    public SlideEvent OnDrag(Action? callback) { _dragAction = callback; return this; }

    /// <summary>The same with the way of that step.</summary>
    public SlideEvent OnUpdate(Action<Direction, PointerEvent>? callback) { _updateAction = callback; return this; }
    public SlideEvent OnComplete(Action? callback) { _completeAction = callback; return this; }

    /// <summary>Slides to other sides end without a call. By default every side will do.</summary>
    public SlideEvent SetDirection(Direction direction) { _direction = direction; return this; }
    public SlideEvent SetDisX(float distance) { _disX = distance; return this; }
    public SlideEvent SetDisY(float distance) { _disY = distance; return this; }

    public void OnPointerDown(PointerEvent eventData)
    {
        if (_currentPointerId == _defaultId) _currentPointerId = eventData.Pointer;
        if (eventData.Pointer != _currentPointerId) return;
        _startDragPosition = _previousDragPosition = eventData.Position;
        _downAction?.Invoke();
    }

    public void OnDrag(PointerEvent eventData)
    {
        _dragAction?.Invoke();
        var step = JudgeDirection(eventData.Position, _previousDragPosition);
        _previousDragPosition = eventData.Position;
        _updateAction?.Invoke(step, eventData);
        if (eventData.Pointer != _currentPointerId || !IsFarEnough(step, eventData.Position - _startDragPosition)) return;
        _currentPointerId = _defaultId;
        if (_direction == Direction.Null || _direction == step) _completeAction?.Invoke();
    }

    /// <summary>Another finger may slide next.</summary>
    public void OnPointerUp(PointerEvent eventData)
    {
        if (eventData.Pointer == _currentPointerId) _currentPointerId = _defaultId;
    }

    public Direction JudgeDirection(Vector2 currentDir, Vector2 previousDir)
    {
        var way = currentDir - previousDir;
        if (MathF.Abs(way.Y) > MathF.Abs(way.X)) return way.Y > 0 ? Direction.从下到上 : Direction.从上到下;
        return way.X > 0 ? Direction.从左到右 : Direction.从右到左;
    }

    protected bool IsFollowed(PointerEvent eventData) => eventData.Pointer == _currentPointerId;
    protected void LetGo() => _currentPointerId = _defaultId;

    protected override void OnDisabled() => LetGo();

    /// <summary>The whole way counts on the side to which the finger goes at last.</summary>
    bool IsFarEnough(Direction step, Vector2 way) => step switch
    {
        Direction.从下到上 => way.Y > _disY,
        Direction.从上到下 => -way.Y > _disY,
        Direction.从左到右 => way.X > _disX,
        _ => -way.X > _disX,
    };
}
