namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The way from a test scene into the game.</summary>
public sealed class TestScene : Component
{
    public void BackToFish() => Scenes.Load(EatFishGameManager.SceneName);
}
