/*
 * Ties the clip base to the whole transform's behaviour, record and TransformInfo by type
 * arguments.
 */
namespace Lumetto.CodingTools;

public sealed class TransformInfoClip : InformationClip<TransformInfoBehaviour, TransformInfo.Information, TransformInfo>;
