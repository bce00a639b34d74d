namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is let go, by any finger.</summary>
public class UpEvent : PointerCallbacks<UpEvent>, IPointerUp
{
    public void OnUp(Action? callback) => Plain = callback;
    public void OnUp(Action<UpEvent>? callback) => WithSender = callback;

    public void OnPointerUp(PointerEvent eventData) => Tell(eventData);
}
