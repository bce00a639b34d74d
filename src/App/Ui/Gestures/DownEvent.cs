namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is pressed, by any finger.</summary>
public class DownEvent : Component, IPointerDown
{
    Action? _downAction1;
    Action<DownEvent>? _downAction2;

    /// <summary>The last event.</summary>
    public PointerEvent? PointerEventData { get; set; }

    public void OnDown(Action? callback) => _downAction1 = callback;
    public void OnDown(Action<DownEvent>? callback) => _downAction2 = callback;

    public void OnPointerDown(PointerEvent eventData)
    {
        PointerEventData = eventData;
        _downAction1?.Invoke();
        _downAction2?.Invoke(this);
    }
}
