/*
 * Runs one web request from creation to clean-up on its own scene object. A static method such as
 * Get or Post makes the tool, the On methods add listeners, and one of the Download methods starts
 * the routine in Start, which sends the request, waits, and calls either the success action or
 * Fail. Every ending goes through Release, which disposes the request and sets Request to null,
 * the sign that the tool is finished. Success actions must therefore take what they need from the
 * receiver before they return.
 */
using System.Text;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// One web request on a scene object of its own, which goes when it is over:
/// <c>DownloadTool.Get(url).DownloadText(show).OnFailure(tell)</c>.
/// </summary>
public sealed partial class DownloadTool : Component
{
    /// <summary>
    /// DownloadHandlerBreakpointResume uses the same ending, so both DownloadFile methods write to
    /// the same part file for a given target.
    /// </summary>
    const string TEMP_NAME = ".temp";
    const string formType = "application/x-www-form-urlencoded";

    [NotAuthored] public WebRequest? Request;
    [NotAuthored] public Action<DownloadError>? FailureAction;
    [NotAuthored] public Action<float>? DownloadedProgressAction;
    [NotAuthored] public Action<ulong>? DownloadedByteAction;

    Routine? _downloadCoroutine;

    // ---- what is asked ----

    public static DownloadTool CreateDownloadTool() => new SceneObject("DownloadTool").Add<DownloadTool>();

    public static DownloadTool Get(string url) => With(new(url));
    public static DownloadTool Post(string url, IEnumerable<KeyValuePair<string, string>> postData) => With(WebRequest.Post(url, postData));
    public static DownloadTool Post(string url, string postData) => With(WebRequest.Post(url, postData));

    /// <summary>A POST if there is a body, else a GET.</summary>
    public static DownloadTool Header(string url, byte[]? byteData, Dictionary<string, string> headers)
    {
        // Only null makes it a GET; an empty array is still a POST.
        var request = new WebRequest(url, byteData is null ? "GET" : "POST") { Body = byteData };
        if (byteData is not null) request.Headers["Content-Type"] = formType;
        // These come after the default Content-Type, so a caller can replace it. HeaderPost needs
        // that if the server is to be told that the body is JSON.
        foreach (var (name, value) in headers) request.Headers[name] = value;
        return With(request);
    }

    public static DownloadTool HeaderPost(string url, string json, Dictionary<string, string> headers) => Header(url, Encoding.UTF8.GetBytes(json), headers);
    public static DownloadTool HeaderGet(string url, Dictionary<string, string> headers) => Header(url, null, headers);

    public DownloadTool OnFailure(Action<DownloadError> failureAction)
    {
        FailureAction += failureAction;
        return this;
    }

    public DownloadTool OnDownloadedProgress(Action<float> downloadedProgressAction)
    {
        DownloadedProgressAction += downloadedProgressAction;
        return this;
    }

    public DownloadTool OnDownloadedByte(Action<ulong> downloadedByteAction)
    {
        DownloadedByteAction += downloadedByteAction;
        return this;
    }

    // ---- what comes of it: each of these sends the request ----

    public DownloadTool Download(Action<WebReceiver>? successAction) => Start(null, successAction);
    public DownloadTool DownloadText(Action<string>? successAction) => Start(null, answer => successAction?.Invoke(answer.Text));
    public DownloadTool Upload(Action<string>? successAction) => DownloadText(successAction);
    public DownloadTool DownloadBytes(Action<byte[]>? successAction) => Start(null, answer => successAction?.Invoke(answer.Data));

    /// <summary>An answer that is no JSON counts as a failure.</summary>
    public DownloadTool DownloadJsonObject<T>(Action<T?>? successAction) => Start<WebReceiver>(null, null, answer =>
    {
        // The check and the success action share this step, so the action is never called for text
        // that can't be parsed; false makes Start report DataError.
        if (LmJson.DeserializeOrNull(answer.Text) is not { } json) return false;
        successAction?.Invoke(json.To<T>());
        return true;
    });

    public DownloadTool DownloadTexture(Action<WebReceiver>? successAction) => Start(null, successAction);

    /// <param name="audioType">What the caller expects. The file itself tells what it is, so any works.</param>
    public DownloadTool DownloadAudioClip(Action<WebReceiver>? successAction, AudioEncoding audioType = AudioEncoding.Unknown) => Start(null, successAction);

    public DownloadTool DownloadAssetBundle(Action<WebReceiver>? successAction) => Start(null, successAction);
    public DownloadTool DownloadBuffer(Action<WebReceiver>? successAction) => Start(null, successAction);

