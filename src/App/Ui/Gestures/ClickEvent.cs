namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is clicked, by any finger.</summary>
public class ClickEvent : Component, IPointerClick
{
    Action? _clickAction1;
    Action<ClickEvent>? _clickAction2;

    /// <summary>The last event.</summary>
    public PointerEvent? PointerEventData { get; set; }

    public void OnClick(Action? callback) => _clickAction1 = callback;
    public void OnClick(Action<ClickEvent>? callback) => _clickAction2 = callback;

    public void OnPointerClick(PointerEvent eventData)
    {
        PointerEventData = eventData;
        _clickAction1?.Invoke();
        _clickAction2?.Invoke(this);
    }
}
