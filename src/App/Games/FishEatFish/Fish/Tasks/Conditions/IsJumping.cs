using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>It is in a hiding place.</summary>
[Serializable]
public sealed class IsJumping : FishCondition
{
    protected override bool IsMet() => Fish.isJumping;
}
