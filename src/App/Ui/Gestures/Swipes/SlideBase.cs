namespace Lumetto.CodingTools;

/// <summary>Knows when a finger has slid far enough up, down, left or right. It follows one finger at a time.</summary>
public abstract class SlideBase : Component, IDrag
{
    public enum Direction { Null, 从下到上, 从上到下, 从右到左, 从左到右 }

    const int _defaultId = 100;

    /// <summary>Screen units that a slide has to exceed.</summary>
    protected float _disX, _disY;

    protected Direction _direction;
    Vector2 _startDragPosition, _previousDragPosition;
    int _currentPointerId = _defaultId;

    public abstract void OnDrag(PointerEvent eventData);

    public Direction JudgeDirection(Vector2 currentDir, Vector2 previousDir)
    {
        var way = currentDir - previousDir;
        if (MathF.Abs(way.Y) > MathF.Abs(way.X)) return way.Y > 0 ? Direction.从下到上 : Direction.从上到下;
        return way.X > 0 ? Direction.从左到右 : Direction.从右到左;
    }

    /// <summary>Follows the finger from here, unless it follows another.</summary>
    protected bool Begin(PointerEvent eventData)
    {
        if (_currentPointerId == _defaultId) _currentPointerId = eventData.Pointer;
        if (!IsFollowed(eventData)) return false;
        _startDragPosition = _previousDragPosition = eventData.Position;
        return true;
    }

    /// <summary>The way of the finger since it was asked last.</summary>
    protected Direction Step(PointerEvent eventData)
    {
        var step = JudgeDirection(eventData.Position, _previousDragPosition);
        _previousDragPosition = eventData.Position;
        return step;
    }

    /// <summary>Ends the slide if it is long enough. False also if it went to another side than the wanted one.</summary>
    protected bool Completes(PointerEvent eventData, Direction step)
    {
        if (!IsFollowed(eventData) || !IsFarEnough(step, eventData.Position - _startDragPosition)) return false;
        LetGo();
        return _direction == Direction.Null || _direction == step;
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
