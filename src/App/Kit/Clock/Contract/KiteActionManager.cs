/// <summary>Where the scripts of a small game leave what the kit shall call, and the other way round.</summary>
public static class KiteActionManager
{
    /// <summary>Start, target, whether it counts up, and what for.</summary>
    public static Action<float, float, bool, ClockFor>? SetClock;
    public static Action? StartClock, StartVoiceTip, CloseVoiceTip, Action_InitPlayer, ShowProgressBarTip, HideProgressBarTip;

    /// <summary>The countdown before the game is over.</summary>
    public static Action? Action_CourseStart;
    public static Action? Action_CourseEnd;
    public static Action<SceneObject, bool>? Action_CourseSecondStart;
    public static Action? Action_PlayerCompleteGame;
}
