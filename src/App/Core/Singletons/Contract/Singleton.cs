namespace Lumetto.Zorbly;

/// <summary>A manager that a scene's author places: registers itself, lives with its scene, and is never made on demand.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static T? _instance;

    public static bool isNullOfInstance => _instance == null;

    /// <summary>The manager, looked for if none has registered yet. Whoever isn't sure that the scene has one tests it for null.</summary>
    public static T Instance
    {
        get
        {
            if (_instance == null) _instance = SceneObject.All<T>().FindLast(static found => found.Object.ActiveInScene);
            if (_instance == null) Log.Error("-------获取单例物体失败--单例物体不存在-----" + typeof(T).FullName);
            return _instance!;
        }
        protected set
        {
            if (_instance != null && value != null) DebugBuild.Log(typeof(T).FullName + " Instance is not null");
            else _instance = value;
        }
    }

    public static bool activeSelf { get => Instance.Object.Active; set => Instance.Object.Active = value; }

    /// <summary>The registered manager's own switch, not that of whoever asks.</summary>
    public static new bool Enabled { get => ((Component)Instance).Enabled; set => ((Component)Instance).Enabled = value; }

    public void SetActiveAtEndOfFrame(bool active)
    {
        if (Object.Active) this.InvokeWaitForEndOfFrame(() => Object.Active = active);
    }

    protected override void OnCreated() => Instance = (T)this;

    /// <summary>A duplicate's end forgets the registered one too; the next access finds it again.</summary>
    protected override void OnDestroyed() => Instance = null!;
}
