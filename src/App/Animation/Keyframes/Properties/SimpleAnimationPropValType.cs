namespace Lumetto.Yiro;

/// <summary>What kind of value a property has.</summary>
public enum SimpleAnimationPropValType { Vector3, Float, Int, String }
