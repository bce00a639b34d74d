namespace Lumetto.Zorbly.Carvelo;

/// <summary>
/// Notices when the screen becomes nearly square, as that of an unfolded phone, and when it stops being so. Code that has
/// something to adapt registers a pair of calls; the first registration makes the one watcher.
/// </summary>
public class AdapterSquareScreen : Component
{
    /// <summary>Width by height. Below it a screen counts as nearly square.</summary>
    public static float _minNomalScreen => 4 / 3f;

    /// <summary>The shape that was seen last.</summary>
    public static float _nowScreen { get; private set; } = Screen.Shape;

    /// <summary>Pixels, when the watcher was made.</summary>
    public static int _nowScreenStartWidth { get; private set; }
    public static int _nowScreenStartHeight { get; private set; }

    /// <summary>The registered calls. Those of the scene end with it, the others have to be removed.</summary>
    public static readonly List<Action> AdapterAction = [], RestoreNomalAction = [], AdapterDontDestroyAction = [], RestoreDontDestroyAction = [];

    static AdapterSquareScreen? watcher;

    /// <summary>Neither nearly square nor wider than 2 : 1.</summary>
    public static bool _isDontNeedAdapter => Screen.Shape >= _minNomalScreen && Screen.Shape <= 2;

    /// <param name="adapterAction">Called when the screen has become nearly square.</param>
    /// <param name="restoreNomalAction">Called when it no longer is, and before it is adapted again.</param>
    /// <param name="isDontDestroy">Holds beyond the next change of scenes; then it has to be removed again.</param>
    /// <param name="isImmediately">Adapts now, if the screen is nearly square already.</param>
    public static void AddAdapterAction(Action? adapterAction, Action? restoreNomalAction, bool isDontDestroy, bool isImmediately)
    {
        Watch();
        Look();
        if (adapterAction is not null) (isDontDestroy ? AdapterDontDestroyAction : AdapterAction).Add(adapterAction);
        if (restoreNomalAction is not null) (isDontDestroy ? RestoreDontDestroyAction : RestoreNomalAction).Add(restoreNomalAction);
        if (!isImmediately) return;
        _nowScreen = Screen.Shape;
        if (_nowScreen < _minNomalScreen) adapterAction?.Invoke();
    }

    public static void RemoveAdapterAction(Action? adapterAction, Action? restoreNomalAction, bool isDontDestroy)
    {
        RemoveLast(isDontDestroy ? AdapterDontDestroyAction : AdapterAction, adapterAction);
        RemoveLast(isDontDestroy ? RestoreDontDestroyAction : RestoreNomalAction, restoreNomalAction);
    }

    protected override void OnCreated()
    {
        if (watcher is not null)
        {
            Object.Destroy();
            return;
        }
        watcher = this;
        Object.Keep();
        _nowScreen = Screen.Shape;
        _nowScreenStartWidth = (int)Screen.Width;
        _nowScreenStartHeight = (int)Screen.Height;
    }

    protected override void OnFrame() => Look();

    /// <summary>Tells of a change that nobody was told of yet.</summary>
    internal static void Look()
    {
        if (watcher is null) return;
        float shape = Screen.Shape, before = _nowScreen;
        if (shape >= _minNomalScreen && shape <= 2 && before >= _minNomalScreen || shape == before) return;
        _nowScreen = shape;
        if (shape >= _minNomalScreen || before < _minNomalScreen) Call(RestoreNomalAction, RestoreDontDestroyAction);
        if (shape < _minNomalScreen) Call(AdapterAction, AdapterDontDestroyAction);
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        AdapterAction.Clear();
        RestoreNomalAction.Clear();
    }

    static void Watch()
    {
        if (watcher is null) new SceneObject("[AdapterSquareScreen]").Add<AdapterSquareScreen>();
    }

    static void Call(List<Action> ofScene, List<Action> always)
    {
        foreach (var action in (Action[])[.. ofScene, .. always])
        {
            try { action(); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    static void RemoveLast(List<Action> actions, Action? action)
    {
        if (action is not null && actions.LastIndexOf(action) is >= 0 and var at) actions.RemoveAt(at);
    }
}
