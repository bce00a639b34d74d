namespace Gofishing;

public enum FishcustomerType
{
    刺猬 = 0,
    兔子 = 1,
    河马 = 2,

    /// <summary>The finch, who keeps the shop.</summary>
    芬克 = 3,
}
