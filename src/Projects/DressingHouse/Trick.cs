namespace DressingHouse;

/// <summary>What a piece of clothing does when it is put on or touched.</summary>
public enum Trick { Bounce, Spin, Jump, Wobble, Flap, Sparkle, Stamp, Twirl, Fly }
