namespace Lumetto.CodingTools;

/// <summary>Moves an object through the world.</summary>
public sealed class PositionInfoTrack : TweenTrack<Transform, PositionInfoMixerBehaviour, PositionInfoBehaviour>;
