namespace Gofishing;

/// <summary>How a fish moves: it swims, jumps or dives. Only a swimming fish sees the bait.</summary>
public enum Movingtype { 游动 = 0, 跳起 = 1, 沉浮 = 2 }
