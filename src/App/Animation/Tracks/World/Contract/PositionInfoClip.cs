/*
 * Ties the clip base to its position behaviour, record and Position by type arguments alone.
 */
namespace Lumetto.CodingTools;

public sealed class PositionInfoClip : InformationClip<PositionInfoBehaviour, Position.Information, Position>;
