namespace Lumetto.CodingTools;

/// <summary>Turns an object within its parent, the short way or through all its degrees.</summary>
public sealed class LocalEulerAnglesInfoTrack : InformationTrack<Transform, LocalEulerAnglesInfoMixerBehaviour, LocalEulerAnglesInfoBehaviour, LocalEulerAngles.Information, LocalEulerAngles>;
