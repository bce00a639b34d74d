namespace Lumetto.Zorbly;

/// <summary>A manager that a scene's author places: registers itself, lives with its scene, and is never made on demand.</summary>
public abstract class Singleton<T> : PlacedSingleton<T> where T : Singleton<T>
{
    /// <summary>The manager, looked for if none has registered yet. Where the scene may have none, test it for null.</summary>
    public static T Instance
    {
        get
        {
            var found = Look(forLast: true);
            if (found == null) Log.Error("-------获取单例物体失败--单例物体不存在-----" + typeof(T).FullName);
            return found!;
        }
        protected set
        {
            if (registered != null && value != null) DebugBuild.Log(typeof(T).FullName + " Instance is not null");
            KeepFirst(value);
        }
    }

    public static bool activeSelf { get => Instance.Object.Active; set => Instance.Object.Active = value; }

    /// <summary>The registered manager's own switch, not that of the caller.</summary>
    public static new bool Enabled { get => ((Component)Instance).Enabled; set => ((Component)Instance).Enabled = value; }

    public void SetActiveAtEndOfFrame(bool active)
    {
        if (Object.Active) this.InvokeWaitForEndOfFrame(() => Object.Active = active);
    }

    protected override void OnCreated() => Instance = (T)this;

    /// <summary>A duplicate's end forgets the registered one too; the next access finds it again.</summary>
    protected override void OnDestroyed() => Instance = null!;
}
