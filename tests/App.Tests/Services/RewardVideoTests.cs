/*
 * Fakes the Android host and checks what the game makes of its answers about reward videos.
 * AndroidHost.Handler answers the questions the code asks and has to be set before them, while the
 * news of a video that was shown comes later through the methods of a NativePluginEventHandler in
 * the scene.
 */
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Services;

public class RewardVideoTests
{
    [GameTheory, InlineData("\"maybe\""), InlineData("{}"), InlineData("300000000000")]
    public void AnAnswerThatIsNoTruthValueEndsNothing(string answer)
    {
        using var log = new LogRecorder();
        AndroidHost.Handler = (_, method, _) => method == "openProtocol" ? $$"""{"Status":1,"Data":{{answer}}}""" : null;
        // The number doesn't fit in 32 bits and still has to count as yes. Text and an object
        // count as no, without an exception.
        bool isYes = answer == "300000000000";
        Assert.Equal((isYes, isYes), (PluginRewardVideo.IsEnabled(), PluginGameCenter.IsLogin()));
    }

    /// <summary>Each answer comes once, whatever the host does, and nobody answers in its place.</summary>
    [GameTheory]
    [InlineData("1", "True closed")]
    [InlineData("0", "False closed")]
    [InlineData(null, "")]
    public void AVideoEndsWithTheHostsAnswers(string? reward, string told)
    {
        using var log = new LogRecorder();
        var events = new SceneObject("Host").Add<NativePluginEventHandler>();
        AndroidHost.Handler = (_, method, _) => method == "openProtocol" ? $$"""{"Status":{{(reward is null ? 0 : 1)}}}""" : null;
        string heard = "";
        Ads.RewardVideoShow("pond", passed => heard += passed, () => heard += " closed");
        Assert.Equal("", heard);
        // Both answers are given twice but told holds them once, so the second round must reach
        // nobody.
        for (int i = 0; i < 2 && reward is not null; i++)
        {
            events.REWARD_INCENTIVE_VIDEO_BACK(reward);
            events.REWARD_CALLBACK_CLOSE_NAME("whatever");
        }
        Assert.Equal(told, heard);
    }
}
