namespace Gofishing;

/// <summary>The fish of one level. Others know a fish by its row here.</summary>
[Serializable]
public sealed class degreeDifficult
{
    public List<AllFish> AllkindsFish = [];

    /// <summary>The last row of a kind; 0 if there is none.</summary>
    public int RowOf(FishType kind) => Math.Max(0, AllkindsFish.FindLastIndex(fish => fish.fishType == kind));
}
