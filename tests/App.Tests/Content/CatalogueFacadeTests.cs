using Lumetto.CodingTools;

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
        Assert.True(ContentCatalogManager.ReleaseInstance(frogs[0].Result!));
        frogs[1].Release();
        frogs[2].Result!.Destroy();
        Play.Frames(2);
        Assert.All(frogs, static frog => Assert.Equal((false, true), (frog.IsValid, frog.Result == null)));
        Assert.False(ContentCatalogManager.ReleaseInstance(new SceneObject("Other")));
        Assert.False(Scenes.Has("Pond")); // the bundle is closed
    }

    [GameTheory]
    [InlineData(MergeMode.UseFirst, "a")]
    [InlineData(MergeMode.Union, "a b")]
    [InlineData(MergeMode.Intersection, "")]
    public void SeveralKeysAreAskedTogether(MergeMode mode, string found)
    {
        Open();
        string given = "";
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
        var any = ContentCatalogManager.LoadAssetSync<EngineObject>("a");
        ContentCatalogManager.UnloadAll();
        Assert.Equal((false, false, false), (text.IsValid, any.IsValid, Scenes.Has("Pond")));
    }

    static void Open()
    {
        string folder = TempFolder.Make();
        byte[] frog = SceneWriter.Write(SceneObject.NewTemplate("Frog"));
        File.WriteAllBytes(folder + "/pond", BundleFile.Write("pond", new Dictionary<string, byte[]> { ["frog.template"] = frog, ["Pond.scene"] = frog, ["a.txt"] = "a"u8.ToArray(), ["b.txt"] = "b"u8.ToArray() }));
        File.WriteAllBytes(folder + "/catalog_ab.json", ContentCatalogue.Write(new Dictionary<string, Dictionary<string, string>> { [folder + "/pond"] = new() { ["frog"] = "frog.template", ["a"] = "a.txt", ["b"] = "b.txt" } }));
        ContentCatalogManager.LoadContentCatalogAsync(folder + "/catalog_ab.json", autoReleaseHandle: true).WaitForCompletion();
    }
}
