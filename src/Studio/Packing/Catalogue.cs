using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace Studio;

/// <summary>The lists of games and other sub-packages, where the app looks for them.</summary>
static class Catalogue
{
    /// <summary>Bundles of games never change after they are packed, so they all have their first version.</summary>
    const string fileEnding = "_1";

    /// <summary>Packs games as bundles, with the lists by which the app finds what is in them.</summary>
    public static void AddBundles(this ContentFolder folder, Pack resources, IEnumerable<GameDesign> games)
    {
        const string place = "streaming/app/AssetBundle/Android/";
        var (manifest, packages) = (new ResourcesManifestData { Version = 1 }, new ResourcesPackagesData());
        foreach (var (game, bytes) in games.AsParallel().AsOrdered().Select(game => (game, game.Make(resources))))
        {
            folder.Write(place + game.Name + fileEnding, bytes);
            string[] files = [.. new BundleFile(() => new MemoryStream(bytes)).Paths];
            manifest.AssetBundles[game.Name] = new()
            {
                AssetBundleName = game.Name, VersionCode = 1, IsNative = true, Size = bytes.Length,
                Assets = [.. files.Where(static file => !file.EndsWith(".scene", StringComparison.Ordinal)).Select(static file => file.ToLowerInvariant())],
                Scenes = [.. game.Scenes.Select(static scene => scene.Name + ".scene")],
            };
            foreach (var scene in game.Scenes) manifest.Scenes[scene.Name] = new() { SceneLevelName = scene.Name, ScenePath = scene.Name + ".scene" };
            packages.Packages[game.Title] = new() { Name = game.Title, AssetsAndBundles = { [game.Name] = new() { Name = game.Name, IsAssetBundle = true, Size = bytes.Length } } };
        }
        folder.Write(place + Common.RESOURCES_MANIFEST_FILE_NAME, System.Text.Encoding.UTF8.GetBytes(LmJson.Serialize(manifest)));
        folder.Write(place + Common.RESOURCES_PACKAGE_FILE_NAME, System.Text.Encoding.UTF8.GetBytes(LmJson.Serialize(packages)));
    }

    public static void AddCatalogue(this Pack pack, GameDesign[] games)
    {
        pack.AddList("Config/Android/game_info_config", [.. games.Where(static game => game.HasCatalogue).Select(static game => new GameInfo
        {
            name = game.Title, chineseName = game.Title, scenes = [.. game.Scenes.Select(static scene => new GameInfo.Scene { label = scene.Name, value = scene.Name })],
        })]);
        // Games that need thin air, one finger or mended materials would be named here.
        foreach (string list in (string[])["gravity_config", "SingleTouch_config", "RepairShaderGame_config"]) pack.Write($"Config/{list}.txt", []);
        pack.Write("config/back_tip.xml", System.Text.Encoding.UTF8.GetBytes(new PList
        {
            ["zh"] = "再按一次离开", ["zht"] = "再按一次離開", ["en"] = "Press again to leave",
        }.ToString()));
        pack.AddList("配置/游戏", [.. games.Where(static game => !game.HasCatalogue).SelectMany(RecordsOf)]);
        foreach (string list in (string[])["配置/故事", "配置/博乐岛", "配置/星港城"]) pack.AddList<AssetInfo>(list);
    }

    /// <summary>Says how script libraries are loaded and prepared.</summary>
    public static void AddScriptSettings(this ContentFolder folder, GameDesign[] games) =>
        folder.Write("streaming/Vrel/config.json", System.Text.Encoding.UTF8.GetBytes(LmJson.Serialize(new Fernhold.VrelConfig
        {
            mainAssemblyName = "",
            appDomainLoader = new() { release = typeof(AppDomainLoader).FullName },
            initializers = [.. games.Where(static game => game.Scripts is not null).Select(static game => new Fernhold.InitializerData
            {
                appDomainName = game.Title, initializerFullName = typeof(Fernhold.VrelDomainInitializer).FullName, assemblyName = "Assembly-Main",
            })],
        })));

    /// <summary>A game begins with its first scene; the others can be entered by their own names.</summary>
    static IEnumerable<AssetInfo> RecordsOf(GameDesign game) =>
        game.Scenes.Select((scene, i) => new AssetInfo { name = game.Name, category = fileEnding, traditional = i == 0 ? game.Title : scene.Name, extra = scene.Name });

    static void AddList<T>(this Pack pack, string path, params T[] records) =>
        pack.Write(path + ".xml", System.Text.Encoding.UTF8.GetBytes(XmlUtility.SerializeXml(records.ToList())!));
}
