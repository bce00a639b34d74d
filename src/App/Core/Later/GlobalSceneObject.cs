/// <summary>Lives for the whole run, so that others can wait on it for loads that outlast their scene.</summary>
public partial class GlobalSceneObject : Component
{
    public static GlobalSceneObject? Instance { get; private set; }

    /// <summary>The object placed in the scene, else one that is made here.</summary>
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

    /// <summary>The first stays: one that comes with a scene leaves with it.</summary>
    protected override void OnCreated() => Instance ??= this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
