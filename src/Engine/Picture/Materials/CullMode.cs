namespace Engine;

/// <summary>Which side of a triangle isn't drawn.</summary>
public enum CullMode { Back, Front, None }
