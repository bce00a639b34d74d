/*
 * Checks how far a banner pushes things down and which games may have one. AndroidHost.Handler
 * makes up the host's replies: a screen size for the first test, and for the second a server
 * message that arrives after the call has returned.
 */
using Lumetto.CodingTools;
using Lumetto.GoogleBannerLimit;
using Lumetto.Yiro;
using Lumetto.Zorbly;

namespace App.Tests.Services;

public class BannerLimitTests
{
    /// <summary>On a screen of 480 units an inch the banner is 960 by 150: from 480 to 1440, above 930.</summary>
    [GameTheory]
    [InlineData(true, 100, 900, 0, 830)] // of unknown width
    [InlineData(true, 100, 800, 0, 800)]
    [InlineData(true, 440, 900, 50, 830)]
    [InlineData(true, 420, 900, 50, 900)] // beside it
    [InlineData(false, 960, 900, 50, 900)]
    public void ThingsStayBelowTheBanner(bool isOn, float x, float y, float halfWidth, float expected)
    {
        AndroidHost.Handler = static (_, method, _) => method == "getScreenSizeOfDevice" ? new System.Numerics.Vector2(1920, 1080).Length() / 480 : null;
        var limit = new SceneObject().Add<LimitAD>();
        limit.IsTest = isOn;
        Play.Frames();
        // The thing needs 100 above its y, so it may stand no higher than 930 - 100 = 830. With a
        // half width of 50, x = 440 reaches 490 and is under the banner, while 420 ends at 470,
        // short of 480.
        Assert.Equal(expected, limit.CalculatOffsetY(new(x, y, 0), 100, halfWidth), 0.01f);
    }

    [GameTheory]
    [InlineData("1", "01.runner", true)]
    [InlineData("0", "01.runner", false)]
    [InlineData("1", "02.fisheatfish", false)] // the server doesn't know it
    public void TheServerSaysWhichGamesMayHaveOne(string state, string package, bool isOpen)
    {
        using var log = new LogRecorder();
        AndroidHost.Handler = (_, method, args) =>
        {
            if (method != "openProtocol" || ((string)args[0]!).Split('?', 2) is not [_, var payload]) return null;
            var request = LmJson.Deserialize(payload)!.AsDictionary()!;
            Assert.Equal("""{"platform":"3", "channel":"A005"}""", request["post_params"]!.AsString());
            // The value returned below just accepts the request; the data come later under the key
            // the request brought, so the test must let time pass before it looks.
            MainThread.Post(() => Lumetto.Product.LmServerDataExchange.HandleMessageCallback(
                $$$"""{"{{{request["callback_key"]!.AsString()}}}":{"status":1,"data":[{"name":"星焰会","banner_state":"{{{state}}}"}]}}"""));
            return """{"Status":1}""";
        };
        new SceneObject().Add<ServerADContorl>().CheckHotFixGameAD(package);
        Play.Seconds(1);
        Assert.Equal(isOpen, Ads.BannerADOpenState);
    }
}
