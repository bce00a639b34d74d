/*
 * Hands the bound object to the information clips when a mixer is created, so that they can look
 * up their states by name. A layer mixer does this for the clips of the child tracks.
 */
namespace Lumetto.CodingTools;

/// <summary>Moves an object between its snapshots, which are looked up when playing begins.</summary>
public abstract class InformationTrack<TBinding, TMixer, TBehaviour, TInfo, TSnapshots> : TweenTrack<TBinding, TMixer, TBehaviour>
    where TBinding : Transform where TMixer : TweenMixerBehaviour<TBinding, TBehaviour>, new()
    where TBehaviour : InformationBehaviour<TInfo>, new() where TInfo : InformationBase, new() where TSnapshots : AbstractInformation<TInfo>
{
    public override void OnCreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) => Resolve(graph, this);

    public override void OnCreateLayerMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        foreach (var child in Children) Resolve(graph, child);
    }

    void Resolve(TimelineGraph graph, TimelineTrack track)
    {
        // The binding is that of this track even for a child's clips. If it is no TBinding, the
        // clips are given null.
        var bound = graph.Player.GetBinding(this) as TBinding;
        foreach (var clip in track.Clips) (clip.Content as InformationClip<TBehaviour, TInfo, TSnapshots>)?.SetInfo(bound);
    }
}
