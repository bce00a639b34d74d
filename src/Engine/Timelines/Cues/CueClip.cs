/*
 * Gives each run its own copy of the saved cue, and refuses a clip without one.
 */
namespace Engine;

/// <summary>A clip that holds a cue.</summary>
public sealed class CueClip : TimelineContent
{
    public TimelineCue? Cue;

    protected internal override TimelineNode CreateNode(TimelineGraph graph, SceneObject owner) =>
        TimelineNode.Create(graph, Cue ?? throw new InvalidDataException("A clip has no cue"));
}
