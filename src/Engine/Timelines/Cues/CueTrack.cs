namespace Engine;

/// <summary>A track of cues: states of an animator, sounds, or when something is there at all.</summary>
public sealed class CueTrack : TimelineTrack
{
    protected internal override TimelineNode CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) => TimelineNode.Create<CueMixer>(graph, inputCount);
}
