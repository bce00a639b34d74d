namespace Lumetto.CodingTools;

/// <summary>Moves, turns and scales an object in the world.</summary>
public sealed class TransformInfoTrack : TweenTrack<Transform, TransformInfoMixerBehaviour, TransformInfoBehaviour>;
