namespace Lumetto.CodingTools;

/// <summary>Turns an object in the world, the short way or through all its degrees.</summary>
public sealed class EulerAnglesInfoTrack : TweenTrack<Transform, EulerAnglesInfoMixerBehaviour, EulerAnglesInfoBehaviour>;
