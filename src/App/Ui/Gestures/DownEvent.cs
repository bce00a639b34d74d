namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is pressed, by any finger.</summary>
public class DownEvent : PointerCallbacks<DownEvent>, IPointerDown
{
    public void OnDown(Action? callback) => Plain = callback;
    public void OnDown(Action<DownEvent>? callback) => WithSender = callback;

    public void OnPointerDown(PointerEvent eventData) => Tell(eventData);
}
