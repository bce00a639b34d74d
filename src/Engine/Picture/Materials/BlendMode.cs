namespace Engine;

/// <summary>How what is drawn meets what is there. Shaders give colours with their alpha multiplied in.</summary>
public enum BlendMode { None, Alpha, Add, Multiply }
