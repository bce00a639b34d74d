/*
 * Passes scene changes and questions about them on to YiroSceneLoader, which holds the state; the
 * two LoadScene overloads differ in parameter count, so a lookup by name and types tells them
 * apart.
 */
namespace Lumetto.Yiro;

/// <summary>The change of scenes as scripts reach it, by name.</summary>
public static class YiroLoadingQuapi
{
    public static bool IsLoading() => YiroSceneLoader.IsLoading;
    public static string? NexeSceneName() => YiroSceneLoader.NextSceneName;
    public static string? LoadingSceneName() => YiroSceneLoader.LoadingSceneName;
    public static void LoadScene(string nextScene) => YiroSceneLoader.LoadScene(nextScene);
    public static void LoadScene(string nextScene, string otherLoadingSceneName) => YiroSceneLoader.LoadScene(nextScene, otherLoadingSceneName);
}
