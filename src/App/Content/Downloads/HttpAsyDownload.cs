using System.Globalization;
using System.Net.Http.Headers;
using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Yiro;

/// <summary>
/// Downloads one file outside of the frames. What an interrupted run has left is continued if the server's file is still the
/// same. The file at the target stays until the new one is whole.
/// </summary>
/// <param name="url">The folder on the server, or the whole address of the file.</param>
/// <param name="isSingleUrl">It is the whole address.</param>
public sealed class HttpAsyDownload(string url, bool isSingleUrl = false)
{
    public enum emErrorCode { None, Cancel, NoResponse, DownloadError, TimeOut, Abort, Md5 }

    /// <summary>Milliseconds for which a server may keep silent.</summary>
    public const int TIMEOUT_TIME = 300000;

    readonly Lock lock_obj_ = new();
    DownloadContent? content_;
    WebRequest? http_request_;
    Action<HttpAsyDownload, long>? notify_callback_;
    Action<HttpAsyDownload>? error_callback_;
    long completedLength;
    volatile bool isDone;

    /// <summary>For servers that want names escaped twice. Nothing is resumed then.</summary>
    public static bool SpecialEscape { get; set; }

    /// <summary>Compares each file with the manifest that came with the app.</summary>
    public static bool CheckMd5 { get; set; }

    public string URL { get; } = isSingleUrl || url.EndsWith('/') || url.EndsWith('\\') ? url : url + "/";
    public string Root { get; private set; } = "";

    /// <summary>Relative to both folders.</summary>
    public string LocalName { get; private set; } = "";
    public string FullName => Root == "" || LocalName == "" ? "" : Root + "/" + LocalName;
    public string DownloadUrl => isSingleUrl ? URL : URL + (SpecialEscape ? Common.EscapeURL(LocalName) : Uri.EscapeDataString(LocalName).Replace("%2F", "/"));

    /// <summary>If set, the checksum that the file must have.</summary>
    public string? Md5 { get; init; }

    /// <summary>If set, the most bytes that the file may have. A server that sends more doesn't fill the disk.</summary>
    public long Size { get; init; }

    /// <summary>The file is compared with a checksum at the end. So it can be continued though the server gives no date.</summary>
    public bool IsProven { get; init; }

    /// <summary>
    /// A file at the target is one that an earlier run had received but not used yet. It is kept if it is still the server's.
    /// </summary>
    public bool TakesBack { get; init; }

    public bool IsDone => isDone;
    public emErrorCode ErrorCode { get; private set; }

    /// <summary>Of the whole file; 0 until it is known.</summary>
    public long Length { get; private set; }

    /// <summary>Bytes received in this run.</summary>
    public long CompletedLength => Interlocked.Read(ref completedLength);

    /// <summary>The callbacks come from other threads.</summary>
    /// <param name="notify">
    /// Gets the bytes of each step, and 0 when the file is there. If the kept part turns out to be useless, its bytes are
    /// taken back by a negative number.
    /// </param>
    /// <param name="begin">Gets the bytes kept from an earlier run, before this returns.</param>
    public void Start(string root, string localName, Action<HttpAsyDownload, long>? notify = null, Action<HttpAsyDownload>? error = null, Action<long>? begin = null)
    {
        Abort();
        DownloadContent content;
        lock (lock_obj_)
        {
            Root = root;
            LocalName = localName;
            ErrorCode = emErrorCode.None;
            Length = completedLength = 0;
            notify_callback_ = notify;
            error_callback_ = error;
            content_ = content = new(FullName, isHashed: CheckMd5 || !string.IsNullOrEmpty(Md5), needsNoDate: IsProven || !string.IsNullOrEmpty(Md5));
            isDone = false;
        }
        Exception? refused = null;
        try
        {
            if (!PathUtil.StaysInside(localName)) throw new IOException("The name leads out of its folder");
            if (TakesBack) content.TakeBack();
            content.OpenFile(is_new: SpecialEscape);
        }
        catch (Exception failure) { refused = failure; }
        begin.Tell(content.LastTimeCompletedLength);
        _ = Task.Run(() => Run(content, refused));
    }

    /// <summary>What has come stays for the next run.</summary>
    public void Abort()
    {
        DownloadContent? content;
        lock (lock_obj_) content = content_;
        if (content is null) isDone = true;
        else Fail(content, emErrorCode.Abort);
    }

    public void ClearCallback()
    {
        lock (lock_obj_)
        {
            notify_callback_ = null;
            error_callback_ = null;
        }
    }

    async Task Run(DownloadContent content, Exception? refused)
    {
        try
        {
            if (refused is not null) throw refused;
            var result = await Transfer(content);
            if (result == emErrorCode.None) Finish(content);
            else Fail(content, result);
        }
        catch (Exception error)
        {
            Log.Warning($"HttpAsyDownload - \"{LocalName}\" download failed!\nMessage:{error.Message}");
            Fail(content, emErrorCode.DownloadError);
        }
    }

