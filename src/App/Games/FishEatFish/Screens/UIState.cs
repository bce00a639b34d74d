namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What the way back means now: leave the game, close the preview, or nothing while one of them is moving.</summary>
public enum UIState { SelectFish, Unlock, Ignore, Other }
