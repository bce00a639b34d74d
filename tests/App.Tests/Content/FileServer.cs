using System.Net;
using System.Net.Http.Headers;

namespace App.Tests.Content;

/// <summary>Serves files from memory as web servers do: with dates, parts and "not modified". A test may spoil any answer.</summary>
sealed class FileServer : IDisposable
{
    readonly WebServer server;

    public FileServer() => server = new(Answer);

    public string Address => server.Address;
    public Dictionary<string, byte[]> Files { get; set; } = [];
    public DateTime Changed { get; set; } = new(2026, 3, 1, 8, 0, 0, DateTimeKind.Utc);

    /// <summary>Each request with its range.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>Gets each answer before it is sent. True: it is dealt with.</summary>
    public Func<HttpListenerContext, bool>? Spoil { get; set; }

    /// <summary>Breaks the connection off after so many bytes of each answer.</summary>
    public int BreakAfter { get; set; } = int.MaxValue;

    public void Dispose() => server.Dispose();

    void Answer(HttpListenerContext context)
    {
        var (request, response) = (context.Request, context.Response);
        string name = Uri.UnescapeDataString(request.Url!.AbsolutePath[1..]);
        Asked.Add($"{name} {request.Headers["Range"]}".Trim());
        if (Spoil?.Invoke(context) == true) return;
        string date = Changed.ToString("r");
        if (!Files.TryGetValue(name, out byte[]? file))
        {
            response.StatusCode = 404;
            response.OutputStream.Write("<html>Nothing here</html>"u8);
            return;
        }
        if (request.Headers["If-Modified-Since"] == date)
        {
            response.StatusCode = 304;
            return;
        }
        response.Headers["Last-Modified"] = date;
        int from = 0;
        if (request.Headers["Range"] is { } range && (request.Headers["If-Range"] ?? date) == date)
        {
            from = (int)RangeHeaderValue.Parse(range).Ranges.First().From!;
            response.StatusCode = from < file.Length ? 206 : 416;
            response.Headers["Content-Range"] = from < file.Length ? $"bytes {from}-{file.Length - 1}/{file.Length}" : $"bytes */{file.Length}";
            if (from >= file.Length) return;
        }
        response.ContentLength64 = file.Length - from;
        response.OutputStream.Write(file, from, Math.Min(BreakAfter, file.Length - from));
        if (BreakAfter < file.Length - from) response.Abort();
    }
}