    /// <summary>What is at the path stays until the new file is whole.</summary>
    public DownloadTool DownloadFile(string savePath, Action<FileReceiver>? successAction)
    {
        // For "a.zip" the data goes to "a.zip.temp" and is moved over the target only after the
        // request has ended without an error.
        string part = savePath + TEMP_NAME;
        return Start(() => new FileReceiver(part), null, file =>
        {
            if (!File.Exists(part))
            {
                Log.Error("哎呀，已下载的文件被莫名其妙的删除了！！！！！！" + part);
                return false;
            }
            if (!CanWrite(() => File.Move(part, savePath, overwrite: true)))
            {
                Log.Error("下载失败,自动删除文件失败，改用手动删除文件！！！" + part);
                File.Delete(part);
                return false;
            }
            // Called outside CanWrite, so that an IOException from the caller's action isn't taken
            // for a failed move.
            successAction?.Invoke(file);
            return true;
        });
    }

    /// <summary>Goes on where an earlier download of the same file broke off.</summary>
    public DownloadTool DownloadFile(string savePath, Action<DownloadHandlerBreakpointResume>? successAction, long size) => Start(() =>
    {
        // Runs inside the routine, not when DownloadFile is called, so a file that can't be opened
        // is reported as DataError. AskWith sets the Range header and so must come before the
        // request is sent. The handler moves the finished file itself.
        var file = new DownloadHandlerBreakpointResume(savePath, size, 262144);
        file.AskWith(Request!);
        return file;
    }, successAction);

    public void Abort() => Fail(DownloadError.Abort);

    // ---- its life ----

    /// <summary>Callers that won't wait for a slow server abort it.</summary>
    static DownloadTool With(WebRequest request)
    {
        request.Patience = float.PositiveInfinity;
        var tool = CreateDownloadTool();
        tool.Request = request;
        return tool;
    }

    /// <summary>
    /// Without a receiver the request's own is used and cast to T, so T must then be a type it
    /// fits. Callers that pass isGood pass no success action, because success is called whatever
    /// isGood returns.
    /// </summary>
    DownloadTool Start<T>(Func<T>? receiver, Action<T>? success, Func<T, bool>? isGood = null) where T : WebReceiver
    {
        _downloadCoroutine = StartRoutine(Run());
        return this;

        IEnumerator Run()
        {
            var request = Request!;
            // The receiver must be in place before Send. If making it fails, nothing is sent, and
            // the failure is told a frame later, when OnFailure has had its chance to add a
            // listener.
            bool isReady = receiver is null || CanWrite(() => request.Receiver = receiver());
            if (isReady) request.Send();
            // At least one frame, so that callers can still add their actions.
            do yield return null;
            while (isReady && !request.IsDone);
            if (!isReady)
            {
                Fail(DownloadError.DataError);
                yield break;
            }
            // OnFrame reports only unfinished requests, so the final progress and byte count are
            // told here.
            Report(request);
            if (Request is null) yield break; // a listener has aborted it
            if (request.Error != "")
            {
                // The network state is read now, after the failure, and only decides which error
                // is told.
                Fail(BasicEntry.Ins.InternetReachability == 0 ? DownloadError.NotReachable : DownloadError.Null);
                yield break;
            }
            bool isWhole = true;
            try
            {
                isWhole = isGood?.Invoke((T)request.Receiver) ?? true;
                success?.Invoke((T)request.Receiver);
            }
            finally
            {
                // Cleans up even if an action throws. When isGood returned false, Fail below does
                // it instead, since the listeners must be told first.
                if (isWhole) End();
            }
            if (!isWhole) Fail(DownloadError.DataError);
        }
    }

    /// <summary>The target may be a folder, write-protected, or on a full disk.</summary>
    static bool CanWrite(Action write)
    {
        // Only disk and permission errors become false; other exceptions go on to the caller.
        try
        {
            write();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    /// <summary>
    /// Fixes T as WebReceiver, which the compiler couldn't infer from a null receiver and an
    /// untyped lambda.
    /// </summary>
    DownloadTool Start(Func<WebReceiver>? receiver, Action<WebReceiver>? success) => Start<WebReceiver>(receiver, success);

    protected override void OnFrame()
    {
        if (Request is { IsDone: false } request) Report(request);
    }

    void Report(WebRequest request)
    {
        DownloadedProgressAction.Tell(request.Progress);
        DownloadedByteAction.Tell(request.ReceivedBytes);
    }

    /// <summary>Tells it once at most.</summary>
    void Fail(DownloadError error)
    {
        // The list is emptied before it is told, so a listener that calls Abort doesn't set off a
        // second round.
        var actions = FailureAction;
        FailureAction = null;
        actions.Tell(error);
        End();
    }

    void End()
    {
        Release();
        Object.Destroy();
    }

    void Release()
    {
        // May run twice, from End and again from OnDestroyed; with Request already null, the
        // second run disposes nothing. OnDestroyed also covers an object destroyed from outside
        // while its request is running.
        Request?.Dispose();
        Request = null;
        _downloadCoroutine?.Stop();
    }

    protected override void OnDestroyed() => Release();
}
