using System.IO.Compression;
using System.Security.Cryptography;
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

    /// <summary>Packs games as bundles and projects, with the lists by which the app finds what is in them.</summary>
    /// <param name="server">Gets the projects in the form in which they can be downloaded.</param>
    public static void AddGames(this ContentFolder folder, Pack resources, GameDesign[] games, ContentFolder server)
    {
        const string place = "streaming/app/AssetBundle/Android/";
        var (manifest, packages) = (new ResourcesManifestData { Version = 1 }, new ResourcesPackagesData());
        foreach (var game in games.Where(static game => game.HasCatalogue))
        {
            var record = manifest.AssetBundles[game.Title] = folder.AddProject(game, resources, server);
            packages.Packages[game.Title] = PackageOf(game, game.Title, record.Size);
        }
        var bundled = games.Where(static game => !game.HasCatalogue).AsParallel().AsOrdered().Select(game => (game, game.Make(resources)));
        foreach (var (game, bytes) in bundled)
        {
            folder.Write(place + game.Name + fileEnding, bytes);
            var assets = new BundleFile(() => new MemoryStream(bytes)).Paths.Where(static file => !file.EndsWith(".scene", StringComparison.Ordinal));
            manifest.AssetBundles[game.Name] = new()
            {
                AssetBundleName = game.Name, VersionCode = 1, IsNative = true, Size = bytes.Length,
                Assets = [.. assets.Select(static file => file.ToLowerInvariant())],
                Scenes = [.. game.Scenes.Select(static scene => scene.Name + ".scene")],
            };
            foreach (var scene in game.Scenes)
                manifest.Scenes[scene.Name] = new() { SceneLevelName = scene.Name, ScenePath = scene.Name + ".scene" };
            packages.Packages[game.Title] = PackageOf(game, game.Name, bytes.Length);
        }
        folder.Write(place + Common.RESOURCES_MANIFEST_FILE_NAME, System.Text.Encoding.UTF8.GetBytes(LmJson.Serialize(manifest)));
        folder.Write(place + Common.RESOURCES_PACKAGE_FILE_NAME, System.Text.Encoding.UTF8.GetBytes(LmJson.Serialize(packages)));
    }

    static ResourcesPackagesData.Package PackageOf(GameDesign game, string bundle, long size) => new()
    {
        Name = game.Title,
        AssetsAndBundles = { [bundle] = new() { Name = bundle, IsAssetBundle = true, Size = size } },
    };

    /// <summary>
    /// Puts a project among the app's content, and for a server into one file. An edition of the app may leave the first out:
    /// what remains is the checksum by which downloaded scripts are known.
    /// </summary>
    static ResourcesManifestData.AssetBundle AddProject(this ContentFolder folder, GameDesign game, Pack resources, ContentFolder server)
    {
        using var packed = new MemoryStream();
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, bytes) in game.MakeProject(resources))
            {
                string file = $"streaming/{ContentCatalogDesc.DataRoot}{game.Title}/{name}";
                folder.Write(file, bytes);
                if (name == ContentCatalogDesc.DllName) folder.Write(file + ".sha256", SHA256.HashData(bytes));
                var entry = zip.CreateEntry(name);
                entry.LastWriteTime = new(2000, 1, 1, 0, 0, 0, default); // the same content gives the same file
                using var stream = entry.Open();
                stream.Write(bytes);
            }
        }
        byte[] whole = packed.ToArray();
        string checksum = LmFileUtil.GetMD5Hash(whole);
        var record = new ResourcesManifestData.AssetBundle
        {
            // Each content has a name of its own on the server, so that older and newer apps find theirs.
            AssetBundleName = game.Title, VersionCode = Convert.ToInt32(checksum[..7], 16), Size = whole.Length, Md5 = checksum,
        };
        server.Write($"Public/Vaultfile/zorbly/AssetBundle/Android/{record.AssetBundleNameWithVersion()}", whole);
        return record;
    }

    public static void AddCatalogue(this Pack pack, GameDesign[] games)
    {
        pack.AddList("Config/Android/game_info_config", [.. games.Where(static game => game.HasCatalogue).Select(static game => new GameInfo
        {
            name = game.Title, chineseName = game.Title,
            scenes = [.. game.Scenes.Select(static scene => new GameInfo.Scene { label = scene.Name, value = scene.Name })],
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
        game.Scenes.Select((scene, i) => new AssetInfo
        {
            name = game.Name, category = fileEnding, traditional = i == 0 ? game.Title : scene.Name, extra = scene.Name,
        });

    static void AddList<T>(this Pack pack, string path, params T[] records) =>
        pack.Write(path + ".xml", System.Text.Encoding.UTF8.GetBytes(XmlUtility.SerializeXml(records.ToList())!));
}
