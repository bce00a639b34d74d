/*
 * Checks the delays that components start and two helpers for scene objects and content. The first
 * test compares the game's clock with the real one, the second shows which delays end with their
 * component, and the third covers a single global object and a load that finds nothing.
 */
namespace App.Tests.Core;

public class AppDelayTests
{
    class Owner : Component;

    [GameFact]
    public void RealTimePassesWhileTheGameIsFrozen()
    {
        var owner = new SceneObject().Add<Owner>();
        var done = new List<string>();
        Time.Scale = 0;
        // A wait of zero by the real clock runs inside the call, before any frame.
        owner.InvokeWaitForSeconds(() => done.Add("at once"), 0, ignoreTimeScale: true);
        Assert.Equal(["at once"], done);
        owner.InvokeWaitForSeconds(() => done.Add("real"), 1, ignoreTimeScale: true);
        owner.InvokeWaitForSeconds(() => done.Add("game"), 1);
        Play.Seconds(1.1f);
        Assert.Equal(["at once", "real"], done);
    }

    [GameFact]
    public void OnlyAWorkersDelayOutlivesItsComponent()
    {
        using var log = new LogRecorder();
        new SceneObject().Add<Lumetto.Yiro.ThreadHelper>();
        var owner = new SceneObject().Add<Owner>();
        var done = new List<string>();
        int thread = Environment.CurrentManagedThreadId;
        owner.InvokeWaitForEndOfFrame(() => done.Add("cancelled"));
        // The callback must come back to the thread that asked for it, which the comparison of
        // thread ids proves.
        owner.Invoke(() => done.Add(thread == Environment.CurrentManagedThreadId ? "worker's" : "wrong thread"), 0.01f);
        // A negative delay is logged as an error and not run.
        owner.Invoke(() => done.Add("never"), -1);
        Assert.Single(log.Errors);
        owner.CancleInvokeAllWait();
        owner.Object.DestroyNow();
        Play.Until(() => done.Count > 0, "the delay is over");
        Assert.Equal(["worker's"], done);
    }

    [GameFact]
    public void ContentComesWhenItIsLoaded()
    {
        using var log = new LogRecorder();
        new SceneObject().Add<GlobalSceneObject>();
        // Destroying a second one must not clear Instance, which still belongs to the first.
        new SceneObject("A scene's own").Add<GlobalSceneObject>().Object.DestroyNow();
        Assert.NotNull(GlobalSceneObject.Instance);
        AssetLoad<TextAsset>? load = null;
        // A path without content still ends in the callback, with IsDone true and Asset null, so a
        // caller has to check Asset.
        ResourcesExtension.LoadAssetAsync<TextAsset>("nowhere", done => load = done);
        Play.Until(() => load is not null, "the load is done");
        Assert.True(load!.IsDone);
        Assert.Null(load.Asset);
    }
}
