/*
 * During a lesson, picks level 2 fish if it is the big-fish one and level 0 fish otherwise; level
 * 1 never passes.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A lesson is about this fish.</summary>
[Serializable]
public sealed class IsInGuide : FishCondition
{
    protected override bool IsMet() => Game is { isInGuide: true } && UIController.Instance!.guideUI.isInBigFishGuide == (Fish.level == 2) && Fish.level is 0 or 2;
}
