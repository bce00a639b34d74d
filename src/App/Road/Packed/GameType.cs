namespace IOSPacker;

/// <summary>The games that were made as projects of their own and packed into this app.</summary>
public enum GameType { Default, Runner, FishEatFish, Fishing, Street, LittleStar }
