namespace Engine;

/// <summary>What a curve gives before its first and after its last key.</summary>
public enum CurveWrap { Hold, Loop, PingPong }
