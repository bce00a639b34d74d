namespace IOSPacker;

/// <summary>The same games as the tools that pack them know them.</summary>
public enum PackerGameType { Runner, FishEatFish, Fishing, Street, LittleStar, Max = 20, Null }
