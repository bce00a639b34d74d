namespace Gofishing;

/// <summary>What the finch does with the rod.</summary>
public enum ChangeFishingAnimation
{
    /// <summary>Waits before it fishes.</summary>
    钓鱼前待机 = 0,

    /// <summary>Casts.</summary>
    抛线 = 1,

    /// <summary>Pulls against a fish.</summary>
    拉线 = 2,

    /// <summary>Takes the line in.</summary>
    收杆 = 3,

    /// <summary>Lifts a fish out.</summary>
    钓起 = 4,

    /// <summary>Waits for a bite.</summary>
    钓鱼待机 = 5,

    /// <summary>Is delighted.</summary>
    惊喜 = 6,

    /// <summary>Is amazed.</summary>
    惊讶 = 7,

    /// <summary>Ducks.</summary>
    躲避 = 8,
    高兴 = 9,
    失败 = 10,
    成功 = 11,
}
