using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The child's fish could eat it.</summary>
[Serializable]
public sealed class IsSmaller : FishCondition
{
    protected override bool IsMet() => Child is { } child && child.level >= Fish.level;
}
