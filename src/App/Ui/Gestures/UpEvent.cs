namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is let go, by any finger.</summary>
public class UpEvent : Component, IPointerUp
{
    Action? _upAction1;
    Action<UpEvent>? _upAction2;

    /// <summary>The last event.</summary>
    public PointerEvent? PointerEventData { get; set; }

    public void OnUp(Action? callback) => _upAction1 = callback;
    public void OnUp(Action<UpEvent>? callback) => _upAction2 = callback;

    public void OnPointerUp(PointerEvent eventData)
    {
        PointerEventData = eventData;
        _upAction1?.Invoke();
        _upAction2?.Invoke(this);
    }
}
