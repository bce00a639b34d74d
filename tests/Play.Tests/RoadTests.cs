using IOSPacker;
using Lumetto.Product;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Yiro.Lib;

namespace Play.Tests;

/// <summary>The whole app without a window: from home into each game and back.</summary>
public class RoadTests
{
    const int homeScene = 1, rounds = 10;

    /// <summary>In MB. Home itself is a little lighter or heavier each time, by what it happens to show and play.</summary>
    const double mostGrowth = 3;

    /// <summary>Every third time the child changes its mind on the way.</summary>
    [GameTheory]
    [InlineData("PlayRunner")]
    [InlineData("PlayFish")]
    [InlineData("PlayFishing")]
    public void AFingerEntersAndLeavesAGameTenTimes(string button)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        var games = new List<WeakReference>();
        var memory = new List<double>();
        int objects = 0;
        for (int round = 0; round < rounds; round++)
        {
            Until(() => Scenes.Active.BuildIndex == homeScene && Named(button) is { Reacts: true, Transform.LocalScale.X: > 0.9f }, "home is reached");
            Seconds(1);
            Fingers.Tap(Named(button)!);
            Until(static () => Scenes.Active.BuildIndex != homeScene, "the loading scene is there");
            if (round % 3 != 2)
            {
                Until(static () => Scenes.Active.BuildIndex < 0, "the game is there");
                Seconds(1 + round * 0.7f);
                games.Add(Remember());
                Road.Home();
            }
            else
            {
                Frames(round * 9);
                Fingers.Press(Key.Escape);
            }
            Until(static () => Scenes.Active.BuildIndex == homeScene, "the child is home");
            Seconds(1);

            int things = SceneObject.All<Transform>().Count;
            if (round == 4) objects = things; // the first visits make what lasts
            if (round > 4) Assert.Equal(objects, things);
            memory.Add(MemoryInUse());
        }
        Assert.InRange(memory[^3..].Min() - memory[3..6].Min(), double.MinValue, mostGrowth);
        Assert.InRange(games.Count(static game => game.IsAlive), 0, 1); // the last one may still be referred to
        log.HasNoErrors("----"); // some games write their notes like this
    }

    /// <summary>The first film opens the mask that the way out is about to close.</summary>
    [GameFact]
    public void AChildMayTurnBackWhileAStoryOpens()
    {
        WholeApp.Start();
        Until(static () => Scenes.Active.BuildIndex == homeScene, "home is reached");
        _ = PackerAssetBundleLoader.Main; // the way back, which the loading scene brings otherwise
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("street");
        foreach (int frames in (int[])[1, 3, 6, 10])
        {
            Road.To("小星星回家", opensItself: true);
            Until(static () => Scenes.Active.Name == "小星星回家", "the story is there");
            Frames(frames);
            Fingers.Press(Key.Escape);
            Until(static () => Scenes.Active.Name == "主街道", "the child is in the street again", 10);
            Seconds(1);
        }
    }

    /// <summary>The mask that has closed on the way would cover it.</summary>
    [GameFact]
    public void HomeIsSeenAgainAfterAPlaceThatCannotBeEntered()
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        Until(static () => Scenes.Active.BuildIndex == homeScene, "home is reached");
        foreach (bool isProject in (bool[])[false, true])
        {
            if (isProject) Road.ToProject("nowhere");
            else Road.To("nowhere", opensItself: true);
            Seconds(1);
            Until(static () => SceneObject.First<SceneTrans>() is null, "nothing covers home", 5);
        }
    }

    [GameFact]
    public void HomeWaitsBehindAQuestionThatCameBeforeIt()
    {
        WholeApp.Start();
        Fingers.Press(Key.Escape);
        Until(static () => Scenes.Active.BuildIndex == homeScene, "home is reached");
        Seconds(5);
        Assert.Equal((true, 0, null), (NativePluginEventHandler.IsHeld, Time.Scale, LmAudio.Voice.CurrentAudio));
    }

    static double MemoryInUse()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
    }

    /// <summary>In a method of its own, so that the test itself holds nothing.</summary>
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    static WeakReference Remember() => new(Scenes.Active.Roots[0]);

    static PlayButton? Named(string name) => SceneObject.All<PlayButton>().Find(button => button.Name == name);
}
