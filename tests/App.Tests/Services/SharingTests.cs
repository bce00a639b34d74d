/*
 * Shares a picture through a fake host and lets it answer from another thread. The game must hear
 * of it only in a later frame, on the main thread.
 */
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.Quapi.DataConvert;

namespace App.Tests.Services;

public class SharingTests
{
    [GameFact]
    public void AnswersOfTheHostReachTheGameOnItsOwnThread()
    {
        object?[] sent = [];
        AndroidHost.Handler = (_, method, args) =>
        {
            if (method == "runOnUiThread") ((Action)args[0]!)();
            if (method == "directShare") sent = args;
            return null;
        };
        string heard = "";
        QPA.Social.DirectShare(QuapiSocialPlatform.WEIXIN, "title", "words", "picture.png", "", (platform, code, message) => heard = $"{platform} {code} {message} {MainThread.IsCurrent}");
        // WEIXIN reaches the host as 22. The sixth argument is the listener, which is used below.
        Assert.Equal(["words", "picture.png", "title", "", 22], sent[..5]);

        Play.Frames();
        var answer = new Thread(() => ((Social.AndroidShareListener)sent[5]!).onShare(22, Social.SUCCESS, "done"));
        answer.Start();
        // After Join the answer has surely been given, so an empty text proves that it is held
        // back until a frame runs.
        answer.Join();
        Assert.Equal("", heard);
        Play.Frames();
        Assert.Equal("WEIXIN 200 done True", heard);
    }
}
