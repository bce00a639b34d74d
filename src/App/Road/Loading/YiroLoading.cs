using Lumetto.Product;

namespace Lumetto.Yiro;

/// <summary>The heart of the loading scene: brings the visuals in, then the next scene.</summary>
public class YiroLoading : Component
{
    /// <summary>Waits with the visuals until everything in the scene has started.</summary>
    public bool hasGlobalPause;

    protected override void OnCreated()
    {
        if (!hasGlobalPause) ShowVisuals();
    }

    protected override void OnStarted() => StartRoutine(LoadNext());

    static void ShowVisuals()
    {
        if (Scenes.IsChanging) return; // another change has overtaken this one, and the visuals would stay on its scene
        string? name = YiroSceneLoader.LoadingSceneName;
        Scenes.Load(string.IsNullOrEmpty(name) ? YiroCfg.App.LoadingSceneName() : name, SceneMode.Additive);
    }

    IEnumerator LoadNext()
    {
        if (hasGlobalPause) ShowVisuals();
        yield return null;
        SceneLoad? load = null;
        if (string.IsNullOrEmpty(YiroSceneLoader.NextSceneName)) Log.Error("下个场景名为空, 无法加载.");
        else load = Scenes.LoadInBackground(YiroSceneLoader.NextSceneName);
        if (load is not null)
        {
            load.AllowActivation = false;
            yield return null;
            YiroSceneLoader.LoadSceneComplete();
            load.AllowActivation = true;
            yield return load; // a scene that could be read ends this one here
        }
        YiroSceneLoader.LoadSceneComplete();
        Road.Home();
    }
}
