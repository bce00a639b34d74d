/// <summary>A component of which the first that wakes is the one for all.</summary>
public abstract class KSingleton<T> : Lumetto.PlacedSingleton<T> where T : KSingleton<T>
{
    /// <summary>It is never searched for. Only null can take the place of a registered one.</summary>
    public static T? Instance
    {
        get
        {
            if (registered == null) Log.Info("Wrong Singon " + typeof(T).FullName);
            return registered;
        }
        set => KeepFirst(value);
    }

    public static bool activeSelf { get => Instance!.Object.Active; set => Instance!.Object.Active = value; }

    /// <summary>The registered component's own switch, not that of the caller.</summary>
    public static new bool Enabled { get => ((Component)Instance!).Enabled; set => ((Component)Instance!).Enabled = value; }

    protected override void OnCreated() => Instance = (T)this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(registered, this)) Instance = null;
    }
}
