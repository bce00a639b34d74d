namespace Lumetto.LittleGame.FishEatFish;

/// <summary>How hard one round is. Chosen from how the last ones went: see <see cref="EatFishGameManager.SetDifficulty"/>.</summary>
public enum Difficulty { Easy, Normal, Hard }
