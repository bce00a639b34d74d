namespace Lumetto.CodingTools;

/// <summary>A clip as it is saved, with the settings that each run takes over.</summary>
public abstract class TweenClip<TBehaviour> : TimelineContent where TBehaviour : TweenBehaviour, new()
{
    public TBehaviour template = new();

    /// <summary>Several players may share a timeline: what one finds on its object is for its own run alone.</summary>
    TBehaviour? prepared;

    /// <summary>Settles it for all runs.</summary>
    private protected void Give(EngineObject? bound)
    {
        if (bound != null) Resolve(template, bound);
    }

    internal void Prepare(EngineObject? bound)
    {
        prepared = (TBehaviour)template.Copy();
        if (bound != null) Resolve(prepared, bound);
    }

    /// <summary>Takes over from the bound object what the clip only names.</summary>
    private protected virtual void Resolve(TBehaviour settings, EngineObject bound) { }

    protected override TimelineNode CreateNode(TimelineGraph graph, SceneObject owner)
    {
        var node = TimelineNode.Create(graph, prepared ?? template);
        prepared = null;
        return node;
    }
}
