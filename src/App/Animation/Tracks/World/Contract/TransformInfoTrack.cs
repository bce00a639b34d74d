namespace Lumetto.CodingTools;

/// <summary>Moves, turns and scales an object in the world.</summary>
public sealed class TransformInfoTrack : InformationTrack<Transform, TransformInfoMixerBehaviour, TransformInfoBehaviour, TransformInfo.Information, TransformInfo>;
