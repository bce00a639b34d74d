namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is clicked through a picture of its scene.</summary>
public class VClickEvent : VBaseEvent
{
    Action? _clickAction1;
    Action<VClickEvent>? _clickAction2;

    public void OnVClick(Action? callback) => _clickAction1 = callback;
    public void OnVClick(Action<VClickEvent>? callback) => _clickAction2 = callback;

    protected override void Ended(Vector2 position)
    {
        if (!IsHit(position)) return;
        _clickAction1?.Invoke();
        _clickAction2?.Invoke(this);
    }
}
