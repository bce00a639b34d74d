namespace Lumetto.CodingTools;

/// <summary>Moves an object within its parent.</summary>
public sealed class LocalPositionInfoTrack : InformationTrack<Transform, LocalPositionInfoMixerBehaviour, LocalPositionInfoBehaviour, LocalPosition.Information, LocalPosition>;
