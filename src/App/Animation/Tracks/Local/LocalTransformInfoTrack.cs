namespace Lumetto.CodingTools;

/// <summary>Moves, turns and scales an object within its parent.</summary>
public sealed class LocalTransformInfoTrack : InformationTrack<Transform, LocalTransformInfoMixerBehaviour, LocalTransformInfoBehaviour, LocalTransformInfo.Information, LocalTransformInfo>;
