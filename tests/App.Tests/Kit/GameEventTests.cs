/*
 * Checks that a child who leaves a game reaches the home scene or the launcher, whatever else is
 * loading. Build lists empty scenes by name and StartInGame installs the home flow, then enters
 * Game. Events go out through GameEvent, and whoever listens loads the next scene, so the tests
 * let frames pass before they look at the active one. The last tests turn to LoadSceneManager
 * itself, whose waiting flag, listeners and loading state are static.
 */
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Kit;

public class GameEventTests
{
    class Story : Component, IGameHost;

    /// <summary>
    /// Destroys itself when the game ends, so this host is already gone if Home looks for one after
    /// it.
    /// </summary>
    class ShortStory : Component, IGameHost
    {
        protected override void OnCreated() => NotificationManager<string, string>.Ins.AddEventListener(GameEvent.GAME_BACK, (_, _) => Object.DestroyNow());
    }

    static void Build(params string[] scenes)
    {
        foreach (string scene in scenes) Scenes.Build.Add(SceneSource.InCode(scene, static () => { }));
    }

    static void StartInGame()
    {
        Build("First", "Home", "Game", "Loading");
        // Comes before the load, so that the flow is in place when Game starts.
        new HomeFlowInitializer().Initialize();
        Scenes.Load("Game");
        Play.Frames();
    }

    [GameFact]
    public void GamesFromHomeFindTheirWayBack()
    {
        StartInGame();
        // This drops the home flow's listener too. It must be back after the next scene load, or
        // GameBack would lead nowhere.
        NotificationManager<string, string>.Ins.RemoveAllEvent(); // as some scripts tidy up
        Scenes.Load("Game");
        Play.Frames();
        Assert.False(GameEvent.GameComplete("Race"));
        Assert.True(GameEvent.GameBack("Race"));
        Play.Frames(2);
        Assert.Equal("Home", Scenes.Active.Name);
    }

    [GameFact]
    public void ACompleteModuleGoesOnAlsoAfterItFailedOnce()
    {
        StartInGame();
        using var log = new LogRecorder();
        // The exception is logged and doesn't reach the frame loop. The same module name is used
        // again below to show that the failure leaves nothing blocked.
        GameEvent.ModuleComplete("Pond", () => throw new InvalidOperationException("broken"));
        Play.Frames();
        int rounds = 0;
        GameEvent.ModuleComplete("Pond", () => rounds++);
        // A result of fail still calls back, so two rounds are counted.
        GameEvent.ModuleComplete("Pond", "fail", () => rounds++);
        Play.Frames();
        Assert.Equal(2, rounds);
        Assert.Contains("broken", Assert.Single(log.Errors));
    }

    [GameFact]
    public void HomeLeavesTheGamesOfAStoryAndWinsOverOtherScenes()
    {
        StartInGame();
        // As long as a host lives, the way on is its own affair and Home keeps out.
        var story = new SceneObject().Add<Story>();
        GameEvent.GameBack("Race");
        Play.Frames(2);
        Assert.Equal("Game", Scenes.Active.Name);

        story.DestroyNow();
        GameEvent.GameBack("Race");
        // Asked for in the same frame as the way home, and later. Home must still be the scene
        // that stays.
        Scenes.Load("Loading"); // the game goes on somewhere else
        Play.Frames(3);
        Assert.Equal("Home", Scenes.Active.Name);
    }

    /// <summary>Home hears of it last, in every scene.</summary>
    [GameFact]
    public void AStoryThatEndsWithItsGameLeavesTheChildToHome()
    {
        StartInGame();
        Scenes.Build.Add(SceneSource.InCode("Story", static () => new SceneObject().Add<ShortStory>()));
        Scenes.Load("Story");
        Play.Frames();
        GameEvent.GameBack("Race");
        Play.Frames(2);
        Assert.Equal("Home", Scenes.Active.Name);
    }

