namespace Lumetto.CodingTools;

/// <summary>Markers that an <see cref="EventMarkerReceiver"/> carries out.</summary>
public sealed class EventMarkerTrack : TimelineTrack;
