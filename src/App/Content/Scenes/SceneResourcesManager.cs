namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Loads scenes from wherever they were packed.</summary>
public class SceneResourcesManager
{
    /// <summary>Where to look. The product's start-up chooses it.</summary>
    public static ILoadPattern LoadPattern { get; set; } = new DefaultLoadPattern();

    /// <summary>Says whether there is such a scene.</summary>
    /// <param name="callback">Gets the name when the scene is there.</param>
    public static bool LoadSceneAsync(string scene_name, Action<string>? callback, SceneMode mode = SceneMode.Single) => LoadSceneAsync(out _, scene_name, callback, mode);
    public static SceneLoad? LoadSceneAsync(string scene_name, SceneMode mode = SceneMode.Single) => LoadSceneAsync(out var load, scene_name, null, mode) ? load : null;

    public static bool LoadSceneAsync(out SceneLoad? ao, string scene_name, Action<string>? callback, SceneMode mode = SceneMode.Single)
    {
        var pattern = LoadPattern.SceneLoadPattern;
        ao = pattern == emLoadPattern.Original ? null : AssetBundleManager.Ins?.LoadSceneAsync(scene_name, mode);
        if (ao is null && pattern != emLoadPattern.AssetBundle && Scenes.Has(scene_name)) ao = Scenes.LoadInBackground(scene_name, mode);
        if (ao is null) return false;
        var load = ao;
        load.Completed += _ => { if (load.Scene is not null) callback?.Invoke(scene_name); };
        return true;
    }
}
