/*
 * Carries requests from network tasks to the main thread and their answers back. Listen finds a
 * port, Accept takes connections and Serve runs a ProbeClient for each; its requests enter the
 * inbox through Ask, which hands out a task for the answer. OnFrame empties the inbox, lets Handle
 * build each answer and so completes that task. Both sides use the inbox, the client table and the
 * timings, hence the concurrent collections.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;

namespace UiProbe;

/// <summary>
/// Lets a program on this machine play the app: it asks what is on the screen and touches it. Listens on the loopback
/// only; requests are JSON-RPC 2.0 and are answered on the main thread, between two frames.
/// </summary>
public partial class UiProbeManager : Component
{
    public const int versionCode = 6;

    /// <summary>The first port tried unless ZORBLY_PORT names another; the four above it follow.</summary>
    public const int kPort = 5001;
    const int portCount = 5;

    readonly ConcurrentQueue<(string Request, TaskCompletionSource<string> Answer)> inbox = new();
    /// <summary>
    /// Used as a set; the bool means nothing. Stop closes the connections found here.
    /// </summary>
    readonly ConcurrentDictionary<TcpClient, bool> clients = new();
    /// <summary>
    /// The latest duration of each step in milliseconds. The zeros let a client see every name
    /// before anything was measured.
    /// </summary>
    readonly ConcurrentDictionary<string, long> timing = new(
        new[] { "dump", "screenshot", "handleRpcRequest", "packRpcResponse", "sendRpcResponse" }.Select(static name => KeyValuePair.Create(name, 0L)));
    TcpListener? server;

    /// <summary>Gets group, button and argument of the method "SendCommand".</summary>
    public event Action<string, string, string?>? OnCommandReceived;

    /// <summary>0 for any that is free.</summary>
    internal int FirstPort { get; set; } = int.TryParse(Environment.GetEnvironmentVariable("ZORBLY_PORT"), out int chosen) ? chosen : kPort;

    /// <summary>Null while it doesn't listen.</summary>
    public int? Port => (server?.LocalEndpoint as IPEndPoint)?.Port;

    protected override void OnStarted() => StartRoutine(Listen());
    protected override void OnDestroyed() => Stop();
    protected override void OnQuit() => Stop();

    /// <summary>
    /// Tries the ports in turn, a second apart, without holding up frames. From 5001 the last one
    /// is 5005.
    /// </summary>
    IEnumerator Listen()
    {
        for (int port = FirstPort; port < FirstPort + portCount; port++)
        {
            if (TryListen(port)) yield break;
            yield return Wait.RealSeconds(1);
        }
        Log.Error($"The test server found no free port from {FirstPort} to {FirstPort + portCount - 1}");
    }

    bool TryListen(int port)
    {
        var candidate = new TcpListener(IPAddress.Loopback, port);
        try { candidate.Start(backlog: 10); }
        catch (SocketException error)
        {
            Log.Warning($"The test server can't have port {port}: {error.Message}");
            candidate.Dispose();
            return false;
        }
        // Set only once listening has begun, so Port stays null after a failed try.
        server = candidate;
        Log.Info($"The test server listens on port {Port}");
        _ = Task.Run(() => Accept(candidate));
        return true;
    }

    /// <summary>
    /// Clients aren't awaited here, so several are served at once. Disposing the listener makes the
    /// pending accept throw, which ends the loop.
    /// </summary>
    async Task Accept(TcpListener from)
    {
        try
        {
            while (true) _ = Serve(await from.AcceptTcpClientAsync());
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException or InvalidOperationException) { } // stopped
    }

    async Task Serve(TcpClient connection)
    {
        clients[connection] = true;
        // Read now because ProbeClient disposes the connection before the last log line needs the
        // address.
        var client = connection.Client.RemoteEndPoint;
        Log.Info($"The test client {client} is connected");
        await new ProbeClient(connection, Ask, Measured).Serve();
        Log.Info($"The test client {client} has left");
        clients.TryRemove(connection, out _);
    }

    Task<string> Ask(string request)
    {
        // Without this option, SetResult could run the client's packing and sending on the main
        // thread, inside the frame.
        var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
        inbox.Enqueue((request, answer));
        return answer.Task;
    }

    void Measured(string what, long start) => timing[what] = (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds;

    /// <summary>
    /// The listener goes first so that it takes no more connections. Requests still waiting are
    /// cancelled, which ProbeClient handles as a lost client. A second call finds no server and
    /// does no harm.
    /// </summary>
    public void Stop()
    {
        server?.Dispose();
        server = null;
        foreach (var client in clients.Keys) client.Dispose();
        while (inbox.TryDequeue(out var waiting)) waiting.Answer.SetCanceled();
    }

    protected override void OnFrame()
    {
        while (inbox.TryDequeue(out var next))
        {
            long start = Stopwatch.GetTimestamp();
            // The request has already left the inbox, so an exception here would leave its client
            // waiting; Handle therefore turns errors into answers.
            next.Answer.SetResult(Handle(next.Request).ToJsonString());
            // Stored after the answer is built, so a client asking for the timings sees the
            // previous request's figure here.
            Measured("handleRpcRequest", start);
        }
    }

    JsonObject Handle(string text)
    {
        JsonNode? id = null;
        try
        {
            var request = JsonNode.Parse(text) as JsonObject ?? throw new ArgumentException("A request is an object");
            // Cloned because a JSON node can have only one parent. Until this line succeeds, an
            // error answer carries a null id.
            id = request["id"]?.DeepClone();
            var result = Call((string?)request["method"], request["params"] as JsonArray ?? []);
            return new() { ["jsonrpc"] = "2.0", ["id"] = id, ["result"] = result };
        }
        catch (Exception error)
        {
            // Text that isn't JSON gives -32700 and an unknown method -32601. Everything else
            // gives -32000, even valid JSON that isn't an object.
            int code = error switch { System.Text.Json.JsonException => -32700, MissingMethodException => -32601, _ => -32000 };
            return new() { ["jsonrpc"] = "2.0", ["id"] = id?.DeepClone(), ["error"] = new JsonObject { ["code"] = code, ["message"] = error.Message } };
        }
    }
}
