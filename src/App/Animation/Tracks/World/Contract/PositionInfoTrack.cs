namespace Lumetto.CodingTools;

/// <summary>Moves an object through the world.</summary>
public sealed class PositionInfoTrack : InformationTrack<Transform, PositionInfoMixerBehaviour, PositionInfoBehaviour, Position.Information, Position>;
