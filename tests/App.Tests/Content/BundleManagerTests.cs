/*
 * Tests AssetBundleManager on a small set of bundles written to temporary folders. Launch writes
 * the bundles and the two lists, runs AssetBundleManagerInitializer and plays frames until the
 * manager has read the lists. The tests then ask for assets, scenes and packages, and use CanOpen
 * to learn whether the manager still holds a bundle. Two tests go without Launch to check that
 * start-up isn't held up, and the last covers the simpler AssetBundleLoader and loading from
 * memory.
 */
using System.IO.Compression;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Content;

public sealed class BundleManagerTests : IDisposable
{
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    [GameFact]
    public void WhatIsLoadedLivesOnWhenItsBundleIsClosed()
    {
        var manager = Launch();
        SceneResourcesManager.LoadPattern = new AssetBundleLoadPattern();
        var text = AssetBundleManagerQuapi.LoadAsset<TextAsset>("Words/Hello.txt")!;
        Assert.Equal(("hello", false), (text.Text, text.IsDestroyed));
        // The text is still alive although its bundle has been closed again.
        Assert.True(CanOpen("words"));
        Assert.False(CanOpen("shared")); // it is needed by words, and permanent
        Assert.False(Scenes.Has("Pond"));

        var scene = SceneResourcesManager.LoadSceneAsync("Pond")!;
        manager.LoadAsset<TextAsset>("twice.txt"); // such as a sound, while the scene is being read
        // The bundle for the text is closed straight away, while the pond's must stay open as long
        // as its scene is being read.
        Assert.Equal((true, false), (CanOpen("second"), CanOpen("pond")));
        Play.Until(() => scene.IsDone, "the pond is there");
        Assert.Equal("Pond", Scenes.Active.Name);
        manager.UnloadAllAssetBundle(true);
        manager.UnloadAssetBundleTemporary(false);
        // After both calls even the permanent bundle is let go.
        Assert.True(CanOpen("shared"));
        Assert.True(CanOpen("pond"));
    }

    [GameFact]
    public void WhatIsMissingIsPassedOver()
    {
        var manager = Launch();
        // The manifest lists this asset under "first" and then "second". No file exists for
        // "first", so the search goes on to the next bundle.
        Assert.Equal("second", manager.LoadAsset<TextAsset>("twice.txt")!.Text); // its first bundle is gone
        Assert.Null(manager.LoadAsset<TextAsset>("nowhere.txt"));
        Assert.Null(manager.LoadAssetBundleAndDependencies("needy"));
        Assert.Null(manager.LoadAssetBundle("../outside"));
        // "later" is listed, but its file isn't there yet; "../outside" is listed too and is still
        // turned down.
        Assert.Equal((true, false, false), (manager.IsExist("words"), manager.IsExist("later"), manager.IsExist("../outside")));
        // A package with absent files doesn't exist, whereas a name that no package has counts as
        // existing once the lists are read. Without a manifest the same question gives false.
        Assert.Equal((false, true), (manager.IsExistPackage("voices"), manager.IsExistPackage("unknown")));
        // Presence is what counts for a package: an empty file will do, although the manifest
        // gives this bundle a size of 7.
        LmFileUtil.WriteAllText(Common.GetFileFullName("later_3"), "");
        LmFileUtil.WriteAllText(Common.GetFileFullName("list.txt"), "");
        Assert.True(manager.IsExistPackage("voices"));
        Assert.Null(manager.LoadAsset<TextAsset>(null));
        Assert.Null(manager.FindAllAssetNames("first"));
        Write("first", "twice.txt", "first"); // it has been fetched
        manager.LoadAsset<TextAsset>("words/hello.txt");
        // Now that its file exists, "first" is chosen again, so the earlier answer from "second"
        // can't have been remembered as final.
        Assert.Equal("first", manager.LoadAsset<TextAsset>("twice.txt")!.Text);
        manager.LoadAssetBundle("words");
        // The bundle is loaded before the manifest is swapped for an empty one, so its names have
        // to come from the open bundle.
        manager.RefreshConfig(new ResourcesManifest(), null); // which doesn't have it any more
        Assert.Equal(["words/hello.txt"], manager.FindAllAssetNames("words")!);
    }

