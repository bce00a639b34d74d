using System.Collections.Concurrent;
using System.Net;
using Lumetto.Yiro.Lib;

namespace App.Tests.DevTools;

public sealed class WebDavTests : IDisposable
{
    readonly HttpListener server = new();
    readonly ConcurrentQueue<string> asked = new();
    readonly ConcurrentDictionary<string, string> there = new();
    readonly string root;

    public WebDavTests()
    {
        for (int port = 18_000; ; port++)
        {
            try
            {
                server.Prefixes.Clear();
                server.Prefixes.Add(root = $"http://127.0.0.1:{port}/");
                server.Start();
                break;
            }
            catch (HttpListenerException) when (port < 18_500) { }
        }
        _ = Task.Run(Serve);
    }

    public void Dispose() => server.Close();

    [Fact]
    public async Task AFolderArrivesWholeButForWhatIsExcluded()
    {
        string folder = Path.Combine(TempFolder.Make(), "new game");
        Directory.CreateDirectory(Path.Combine(folder, "视频"));
        File.WriteAllText(Path.Combine(folder, "a.txt"), "a");
        File.WriteAllText(Path.Combine(folder, "视频", "b#1.txt"), "b");
        File.WriteAllText(Path.Combine(folder, "left.tmp"), "");
        there["/dav/"] = "";
        Assert.True((await LmDavClient.UploadDirectoryAsync(folder, root + "dav/tests", [@"\.tmp$"], "me", "secret")).Success);
        Assert.Equal(["/dav/", "/dav/tests/", "/dav/tests/new game/", "/dav/tests/new game/a.txt", "/dav/tests/new game/视频/", "/dav/tests/new game/视频/b#1.txt"],
            there.Keys.Order(StringComparer.Ordinal));
        Assert.Equal("b", there["/dav/tests/new game/视频/b#1.txt"]);

        Assert.True((await LmDavClient.DeleteAsync(root + "dav/tests/new%20game/a.txt", "me", "secret")).Success);
        Assert.False(there.ContainsKey("/dav/tests/new game/a.txt"));
    }

    [Theory]
    [InlineData("answers/401/x", "Unauthorized")]
    [InlineData("answers/500/x", "InternalServerError")]
    [InlineData("elsewhere/x", "Found")]
    public async Task WhatTheServerRefusesIsAFailureAndNobodyElseGetsThePassword(string url, string error)
    {
        using var log = new LogRecorder();
        Assert.Equal(error, (await LmDavClient.DeleteAsync(root + url, "me", "secret")).ErrorMessage);
        Assert.StartsWith("无法创建路径：", (await LmDavClient.UploadFileAsync(typeof(WebDavTests).Assembly.Location, root + url + "/y", "me", "secret")).ErrorMessage);
        Assert.DoesNotContain(asked, static each => each.StartsWith("PUT", StringComparison.Ordinal) || each.Contains("localhost"));
    }

    async Task Serve()
    {
        try
        {
            while (true)
            {
                var context = await server.GetContextAsync();
                string path = Uri.UnescapeDataString(context.Request.Url!.AbsolutePath);
                asked.Enqueue($"{context.Request.HttpMethod} {context.Request.Url}");
                if (path.StartsWith("/elsewhere", StringComparison.Ordinal)) context.Response.RedirectLocation = root.Replace("127.0.0.1", "localhost", StringComparison.Ordinal) + "dav/";
                context.Response.StatusCode = await Answer(context.Request, path);
                context.Response.Close();
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException) { } // the test is over
    }

    async Task<int> Answer(HttpListenerRequest request, string path)
    {
        if (request.Headers["Authorization"] != "Basic bWU6c2VjcmV0") return 401;
        if (path.Split('/') is ["", "answers", var code, ..]) return int.Parse(code);
        if (path.StartsWith("/elsewhere", StringComparison.Ordinal)) return 302;
        if (!path.StartsWith("/dav/", StringComparison.Ordinal)) return 405;
        switch (request.HttpMethod)
        {
            case "PROPFIND": return there.ContainsKey(path) ? 207 : 404;
            case "DELETE": return there.TryRemove(path, out _) ? 204 : 404;
            default:
                if (!there.ContainsKey(path[..(path.TrimEnd('/').LastIndexOf('/') + 1)])) return 409;
                there[path] = await new StreamReader(request.InputStream).ReadToEndAsync();
                return 201;
        }
    }
}
