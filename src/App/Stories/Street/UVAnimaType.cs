namespace Lumetto.Zorbly.Mellowby;

/// <summary>Whether a transition covers the screen or uncovers it.</summary>
public enum UVAnimaType { In = 0, Out = 1 }
