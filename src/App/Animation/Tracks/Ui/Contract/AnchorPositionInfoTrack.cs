namespace Lumetto.CodingTools;

/// <summary>Moves an element of the user interface.</summary>
public sealed class AnchorPositionInfoTrack : InformationTrack<RectTransform, AnchorPositionInfoMixerBehaviour, AnchorPositionInfoBehaviour, AnchoredPosition.Information, AnchoredPosition>;
