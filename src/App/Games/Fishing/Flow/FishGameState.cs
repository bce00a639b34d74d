namespace Gofishing;

/// <summary>What the game is doing: each has a section of its own. The pond is a scene of its own, all else happens in the shop.</summary>
public enum FishGameState
{
    空 = 0,

    /// <summary>A customer comes in and orders.</summary>
    顾客进入 = 1,

    /// <summary>Food is chosen, cut and put into the bowl.</summary>
    做菜 = 2,

    /// <summary>The mixer makes bait of it.</summary>
    搅拌 = 3,

    /// <summary>Fishing, until the order is complete or the time is up.</summary>
    钓鱼 = 4,

    /// <summary>The customer gets the catch.</summary>
    售卖 = 5,
}
