namespace Engine;

/// <summary>What game code may set a parameter to.</summary>
public enum AnimatorParameterKind { Bool, Int, Float, Trigger }
