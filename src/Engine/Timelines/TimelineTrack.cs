namespace Engine;

/// <summary>A row of clips that act on one thing, or a group of other tracks.</summary>
[Serializable]
public class TimelineTrack
{
    /// <summary>By which players know it.</summary>
    public string Name = "";
    public TimelineClip[] Clips = [];
    public TimelineMarker[] Markers = [];
    public TimelineTrack[] Children = [];

    /// <summary>
    /// Makes what mixes the clips, or nothing for tracks that only hold others. It comes before the clips' own nodes, so
    /// it may still prepare them.
    /// </summary>
    protected internal virtual TimelineNode? CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) => null;

    internal double End => Math.Max(
        Clips.Select(static clip => (double)clip.Start + clip.Length).DefaultIfEmpty().Max(),
        Markers.Select(static marker => (double)marker.Time).DefaultIfEmpty().Max());

    internal IEnumerable<TimelineTrack> WithAllBelow() => Children.SelectMany(static child => child.WithAllBelow()).Prepend(this);
}
