/*
 * Exercises the ContentCatalogManager facade, LoadSceneManager and the asset pool on one bundle
 * that holds a frog, two texts and two scenes. Open writes that bundle with its catalogue and
 * loads the catalogue, so it comes first in the tests that use it. Handles keep the bundle open,
 * and it closes when the last of them is let go. Scenes.Has("Pond") serves as the probe, because
 * that scene can be found only while the bundle is open.
 */
using Lumetto.CodingTools;
using Lumetto.zorblyV2;
using LoadSceneManager = Lumetto.CodingTools.LoadSceneManager;

namespace App.Tests.Content;

public class CatalogueFacadeTests
{
    [GameFact]
    public void ACopyAndItsHandleEndTogether()
    {
        Open();
        var frogs = Enumerable.Range(0, 3).Select(static _ => ContentCatalogManager.InstantiateAsync("frog", new Vector3(1, 2, 3), Quaternion.Identity)).ToArray();
        Play.Until(() => frogs.All(static frog => frog.IsDone), "they are there");
        Assert.All(frogs, static frog => Assert.Equal(new Vector3(1, 2, 3), frog.Result!.Transform.Position));
        // The three copies end in three ways: released through the object, released through the
        // handle, and destroyed directly. The handle must become invalid and the object vanish in
        // each case.
        Assert.True(ContentCatalogManager.ReleaseInstance(frogs[0].Result!));
        frogs[1].Release();
        frogs[2].Result!.Destroy();
        Play.Frames(2);
        Assert.All(frogs, static frog => Assert.Equal((false, true), (frog.IsValid, frog.Result == null)));
        // An object that the catalogue didn't make is refused.
        Assert.False(ContentCatalogManager.ReleaseInstance(new SceneObject("Other")));
        Assert.False(Scenes.Has("Pond")); // the bundle is closed

        Assert.True(ContentCatalogManager.ReleaseInstance(SyncContentCatalog.Instantiate("frog")));
        var unwanted = ContentCatalogManager.InstantiateAsync("frog");
        // Released before it has been read: no frog may appear afterwards, and the bundle must
        // close.
        unwanted.Release();
        Play.Until(() => unwanted.IsDone, "it is read");
        Play.Frames(2);
        Assert.Equal((null, false), (SceneObject.Find("Frog"), Scenes.Has("Pond")));

        var bank = new SceneObject("Bank");
        var late = ContentCatalogManager.InstantiateAsync("frog", bank.Transform);
        // The parent is gone before the frog arrives, so the load has to fail rather than leave a
        // copy without its parent.
        bank.DestroyNow();
        Play.Until(() => late.IsDone, "it is read");
        Assert.Equal((false, null, false), (late.Succeeded, SceneObject.Find("Frog"), Scenes.Has("Pond")));
    }

    [GameFact]
    public void AnAssetLetsGoOfItsBundleAndASceneIfItMay()
    {
        Open();
        var place = ContentCatalogManager.LoadResourceLocationsAsync("a").Result![0];
        var text = ContentCatalogManager.LoadAssetAsync<TextAsset>(place);
        // Releases by the asset, not by the handle, and from within the completion callback, while
        // WaitForCompletion is still running.
        text.Completed += _ => ContentCatalogManager.Release(text.Result);
        text.WaitForCompletion();
        Assert.False(Scenes.Has("Pond"));

        foreach (bool releases in (bool[])[true, false])
        {
            var pond = ContentCatalogManager.LoadSceneAsync("Pond", SceneMode.Additive);
            Play.Until(() => pond.IsDone, "the pond is there");
            var gone = ContentCatalogManager.UnloadSceneAsync(pond, releases);
            Play.Until(() => gone.IsDone, "the pond is gone");
            // With releases true, unloading the scene also ends its handle and closes the bundle.
            // With false both remain, and the Release below lets them go.
            Assert.Equal((null, !releases, !releases), (SceneObject.Find("Frog"), pond.IsValid, Scenes.Has("Pond")));
            pond.Release();
        }
    }

