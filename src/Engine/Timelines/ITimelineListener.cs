namespace Engine;

/// <summary>A component that is told about the markers of its track.</summary>
public interface ITimelineListener
{
    void OnMarker(TimelineGraph graph, TimelineMarker marker);
}
