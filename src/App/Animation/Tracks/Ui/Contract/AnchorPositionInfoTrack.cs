namespace Lumetto.CodingTools;

/// <summary>Moves an element of the user interface.</summary>
public sealed class AnchorPositionInfoTrack : TweenTrack<RectTransform, AnchorPositionInfoMixerBehaviour, AnchorPositionInfoBehaviour>;
