using System.Globalization;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// Writes a download beside its target and moves it there when it is whole. What an interrupted one has left is kept, so
/// that the next one asks only for the rest. It bears the date of the server's file, by which the server knows whether that
/// has changed since.
/// </summary>
public sealed class DownloadHandlerBreakpointResume : WebReceiver
{
    readonly string _savePath, _tempPath;
    readonly int byteLength;
    FileStream? _fileStream;
    long _contentLength, _currentDownloadLength, _downloadedLength;
    bool _isStartDownload;
    WebRequest? request;
    DateTime? lastModified;

    /// <param name="savePath">The target.</param>
    /// <param name="size">Of the whole file; what is already there must be less, or it begins anew.</param>
    /// <param name="byteLength">The size of the buffer between network and disk.</param>
    public DownloadHandlerBreakpointResume(string savePath, long size, int byteLength)
    {
        (_savePath, _tempPath) = (savePath, savePath + ".temp");
        this.byteLength = byteLength;
        CreateDirectory(savePath);
        CreateFile();
        if (_fileStream!.Length < size) _downloadedLength = _fileStream.Length;
        else BeginAnew();
    }

    /// <summary>What this transfer brings.</summary>
    public long CurrentDownloadLength => _currentDownloadLength;

    /// <summary>What the file holds so far.</summary>
    public long DownloadedLength => _downloadedLength;

    public static void CreateDirectory(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
    }

    /// <summary>Opens the unfinished file, to be continued.</summary>
    public void CreateFile()
    {
        OnDispose();
        _fileStream = new(_tempPath, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, byteLength);
        _fileStream.Seek(0, SeekOrigin.End);
    }

    /// <summary>Lets a request ask for the rest only, or for the whole file if that has changed.</summary>
    internal void AskWith(WebRequest request)
    {
        this.request = request;
        request.Headers["Range"] = string.Create(CultureInfo.InvariantCulture, $"bytes={_downloadedLength}-");
        if (_downloadedLength > 0) request.Headers["If-Range"] = File.GetLastWriteTimeUtc(_tempPath).ToString("r", CultureInfo.InvariantCulture);
    }

    /// <summary>A server that knows no parts sends the whole file.</summary>
    protected override void ReceiveStatus(int status)
    {
        if (status != 206) BeginAnew();
        else if (request is not null && HttpAsyDownload.RangeOf(request)?.From != _downloadedLength) throw new IOException("The server sends another part than it was asked for");
        lastModified = request is null ? null : HttpAsyDownload.DateOf(request);
    }

    protected override void ReceiveContentLength(long contentLength)
    {
        _isStartDownload = true;
        _contentLength = contentLength + _downloadedLength;
        _currentDownloadLength = contentLength;
    }

    protected override bool ReceiveData(byte[]? datas, int dataLength)
    {
        if (datas is not { Length: > 0 })
        {
            Log.Error("没有获取到数据缓存！");
            return false;
        }
        _fileStream!.Write(datas, 0, dataLength);
        _downloadedLength += dataLength;
        KeepDate(); // now, for an app that is killed
        return true;
    }

    protected override float GetProgress() => _isStartDownload && _contentLength > 0 ? (float)_downloadedLength / _contentLength : 0;

    protected override void CompleteContent()
    {
        OnDispose();
        if (File.Exists(_tempPath)) File.Move(_tempPath, _savePath, overwrite: true);
        else Log.Error("生成文件失败=>下载的文件不存在！");
    }

    protected override void Cancel()
    {
        OnDispose();
        bool isUseless = _downloadedLength == 0 || request?.Status == 416; // then it holds more than the server has
        if (isUseless) File.Delete(_tempPath);
        else KeepDate();
    }

    public void OnDispose()
    {
        _fileStream?.Dispose();
        _fileStream = null;
    }

    void KeepDate()
    {
        _fileStream?.Flush(); // a later write would change it
        if (lastModified is { } date && File.Exists(_tempPath)) File.SetLastWriteTimeUtc(_tempPath, date);
    }

    void BeginAnew()
    {
        _fileStream!.SetLength(0);
        _downloadedLength = 0;
    }
}
