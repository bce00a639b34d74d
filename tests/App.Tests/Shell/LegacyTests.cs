/*
 * Checks older ways through the app that can still be called: scenes loaded by name, the loading
 * screen that waits for a bundle, and quick actions that run at home. These tests start from
 * LittleRoad.Build, and where a loading screen is needed, Screen is put into the package first.
 * Ratings of devices, comparison of versions and property lists are checked here as well.
 */
using System.Globalization;
using Lumetto.Product;

namespace App.Tests.Shell;

public sealed class LegacyTests : IDisposable
{
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    /// <summary>Names of homes that are no more lead to the one there is, and so does an unknown scene.</summary>
    [GameTheory]
    [InlineData("新主场景")]
    [InlineData("主场景")]
    [InlineData("nowhere")]
    public void OldNamesOfHomeLeadThere(string name)
    {
        LittleRoad.Build();
        // Nobody calls the loading component in this scene, so it has to begin by itself.
        Scenes.Build.Add(SceneSource.InCode("loading", static () => new SceneObject().Add<AsyncLoading>().StartsItself = true));
        Scenes.Load("TestLoading");
        Play.Frames(2);
        // Both ways of loading have to know the old names, so one name takes the first and the
        // others the second.
        if (name == "新主场景") Utility.LoadLevel(name);
        else Utility.LoadLevelByLoading(name);
        LittleRoad.WaitFor(LittleRoad.Home);
        // The scene that was left is remembered, not the loading scene in between.
        Assert.Equal("TestLoading", DataPrefs.lastLevel);
    }

    [GameFact]
    public void TheOlderWayWaitsForTheBundle()
    {
        Package.Add("Loading.template", SceneWriter.Write(Screen()));
        LittleRoad.Build();
        Utility.LoadLevel("Pond");
        // As long as no bundle is handed over, home stays the active scene, however long that
        // takes.
        Play.Seconds(3);
        Assert.Equal(LittleRoad.Home, Scenes.Active.Name);
        // The bundle under this key is what the loading screen waits for.
        MemoryPrefs.SetObject(DataPrefs.SCENE_ASSETBUNDLE, Bundle.Load(Path.Combine(Folders.Streaming, "app/AssetBundle/Android/pond.bundle")));
        LittleRoad.WaitFor("Pond");
    }

    [GameTheory]
    [InlineData("no scene"), InlineData("no bundle"), InlineData("a failing caller")]
    public void NothingStandsInTheWayAtHomeAfterAPlaceThatCannotBeEntered(string fault)
    {
        Package.Add("Loading.template", SceneWriter.Write(Screen()));
        LittleRoad.Build();
        // The screen gives up after this time. A short one keeps the cases quick in which nothing
        // ever comes.
        Patience.Usual = 0.1f;
        // There is no scene called resting. In the second case the caller supplies no bundle, and
        // in the third it throws while the screen is already up.
        if (fault == "no scene") Utility.LoadLevel("resting");
        else if (fault == "no bundle") Utility.LoadLevelAssetBundle("Pond", static _ => { });
        else Utility.LoadLevelAssetBundle("Pond", static _ => throw new InvalidOperationException());
        // The screen has to be seen first, or the wait below would be over before anything had
        // happened.
        Assert.NotNull(SceneObject.First<AsyncLoading>());
        Play.Until(static () => SceneObject.First<AsyncLoading>() == null, "home is seen again");
        Assert.Equal(LittleRoad.Home, Scenes.Active.Name);
    }

    /// <summary>Once, as soon as the child is at home: now, later, or after the load under way.</summary>
    [GameTheory]
    [InlineData("home")]
    [InlineData("TestLoading")]
    [InlineData("loading")]
    public void AQuickActionRunsAtHome(string enabledIn)
    {
        LittleRoad.Build();
        Scenes.Build.Add(SceneSource.InCode("loading", static () => { }));
        Scenes.Build.Add(SceneSource.InCode("Beach", static () => { }));
        var keeper = new SceneObject("Keeper").Add<GlobalSceneObject>();
        keeper.Object.Keep();
        if (enabledIn != "home") Enter(enabledIn);
        string ranIn = "";
        // Adding the name of the scene shows both a second run and a run in the wrong place.
        keeper.EnableQuickAction(true, () => ranIn += Scenes.Active.Name);
        Play.Frames();
        Enter("Beach");
        if (enabledIn == "TestLoading") Scenes.Load(LittleRoad.Home);
        if (enabledIn == "loading")
        {
            Assert.Equal("loading", Scenes.Active.Name); // it is on the older way home
            Scenes.Load(LittleRoad.Home);
        }
        Play.Frames(3);
        // By now the action has run, so another check must not add a second name.
        keeper.CheckQuickAction();
        Play.Frames(2);
        Assert.Equal(LittleRoad.Home, ranIn);

        static void Enter(string scene)
        {
            Scenes.Load(scene);
            Play.Frames(2);
        }
    }

    /// <summary>
    /// Quality and age are rated apart: iPad5,3 has 10 and is old, iPad6,11 has 10 and isn't. A
    /// model without numbers gets the best rating and doesn't fail.
    /// </summary>
    [Theory]
    [InlineData("iPad3,4", 4, true)]
    [InlineData("iPad4,1", 5, true)]
    [InlineData("iPad5,3", 10, true)]
    [InlineData("iPad6,11", 10, false)]
    [InlineData("iPhone6,2", 5, true)]
    [InlineData("iPhone7,1", 10, false)]
    [InlineData("iPadless", 10, false)]
    public void DevicesAreRatedByTheirModel(string model, int quality, bool isOld) =>
        Assert.Equal((quality, isOld), (Lumetto.zorblyV2.DeviceInfo.GetQuality(model), Lumetto.zorblyV2.DeviceInfo.IsOld(model)));

    /// <summary>
    /// Parts are compared as numbers, so 1.10 is later than 1.9.9. If all shared parts are equal
    /// the longer version is later, and equal versions are not later than each other.
    /// </summary>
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
        // German writes 0.5 with a comma. The list is written under one culture and read under
        // another, so neither may have a say in the text.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        string text = list.ToString();
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("ar-SA");
        var read = new PList();
        read.Load(System.Text.Encoding.UTF8.GetBytes(text));
        Assert.Equal(text, read.ToString());
        // A path goes down through nested lists, and a last key that is missing gives the
        // fallback.
        Assert.Equal((5, 0.5f, 7), (read.GetValue<int>("a/b"), read.GetValue<float>("half"), read.GetValue("a/none", 7)));
        // Here the path would have to go through a text. That is an error in the path, so it
        // throws and doesn't give the fallback.
        Assert.Throws<InvalidCastException>(() => read.GetValue("text/none", 7));

        string file = Path.GetTempFileName();
        File.WriteAllText(file, "secret");
        // The entity stands for the content of a file on the device. Load has to throw and not put
        // "secret" into the list.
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
