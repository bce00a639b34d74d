/// <summary>
/// Lives for the whole run, so that others can wait on it for loads that outlast their scene. It also keeps an action that
/// is to run when the child is next at home.
/// </summary>
public class GlobalSceneObject : Component
{
    /// <summary>For callers; the older change of scenes clears it.</summary>
    public static bool isQuickAction;

    Action? quickAction;

    public static GlobalSceneObject? Instance { get; private set; }

    /// <summary>The action waits for home.</summary>
    public bool IsQuickActionLaunch { get; private set; }

    /// <summary>The one that was placed; without it, one of its own.</summary>
    internal static GlobalSceneObject Present
    {
        get
        {
            if (Instance is { } placed) return placed;
            var home = new SceneObject(nameof(GlobalSceneObject));
            home.Keep();
            return home.Add<GlobalSceneObject>();
        }
    }

    /// <param name="enable">False forgets it.</param>
    /// <param name="action">Runs once, when <see cref="CheckQuickAction"/> is called at home.</param>
    public void EnableQuickAction(bool enable, Action? action)
    {
        IsQuickActionLaunch = enable;
        quickAction = enable ? action : null;
    }

    /// <summary>Home calls it.</summary>
    public void CheckQuickAction()
    {
        if (!IsQuickActionLaunch || quickAction is not { } action) return;
        IsQuickActionLaunch = false;
        quickAction = null;
        this.InvokeWaitForEndOfFrame(action);
    }

    protected override void OnCreated() => Instance = this;
    protected override void OnDestroyed() => Instance = null;
}
