/*
 * Drives LmServerDataExchange against a simulated host. Host installs a handler that takes the
 * callback_key out of each posted request and adds it to keys; Answer then sends a reply,
 * addressed by those keys, to the object that carries NativeMessageHandler. The callbacks write to
 * heard, which the tests compare at the end. Host has to run before Request, because a request is
 * posted, and its key recorded, as it is made, so an index into keys follows the order of the
 * requests.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Bridge;

public sealed class ServerRequestTests : IDisposable
{
    readonly LogRecorder log = new();
    readonly List<string> keys = [], heard = [];

    public void Dispose() => log.Dispose();

    [GameFact]
    public void OneReplyAnswersSeveralRequestsAndAnErrorInOneCostsOnlyItself()
    {
        Host(accepts: true);
        var first = Request("first", static _ => throw new InvalidOperationException("The listener fails."));
        var second = Request("second", rows => heard.Add($"second {rows!.Count}"));
        var third = Request("third", _ => heard.Add("third"));
        var fourth = Request("fourth", _ => heard.Add("fourth"));
        // With three dollar signs a single brace is plain JSON and three braces open a value. The
        // first listener throws, the second gets two rows, the unknown key is passed over, the
        // third fails with status 7, and the fourth is not mentioned and so keeps waiting.
        Answer($$$"""{"{{{keys[0]}}}":{"status":1,"data":[]},"{{{keys[1]}}}":{"status":1,"data":[1,2]},"unknown":{"status":1,"data":[]},"{{{keys[2]}}}":{"status":7,"info":"no"}}""");
        Assert.Equal(["second 2", "third failed: 7 no"], heard);
        Assert.DoesNotContain(log.Lines, static line => line.Text.Contains("\"data\"")); // it may say whose account it is
        Assert.Equal((false, false, false, true), (first.keepWaiting, second.keepWaiting, third.keepWaiting, fourth.keepWaiting));

        // A reply that can't be parsed must not end the wait of a request still under way.
        Answer("""{"cut off":""");
        Assert.True(fourth.keepWaiting);
    }

    [GameFact]
    public void WaitingEndsWithRefusedAbortedAndExpiredRequests()
    {
        Host(accepts: false);
        Assert.False(Request("refused").keepWaiting);

        Host(accepts: true);
        var aborted = Request("aborted");
        aborted.Abort();
        Assert.False(aborted.keepWaiting);
        bool isOver = false;
        // The routine yields the request itself, so isOver turns true once keepWaiting has become
        // false.
        new SceneObject().Add<Waiting>().StartRoutine(WaitFor(Request("expired"), () => isOver = true));
        Play.Frames(2);
        Assert.False(isOver);
        // Moves the clock instead of sleeping; an advance of 11 seconds has to be past the time
        // limit.
        Time.Calendar = new Later(TimeSpan.FromSeconds(11));
        Play.Frames(2);
        Assert.True(isOver);
        // The aborted request is absent: ending it by hand calls no failure listener.
        Assert.Equal(["refused", "expired"], heard.Select(static line => line.Split(' ')[0]));

        // A key is recorded for the refused request too, so the expired one is found at the end of
        // the list. Its late answer must add nothing to the two lines heard.
        Answer($$$"""{"{{{keys[^1]}}}":{"status":1,"data":[]}}""");
        Assert.Equal(2, heard.Count);
    }

    [GameFact]
    public void AGamesDataIsKeptForTheAccount()
    {
        string? kept = null;
        // The user's data is serialised twice, so it reaches the caller as a JSON string that
        // itself holds JSON and has to be parsed again.
        AndroidHost.Handler = (_, method, args) => (method, args[0]) switch
        {
            ("readFromAssets", "yiro.cfg") => "[app]\naccount_center_gameid = pond"u8.ToArray(),
            ("openProtocol", "lumetto://account/getUserInfo") => LmJson.Serialize(new { Status = 1, Data = LmJson.Serialize(LmJson.Serialize(new { ident = "a parent" })) }),
            ("openProtocol", string request) when request.Contains("postRequest", StringComparison.Ordinal) => Take(request),
            _ => null,
        };
        PluginGameCenterExt.UploadGameDataBinary([1, 2, 3], () => heard.Add("kept"), heard.Add!);
        Answer($$$"""{"{{{keys[0]}}}":{"status":1,"data":[]}}""");
        PluginGameCenterExt.FetchGameDataBinary(data => heard.Add(string.Join(' ', data!)), heard.Add!);
        Answer($$$"""{"{{{keys[1]}}}":{"status":1,"data":[{"game_data":"{{{kept}}}"}]}}""");
        Assert.Equal(["kept", "1 2 3"], heard);

        string Take(string request)
        {
            // Splitting into at most two parts keeps question marks within the JSON intact. The
            // post_params are JSON text inside that JSON, hence the second parse.
            var asked = LmJson.Deserialize(request.Split('?', 2)[1])!.AsDictionary()!;
            var sent = LmJson.Deserialize(asked["post_params"]!.AsString()!)!.AsDictionary()!;
            Assert.Equal(("a parent", "pond"), (sent["ident"]!.AsString(), sent["platform_id"]!.AsString()));
            // Set by the upload alone: once kept has a value, the right side isn't evaluated, so
            // the later fetch can't replace it.
            kept ??= sent["game_data"]!.AsString();
            keys.Add(asked["callback_key"]!.AsString()!);
            return """{"Status":1}""";
        }
    }

    static IEnumerator WaitFor(LmServerDataExchange request, Action then)
    {
        yield return request;
        then();
    }

    void Host(bool accepts) => AndroidHost.Handler = (_, method, args) =>
    {
        if (method != "openProtocol" || !((string)args[0]!).StartsWith("lumetto://base/postRequest?", StringComparison.Ordinal)) return null;
        keys.Add(LmJson.Deserialize(((string)args[0]!).Split('?', 2)[1])!.AsDictionary()!["callback_key"]!.AsString()!);
        return accepts ? """{"Status":1}""" : """{"Status":0}""";
    };

    LmServerDataExchange Request(string name, Action<List<LmJsonObject?>?>? onSuccess = null) =>
        new("https://api.invalid", "/" + name, "{}", onSuccess ?? (_ => { }), fail => heard.Add($"{name} failed: {fail.status} {fail.info}"));

    static void Answer(string text)
    {
        var receiver = SceneObject.Find("Receiver") ?? new("Receiver");
        receiver.GetOrAdd<NativeMessageHandler>();
        receiver.Send(LmServerDataExchange.CALLBACK_NAME, text);
    }

    sealed class Waiting : Component;

    sealed class Later(TimeSpan by) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + by;
    }
}
