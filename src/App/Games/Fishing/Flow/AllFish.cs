namespace Gofishing;

/// <summary>One kind of fish on one level.</summary>
[Serializable]
public sealed class AllFish
{
    public SceneObject? fishModel;
    public string fishName = "";
    public Sprite? fishImage;
    public FishType fishType;
    public int Targetnum;
    public float Countdown;

    /// <summary>Seconds that the child has to land it once it fights.</summary>
    public float reactionTime;

    /// <summary>The share of the way to the rod that one full turn of the wheel pulls it.</summary>
    public float hoockedMove;
}
