namespace Lumetto.Yiro;

/// <summary>What key frames can move. Files hold the numbers.</summary>
public enum SimpleAnimationProps { Position, Rotation, Scale, Alpha }
