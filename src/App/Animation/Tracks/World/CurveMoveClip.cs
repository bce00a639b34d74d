/*
 * Ties the clip base to CurveMoveBehaviour and the position record by type arguments alone.
 */
namespace Lumetto.CodingTools;

public sealed class CurveMoveClip : InformationClip<CurveMoveBehaviour, Position.Information, Position>;
