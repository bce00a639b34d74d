namespace Lumetto.CodingTools;

/// <summary>Turns an object within its parent, the short way or through all its degrees.</summary>
public sealed class LocalEulerAnglesInfoTrack : TweenTrack<Transform, LocalEulerAnglesInfoMixerBehaviour, LocalEulerAnglesInfoBehaviour>;
