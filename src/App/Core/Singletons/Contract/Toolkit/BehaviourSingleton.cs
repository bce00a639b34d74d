namespace Lumetto.CodingTools;

/// <summary>
/// A component that is found in the scene, or made there when none is active. A later one always takes the place of an
/// earlier one.
/// </summary>
public abstract class BehaviourSingleton<T> : Component where T : BehaviourSingleton<T>, new()
{
    static T? _ins;

    public static T Ins
    {
        get
        {
            if (_ins == null) _ins = SceneObject.All<T>().Find(static found => found.Object.Active) ?? new SceneObject(typeof(T).Name).Add<T>();
            return _ins;
        }
    }

    public static bool HasIns => _ins != null;

    /// <summary>Whether there is a registered one, which may be another than this.</summary>
    public bool Has => HasIns;

    protected virtual void OnAwake() { }
    protected virtual void OnDestroying() { }

    protected sealed override void OnCreated()
    {
        _ins = (T)this;
        OnAwake();
    }

    protected sealed override void OnDestroyed()
    {
        try { OnDestroying(); }
        finally { _ins = null; } // if another is left, the next access finds it
    }
}
