/*
 * Feeds canned host replies through OpenProtocol.Invoke and checks the success flag, the address
 * sent to the host and the data handed back, and that neither the key nor the reply shows up in
 * the log.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Bridge;

public class OpenProtocolTests
{
    [GameTheory]
    [InlineData("{\"status\":1,\"data\":\"[1,2]\"}", true, "[1,2]")]
    [InlineData("{\"Status\":1}", true, null)]
    [InlineData("{\"Status\":0,\"Data\":\"1\"}", false, null)]
    [InlineData("[1]", false, null)]
    [InlineData("{\"Status\":1", false, null)]
    [InlineData("", false, null)]
    public void TheHostsReplyIsUnderstood(string reply, bool succeeds, string? data)
    {
        string sent = "";
        AndroidHost.Handler = (_, _, arguments) =>
        {
            sent = (string)arguments[0]!;
            return reply;
        };
        using var log = new LogRecorder();
        Assert.Equal(succeeds, OpenProtocol.Invoke("base/setKeyChain", new { key = "a", value = 1 }, out var result));
        // The data is text inside the reply and must come out parsed: were it still text,
        // serialising it would give a quoted string instead of [1,2].
        Assert.Equal(("lumetto://base/setKeyChain?{\"key\":\"a\",\"value\":1}", data), (sent, result is null ? null : LmJson.Serialize(result)));
        Assert.DoesNotContain(log.Lines, line => line.Text.Contains("\"a\"") || reply != "" && line.Text.Contains(reply)); // it may be a child's name
    }
}
