namespace IOSPacker;

/// <summary>The same games as the tools that pack them know them.</summary>
public enum PackerGameType
{
    Runner, FishEatFish, Fishing, Street, LittleStar, DressingHouse,
    Game6, Game7, Game8, Game9, Game10, Game11, Game12, Game13, Game14, Game15, Game16, Game17, Game18, Game19, Max, Null,
}
