using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Some attacks are a dash. Drawn once for each.</summary>
[Serializable]
public sealed class AttackType : FishCondition
{
    float randomValue;

    protected override void OnStarted() => randomValue = Chance.Value;
    protected override bool IsMet() => randomValue < 0.3f && !Fish.isRushing;
}
