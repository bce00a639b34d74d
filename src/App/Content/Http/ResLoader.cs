namespace Lumetto.Yiro;

/// <summary>Reads a file or an address.</summary>
public static class ResLoader
{
    /// <summary>Here and now. Only files are near enough for that.</summary>
    public static WebRequest DownloadSync(string path)
    {
        var request = new WebRequest(path.ToWWWUrl()).Send();
        while (!request.IsDone) Thread.Yield();
        return request;
    }

    /// <summary>Waits on a component, and ends with it.</summary>
    public static void Download(Component comp, string path, Action<WebRequest>? onComplete, Action<float>? onProgress = null, Action<WebRequest>? onFailed = null) =>
        comp.StartRoutine(DownloadCoroutine(new WebRequest(path.ToWWWUrl()).Send(), onComplete, onProgress, onFailed));

    public static IEnumerator DownloadCoroutine(WebRequest www, Action<WebRequest>? onComplete, Action<float>? onProgress, Action<WebRequest>? onFailed)
    {
        while (!www.IsDone)
        {
            onProgress?.Invoke(www.Progress);
            yield return null;
        }
        (string.IsNullOrEmpty(www.Error) ? onComplete : onFailed)?.Invoke(www);
    }
}
