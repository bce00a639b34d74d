using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Stands two levels below the child's fish.</summary>
public sealed class PlayerFishDoSize : FishDoSize
{
    protected override void SetSpeed(float scale) => GetInParents<PlayerFish>()?.eatSpeedUpScale = scale;
}
