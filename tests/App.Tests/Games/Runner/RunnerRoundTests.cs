using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Games.Runner;

/// <summary>Whole rounds, from home to home, played with nothing but fingers.</summary>
public class RunnerRoundTests
{
    /// <summary>A step that other tests need broken, and the white fade's own line.</summary>
    static readonly string[] expected = ["A step fails.", "Start白色"];

    [GameTheory]
    [InlineData("careful", 120)]
    [InlineData("clumsy", 60)]
    [InlineData("masher", 20)]
    [InlineData("away", 120)]
    public void EveryChildGetsToTheFestivalAndHome(string player, int rockets)
    {
        using var log = new LogRecorder();
        Chance.Seed = 3;
        WholeApp.Start();
        if (player == "masher") Enter(); // on the way it would find other doors
        var guide = new RunnerGuide();
        var round = Round.Play(guide, Player.Named(player));
        Assert.True(round.IsOver && guide.Arrivals > 0 && round.Successes >= rockets, $"{round} {guide}");
        Assert.DoesNotContain(log.Errors, static line => !Array.Exists(expected, line.Contains));
    }

    static void Enter()
    {
        Play.Until(static () => Scenes.Active.BuildIndex == 1, "home is there");
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("runner");
        Scenes.Load(Lumetto.Zorbly.DataManager.SceneName);
        Play.Frames(3);
    }
}
