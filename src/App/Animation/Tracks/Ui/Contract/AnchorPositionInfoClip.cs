/*
 * Ties the general clip to the types used for anchored positions.
 */
namespace Lumetto.CodingTools;

public sealed class AnchorPositionInfoClip : InformationClip<AnchorPositionInfoBehaviour, AnchoredPosition.Information, AnchoredPosition>;
