namespace Lumetto.CodingTools;

/// <summary>Lets an object grow and shrink.</summary>
public sealed class ScaleInfoTrack : TweenTrack<Transform, ScaleInfoMixerBehaviour, ScaleInfoBehaviour>;
