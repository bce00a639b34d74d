using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

/// <summary>Whole rounds, from home to home, played with nothing but fingers.</summary>
public class RunnerRoundTests
{
    /// <summary>A step that other tests need broken, and the white fade's own line.</summary>
    static readonly string[] expected = ["A step fails.", "Start白色"];

    /// <summary>Who steers gets twice as much as who only watches.</summary>
    [GameTheory]
    [InlineData("careful", 95, 120)]
    [InlineData("clumsy", 75, 115)]
    [InlineData("masher", 20, 200)]
    [InlineData("away", 45, 120)]
    [InlineData("presser", 8, 40)]
    [InlineData("watcher", 8, 40)]
    public void EveryChildGetsToTheFestivalAndHome(string player, int least, int most)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        if (player == "masher") Enter(); // on the way it would find other doors
        var (guide, limits) = (new RunnerGuide(), new RunnerLimits());
        var round = Round.Play(guide, Player.Named(player), frame: () =>
        {
            Play.Frames();
            limits.Check();
        });
        Assert.True(round.IsOver && guide is { Arrivals: > 0, Failures: 0 } && round.Successes >= least && round.Successes <= most, $"{round} {guide}");
        log.HasNoErrors(expected);
    }

    static void Enter()
    {
        Play.Until(static () => Scenes.Active.BuildIndex == 1, "home is there");
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("runner");
        Scenes.Load(DataManager.SceneName);
        Play.Frames(3);
    }
}
