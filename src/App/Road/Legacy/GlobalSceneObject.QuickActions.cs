// Keeps an action that is to run when the child is at home, such as one chosen on the app's icon.
public partial class GlobalSceneObject
{
    const int homeScene = 1;

    /// <summary>For callers; the older change of scenes clears it.</summary>
    public static bool isQuickAction;

    Action? quickAction;

    /// <summary>The action waits for home.</summary>
    public bool IsQuickActionLaunch { get; private set; }

    /// <summary>The child is taken home for it as soon as the load under way has ended.</summary>
    public bool isQuickActionWaitForLoading { get; private set; }

    static bool IsAtHome => Scenes.Active.BuildIndex == homeScene;
    static bool IsLoading => AsyncLoading.IsLoading || Utility.loadedLevelName == SceneName.loading;

    /// <param name="enable">False forgets it.</param>
    /// <param name="action">Runs once at home: now, or when the child is there.</param>
    public void EnableQuickAction(bool enable, Action? action)
    {
        IsQuickActionLaunch = enable;
        quickAction = enable ? action : null;
        isQuickActionWaitForLoading = enable && IsLoading;
        CheckQuickAction();
    }

    /// <summary>Home calls it too, when it begins.</summary>
    public void CheckQuickAction()
    {
        if (!IsAtHome || !IsQuickActionLaunch || quickAction is not { } action) return;
        IsQuickActionLaunch = false;
        quickAction = null;
        this.InvokeWaitForEndOfFrame(action);
    }

    public void OperateQuickAction(string type) => DebugBuild.Log("Operate quick action type: " + type);

    protected override void OnSceneLoaded(Scene scene)
    {
        if (!isQuickActionWaitForLoading || IsLoading) return;
        isQuickActionWaitForLoading = false;
        if (!IsAtHome) this.InvokeWaitForEndOfFrame(static () => Utility.LoadLevel(Utility.LegacyHome));
    }
}
