namespace Lumetto.CodingTools;

/// <summary>Changes a material while a timeline plays: one property of each type, since those of a type share their sum.</summary>
public sealed class RendererShaderTrack : TweenTrack<Renderer, RendererShaderMixerBehaviour, RendererShaderBehaviour>
{
    public override void OnCreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) => Aim(graph, this);

    public override void OnCreateLayerMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        foreach (var child in Children) Aim(graph, child);
    }

    void Aim(TimelineGraph graph, TimelineTrack track)
    {
        var renderer = graph.Player.GetBinding(this) as Renderer;
        foreach (var clip in track.Clips) (clip.Content as RendererShaderClip)?.SetTarget(renderer);
    }
}
