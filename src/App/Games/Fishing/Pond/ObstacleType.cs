namespace Gofishing;

/// <summary>What makes a fight harder.</summary>
public enum ObstacleType
{
    空 = 0,

    /// <summary>A whirlpool that swallows a fish whose line goes slack.</summary>
    旋涡 = 1,

    /// <summary>The fish pulls away.</summary>
    后退 = 2,

    /// <summary>Two friends hold on to it.</summary>
    鱼群 = 3,

    /// <summary>More time.</summary>
    奖励时间 = 4,
}