    [GameFact]
    public void ReceiversLeadBackToTheLauncherAndEndWithIt()
    {
        Build("First", "Home", "Game", "TimeLoading", "GameEntrance");
        // Reading Ins brings the receiver about, and Keep carries it over the scene load that
        // follows.
        StoryEventReceiver.Ins.Object.Keep();
        Scenes.Load("Game");
        Play.Frames();
        Assert.False(GameEvent.GameBack(""));
        // With a callback given the answer is false; without one, as on the next line, it is true
        // and the launcher gets loaded.
        Assert.False(GameEvent.StoryBack("", static () => { }));
        Assert.True(GameEvent.StoryBack(""));
        Play.Until(static () => Scenes.Active.Name == "GameEntrance", "the launcher is there");
        // In the launcher no receiver answers any more.
        Assert.False(GameEvent.StoryBack(""));
    }

    [GameTheory]
    [InlineData(true, 0), InlineData(true, 1), InlineData(false, 0), InlineData(false, 1), InlineData(false, 2)]
    public void AChangeThatAnotherSceneOvertakesDoesntTrapTheChild(bool toolkit, int framesBetween)
    {
        StartInGame();
        Scenes.Build.Add(SceneSource.InCode(YiroSceneLoader.LOADING_SCENE_NAME, static () => new SceneObject().Add<YiroLoading>()));
        if (toolkit) LoadSceneManager.LoadScene("Home");
        else YiroSceneLoader.LoadScene("Home");
        Play.Frames(framesBetween);
        Scenes.Load("Game");
        // Waits for the change to end as well, so that GameBack meets a settled scene and a loader
        // that may still believe it is busy.
        Play.Until(static () => Scenes.Active.Name == "Game" && !Scenes.IsChanging, "the other scene is there");
        GameEvent.GameBack("Race");
        Play.Until(static () => Scenes.Active.Name == "Home", "the child is home");
    }

    [GameFact]
    public void TheLoadingSceneWaitsAndTellsItsProgress()
    {
        Build("First", "Home", "Loading", "Game");
        using var log = new LogRecorder();
        var progress = new List<float>();
        // Registered first on purpose: its exception must not keep the progress from the listener
        // after it.
        LoadSceneManager.OnProgress(static _ => throw new InvalidOperationException("a label is gone"));
        LoadSceneManager.OnProgress(progress.Add);
        LoadSceneManager.IsCanShowNextScene = false;
        LoadSceneManager.LoadScene("Game", sceneIsAssetBundle: false, loadingIsAssetBundle: false);
        // Asked for while the first load is under way, so it is ignored; Game is what appears
        // below.
        LoadSceneManager.LoadScene("Home", sceneIsAssetBundle: false, loadingIsAssetBundle: false);
        Play.Until(() => progress.LastOrDefault() == 0.9f, "the next scene is read");
        Play.Frames(3);
        // Progress stands at 0.9 while IsCanShowNextScene is false, and reaches 1 when the next
        // scene is let in.
        Assert.Equal(("Loading", 0.9f), (Scenes.Active.Name, progress[^1]));
        LoadSceneManager.IsCanShowNextScene = true;
        Play.Frames(3);
        Assert.Equal(("Game", 1), (Scenes.Active.Name, progress[^1]));
        // Progress was told at least twice, yet the failing listener left one error.
        Assert.Single(log.Errors);

        // A scene that isn't in the build ends at Home with the loading state cleared, so later
        // loads aren't ignored.
        LoadSceneManager.LoadScene("Nowhere", sceneIsAssetBundle: false, loadingIsAssetBundle: false);
        Play.Until(static () => Scenes.Active.Name == "Home", "the child is home");
        Assert.False(LoadSceneManager.IsLoading);
    }

    [GameFact]
    public void ASceneMayLeadOnAsItIsMade()
    {
        Build("First", "Home", "Loading", "Game");
        // Asks for the next load while the load of Bridge is just finishing. It must neither be
        // ignored as a second request nor have its loading state cleared by the first.
        Scenes.Build.Add(SceneSource.InCode("Bridge", static () => LoadSceneManager.LoadScene("Game", sceneIsAssetBundle: false, loadingIsAssetBundle: false)));
        LoadSceneManager.LoadScene("Bridge", sceneIsAssetBundle: false, loadingIsAssetBundle: false);
        Play.Until(static () => Scenes.Active.Name == "Bridge", "the bridge is there");
        Play.Until(static () => Scenes.Active.Name == "Loading", "it leads on");
        Assert.True(LoadSceneManager.IsLoading);
        Play.Until(static () => Scenes.Active.Name == "Game", "the game is there");
    }
}
