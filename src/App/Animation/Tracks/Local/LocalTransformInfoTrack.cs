namespace Lumetto.CodingTools;

/// <summary>Moves, turns and scales an object within its parent.</summary>
public sealed class LocalTransformInfoTrack : TweenTrack<Transform, LocalTransformInfoMixerBehaviour, LocalTransformInfoBehaviour>;
