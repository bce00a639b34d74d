/*
 * Watches for the back key each frame and offers a press to the registered listeners, the latest
 * first. If none claims it, the press goes to the closing advertisement when the host holds the
 * key, otherwise to OnEscapeClick of the subclass. Presses are dropped until InitEscape has been
 * called.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Decides what the device's back key does.</summary>
public abstract class LumoEscapeModuleBase : Component
{
    const float TidyEvery = 10;

    readonly List<LumoEscapeExtraObject> extraObjs = [];

    /// <summary>Only an active one reacts.</summary>
    public bool IsActive { get; private set; }

    public void InitEscape() => IsActive = true;

    public void AddExtraEscape(object owner, Action callback) => extraObjs.Add(new(owner, callback));

    /// <summary>A callback that says true keeps the key from all later listeners.</summary>
    public void AddExtraEscapeWithInterupt(object owner, Func<bool> callback) => extraObjs.Add(new(owner, callback));

    /// <summary>
    /// Owners and handlers are compared by reference, so the overload with a handler needs the same
    /// delegate object that was added, not a new lambda of the same content.
    /// </summary>
    public void RemoveExtraEscape(object owner) => extraObjs.RemoveAll(extra => extra.Ref == owner);
    public void RemoveExtraEscape(object owner, object handler) => extraObjs.RemoveAll(extra => extra.Ref == owner && extra.OnEscape == handler);
    /// <summary>
    /// The count is unused; it is there to fit the timer's callback, and HandleEscape passes 0.
    /// </summary>
    public void ClearDeadObjs(int count) => extraObjs.RemoveAll(static extra => extra.IsDead);

    public virtual void Init() => Log.Info("Init EscapeModule mobile");
    public abstract void OnEscapeClick();

    protected override void OnStarted()
    {
        Log.Info("Init start");
        Init();
        TimerSystem.Interval(TidyEvery, ClearDeadObjs, this);
    }

    protected override void OnFrame()
    {
        if (!Input.WentDown(Key.Escape)) return;
        Log.Info("Android Escape Handling!!!");
        HandleEscape();
    }

    protected override void OnDestroyed() => Log.Info("Android Escape Destroying!!!");

    void HandleEscape()
    {
        Log.Info("Init EscapeHandler::::" + IsActive);
        if (!IsActive) return;
        Log.Info("Init EscapeHandler  enter");
        ClearDeadObjs(0);
        // Works on a copy, so a callback may add or remove listeners; such changes count from the
        // next press on.
        foreach (var extra in extraObjs.AsEnumerable().Reverse().ToArray())
        {
            if (!IsDone(extra)) continue;
            Log.Info("Init EscapeHandler  success");
            return;
        }
        Log.Info("Init EscapeHandler  OnEscapeClick");
        if (NativePluginEventHandler.IsHeld) LumoAndroid.ShowClosingAdvertisement(); // the host closes its question
        else OnEscapeClick();
    }

    /// <summary>
    /// True only for a function that returns true. Plain actions, and callbacks that throw, give
    /// false, so the key goes on to the next listener.
    /// </summary>
    static bool IsDone(LumoEscapeExtraObject extra)
    {
        try
        {
            if (extra.OnEscape is Func<bool> interrupting) return interrupting();
            (extra.OnEscape as Action)?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
        return false;
    }
}
