/*
 * Checks the small tools and list formats that the app's content rests on: bundle paths turned
 * into store-pack paths, address escaping, folder copying, scene configs, and the manifest and
 * package lists. The tests share no state; those that touch files work in a fresh temporary
 * folder. Loaders are fed good, gappy and broken input, and are then asked questions, so that both
 * the returned flag and the state left behind are checked.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Content;

public class ContentFileTests
{
    [GameTheory]
    [InlineData("audio_master/story/$/zht", "gbundle#lang_zh/audio_master/story/$/am_bundle_zht")]
    [InlineData("audio_master/story/$/id", "gbundle#lang_in/audio_master/story/$/am_bundle")]
    [InlineData("audio_master/story/$/default", "gbundle#lang/audio_master/story/$/am_bundle")]
    [InlineData("audio_master/$/story/zh", null)]
    [InlineData("models/$/zh", null)]
    public void VoicesAreFoundInTheStoresPacks(string bundle, string? path)
    {
        using var log = new LogRecorder();
        // Backslashes are turned round first, so that the comparison holds whichever separator the
        // platform's paths use.
        Assert.Equal(path is null ? null : Folders.Streaming + "/" + path, GoogleBundleExtension.ConvertPath(bundle)?.Replace('\\', '/'));
        // An error is logged exactly when no path is found: the three voice paths must leave the
        // log free of it, the two null cases must not.
        Assert.Equal(path is null, log.Errors.Any(static line => line.Contains("GoogleBundle")));
    }

    [Fact]
    public void AddressesAreEscapedTwice()
    {
        // The character is E4 B8 AD in UTF-8. The first pass gives %E4%B8%AD, the second turns
        // each % into %25. The slash stays, so the path keeps its parts.
        Assert.Equal("a/%25E4%25B8%25AD", Common.EscapeURL("a/中"));
        Assert.Equal("a/中 b", Common.UnEscapeURL(Common.EscapeURL("a/中 b")));
    }

    [GameFact]
    public void AFolderIsCopiedButForWhatIsIgnored()
    {
        string folder = TempFolder.Make();
        // Each file holds its own relative path as text, so a copied a.txt would read "a.txt" and
        // not "old".
        foreach (string file in (string[])["a.txt", "a.meta", "in/b.txt", "in/skip/c.txt"]) FileHelper.WriteTextToFile($"{folder}/from/{file}", file);
        FileHelper.WriteTextToFile(folder + "/to/a.txt", "old");
        var copies = new List<string>();
        // Of the four files one is left: a.meta falls to its ending, in/skip/c.txt to its folder's
        // name, and a.txt is already there while is_cover is false. The callback hears of real
        // copies, by their target path.
        FileHelper.CopyDirectoryAllChildren(folder + "/from", folder + "/to", [".meta"], ["skip"], is_cover: false, copies.Add);
        Assert.Equal([folder + "/to/in/b.txt"], copies);
        Assert.Equal("old", File.ReadAllText(folder + "/to/a.txt"));
    }

    [GameFact]
    public void ASceneConfigKeepsWhereThingsStand()
    {
        string file = SceneConfig.GetSceneConfigPath(TempFolder.Make() + "/Pond");
        var written = new SceneConfig { Data = { LevelName = "Pond", SceneObjects = [new() { AssetName = "frog", Position = new Vector3(1, 2.5f, -3), Rotation = Quaternion.Identity }] } };
        Assert.True(written.Save(file));
        var read = new SceneConfig();
        Assert.True(read.Load(file));
        var frog = Assert.Single(read.Data.SceneObjects);
        Assert.Equal(("Pond", "frog", new Vector3(1, 2.5f, -3), Quaternion.Identity), (read.Data.LevelName, frog.AssetName, (Vector3)frog.Position, (Quaternion)frog.Rotation));
        // Text that can't be parsed is answered with false, not with an exception.
        Assert.False(read.LoadFromString("no JSON"));
    }

    [GameTheory]
    [InlineData("""{"AssetBundles":{"a":{"AssetBundleName":"a" """, false)]
    [InlineData("""{"AssetBundles":null,"Packages":null}""", true)]
    [InlineData("""{"AssetBundles":{"a":null,"b":{"AssetBundleName":"b","Assets":null,"Dependencies":null}},"Packages":{"a":{"AssetsAndBundles":{"b":null}}}}""", true)]
    public void ListsWithGapsAreReadAndBrokenOnesRefused(string text, bool isRead)
    {
        using var log = new LogRecorder();
        string file = TempFolder.Make() + "/list.cfg";
        File.WriteAllText(file, text);
        var (manifest, packages) = (new ResourcesManifest(), new ResourcesPackages());
        // One text holds both lists, so the same file can feed each loader. The first case is cut
        // off in the middle of an object, the others are whole JSON with nulls where entries or
        // collections belong.
        Assert.Equal((isRead, isRead), (manifest.Load(file), packages.Load(file)));
        // These questions are asked after a refused load too, so neither object may be left in a
        // state that throws.
        Assert.Empty(manifest.GetAllDependencies("b"));
        Assert.Null(packages.FindAssetBundles("a", manifest));
        Assert.Equal(isRead, new DownloadCache().Load(file));
    }

    [GameTheory]
    [InlineData("""{"AssetBundles":{"b":{"AssetBundleName":null}},"Packages":{"a":{"AssetsAndBundles":{"b":{"Name":null}}}}}""")]
    [InlineData("""{"AssetBundles":{"b":{"AssetBundleName":"b","Assets":[null]}},"Packages":{"a":{"AssetsAndBundles":{"b":{"Name":null}}}}}""")]
    public void ListsThatLackANameAreRefused(string text)
    {
        using var log = new LogRecorder();
        byte[] bytes = LmFileUtil.GetBytes(text);
        // A null entry may be skipped, as the test above shows, but an entry with a null name, or
        // a null among its assets, makes the whole list fail.
        Assert.Equal((false, false), (new ResourcesManifest().LoadFromBytes(bytes), new ResourcesPackages().LoadFromBytes(bytes)));
    }

    [Fact]
    public void ManifestsAlsoComeAsAssets()
    {
        var manifest = new ResourcesManifest();
        // The entry whose name climbs out of the folder is dropped by itself: the load still
        // succeeds and "pond" stays usable.
        Assert.True(manifest.LoadFromDataAsset(new() { Version = 2, AssetBundleContents = [new() { AssetBundleName = "pond", Assets = ["frog"] }, new() { AssetBundleName = "../out" }] }));
        Assert.Equal(2, manifest.Data.Version);
        Assert.Equal(["pond"], manifest.GetAllAssetBundleName("frog")!);
        Assert.Null(manifest.Find("../out"));
        Assert.False(manifest.LoadFromDataAsset(null));
        // The failed load of null has also emptied the manifest; "pond" was there before it.
        Assert.Null(manifest.Find("pond"));
    }
}
