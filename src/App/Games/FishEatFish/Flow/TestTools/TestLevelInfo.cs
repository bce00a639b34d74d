using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Stands on what tells testers the level of a round.</summary>
public sealed class TestLevelInfo : ForTesters;
