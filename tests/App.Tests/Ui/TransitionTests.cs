/*
 * Checks the circle that closes and opens between scenes, and the way from one scene to another
 * through a loading scene. The circle's tests start SceneTrans and let time pass, comparing the
 * callbacks heard with the moments at which they are due. The loader's tests first fill
 * Scenes.Build, because a name can be reached only if it is listed there, then call
 * YiroSceneLoader and play frames until the expected scene is active.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Lib;

namespace App.Tests.Ui;

public class TransitionTests
{
    [GameFact]
    public void WhoeverWaitsForTheClosedCircleMayOpenIt()
    {
        string heard = "";
        SceneTrans.Shrink(() =>
        {
            heard += "closed ";
            // Starting the next transition inside the callback of the last one has to work, so the
            // closed circle must already count as finished here.
            SceneTrans.Expand(onComplete: () =>
            {
                heard += "open ";
                SceneTrans.Shrink(() => heard += "closed", autoExpand: false);
            });
        }, autoExpand: false);
        // The first closing is still running and this call doesn't ask to overwrite it, so it is
        // refused and its callback is dropped.
        SceneTrans.Shrink(() => heard += "too much ");
        Play.Seconds(1.7f);
        Assert.Equal("closed open closed", heard);
        Assert.False(SceneTrans.IsRuning());
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        Scenes.Load("next");
        Play.Frames(2);
        // The last closing didn't open again, so its mask has to outlive the change of scene.
        Assert.NotNull(SceneObject.Find("(SceneTrans)/Mask"));
    }

    [GameFact]
    public void AnInterruptedOpeningClosesFromWhereItIs()
    {
        int closed = 0;
        SceneTrans.Expand(transitionTime: 0.5f);
        Play.Seconds(0.25f);
        // Half of the opening has passed, so the circle is half open and closing needs only about
        // half of its full second. It is still under way after 0.4 seconds and done after 0.55.
        SceneTrans.Shrink(() => closed++, overwriteAction: true, transitionTime: 1);
        Play.Seconds(0.4f);
        Assert.Equal(0, closed);
        Play.Seconds(0.15f);
        Assert.Equal(1, closed);
        Play.Seconds(0.9f);
        // Without autoExpand: false the circle opens again by itself after closing, and then
        // removes its object.
        Assert.Null(SceneObject.Find("(SceneTrans)"));
    }

    /// <summary>Its template is missing, or what that refers to.</summary>
    [GameTheory]
    [InlineData("nothing")]
    [InlineData("SceneTrans/SceneTransPrefab.template")]
    public void WithoutAMaskTheGameGoesOn(string there)
    {
        using var log = new LogRecorder();
        string template = Path.Combine(Folders.Resources, there);
        // For "nothing" there is no such file, so an empty entry is packed. For the template its
        // real bytes are packed, without the things it refers to.
        Package.Add(there, File.Exists(template) ? File.ReadAllBytes(template) : []);
        string heard = "";
        SceneTrans.Shrink(() => heard += "closed ");
        SceneTrans.Expand(onComplete: () => heard += "open");
        // No frame is played in between, so both callbacks must have run within the calls
        // themselves.
        Assert.Equal("closed open", heard);
        Assert.NotEmpty(log.Errors);
    }

    [GameTheory]
    [InlineData("game", "game")]
    [InlineData("nowhere", "home")]
    [InlineData("damaged", "home")]
    [InlineData("", "home")]
    public void TheWayThroughTheLoadingSceneAlwaysLeadsSomewhere(string wanted, string reached)
    {
        using var log = new LogRecorder();
        foreach (string name in (string[])["first", "home", "loading", "game"]) Scenes.Build.Add(SceneSource.InCode(name, static () => { }));
        Scenes.Build.Add(SceneSource.InCode(YiroSceneLoader.LOADING_SCENE_NAME, static () => new SceneObject("Loading").Add<YiroLoading>()));
        // This scene is listed, so the loader accepts its name, but reading it throws. The way
        // must then lead home, as it does for names that aren't listed.
        Scenes.Build.Add(new("damaged", "damaged", static () => throw new InvalidDataException("damaged")));
        YiroSceneLoader.LoadScene(wanted);
        // Already true before the first frame, so a caller can rely on it directly after
        // LoadScene.
        Assert.True(YiroSceneLoader.IsLoading);
        Play.Frames(2);
        Assert.NotNull(Scenes.Find("loading"));
        Play.Until(() => Scenes.Active.Name == reached, "the scene is there");
        // The loading scene must be gone as well, which leaves the reached scene as the only one.
        Assert.Equal((false, 1), (YiroSceneLoader.IsLoading, Scenes.Count));
        Assert.Null(YiroSceneLoader.LoadingSceneName);
    }

    [GameFact]
    public void AChangeThatIsOvertakenLeavesNothingOnTheNextScene()
    {
        using var log = new LogRecorder();
        foreach (string name in (string[])["first", "home", "loading", "game"]) Scenes.Build.Add(SceneSource.InCode(name, static () => { }));
        Scenes.Build.Add(SceneSource.InCode(YiroSceneLoader.LOADING_SCENE_NAME, static () => new SceneObject("Loading").Add<YiroLoading>()));
        YiroSceneLoader.LoadScene("game");
        // Comes before a frame has run, so the plain load overtakes the one to "game". Five frames
        // later nothing of the loader may be left beside "home".
        Scenes.Load("home");
        Play.Frames(5);
        Assert.Equal(("home", 1, false), (Scenes.Active.Name, Scenes.Count, YiroSceneLoader.IsLoading));
    }

    [GameTheory, InlineData("game", "game"), InlineData("nowhere", "home")]
    public void WithoutItsLoadingSceneTheWayIsShorter(string wanted, string reached)
    {
        using var log = new LogRecorder();
        // The loading scene is left out of the list, so the loader has to go directly to the
        // wanted scene, or home if that is unknown.
        foreach (string name in (string[])["first", "home", "game"]) Scenes.Build.Add(SceneSource.InCode(name, static () => { }));
        YiroSceneLoader.LoadScene(wanted);
        Play.Until(() => Scenes.Active.Name == reached, "the scene is there");
        Assert.False(YiroSceneLoader.IsLoading);
    }
}
