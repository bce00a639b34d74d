using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Stands right below a computer fish.</summary>
public sealed class AIFishDoSize : FishDoSize
{
    protected override void SetSpeed(float scale) => GetInParents<AIFish>()?.moveSpeedScale = scale;
}
