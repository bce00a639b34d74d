namespace Lumetto.CodingTools;

/// <summary>Changes a material while a timeline plays: one property of each type, since those of a type share their sum.</summary>
public sealed class RendererShaderTrack : TweenTrack<Renderer, RendererShaderMixerBehaviour, RendererShaderBehaviour>;
