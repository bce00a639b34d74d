/*
 * Start tries the addresses in order on a pool thread, each with a HEAD request, and stops at the
 * first that replies 200. Callers poll IsDone and then read URL. Abort ends the search with IsDone
 * true and URL null, after which Start can run again.
 */
namespace Lumetto.Yiro;

/// <summary>Finds the first of several addresses that answers.</summary>
public sealed class URLVerifier(List<string>? url_group)
{
    /// <summary>
    /// The timeout holds for each request, so three silent addresses can take 15 seconds.
    /// </summary>
    static readonly HttpClient client = new(new HttpClientHandler { AllowAutoRedirect = false, UseDefaultCredentials = true }) { Timeout = TimeSpan.FromSeconds(5) };

    CancellationTokenSource? search;
    volatile bool isDone;

    public bool IsDone => isDone;

    /// <summary>Null if none answers.</summary>
    public string? URL { get; private set; }

    public void Start()
    {
        if (search is not null) return;
        (URL, isDone) = (null, url_group is not { Count: > 0 });
        if (isDone) return;
        // The task keeps its own source, because Abort clears the field and a new Start replaces
        // it.
        var running = search = new();
        _ = Task.Run(async () =>
        {
            string? found = null;
            foreach (string url in url_group!)
            {
                if (running.IsCancellationRequested) return;
                if (!await Verify(url, running.Token)) continue;
                found = url;
                break;
            }
            if (running.IsCancellationRequested) return;
            // Set before the volatile isDone, so that a thread that sees IsDone true also sees
            // this URL.
            URL = found;
            isDone = true;
        });
    }

    public void Abort()
    {
        search?.Cancel();
        search = null;
        URL = null;
        isDone = true;
    }

    /// <summary>A page that leads elsewhere doesn't count: networks in hotels send such ones.</summary>
    public static bool Verify(string url) => Task.Run(() => Verify(url, default)).Result;

    static async Task<bool> Verify(string url, CancellationToken end)
    {
        try
        {
            using var question = new HttpRequestMessage(HttpMethod.Head, url);
            using var answer = await client.SendAsync(question, end);
            return (int)answer.StatusCode == 200;
        }
        catch (Exception) { return false; }
    }
}
