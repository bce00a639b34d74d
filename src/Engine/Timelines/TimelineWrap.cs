namespace Engine;

/// <summary>What happens at the end of a timeline.</summary>
public enum TimelineWrap { Stop, Hold, Loop }
