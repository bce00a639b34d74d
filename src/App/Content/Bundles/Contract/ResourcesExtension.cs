/// <summary>Loads built-in content in the background.</summary>
public static class ResourcesExtension
{
    public static void LoadAssetAsync<T>(string path, Action<AssetLoad<T>?> action) where T : EngineObject =>
        GlobalSceneObject.Present.InvokeWaitForYieldInstruction(action, Resources.LoadInBackground<T>(path));
}