    [GameFact]
    public void WhatABundleNeedsIsLoadedWithItInTheBackground()
    {
        var manager = Launch();
        var words = manager.GetAssetBundleAsyncByName("words")!;
        // The background load of "words" wants the same bundle. Both must end up sharing one
        // object, as a second opening of the same file would fail.
        var sooner = manager.LoadAssetBundle("shared"); // a caller that can't wait asks for what "words" needs too
        Play.Until(() => words.IsDone && !CanOpen("shared"), "both are there");
        Play.Frames(3);
        Assert.True(sooner is { IsDestroyed: false } && ReferenceEquals(sooner, manager.LoadAssetBundle("shared")));
        // The asset is found without its extension.
        Assert.Equal("hello", words.Asset!.Load<TextAsset>("words/hello")!.Text);
        Assert.Null(manager.GetAssetBundleAsyncByName("nowhere"));
    }

    [GameTheory]
    [InlineData(null)]
    [InlineData("no list")]
    [InlineData("[1, 2]")]
    public void WithoutAManifestTheAppStartsAndThereIsNothingToBeHad(string? manifest)
    {
        // The folder is empty, so null means no manifest file at all. The other two cases are text
        // that isn't JSON and JSON that isn't an object.
        Folders.Content = TempFolder.Make();
        if (manifest is not null) LmFileUtil.WriteAllText(Common.GetInitialFileFullName("ResourcesManifest.cfg"), manifest);
        var start = new AssetBundleManagerInitializer();
        start.Initialize();
        // Done has to become true after a failure too, or the app's start would wait for ever.
        Play.Until(() => start.Done, "the start goes on");
        var manager = AssetBundleManager.Ins!;
        Assert.Equal((false, true), (manager.IsReady, manager.IsFailed));
        Assert.Null(manager.LoadAsset<TextAsset>("words/hello.txt"));
        Assert.False(manager.IsExistPackage("unknown"));
    }

    /// <summary>Whose own code launches it, sooner or later.</summary>
    [GameFact]
    public void AManagerThatIsThereAlreadyHoldsNoStartUp()
    {
        new SceneObject("Mine").Add<AssetBundleManager>();
        var start = new AssetBundleManagerInitializer();
        start.Initialize();
        // No frame is played in between: the step counts as done at once instead of waiting for
        // that manager to launch.
        Assert.True(start.Done);
    }

    [GameFact]
    public void ASingleBundleServesUntilItIsLetGo()
    {
        byte[] words = BundleFile.Write("words", new Dictionary<string, byte[]> { ["assets/hello.txt"] = "hello"u8.ToArray(), ["assets/bye.txt"] = "bye"u8.ToArray() });
        AssetBundleLoader.loadPath = Path.Combine(TempFolder.Make(), "words");
        File.WriteAllBytes(AssetBundleLoader.loadPath, words);
        string heard = "";
        // Renaming the asset marks it. The next line asks by full path and sees the mark, so short
        // name and path lead to the same loaded object.
        AssetBundleLoader.Main.LoadAssetBundle("words", static () => AssetBundleLoader.Load<TextAsset>("hello")!.Name = "used");
        Assert.Equal("used", AssetBundleLoader.Load<TextAsset>("assets/hello.txt")!.Name);
        AssetBundleLoader.Unload();
        Assert.Null(AssetBundleLoader.Load<TextAsset>("hello"));

        global::Utility.CreateAssetBundleFromMemory(words, bundle => bundle!.Asset!.LoadAllAssetsAsync<TextAsset>(all => heard = string.Join(' ', all!.All.Select(static text => text.Text))));
        // Nothing may have arrived yet, because the assets are read over the following frames.
        Assert.Equal("", heard);
        Play.Until(() => heard != "", "all is read");
        // The result is in order of name, although hello was put in first.
        Assert.Equal("bye hello", heard);
    }

