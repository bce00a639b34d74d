namespace IOSPacker;

/// <summary>The games that were made as projects of their own and packed into this app. The rest is free, and named by its numbers.</summary>
public enum GameType
{
    Default, Runner, FishEatFish, Fishing, Street, LittleStar, DressingHouse,
    Game7, Game8, Game9, Game10, Game11, Game12, Game13, Game14, Game15, Game16,
}
