using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;
using UiProbe;

namespace App.Tests.DevTools;

public class TestServerTests
{
    [GameFact]
    public void AProgramFindsAButtonAndTouchesIt()
    {
        var canvas = new SceneObject("Screen").Add<Canvas>();
        var button = new SceneObject("开始", canvas.Transform).Add<Image>().Object.Add<Button>();
        ((RectTransform)button.Transform).Place(new(0.25f, 0.75f), default, new(200, 100));
        new SceneObject("hidden", canvas.Transform).Active = false;
        _ = new SceneObject("[Helper]");
        bool isPressed = false;
        button.Clicked.Listen(() => isPressed = true);
        using var client = Connect();

        // Two at once are answered in their order.
        Send(client, """{"jsonrpc":"2.0","method":"GetSDKVersion","id":"a"}""" , """{"jsonrpc":"2.0","method":"Dump","params":[],"id":2}""");
        Assert.Equal("""{"jsonrpc":"2.0","id":"a","result":6}""", Receive(client).ToJsonString());
        var screen = Assert.Single(Receive(client)["result"]!["children"]!.AsArray())!;
        var found = Assert.Single(screen["children"]!.AsArray())!;
        Assert.Equal("开始", (string?)found["name"]);
        Assert.Equal([0.25f, 0.25f], found["pos"]!.AsArray().GetValues<float>());

        Send(client, $$"""{"jsonrpc":"2.0","method":"Touch","params":{{found["pos"]!.ToJsonString()}},"id":3}""");
        Assert.True((bool)Receive(client)["result"]!);
        Play.Frames(3);
        Assert.True(isPressed);

        Send(client, """{"jsonrpc":"2.0","method":"Touch","params":[0.2,0.5,0.6,0.5,20],"id":4}""");
        Receive(client);
        Play.Until(static () => Input.Touches.Count > 0 && Input.Touches[0].Position.X > Screen.Width * 0.5f, "the finger is on its way");
        Play.Until(static () => Input.Touches.Count == 0, "the finger is up");
    }

    [GameTheory]
    [InlineData("no json", -32700)]
    [InlineData("""{"method":"Fly","id":1}""", -32601)]
    [InlineData("""{"method":"SetText","params":["x"],"id":1}""", -32000)]
    public void AMistakeIsAnsweredAndTheNextRequestToo(string request, int code)
    {
        using var client = Connect();
        Send(client, request, """{"method":"GetSDKVersion"}""");
        Assert.Equal(code, (int)Receive(client)["error"]!["code"]!);
        Assert.Equal(6, (int)Receive(client)["result"]!);
    }

    static TcpClient Connect()
    {
        var server = new SceneObject("[Server]").Add<UiProbeManager>();
        server.FirstPort = 0;
        Play.Until(() => server.Port is not null, "the server listens");
        var client = new TcpClient();
        client.Connect(IPAddress.Loopback, server.Port!.Value);
        return client;
    }

    static void Send(TcpClient client, params string[] requests) =>
        client.GetStream().Write([.. requests.Select(Encoding.UTF8.GetBytes).SelectMany(static body => (byte[])[.. BitConverter.GetBytes(body.Length), .. body])]);

    static JsonNode Receive(TcpClient client)
    {
        Play.Until(() => client.Available >= 4, "an answer");
        byte[] head = new byte[4];
        client.GetStream().ReadExactly(head);
        byte[] body = new byte[BitConverter.ToInt32(head)];
        client.GetStream().ReadExactly(body);
        return JsonNode.Parse(body)!;
    }
}
