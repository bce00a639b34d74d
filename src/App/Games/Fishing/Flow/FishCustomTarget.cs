namespace Gofishing;

/// <summary>The table of difficulty, one entry for each level. Both scenes use it.</summary>
public sealed class FishCustomTarget : Asset
{
    public List<degreeDifficult> DegreetypeFish = [];

    /// <summary>The fish of the order that is being served.</summary>
    public degreeDifficult Current => DegreetypeFish[FishGameControl.currentGameLevel];
}
