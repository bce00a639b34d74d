namespace Lumetto.CodingTools;

/// <summary>Moves an object in arcs.</summary>
public sealed class CurveMoveTrack : InformationTrack<Transform, CurveMoveMixerBehaviour, CurveMoveBehaviour, Position.Information, Position>;
