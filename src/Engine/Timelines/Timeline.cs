namespace Engine;

/// <summary>What happens when in a scene: tracks with clips and markers. A <see cref="TimelinePlayer"/> says to whom.</summary>
public sealed class Timeline : Asset
{
    public TimelineTrack[] Tracks = [];

    /// <summary>In seconds; 0 ends with the last clip or marker.</summary>
    public float Length;

    /// <summary>All tracks, parents before their children.</summary>
    internal IEnumerable<TimelineTrack> All => Tracks.SelectMany(static track => track.WithAllBelow());

    internal double End => Length > 0 ? Length : All.Select(static track => track.End).DefaultIfEmpty().Max();
}
