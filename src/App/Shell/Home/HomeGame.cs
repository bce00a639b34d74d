namespace Zorbly.Home;

/// <summary>What can be chosen at home.</summary>
public enum HomeGame { LaneRunner, FishEatFish, Fishing }
