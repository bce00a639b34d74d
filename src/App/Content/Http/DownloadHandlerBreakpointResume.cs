namespace Lumetto.CodingTools;

/// <summary>
/// Writes a download beside its target and moves it there when it is whole. What an interrupted one has left is kept, so
/// that the next one asks only for the rest.
/// </summary>
public sealed class DownloadHandlerBreakpointResume : WebReceiver
{
    readonly string _savePath, _tempPath;
    FileStream? _fileStream;
    int _contentLength, _currentDownloadLength, _downloadedLength;
    bool _isStartDownload;

    /// <param name="savePath">The target.</param>
    /// <param name="size">Of the whole file; what is already there must be less, or it begins anew.</param>
    /// <param name="byteLength">The size of the buffer between network and disk.</param>
    public DownloadHandlerBreakpointResume(string savePath, long size, int byteLength)
    {
        (_savePath, _tempPath) = (savePath, savePath + ".temp");
        CreateDirectory(savePath);
        _fileStream = new(_tempPath, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, byteLength);
        _fileStream.Seek(0, SeekOrigin.End);
        if (_fileStream.Length < size) _downloadedLength = (int)_fileStream.Length;
        else BeginAnew();
    }

    /// <summary>What this transfer brings.</summary>
    public int CurrentDownloadLength => _currentDownloadLength;

    /// <summary>What the file holds so far.</summary>
    public int DownloadedLength => _downloadedLength;

    public static void CreateDirectory(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
    }

    /// <summary>A server that knows no parts sends the whole file.</summary>
    protected override void ReceiveStatus(int status)
    {
        if (status != 206) BeginAnew();
    }

    protected override void ReceiveContentLength(long contentLength)
    {
        _isStartDownload = true;
        _contentLength = (int)contentLength + _downloadedLength;
        _currentDownloadLength = (int)contentLength;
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
        return true;
    }

    protected override float GetProgress() => _isStartDownload && _contentLength > 0 ? (float)_downloadedLength / _contentLength : 0;

    protected override void CompleteContent()
    {
        OnDispose();
        if (File.Exists(_tempPath)) File.Move(_tempPath, _savePath, overwrite: true);
        else Log.Error("生成文件失败=>下载的文件不存在！");
    }

    protected override void Cancel() => OnDispose();

    public void OnDispose()
    {
        _fileStream?.Dispose();
        _fileStream = null;
    }

    void BeginAnew()
    {
        _fileStream!.SetLength(0);
        _downloadedLength = 0;
    }
}
