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
        bool isYes = answer == "300000000000";
        Assert.Equal((isYes, isYes), (PluginRewardVideo.IsEnabled(), PluginGameCenter.IsLogin()));
    }

    /// <summary>Each answer comes once, whatever the host does, and the listener may ask for the next video.</summary>
    [GameTheory]
    [InlineData("1", "True closed")]
    [InlineData("0", "False closed")]
    [InlineData(null, "False closed")]
    public void AVideoEndsWithAnAnswer(string? reward, string told)
    {
        using var log = new LogRecorder();
        var events = new SceneObject("Host").Add<NativePluginEventHandler>();
        if (reward is not null) AndroidHost.Handler = static (_, method, _) => method == "openProtocol" ? """{"Status":1}""" : null;
        string heard = "";
        Ads.RewardVideoShow("pond", passed => heard += passed, () => heard += " closed");
        if (reward is not null)
        {
            Assert.Equal("", heard);
            for (int i = 0; i < 2; i++)
            {
                events.REWARD_INCENTIVE_VIDEO_BACK(reward);
                events.REWARD_CALLBACK_CLOSE_NAME("whatever");
            }
        }
        Assert.Equal(told, heard);
    }
}
