/*
 * Moves the burst to its fish's place on the canvas, at once when the fish is set and then each
 * frame, as long as fish and game exist.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A burst of light that stays over its fish.</summary>
public sealed class EvolutionEffect : Component
{
    FishBase? targetFish;

    public void SetTargetFish(FishBase fish)
    {
        targetFish = fish;
        Follow();
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance != null && targetFish != null) Follow();
    }

    void Follow() => Transform.LocalPosition = FishTools.WorldToUIPoint(UIController.Instance!.canvas, targetFish!.Transform.Position, 0);
}
