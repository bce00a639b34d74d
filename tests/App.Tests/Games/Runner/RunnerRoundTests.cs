using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

/// <summary>Whole rounds, from home to home, played with nothing but fingers.</summary>
public class RunnerRoundTests
{
    /// <summary>A step that other tests need broken, and the white fade's own line.</summary>
    static readonly string[] expected = ["A step fails.", "Start白色"];

    /// <summary>A child that steers gets much, a child that only watches gets less than half of that.</summary>
    [GameTheory]
    [InlineData("careful", 160, 250)]
    [InlineData("clumsy", 60, 250)]
    [InlineData("masher", 20, 250)]
    [InlineData("away", 90, 250)]
    [InlineData("presser", 60, 250)]
    [InlineData("watcher", 10, 80)]
    public void EveryChildGetsToTheFestivalAndHome(string player, int least, int most)
    {
        using var log = new LogRecorder();
        Chance.Seed = 3;
        WholeApp.Start();
        if (player == "masher") Enter(); // on the way it would find other doors
        var guide = new RunnerGuide();
        var round = Round.Play(guide, Player.Named(player), frame: static () =>
        {
            Play.Frames();
            AssertWhatAlwaysHolds();
        });
        Assert.True(round.IsOver && guide.Arrivals > 0 && round.Successes >= least && round.Successes <= most, $"{round} {guide}");
        log.HasNoErrors(expected);
    }

    /// <summary>Time is slow only while the child can't steer anyway, and the car never runs empty at sea.</summary>
    static void AssertWhatAlwaysHolds()
    {
        if (DriveCar.Instance is not { } car || TipManager.isNullOfInstance || PowerManager.isNullOfInstance) return;
        Assert.True(Time.Scale == 1 || car.stopAllControl || TipManager.Instance.isOpenTip, $"Time runs at {Time.Scale}");
        Assert.False(car.isInBolang && PowerManager.Instance._resurrectionAnim.Active, "The car is empty at sea");
    }

    static void Enter()
    {
        Play.Until(static () => Scenes.Active.BuildIndex == 1, "home is there");
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("runner");
        Scenes.Load(DataManager.SceneName);
        Play.Frames(3);
    }
}
