namespace Lumetto.CodingTools;

/// <summary>A clip as it is saved, with the settings that each run takes over.</summary>
public abstract class TweenClip<TBehaviour> : TimelineContent where TBehaviour : TweenBehaviour, new()
{
    public TBehaviour template = new();

    /// <summary>The template with what a caller has resolved for all runs, and with what the next run finds. Players may share a timeline.</summary>
    TBehaviour? given, prepared;

    private protected void Give(EngineObject? bound) => given = Resolved(bound);
    internal void Prepare(EngineObject? bound) => prepared = Resolved(bound);

    TBehaviour Resolved(EngineObject? bound)
    {
        var settings = (TBehaviour)(given ?? template).Copy();
        if (bound != null) Resolve(settings, bound);
        return settings;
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
