/*
 * Takes the app from its start into the star's story and lets four kinds of player go through it,
 * guided by StoryGuide, until the round is over.
 */
using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Stories;

public class StarStoryTests
{
    [GameTheory, InlineData("careful"), InlineData("clumsy"), InlineData("away"), InlineData("masher")]
    public void EveryChildComesToTheEnd(string name)
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        // Recording begins once home is there, so errors logged earlier don't count.
        using var log = new LogRecorder();
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("street");
        Scenes.Load("小星星回家");
        Play.Frames(2);
        var round = Round.Play(new StoryGuide(), Player.Named(name), atMost: 400);
        Assert.True(round.IsOver, $"{round}");
        Assert.True(round.Longest < (name == "away" ? 90 : 30), $"{round}");
        Assert.Empty(log.Errors);
    }
}
