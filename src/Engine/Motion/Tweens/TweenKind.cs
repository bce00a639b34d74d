namespace Engine;

/// <summary>What an authored tween changes.</summary>
public enum TweenKind { Move, Turn, Scale, Fade }