    /// <summary>
    /// Tells whether a bundle is free: opening fails while someone else holds it, and also when the
    /// file is absent. The recorder takes up the errors of a refused opening, and a successful one
    /// is undone at once so that the probe itself holds nothing.
    /// </summary>
    static bool CanOpen(string name)
    {
        using var quiet = new LogRecorder();
        var bundle = Bundle.Load(Common.GetInitialFileFullName(name + "_1"));
        if (bundle is null) return false;
        bundle.Unload(true);
        return true;
    }

    AssetBundleManager Launch()
    {
        // The folders are set before anything is written, since the paths from Common depend on
        // them.
        Folders.Content = TempFolder.Make();
        Folders.Persistent = TempFolder.Make();
        Write("shared", "x.txt", "x");
        Write("words", "words/hello.txt", "hello");
        Write("second", "twice.txt", "second");
        Directory.CreateDirectory(Common.INITIAL_PATH);
        File.WriteAllBytes(Common.GetInitialFileFullName("pond_1"), BundleFile.Write("pond", new Dictionary<string, byte[]> { ["Pond.scene"] = SceneWriter.Write(SceneObject.NewTemplate("Frog")) }));

        var manifest = new ResourcesManifestData { Scenes = { ["Pond"] = new() { SceneLevelName = "Pond", ScenePath = "Pond.scene" } } };
        Add(new() { AssetBundleName = "shared", Assets = ["x.txt"], IsPermanent = true });
        Add(new() { AssetBundleName = "words", Assets = ["words/hello.txt"], Dependencies = ["shared"] });
        // No file is written for this bundle or for "needy", which depends on it. It is added
        // ahead of "second" so that it is tried first for the asset they share.
        Add(new() { AssetBundleName = "first", Assets = ["twice.txt"] });
        Add(new() { AssetBundleName = "second", Assets = ["twice.txt"] });
        Add(new() { AssetBundleName = "needy", Dependencies = ["first"] });
        Add(new() { AssetBundleName = "pond", Scenes = ["Pond.scene"] });
        Add(new() { AssetBundleName = "../outside", Assets = ["outside.txt"] });
        // Bypasses Add, so it keeps version 3 and isn't marked as native; its file would be
        // later_3 in the folder for downloads.
        manifest.AssetBundles["later"] = new() { AssetBundleName = "later", VersionCode = 3, Size = 7 };
        var packages = new ResourcesPackagesData { Packages = { ["voices"] = new() { Name = "voices", AssetsAndBundles = { ["later"] = new() { Name = "later", IsAssetBundle = true }, ["list.txt"] = new() { Name = "list.txt", AssetType = emPackAssetType.File } } } } };

        // One plain, one compressed: both are read.
        AssetBundleJsonWriter.WriteToFile(packages, Common.GetInitialFileFullName("ResourcesPackage.cfg"));
        // The using statement ends with this write, which completes the compressed file before the
        // initializer reads it.
        using (var file = new GZipStream(File.Create(Common.GetInitialFileFullName("ResourcesManifest.cfg")), CompressionLevel.Fastest)) file.Write(LmFileUtil.GetBytes(LmJson.Serialize(manifest)));
        new AssetBundleManagerInitializer().Initialize();
        Play.Until(static () => AssetBundleManager.Ins!.WaitForLaunch(), "the lists are read");
        return AssetBundleManager.Ins!;

        void Add(ResourcesManifestData.AssetBundle bundle)
        {
            // Version 1 matches the "_1" that Write and CanOpen append to the name.
            bundle.VersionCode = 1;
            bundle.IsNative = true;
            manifest.AssetBundles[bundle.AssetBundleName] = bundle;
        }
    }

    static void Write(string bundle, string file, string text) =>
        LmFileUtil.WriteAllBytes(Common.GetInitialFileFullName(bundle + "_1"), BundleFile.Write(bundle, new Dictionary<string, byte[]> { [file] = LmFileUtil.GetBytes(text) }));
}
