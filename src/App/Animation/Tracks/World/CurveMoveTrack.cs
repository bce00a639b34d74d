namespace Lumetto.CodingTools;

/// <summary>Moves an object in arcs.</summary>
public sealed class CurveMoveTrack : TweenTrack<Transform, CurveMoveMixerBehaviour, CurveMoveBehaviour>;
