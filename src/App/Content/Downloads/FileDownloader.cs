namespace Lumetto.Yiro;

/// <summary>Downloads one file and counts for code that looks at it now and then.</summary>
public sealed class FileDownloader(string url, string root, string fileName)
{
    HttpAsyDownload? download_;
    Action<FileDownloader, long>? _notifyCallback;
    long completed;

    public string URL { get; private set; } = url;
    public string RootPath { get; private set; } = root;
    public string FileName { get; private set; } = fileName;

    public bool IsDone { get; private set; }
    public HttpAsyDownload.emErrorCode ErrorCode => download_?.ErrorCode ?? HttpAsyDownload.emErrorCode.None;
    public bool IsFailed => ErrorCode != HttpAsyDownload.emErrorCode.None;

    /// <summary>In this run.</summary>
    public long CompletedSize => download_?.CompletedLength ?? 0;

    /// <summary>With what an earlier run has left.</summary>
    public long CompletedSizeTotal => Interlocked.Read(ref completed);
    public long TotalSize => download_?.Length ?? 0;

    public void Reset(string url, string root, string fileName)
    {
        Abort();
        download_ = null;
        UpdateState();
        URL = url;
        RootPath = root;
        FileName = fileName;
    }

    /// <param name="notifyCallback">Gets the bytes of each step, from another thread.</param>
    public void Start(Action<FileDownloader, long>? notifyCallback = null)
    {
        _notifyCallback = notifyCallback;
        Download(FileName);
    }

    public bool Download(string fileName)
    {
        Abort();
        completed = 0;
        download_ = new(URL);
        IsDone = false;
        download_.Start(RootPath, fileName, Count, _ => UpdateState(), kept => Interlocked.Add(ref completed, kept));
        return true;
    }

    /// <summary>Also runs by itself after each step.</summary>
    public void UpdateState() => IsDone = download_ is { IsDone: true };

    public void Abort() => download_?.Abort();

    void Count(HttpAsyDownload download, long bytes)
    {
        Interlocked.Add(ref completed, bytes);
        UpdateState();
        _notifyCallback?.Invoke(this, bytes);
    }
}
