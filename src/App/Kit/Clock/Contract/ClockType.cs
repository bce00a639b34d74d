namespace Lumetto.Zorbly.X;

/// <summary>A clock, or a visible countdown to the start.</summary>
public enum ClockType { NormalClock, CountDown }
