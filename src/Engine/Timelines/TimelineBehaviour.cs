namespace Engine;

/// <summary>What acts while a timeline plays: for a clip, or for a whole track as its mixer.</summary>
[Serializable]
public abstract class TimelineBehaviour
{
    public virtual void OnGraphStart(TimelineNode node) { }
    public virtual void OnGraphStop(TimelineNode node) { }
    public virtual void OnGraphPause(TimelineNode node, bool paused) { }

    /// <summary>Called in each frame in which a clip has some weight; for mixers in each frame, after their clips.</summary>
    /// <param name="bound">What the track acts on.</param>
    public virtual void OnFrame(TimelineNode node, EngineObject? bound) { }

    /// <summary>One of the same settings for one run. What it refers to is shared.</summary>
    public TimelineBehaviour Copy() => (TimelineBehaviour)MemberwiseClone();
}
