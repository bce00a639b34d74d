using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The child's fish can't be hunted now: it shows itself, is safe, or learns something.</summary>
[Serializable]
public sealed class IsPlayerShowing : FishCondition
{
    protected override bool IsMet() => Child is not { isShowTurning: false, isInvulnerable: false } || Game!.isInGuide;
}
