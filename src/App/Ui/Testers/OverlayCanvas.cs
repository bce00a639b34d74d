namespace Lumetto.CodingTools;

/// <summary>Holds the testers' tools above every scene. Without test tools it is never made.</summary>
public class OverlayCanvas : Component
{
    static OverlayCanvas? instance;
    readonly List<SceneObject> ofScene = [];

    /// <param name="isDontDestroy">If false, the object goes with the next scene that is unloaded.</param>
    public static void AddChild(Transform child, bool isDontDestroy = false)
    {
        if (!Platform.IsDebug) return;
        if (instance == null) Make();
        child.SetParent(instance!.Transform);
        if (!isDontDestroy) instance.ofScene.Add(child.Object);
    }

    static void Make()
    {
        var home = new SceneObject("[OverlayCanvas]");
        home.Keep();
        home.Add(new Canvas { SortingOrder = 32000 });
        home.Add<CanvasScaler>();
        instance = home.Add<OverlayCanvas>();
    }

    void Clear(Scene scene)
    {
        foreach (var thing in ofScene) thing.Destroy();
        ofScene.Clear();
    }

    protected override void OnCreated() => Scenes.Unloaded += Clear;
    protected override void OnDestroyed() => Scenes.Unloaded -= Clear;
}
