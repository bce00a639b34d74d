namespace Engine;

/// <summary>Whether nearer things hide what is drawn, and whether it hides what comes behind it.</summary>
public enum DepthMode { Write, Test, Off }
