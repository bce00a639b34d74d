namespace Lumetto.CodingTools;

/// <summary>Moves and turns an object within its parent.</summary>
public sealed class LocalPositionEulerAnglesInfoTrack : InformationTrack<Transform, LocalPositionEulerAnglesInfoMixerBehaviour, LocalPositionEulerAnglesInfoBehaviour, LocalPositionEulerAngles.Information, LocalPositionEulerAngles>;
