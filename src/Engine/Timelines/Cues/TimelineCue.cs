namespace Engine;

/// <summary>Does something to what its track is bound to when its clip begins, and when it ends.</summary>
public abstract class TimelineCue : TimelineBehaviour
{
    internal bool IsOn;

    /// <summary>Before any clip of the track has begun.</summary>
    protected internal virtual void Prepare(EngineObject bound) { }

    /// <param name="node">Tells how far the clip is: the timeline may have jumped into its middle.</param>
    /// <param name="bound">What the track acts on.</param>
    protected internal abstract void Begin(TimelineNode node, EngineObject bound);

    /// <summary>Also called when the timeline is stopped.</summary>
    protected internal virtual void End(EngineObject bound) { }
    protected internal virtual void Pause(EngineObject bound, bool paused) { }
}
