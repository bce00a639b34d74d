using System.Globalization;
using Lumetto.Product;

namespace App.Tests.Shell;

public sealed class LegacyTests : IDisposable
{
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    /// <summary>Names of homes that are no more lead to the one there is, and so does a scene that nobody knows.</summary>
    [GameTheory]
    [InlineData("新主场景")]
    [InlineData("主场景")]
    [InlineData("nowhere")]
    public void OldNamesOfHomeLeadThere(string name)
    {
        Road.Build();
        Scenes.Build.Add(SceneSource.InCode("loading", static () => new SceneObject().Add<AsyncLoading>().StartsItself = true));
        Scenes.Load("TestLoading");
        Play.Frames(2);
        if (name == "新主场景") Utility.LoadLevel(name);
        else Utility.LoadLevelByLoading(name);
        Road.WaitFor(Road.Home);
        Assert.Equal("TestLoading", DataPrefs.lastLevel);
    }

    [GameFact]
    public void TheOlderWayWaitsForTheBundle()
    {
        Package.Add("Loading.template", SceneWriter.Write(Screen()));
        Road.Build();
        Utility.LoadLevel("Pond");
        Play.Seconds(3);
        Assert.Equal(Road.Home, Scenes.Active.Name);
        MemoryPrefs.SetObject(DataPrefs.SCENE_ASSETBUNDLE, Bundle.Load(Path.Combine(Folders.Streaming, "app/AssetBundle/Android/pond.bundle")));
        Road.WaitFor("Pond");
    }

    [GameTheory]
    [InlineData("2.0.0", "1.9.9", true)]
    [InlineData("1.5", "2.0", false)]
    [InlineData("1.2.3", "1.2.3", false)]
    [InlineData("1.10", "1.9.9", true)]
    [InlineData("1.2.3.1", "1.2.3", true)]
    [InlineData("", "1", false)]
    [InlineData("1", "", true)]
    public void VersionsCompareByTheFirstPartThatDiffers(string a, string b, bool isLater) => Assert.Equal(isLater, Utility.GetVersionABigToB(a, b));

    [GameFact]
    public void PropertyListsAreTheSameInAllRegions()
    {
        var list = new PList { ["a"] = new PList { ["b"] = 5 }, ["text"] = "<&>", ["half"] = 0.5f, ["on"] = true, ["all"] = new List<object?> { "x", 1, false } };
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        string text = list.ToString();
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("ar-SA");
        var read = new PList();
        read.Load(System.Text.Encoding.UTF8.GetBytes(text));
        Assert.Equal(text, read.ToString());
        Assert.Equal((5, 0.5f, 7), (read.GetValue<int>("a/b"), read.GetValue<float>("half"), read.GetValue("a/none", 7)));

        string file = Path.GetTempFileName();
        File.WriteAllText(file, "secret");
        string sly = $"<!DOCTYPE plist [<!ENTITY it SYSTEM \"file://{file}\">]><plist><dict><key>k</key><string>&it;</string></dict></plist>";
        Assert.ThrowsAny<Exception>(() => read.Load(System.Text.Encoding.UTF8.GetBytes(sly)));
        File.Delete(file);
    }

    static SceneObject Screen()
    {
        var screen = SceneObject.NewTemplate("Loading");
        screen.Add<AsyncLoading>();
        return screen;
    }
}
