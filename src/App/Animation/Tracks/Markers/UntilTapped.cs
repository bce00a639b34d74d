namespace Lumetto.CodingTools;

/// <summary>Repeats a part of a timeline until the child taps this object. A marker at the end of that part is bound to it.</summary>
public sealed class UntilTapped : Component, ITimelineListener, IPointerClick
{
    public TimelinePlayer? Player;

    /// <summary>The part, in seconds of the timeline.</summary>
    public float From, To;

    public void OnMarker(TimelineGraph graph, TimelineMarker marker) => graph.Time = From;

    /// <summary>Goes on at once.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (Player?.Graph is { } graph && graph.Time < To) graph.Time = To;
    }
}
