using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Everything is gold, and no fish hunts.</summary>
[Serializable]
public sealed class InGoldenTime : FishCondition
{
    protected override bool IsMet() => IsGolden;
}
