namespace Lumetto.CodingTools;

/// <summary>Moves and turns an object within its parent.</summary>
public sealed class LocalPositionEulerAnglesInfoTrack : TweenTrack<Transform, LocalPositionEulerAnglesInfoMixerBehaviour, LocalPositionEulerAnglesInfoBehaviour>;
