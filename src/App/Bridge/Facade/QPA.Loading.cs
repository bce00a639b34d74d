/*
 * Passes scene changes and queries straight to YiroLoadingQuapi, bound at compile time, and keeps
 * no state of its own; both scene names are nullable, so callers must check them before use.
 */
using Lumetto.Yiro;

public static partial class QPA
{
    /// <summary>Changes scenes by way of a loading scene.</summary>
    public static class Loading
    {
        public static bool IsLoading() => YiroLoadingQuapi.IsLoading();
        public static string? NexeSceneName() => YiroLoadingQuapi.NexeSceneName();
        public static string? LoadingSceneName() => YiroLoadingQuapi.LoadingSceneName();
        public static void LoadScene(string nextScene) => YiroLoadingQuapi.LoadScene(nextScene);
        public static void LoadScene(string nextScene, string otherLoadingSceneName) => YiroLoadingQuapi.LoadScene(nextScene, otherLoadingSceneName);
    }
}
