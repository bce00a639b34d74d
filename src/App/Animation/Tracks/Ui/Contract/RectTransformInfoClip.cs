/*
 * Ties the general clip to the types used for whole layouts.
 */
namespace Lumetto.CodingTools;

public sealed class RectTransformInfoClip : InformationClip<RectTransformInfoBehaviour, RectTransformInfo.Information, RectTransformInfo>;
