using Lumetto.Yiro;
using Zorbly.Scripting;

namespace Fernhold;

/// <summary>Asks a server for a newer library of one script domain, if that is configured. It is used from the next start on.</summary>
public class SimpleHttpAppDomainUpdater : IAppAsyncInitializer
{
    public const string
        KEY_ENABLED = "vrel_simple_updater_enabled",
        KEY_URL = "vrel_simple_updater_url",
        KEY_PATH = "vrel_simple_updater_path",
        KEY_CODENAME = "vrel_simple_updater_codename",
        DEFAULT_PATH = "Vrel/Assemblies";

    /// <summary>Seconds after which a slow server is left to the next start: the home scene waits for this one.</summary>
    const float patience = 15;

    SimpleHttpAppDomainUpdateScript? _script;

    /// <summary>Below the folder of lasting data.</summary>
    internal static string Folder => YiroCfg.App.GetString(KEY_PATH) is { } path && !string.IsNullOrWhiteSpace(path) && PathUtil.StaysInside(path) ? path : DEFAULT_PATH;

    public bool Done => _script == null || _script!.Done;

    public void Initialize()
    {
        if (!YiroCfg.App.GetBool(KEY_ENABLED)) return;
        Log.Info("SimpleHttpAppDomainUpdater Begin");
        string buildType = VrelUtil.GetBuildType(), ownKey = $"{KEY_URL}_{buildType}", urlKey = YiroCfg.App.Has(ownKey) ? ownKey : KEY_URL;
        string? url = YiroCfg.App.GetString(urlKey), codeName = YiroCfg.App.GetString(KEY_CODENAME);
        if (url?.StartsWith("https://", StringComparison.OrdinalIgnoreCase) != true) Refuse(urlKey, "an address that begins with https://");
        else if (string.IsNullOrWhiteSpace(codeName) || !PathUtil.StaysInside(codeName)) Refuse(KEY_CODENAME, "the name of a place");
        else if (!ScriptFile.HasKey) Refuse(ScriptFile.KeySetting, "the publisher's public key");
        else
        {
            _script = new SceneObject(nameof(SimpleHttpAppDomainUpdater)).Add<SimpleHttpAppDomainUpdateScript>();
            _script.StartUpdate(url, codeName, Folder, buildType);
            _script.Object.Destroy(patience);
        }

        static void Refuse(string key, string wanted) => Log.Error($"No scripts are updated: {key} has to be {wanted}");
    }
}
