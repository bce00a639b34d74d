namespace Lumetto.CodingTools;

/// <summary>A clip as it is saved, with the settings that each run takes over.</summary>
public abstract class TweenClip<TBehaviour> : TimelineContent where TBehaviour : TweenBehaviour, new()
{
    public TBehaviour template = new();

    protected override TimelineNode CreateNode(TimelineGraph graph, SceneObject owner) => TimelineNode.Create(graph, template);
}
