/// <summary>Lives for the whole run, so that others can wait on it for loads that outlast their scene.</summary>
public class GlobalSceneObject : Component
{
    public static GlobalSceneObject? Instance { get; private set; }

    protected override void OnCreated() => Instance = this;
    protected override void OnDestroyed() => Instance = null;
}
