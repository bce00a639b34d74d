using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Street;

namespace App.Tests.Stories;

public class StreetTests
{
    [GameTheory, InlineData("careful"), InlineData("clumsy"), InlineData("away"), InlineData("masher")]
    public void EveryChildGetsTheFoodOntoThePlate(string name)
    {
        using var log = Enter("烧烤");
        var round = Round.Play(new BarbecueGuide(), Player.Named(name), atMost: 500);
        Assert.True(round.IsOver, $"{round}");
        Assert.Empty(log.Errors);
    }

    static LogRecorder Enter(string scene)
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        var log = new LogRecorder();
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("street");
        Scenes.Load(scene);
        Play.Frames(3);
        return log;
    }

    [GameFact]
    public void TheFinchGoesWhereAFingerPointsAndIntoTheTheatre()
    {
        using var log = Enter("主街道");
        var walk = SceneObject.First<StreetWalk>()!;
        Fingers.Tap(1700, 120);
        Play.Seconds(3);
        Assert.InRange(walk.Finch.Transform.Position.X, 3, 7);
        var theatre = SceneObject.First<StreetDoor>()!;
        walk.GoTo(theatre.Transform.Position.X + 2);
        Play.Seconds(3);
        var seen = Camera.Main!.WorldToScreen(theatre.Transform.Position + new Vector3(0, 2, 0));
        Fingers.Tap(seen.X, seen.Y);
        Play.Until(() => Scenes.Active.Name == "小星星回家", "the story begins");
        Assert.Empty(log.Errors);
    }
}
