namespace Lumetto.LittleGame.FishEatFish;

/// <summary>How large a fish is at each of its levels.</summary>
[Serializable]
public sealed class FishSize
{
    public List<float> sizeTable = [];
}
