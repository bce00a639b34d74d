namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Credentials for the content servers, from a scene, from a built-in template or from the app's configuration.</summary>
public sealed class KeyValueList : Component
{
    static Dictionary<string, string>? dictionary;

    public List<KeyValueItem> items = [];

    public static string GetValue(string key, string defaultValue)
    {
        if (dictionary is null) ResourcesManager.LoadResources<SceneObject>("RequestDownload")?.Copy(); // which fills it
        dictionary ??= [];
        return dictionary.GetValueOrDefault(key) ?? YiroCfg.App.GetString(key) ?? defaultValue;
    }

    protected override void OnCreated()
    {
        dictionary = [];
        foreach (var item in items) dictionary[item.key] = item.value;
    }

    [Serializable]
    public sealed class KeyValueItem
    {
        public string key = "", value = "";
    }
}
