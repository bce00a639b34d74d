using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>It has slipped into its hiding place and stays there for a while.</summary>
[Serializable]
public sealed class IsInHideDuration : FishCondition
{
    protected override bool IsMet() => Time.Now - Fish.startHideTime <= Fish.hideDuration;
}
