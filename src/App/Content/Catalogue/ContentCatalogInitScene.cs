using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// The first scene of an app that is one project with a content catalogue. That project's own first scene follows when it
/// is read, the app's services are up and the host's splash has ended. Without it, the first scene stays.
/// </summary>
public class ContentCatalogInitScene : Component
{
    static bool _initSceneCanEnd;

    /// <summary>The host's event. It may come at any time.</summary>
    [HandleNativeMessage("END_SPLASH")]
    public static void EndSplash(string message) => EndInitScene();
    public static void EndInitScene() => _initSceneCanEnd = true;

    public static bool IsAbleToJumpNextScene() => (YiroCfg.App.ManualInitialize() || AppInitializer.Initialized) && _initSceneCanEnd;

    protected override void OnCreated()
    {
        Product.LumoAndroid.CallStatic("startSplash");
        AppInitializer.Initialize();
    }

    protected override void OnStarted() => StartRoutine(LoadScene());

    static IEnumerator LoadScene()
    {
        string project = YiroCfg.App.GetString("project_name") ?? "";
        var catalogue = ContentCatalogManager.Open(project);
        yield return catalogue;
        var load = ContentCatalogManager.LoadSceneAsync("InitScene", activateOnLoad: false);
        yield return load;
        while (load.Succeeded && !IsAbleToJumpNextScene()) yield return null;
        if (load.Result is { } scene) scene.Activate();
        else Log.Error($"Project {project} has no first scene");
    }
}
