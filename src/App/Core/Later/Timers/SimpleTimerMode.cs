namespace Lumetto.Yiro;

/// <summary>When a timer fires: once, every period, every frame, or every physics step.</summary>
public enum SimpleTimerMode { Timeout, Interval, FrameLoop, FixedFrameLoop }
