/*
 * Sends a web request as soon as it is constructed and tells one of two callbacks how it ended.
 * Nothing runs by itself: the time limit shrinks and the result is told only when keepWaiting is
 * read, which IsOver does too. The public constructors differ only in the request they build, and
 * all end in the private one, which sends it.
 */
namespace Lumetto.Yiro;

/// <summary>A web request for routines to wait for, with a time limit in game time.</summary>
public sealed class BetterWWW : IWaitable
{
    float timeout;
    bool failed, isTold;
    readonly WebRequest www;
    readonly Action<WebRequest>? onComplete, onFailed;

    public BetterWWW(string url, Action<WebRequest>? onComplete, Action<WebRequest>? onFailed = null, float timeout = 10)
        : this(new WebRequest(url.ToWWWUrl()), onComplete, onFailed, timeout) { }

    public BetterWWW(string url, IEnumerable<KeyValuePair<string, string>> form, Action<WebRequest>? onComplete, Action<WebRequest>? onFailed = null, float timeout = 10)
        : this(WebRequest.Post(url.ToWWWUrl(), form), onComplete, onFailed, timeout) { }

    public BetterWWW(string url, byte[] postBytes, Action<WebRequest>? onComplete, Action<WebRequest>? onFailed = null, float timeout = 10)
        : this(url, postBytes, [], onComplete, onFailed, timeout) { }

    public BetterWWW(string url, byte[] postBytes, Dictionary<string, string> postHeaders, Action<WebRequest>? onComplete, Action<WebRequest>? onFailed = null, float timeout = 10)
        : this(Post(url, postBytes, postHeaders), onComplete, onFailed, timeout) { }

    BetterWWW(WebRequest request, Action<WebRequest>? onComplete, Action<WebRequest>? onFailed, float timeout)
    {
        www = request;
        this.onComplete = onComplete;
        this.onFailed = onFailed;
        this.timeout = timeout;
        request.Patience = float.PositiveInfinity; // the limit is kept here, in the game's time
        request.Send();
    }

    public bool IsOver => !keepWaiting;

    /// <summary>To be asked once in each frame; the last time it tells the result, once.</summary>
    public bool keepWaiting
    {
        get
        {
            if (!www.IsDone && !failed)
            {
                // With 0.5 seconds left and frames of 0.2, the third read sets failed but still
                // returns true; the next read tells the failure, even if the answer has come by
                // then.
                timeout -= Time.Delta;
                failed = timeout <= 0;
                return true;
            }
            if (isTold) return false;
            // Set before the callbacks, so that one which reads keepWaiting again, or throws,
            // isn't called a second time.
            isTold = true;
            if (!failed && www.Error == "")
            {
                // The request isn't disposed here, so the callback may go on using it. After a
                // failure it is disposed as soon as onFailed returns.
                onComplete.Tell(www);
                return false;
            }
            Log.Info(failed ? "加载超时:" + www.Url : www.Url + "\n" + www.Error);
            onFailed.Tell(www);
            www.Dispose();
            return false;
        }
    }

    static WebRequest Post(string url, byte[] body, Dictionary<string, string> headers)
    {
        var request = new WebRequest(url.ToWWWUrl(), "POST") { Body = body };
        foreach (var (name, value) in headers) request.Headers[name] = value;
        return request;
    }
}
