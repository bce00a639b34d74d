namespace Lumetto.CodingTools;

/// <summary>Tells code of one kind of touch on its object, by any finger. Setting a callback replaces the last one of its type.</summary>
public abstract class PointerCallbacks<TSelf> : Component where TSelf : PointerCallbacks<TSelf>
{
    private protected Action? Plain;
    private protected Action<TSelf>? WithSender;

    /// <summary>The last event.</summary>
    public PointerEvent? PointerEventData { get; set; }

    private protected void Tell(PointerEvent eventData)
    {
        PointerEventData = eventData;
        Plain.Tell();
        WithSender.Tell((TSelf)this);
    }
}