    async Task<emErrorCode> Transfer(DownloadContent content)
    {
        string date = content.LastModified.ToString("r", CultureInfo.InvariantCulture);
        long kept = content.LastTimeCompletedLength;
        var request = await Ask(content, kept == 0 ? [] : content.LastModified == default ? new() { ["Range"] = $"bytes={kept}-" } : new() { ["If-Modified-Since"] = date });
        // The file may change right now: then it comes whole.
        if (request.Status == 304) request = await Ask(content, new() { ["Range"] = $"bytes={kept}-", ["If-Range"] = date });
        if (request.Status == 416)
        {
            // Only the last step was missing when the earlier run ended.
            if (RangeOf(request)?.Length == kept) return emErrorCode.None;
            BeginAnew(content);
            request = await Ask(content, []);
        }
        if (request.HasTimedOut)
        {
            Log.Info("超时响应：" + DownloadUrl);
            return emErrorCode.TimeOut;
        }
        if (request.Status is not (200 or 206)) return emErrorCode.NoResponse;
        return request.Error == "" && (Length < 1 || content.CompletedLength == Length) ? emErrorCode.None : emErrorCode.DownloadError;
    }

    async Task<WebRequest> Ask(DownloadContent content, Dictionary<string, string> headers)
    {
        var request = new WebRequest(DownloadUrl) { Patience = TIMEOUT_TIME / 1000f };
        foreach (var (name, value) in headers) request.Headers[name] = value;
        request.Receiver = new Receiver(this, content, request);
        lock (lock_obj_)
        {
            if (content_ == content) http_request_ = request;
            else request.Abort();
        }
        await request.SendAsync();
        return request;
    }

    void BeginAnew(DownloadContent content)
    {
        long lost = content.CompletedLength;
        content.OpenFileAsNew();
        if (lost > 0) notify_callback_.Tell(this, -lost);
    }

    void Finish(DownloadContent content)
    {
        content.Complete();
        if ((Md5 ?? PackagedMd5()) is { Length: > 0 } expected && !expected.Equals(content.Checksum, StringComparison.OrdinalIgnoreCase))
        {
            Log.Error(LocalName + "md5 不匹配，下载失败");
            File.Delete(content.TempFileFullName);
            Fail(content, emErrorCode.Md5);
            return;
        }
        Action<HttpAsyDownload, long>? notify;
        lock (lock_obj_)
        {
            if (content_ != content) return;
            content.Publish();
            content_ = null;
            http_request_ = null;
            notify = notify_callback_;
            isDone = true;
        }
        Log.Info(LocalName + " 下载完成");
        notify.Tell(this, 0);
    }

    void Fail(DownloadContent content, emErrorCode code)
    {
        WebRequest? request;
        Action<HttpAsyDownload>? listeners;
        lock (lock_obj_)
        {
            if (content_ != content) return;
            content.Dispose();
            content_ = null;
            request = http_request_;
            http_request_ = null;
            listeners = error_callback_;
            ErrorCode = code;
            isDone = true;
        }
        // Outside of the lock: it waits for a callback that is running.
        request?.Abort();
        Log.Info($"{LocalName} 下载失败,失败Code:{code}");
        listeners.Tell(this);
    }

    /// <summary>Packed files have none: the manifest knows what they hold.</summary>
    string? PackagedMd5()
    {
        if (!CheckMd5 || Compress.IsCompressFile(LocalName) || LocalName.LastIndexOf('_') is not (>= 0 and var end)) return null;
        var manifest = Common.LoadResourcesManifestByPath(Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME));
        return (manifest.Find(LocalName[..end]) ?? throw new KeyNotFoundException("The manifest doesn't know it")).Md5;
    }

    /// <summary>When the server's file was changed, in UTC; null if it doesn't say.</summary>
    internal static DateTime? DateOf(WebRequest request) =>
        DateTime.TryParseExact(request.GetAnswerHeader("Last-Modified"), "r", CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal, out var date) ? date : null;

    internal static ContentRangeHeaderValue? RangeOf(WebRequest request) =>
        ContentRangeHeaderValue.TryParse(request.GetAnswerHeader("Content-Range"), out var range) ? range : null;

    sealed class Receiver(HttpAsyDownload download, DownloadContent content, WebRequest request) : WebReceiver
    {
        protected override void ReceiveStatus(int status)
        {
            var range = status == 206 ? RangeOf(request) : null;
            if (status != 206 || range?.From != content.CompletedLength) download.BeginAnew(content);
            if (status == 206 && range?.From != content.CompletedLength) throw new IOException("The server sends another part than it was asked for");
            if (DateOf(request) is { } date) content.LastModified = date;
            download.Length = range?.Length ?? 0;
        }

        protected override void ReceiveContentLength(long contentLength)
        {
            if (download.Length == 0) download.Length = content.CompletedLength + contentLength;
        }

        protected override bool ReceiveData(byte[] data, int dataLength)
        {
            if (download.Size > 0 && content.CompletedLength + dataLength > download.Size)
            {
                download.BeginAnew(content);
                throw new InvalidDataException($"The server sends more than the {download.Size} bytes that the file has");
            }
            if (!content.Write(data.AsSpan(0, dataLength))) return false;
            Interlocked.Add(ref download.completedLength, dataLength);
            download.notify_callback_.Tell(download, dataLength);
            return true;
        }
    }
}
