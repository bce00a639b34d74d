namespace Lumetto.CodingTools;

/// <summary>Lets an object grow and shrink.</summary>
public sealed class ScaleInfoTrack : InformationTrack<Transform, ScaleInfoMixerBehaviour, ScaleInfoBehaviour, Scale.Information, Scale>;
