namespace Zorbly.Home;

/// <summary>The end of the day, at the hour that the parents have set: never within a round, but after it.</summary>
public static class Bedtime
{
    /// <summary>Seconds for looking at what the round has brought.</summary>
    const float Joy = 5;

    /// <summary>A parent lets the child play on, until the next evening.</summary>
    public static bool MayStayUp { get; set; }

    public static bool HasCome => TimePushManager._isProtocolSleepping && !MayStayUp && Scenes.Has(SceneName.bedroom);

    /// <summary>A game calls it at the end of a round. In the evening the way then leads to bed.</summary>
    /// <param name="game">Something that ends with the game.</param>
    /// <param name="leave">How the game is left.</param>
    /// <returns>Whether this was the last round of the day.</returns>
    public static bool EndsAfterRound(Component game, Action leave)
    {
        if (!HasCome) return false;
        Tweens.DelayedCall(Joy, leave, game);
        return true;
    }

    public static void GoToBed() => Road.To(SceneName.bedroom);

    /// <summary>Where a way to that scene ends: in the evening in bed.</summary>
    internal static string EndOf(string scene)
    {
        if (!HasCome) return scene;
        TimePushManager._isSleepping = true;
        return SceneName.bedroom;
    }
}
