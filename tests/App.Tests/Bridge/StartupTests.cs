/*
 * Checks the order and fault tolerance of AppInitializer's steps, and how LmInitScene moves on to
 * the home scene. That move needs three things: the services are up, the home scene has been read,
 * and the splash has ended. Steps.MayEnd holds back the first, the read event the second, and a
 * message or EndInitScene gives the third. Begin registers the two scenes and loads the first.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Bridge;

public sealed class StartupTests : IDisposable
{
    readonly LogRecorder log = new();
    readonly ManualResetEventSlim read = new();

    public void Dispose()
    {
        // Frees a reader that still waits in the home scene's source when a test ends early.
        read.Set();
        log.Dispose();
    }

    [GameFact]
    public void StepsRunOnceInTheirOrderAndAFailedOneCostsOnlyItself()
    {
        Steps.MayEnd = false;
        AppInitializer.Initialize();
        AppInitializer.Initialize();
        // The step ordered -2000 comes before the one at -995, which still runs although the
        // former throws.
        Assert.Equal(["broken", "Early before"], Steps.Run[..2]);
        // These steps have no order of their own, so they are sorted before comparing. Heir
        // doesn't inherit -995 and therefore finds the helper object already there.
        Assert.Equal(["Heir after", "plain", "slow"], Steps.Run[2..].Order(StringComparer.Ordinal));
        Assert.Equal("slow", Steps.Run[^1]);
        Assert.Contains(log.Errors, static line => line.Contains("A step fails."));
        Assert.NotNull(GlobalSceneObject.Instance); // scripts wait on it from the first scene on

        Play.Frames(5);
        Assert.False(AppInitializer.Initialized);
        Steps.MayEnd = true;
        Play.Until(() => AppInitializer.Initialized, "the app's services are up");
    }

    [GameTheory]
    [InlineData("loaded services splash")]
    [InlineData("loaded splash services")]
    [InlineData("services loaded splash")]
    [InlineData("services splash loaded")]
    [InlineData("splash loaded services")]
    [InlineData("splash services loaded")]
    public void TheHomeSceneWaitsForThreeThingsInAnyOrder(string order)
    {
        Steps.MayEnd = false;
        Begin(() => { read.Wait(); return []; });
        foreach (string next in order.Split(' '))
        {
            Play.Frames(10);
            // Checked ahead of each event, so the first scene must stay with none, one and two of
            // the three things done.
            Assert.Equal(0, Scenes.Active.BuildIndex);
            if (next == "loaded") read.Set();
            else if (next == "services") Steps.MayEnd = true;
            else SceneObject.Find(NativeMessageHandlerConsts.GAME_OBJECT_NAME)!.Send("END_SPLASH");
        }
        Play.Until(() => Scenes.Active.BuildIndex == 1, "the home scene is there");
    }

    [GameFact]
    public void ASplashThatEndsBeforeTheFirstFrameIsRemembered()
    {
        Scenes.Build.AddRange([SceneSource.InCode("First", static () => { }), SceneSource.InCode("Home", static () => { })]);
        var first = new SceneObject().Add<LmInitScene>();
        // No frame has passed yet, so the component must keep this signal until it begins to wait
        // for it.
        first.EndInitScene();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "the home scene is there");
    }

    [GameFact]
    public void AHomeSceneThatCannotBeReadIsNamedAndTold()
    {
        string? told = null;
        AndroidHost.Handler = (_, method, args) => method == "showAlertDialog" ? told = (string?)args[1] : null;
        Begin(static () => throw new IOException("The file is damaged."));
        Play.Frames(3);
        SceneObject.First<LmInitScene>()!.EndInitScene();
        Play.Until(() => told is not null, "the player is told");
        Assert.Contains(log.Errors, static line => line.Contains("Home"));
    }

    static void Begin(Func<SceneObject[]> home)
    {
        // The position in this list is the build index: First is 0 and Home is 1, the numbers the
        // tests compare with.
        Scenes.Build.AddRange([SceneSource.InCode("First", static () => new SceneObject().Add<LmInitScene>()), new("Home", "Home", home)]);
        Scenes.Load(0);
        Play.Frames();
    }
}
