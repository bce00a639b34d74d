namespace Engine;

/// <summary>Tells what a track is bound to that a moment has come.</summary>
[Serializable]
public abstract class TimelineMarker
{
    /// <summary>In seconds of the timeline.</summary>
    public float Time;

    /// <summary>It also counts as passed when playing begins after it.</summary>
    public virtual bool IsRetroactive => false;

    /// <summary>Told once in each run.</summary>
    public virtual bool IsToldOnce => false;
}