    /// <summary>Though a project has scenes with the same names.</summary>
    [GameTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void ScenesComeFromWhereTheyAreAskedFor(bool ofTheProject)
    {
        Open();
        // These scenes hold an object called "Built in" and those in the bundle hold "Frog", so
        // looking for the former shows where a scene came from.
        foreach (string name in (string[])["Loading", "Pond"]) Scenes.Build.Add(SceneSource.InCode(name, static () => new SceneObject("Built in")));
        // Set before loading, so that the loading scene stays until the test has looked at it.
        LoadSceneManager.IsCanShowNextScene = false;
        LoadSceneManager.LoadScene("Pond", "Loading", ofTheProject, ofTheProject, SceneMode.Additive);
        Play.Until(static () => Scenes.Active.Name == "Loading", "the loading scene is there");
        // True leads to the catalogue's scenes, where "Built in" doesn't exist; false leads to the
        // scenes in the build list.
        Assert.Equal(ofTheProject, SceneObject.Find("Built in") is null);
        LoadSceneManager.IsCanShowNextScene = true;
        Play.Until(static () => Scenes.Find("Pond") is not null, "the pond is there");
        Play.Frames(3);
        Assert.Equal(ofTheProject ? "Pond" : "Loading", Scenes.Active.Name);
        // The object that runs the routine is placed under a root of the pond, so it doesn't
        // belong to the loading scene that is being unloaded.
        new SceneObject("Story", Scenes.Find("Pond")!.Roots.First().Transform).Add<Camera>().StartRoutine(LoadSceneManager.UnloadLoading());
        Play.Frames(5);
        Assert.Equal((1, ofTheProject), (Scenes.Count, SceneObject.Find("Built in") is null));
    }

    [GameTheory]
    [InlineData(MergeMode.UseFirst, "a")]
    [InlineData(MergeMode.Union, "a b")]
    [InlineData(MergeMode.Intersection, "")]
    public void SeveralKeysAreAskedTogether(MergeMode mode, string found)
    {
        Open();
        string given = "";
        // "nowhere" finds nothing. UseFirst therefore takes the next key and gives "a", Union
        // gathers "a b", and Intersection is empty because one of the keys has no match.
        var all = ContentCatalogManager.LoadAssetsAsync<TextAsset>(["nowhere", "a", "b"], text => given += text.Text, mode);
        all.WaitForCompletion();
        Assert.Equal(found, string.Join(' ', all.Result!.Select(static text => text.Text)));
        Assert.Equal(found.Replace(" ", ""), given);
        all.Release();
        Assert.False(Scenes.Has("Pond"));
    }

    /// <summary>Also when it was asked for in two ways.</summary>
    [GameFact]
    public void WhatWasLoadedByKeyIsLetGoTogether()
    {
        Open();
        var text = ContentCatalogManager.LoadAssetSync<TextAsset>("a");
        // The same key under another type gives a second handle, and both have to be released
        // before the bundle can close.
        var any = ContentCatalogManager.LoadAssetSync<EngineObject>("a");
        ContentCatalogManager.UnloadAll();
        Assert.Equal((false, false, false), (text.IsValid, any.IsValid, Scenes.Has("Pond")));
    }

    [GameFact]
    public void AssetsAreLoadedAheadForLater()
    {
        using var log = new LogRecorder();
        Folders.Persistent = TempFolder.Make();
        // The catalogue names the bundle relative to the persistent folder, while the file itself
        // is written beneath that folder.
        string project = Path.Combine(Folders.Persistent, ContentCatalogDesc.DataRoot, "趣灵屋"), pond = ContentCatalogDesc.DataRoot + "趣灵屋/pond";
        Directory.CreateDirectory(project);
        File.WriteAllBytes(project + "/pond", BundleFile.Write("pond", new Dictionary<string, byte[]> { ["frog.template"] = SceneWriter.Write(SceneObject.NewTemplate("Frog")) }));
        File.WriteAllBytes(project + "/catalog_ab.json", ContentCatalogue.Write(new Dictionary<string, Dictionary<string, string>> { [pond] = new() { ["frog"] = "frog.template" } }));
        ContentCatalogManagerHelper.InitContentCatalog();
        Play.Until(static () => ContentCatalogManagerHelper.FinishContentCatalogInit, "the catalogue is open");

        var pool = SceneObjectContentCatalogPool.Ins;
        string heard = "";
        pool.LoadAssetAsync("frog", () => heard += "first");
        pool.LoadAssetAsync("frog", () => heard += "second"); // it is on its way
        // GetAsset doesn't wait: it gives null until the asset has arrived.
        Assert.Null(pool.GetAsset("frog"));
        Play.Until(() => heard != "", "the frog is there");
        // The request made while the first was under way hasn't added its "second" to what was
        // heard.
        Assert.Equal(("first", "Frog"), (heard, pool.GetAsset("frog")?.Name));
        Assert.Null(pool.GetAsset("toad"));
    }

    static void Open()
    {
        string folder = TempFolder.Make();
        byte[] frog = SceneWriter.Write(SceneObject.NewTemplate("Frog"));
        File.WriteAllBytes(folder + "/pond", BundleFile.Write("pond", new Dictionary<string, byte[]> { ["frog.template"] = frog, ["Pond.scene"] = frog, ["a.txt"] = "a"u8.ToArray(), ["b.txt"] = "b"u8.ToArray(), ["Loading.scene"] = frog }));
        File.WriteAllBytes(folder + "/catalog_ab.json", ContentCatalogue.Write(new Dictionary<string, Dictionary<string, string>> { [folder + "/pond"] = new() { ["frog"] = "frog.template", ["a"] = "a.txt", ["b"] = "b.txt", ["Pond"] = "Pond.scene", ["Loading"] = "Loading.scene" } }));
        // Waits for the catalogue, so that callers can ask for keys as soon as Open returns. The
        // handle for the catalogue releases itself.
        ContentCatalogManager.LoadContentCatalogAsync(folder + "/catalog_ab.json", autoReleaseHandle: true).WaitForCompletion();
    }
}
