/// <summary>A component of which the first that wakes is the one for all.</summary>
public abstract class KSingleton<T> : Component where T : KSingleton<T>
{
    static T? _instance;

    /// <summary>Only none can take the place of a registered one.</summary>
    public static T? Instance
    {
        get
        {
            if (_instance == null) Log.Info("Wrong Singon " + typeof(T).FullName);
            return _instance;
        }
        set
        {
            if (_instance == null || value == null) _instance = value;
        }
    }

    public static bool activeSelf { get => Instance!.Object.Active; set => Instance!.Object.Active = value; }

    /// <summary>The registered one's own switch.</summary>
    public static new bool Enabled { get => ((Component)Instance!).Enabled; set => ((Component)Instance!).Enabled = value; }

    protected override void OnCreated() => Instance = (T)this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this)) Instance = null;
    }
}
