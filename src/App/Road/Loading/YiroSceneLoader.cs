using Lumetto.Product;

namespace Lumetto.Yiro;

/// <summary>Changes scenes by way of a loading scene, which shows something of its own meanwhile.</summary>
public static class YiroSceneLoader
{
    public const string LOADING_SCENE_NAME = "yiro-loading";

    static bool loadingStarted;

    public static string? NextSceneName { get; private set; }

    /// <summary>The scene with the visuals of the change under way.</summary>
    public static string? LoadingSceneName { get; private set; }

    /// <summary>Over as soon as the loading scene is gone, also when another scene took its place before it could do its part.</summary>
    public static bool IsLoading => loadingStarted && (Scenes.IsChanging || Scenes.Find(LOADING_SCENE_NAME) is not null);

    /// <param name="nextSceneName">Where to. A scene that doesn't exist leads home.</param>
    /// <param name="otherLoadingSceneName">What is seen on the way; the configured scene unless given.</param>
    public static void LoadScene(string? nextSceneName, string? otherLoadingSceneName = null)
    {
        if (IsLoading)
            Log.Error($"当前正在加载:{NextSceneName},即将覆盖为:{nextSceneName}, 极为不推荐在场景未加载完成之前加载新的场景,如此操作的结果不可预期!");
        NextSceneName = nextSceneName;
        LoadingSceneName = string.IsNullOrEmpty(otherLoadingSceneName) ? YiroCfg.App.LoadingSceneName() : otherLoadingSceneName;
        loadingStarted = Scenes.Has(LOADING_SCENE_NAME);
        if (loadingStarted) Scenes.Load(LOADING_SCENE_NAME);
        else GoStraight();
    }

    static void GoStraight()
    {
        Log.Error($"There is no scene {LOADING_SCENE_NAME} on the way to {NextSceneName}");
        LoadingSceneName = null;
        if (NextSceneName is { } next && Scenes.Has(next)) Scenes.Load(next);
        else Road.Home();
    }

    internal static void LoadSceneComplete()
    {
        loadingStarted = false;
        LoadingSceneName = null;
    }
}
