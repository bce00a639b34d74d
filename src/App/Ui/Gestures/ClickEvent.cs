namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is clicked, by any finger.</summary>
public class ClickEvent : PointerCallbacks<ClickEvent>, IPointerClick
{
    public void OnClick(Action? callback) => Plain = callback;
    public void OnClick(Action<ClickEvent>? callback) => WithSender = callback;

    public void OnPointerClick(PointerEvent eventData) => Tell(eventData);
}
