namespace Lumetto.Yiro;

/// <summary>A component of which one per type is registered: the first that is created, unless a newcomer may replace it.</summary>
public abstract class LegitSingletonBase<T> : Component where T : LegitSingletonBase<T>
{
    private protected static T? _instance;

    /// <summary>A rejected duplicate takes its whole scene object with it.</summary>
    protected virtual bool DestroyWhenMultiple => true;

    /// <summary>A newcomer replaces the registered one.</summary>
    protected virtual bool OverrideWhenMultiple => false;

    /// <summary>It has just become the registered one.</summary>
    protected virtual void OnAwake() { }

    /// <summary>Called for rejected and replaced ones too.</summary>
    protected virtual void OnDestroying() { }

    protected sealed override void OnCreated()
    {
        if (_instance != null)
        {
            if (!OverrideWhenMultiple)
            {
                Log.Error($"There's already an instance of Singleton \"{GetType().FullName}\" present!");
                if (DestroyWhenMultiple) Object.Destroy();
                return;
            }
            Log.Info("A new instance is replacing the old one: " + GetType().FullName);
            _instance.Object.Destroy();
        }
        _instance = (T)this;
        OnAwake();
    }

    protected sealed override void OnDestroyed()
    {
        try { OnDestroying(); }
        finally { if (ReferenceEquals(_instance, this)) _instance = null; }
    }
}
