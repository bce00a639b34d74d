/*
 * Loads and saves a SceneConfigData through the JSON reader and writer that the bundle lists use;
 * both loads end in Take, which decides whether Data is replaced.
 */
namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>A file that tells scripts which assets stand where in a scene.</summary>
public class SceneConfig
{
    public const string EXTENSION_NAME = ".txt";

    public SceneConfigData Data = new();

    /// <summary>Beside the scene.</summary>
    public static string GetSceneConfigPath(string scene_path) => scene_path + "Config.txt";

    public bool Load(string file_name) => Take(AssetBundleJsonReader.ReadFromFile(out SceneConfigData? data, file_name), data);
    public bool LoadFromString(string str) => Take(AssetBundleJsonReader.ReadFromString(out SceneConfigData? data, str), data);
    public bool Save(string file_name) => AssetBundleJsonWriter.WriteToFile(Data, file_name);

    /// <summary>
    /// Reading can succeed and still give null, so both are checked; otherwise the former Data
    /// stays.
    /// </summary>
    bool Take(bool isRead, SceneConfigData? data)
    {
        if (isRead && data is not null) Data = data;
        return isRead && data is not null;
    }
}
