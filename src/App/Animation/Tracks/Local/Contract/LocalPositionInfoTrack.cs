namespace Lumetto.CodingTools;

/// <summary>Moves an object within its parent.</summary>
public sealed class LocalPositionInfoTrack : TweenTrack<Transform, LocalPositionInfoMixerBehaviour, LocalPositionInfoBehaviour>;
