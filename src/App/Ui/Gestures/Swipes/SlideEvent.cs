namespace Lumetto.CodingTools;

/// <summary>Tells when a finger that was pressed on its object has slid far enough.</summary>
public class SlideEvent : SlideBase, IPointerDown, IPointerUp
{
    Action? _downAction, _dragAction, _completeAction;
    Action<Direction, PointerEvent>? _updateAction;

    public SlideEvent() => (_disX, _disY) = ((int)Screen.Width / 20, (int)Screen.Width / 10);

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
        if (Begin(eventData)) _downAction?.Invoke();
    }

    public override void OnDrag(PointerEvent eventData)
    {
        _dragAction.Tell();
        var step = Step(eventData);
        _updateAction.Tell(step, eventData);
        if (Completes(eventData, step)) _completeAction?.Invoke();
    }

    /// <summary>Another finger may slide next.</summary>
    public void OnPointerUp(PointerEvent eventData)
    {
        if (IsFollowed(eventData)) LetGo();
    }
}
