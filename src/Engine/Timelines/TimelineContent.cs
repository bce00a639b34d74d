namespace Engine;

/// <summary>What a clip does, as it is saved.</summary>
[Serializable]
public abstract class TimelineContent
{
    /// <summary>Makes what acts while a timeline plays.</summary>
    protected internal abstract TimelineNode CreateNode(TimelineGraph graph, SceneObject owner);
}
