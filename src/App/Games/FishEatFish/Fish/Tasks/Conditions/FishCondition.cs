using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>A question about a computer fish and the child's. It is asked about the child's fish of that moment: each round has another one.</summary>
[Serializable]
public abstract class FishCondition : TreeCondition
{
    protected AIFish Fish { get; private set; } = null!;

    protected static EatFishGameManager? Game => EatFishGameManager.Instance;
    protected static PlayerFish? Child => Game?.playerFish is { } child && child != null ? child : null;
    protected static bool IsGolden => AIFishCreator.Instance is { isInGoldenTime: true };

    protected override void OnLoaded() => Fish = Get<AIFish>()!;
}
