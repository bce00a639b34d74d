namespace Lumetto.CodingTools;

/// <summary>A track of tween clips, whose mixer acts on a component of one type.</summary>
public abstract class TweenTrack<TBinding, TMixer, TBehaviour> : TimelineTrack
    where TBinding : EngineObject where TMixer : TweenMixerBehaviour<TBinding, TBehaviour>, new() where TBehaviour : TweenBehaviour, new()
{
    protected override TimelineNode? CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        OnCreateTrackMixer(graph, owner, inputCount);
        return TimelineNode.Create<TMixer>(graph, inputCount);
    }

    /// <summary>Prepares the clips of the child tracks as if they were its own.</summary>
    public virtual TimelineNode? CreateLayerMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        OnCreateLayerMixer(graph, owner, inputCount);
        return null;
    }

    /// <summary>The last moment to change the clips' settings for this run.</summary>
    public virtual void OnCreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) => Prepare(graph, this);

    public virtual void OnCreateLayerMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        foreach (var child in Children) Prepare(graph, child);
    }

    void Prepare(TimelineGraph graph, TimelineTrack track)
    {
        var bound = graph.Player.GetBinding(this) as TBinding;
        foreach (var clip in track.Clips) (clip.Content as TweenClip<TBehaviour>)?.Prepare(bound);
    }
}
