namespace Lumetto.Yiro;

/// <summary>The scene shown while another one loads.</summary>
public static class YiroCfgExtYiroSceneLoaderEntry
{
    public static string LoadingSceneName() => YiroCfg.App.LoadingSceneName();
    public static string LoadingSceneName(this YiroCfg.AppClass app) => app.GetString("loading_scene_name") is { Length: > 0 } name ? name : "loading";
}
