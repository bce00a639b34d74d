using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The smaller fish of the child is close.</summary>
[Serializable]
public sealed class IsInDanger : FishCondition
{
    protected override bool IsMet() => Child is { isBeEaten: false } child && child.level < Fish.level && !IsGolden && Fish.isInDangerRange;
}
