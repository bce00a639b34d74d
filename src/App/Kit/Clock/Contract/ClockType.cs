namespace Lumetto.Zorbly.X;

/// <summary>A clock, or a countdown to the start that everybody sees.</summary>
public enum ClockType { NormalClock, CountDown }
