using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>It has just seen the child's fish, which is worth a hunt: neither too small for that, nor safe.</summary>
[Serializable]
public sealed class IsInAlarm : FishCondition
{
    protected override bool IsMet() => Child is { level: >= 1, isShowTurning: false, isInvulnerable: false, isBeEaten: false } child
        && child.level < Fish.level && !IsGolden && !Fish.isRushing && Fish.canLookPlayer;
}
