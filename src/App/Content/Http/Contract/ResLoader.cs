namespace Lumetto.Yiro;

/// <summary>Reads a file or an address.</summary>
public static class ResLoader
{
    /// <summary>Here and now, which freezes the picture until it is there.</summary>
    public static WebRequest DownloadSync(string path, IEnumerable<KeyValuePair<string, string>>? form = null)
    {
        var request = Request(path, form);
        YieldToStop(request);
        return request;
    }

    /// <summary>Waits on a component, and ends with it.</summary>
    public static void Download(Component comp, string path, Action<WebRequest>? onComplete, IEnumerable<KeyValuePair<string, string>>? form = null,
        Action<float>? onProgress = null, Action<WebRequest>? onFailed = null) =>
        comp.StartRoutine(DownloadCoroutine(Request(path, form), onComplete, onProgress, onFailed));

    public static IEnumerator DownloadCoroutine(WebRequest www, Action<WebRequest>? onComplete, Action<float>? onProgress, Action<WebRequest>? onFailed)
    {
        while (!www.IsDone)
        {
            onProgress?.Invoke(www.Progress);
            yield return null;
        }
        (string.IsNullOrEmpty(www.Error) ? onComplete : onFailed)?.Invoke(www);
    }

    /// <summary>Freezes the picture until the request is done, and gives it.</summary>
    public static IEnumerator DownloadEnumerator(WebRequest www)
    {
        while (!www.IsDone) Thread.Yield();
        yield return www;
    }

    public static void YieldToStop(WebRequest www)
    {
        for (var waiting = DownloadEnumerator(www); waiting.MoveNext();) { }
    }

    static WebRequest Request(string path, IEnumerable<KeyValuePair<string, string>>? form) =>
        (form is null ? new WebRequest(path.ToWWWUrl()) : WebRequest.Post(path.ToWWWUrl(), form)).Send();
}
