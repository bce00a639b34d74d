namespace Lumetto.CodingTools;

/// <summary>How a clip goes on after its first round.</summary>
public enum TweenLoopType { Repeat, Reverse, PingPong }
