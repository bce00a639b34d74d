namespace Lumetto.CodingTools;

/// <summary>Changes the whole layout of an element of the user interface.</summary>
public sealed class RectTransformInfoTrack : TweenTrack<RectTransform, RectTransformInfoMixerBehaviour, RectTransformInfoBehaviour>;
