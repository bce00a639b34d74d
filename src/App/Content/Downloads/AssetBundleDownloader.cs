namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>
/// Brings a list of files from one folder on a server into one on the device, some at the same time. Packed ones are unpacked.
/// A file that fails is left out; the others go on.
/// </summary>
/// <param name="url">The folder on the server.</param>
/// <param name="concurrence_download_number">How many files at the same time.</param>
public sealed class AssetBundleDownloader(string url, int concurrence_download_number)
{
    public const int CONCURRENCE_DOWNLOAD_NUMBER = 3;

    /// <summary>Guards the lists and sums. Never held while a transfer is aborted, which waits for the transfer's callbacks.</summary>
    readonly Lock lock_obj_ = new();
    readonly List<HttpAsyDownload> downloads_ = [];
    readonly List<string> incomplete = [], complete = [], failed = [];

    /// <summary>What the files must be, by their names on the server.</summary>
    readonly Dictionary<string, Expected> expected = [];
    Action<AssetBundleDownloader, long>? _onNotify;
    long completedSize;
    volatile bool isDone;

    public string URL => url;
    public string Root { get; private set; } = "";

    /// <summary>Nothing is left to do, whether all went well or not.</summary>
    public bool IsDone => isDone;
    public emErrorCode ErrorCode { get; private set; }
    public bool IsFailed => ErrorCode != emErrorCode.None;

    /// <summary>In bytes, with what earlier runs have left.</summary>
    public long CompletedSize => Interlocked.Read(ref completedSize);
    public long TotalSize { get; private set; }
    public float Process => TotalSize > 0 ? (float)CompletedSize / TotalSize : 0;

    // Names on the server. Each call gives the present state in a list of its own: other threads change the job's lists.
    public List<string> ImcompleteDownloads => Copy(incomplete);
    public List<string> CompleteDownloads => Copy(complete);
    public List<string> FailedDownloads => Copy(failed);

    /// <param name="assetbundles">Names in the manifest. Others are asked for as they are.</param>
    /// <param name="onNotify">Gets the bytes of each step, from other threads.</param>
    /// <returns>False without a manifest.</returns>
    public bool Start(string root, List<string>? assetbundles, ResourcesManifest? resources_manifest, Action<AssetBundleDownloader, long>? onNotify = null)
    {
        if (resources_manifest is null)
        {
            Abort();
            Log.Error("Error!!!");
            ErrorCode = emErrorCode.ParameterError;
            isDone = true;
            return false;
        }
        Begin(root, (assetbundles ?? []).Select(name => resources_manifest.Find(name) is { } bundle
            ? new Expected(new(bundle.AssetBundleNameWithVersion(), bundle.IsCompress ? bundle.CompressSize : bundle.Size, bundle.IsCompress), bundle.Size, bundle.Md5)
            : new(new(name, 0, IsCompress: false))), onNotify);
        Log.Info("AbundleDownloader" + ErrorCode);
        Log.Info("AbundleDownloader 开始" + ErrorCode);
        return true;
    }

    public bool Start(string root, string assetbundlename, ResourcesManifest? resources_manifest, Action<AssetBundleDownloader, long>? onNotify = null) =>
        Start(root, [assetbundlename], resources_manifest, onNotify);

    public bool Start(string root, List<AssetDownloadItem> downloadItems, Action<AssetBundleDownloader, long>? onNotify = null)
    {
        Begin(root, downloadItems.Select(static item => new Expected(item)), onNotify);
        return true;
    }

    /// <summary>What has come stays for the next run. Files that were on their way count as failed.</summary>
    public void Abort()
    {
        HttpAsyDownload[] running;
        lock (lock_obj_)
        {
            running = [.. downloads_];
            downloads_.Clear();
            if (running.Length == 0 && incomplete.Count == 0) return;
            failed.AddRange(running.Select(static download => download.LocalName));
            incomplete.Clear();
            UpdateState();
        }
        foreach (var download in running) download.Abort();
    }

    void Begin(string root, IEnumerable<Expected> files, Action<AssetBundleDownloader, long>? onNotify)
    {
        Abort();
        lock (lock_obj_)
        {
            Root = root;
            _onNotify = onNotify;
            ErrorCode = emErrorCode.None;
            TotalSize = completedSize = 0;
            complete.Clear();
            failed.Clear();
            expected.Clear();
            foreach (var file in files)
            {
                string name = file.Travels.IsCompress ? Compress.GetCompressFileName(file.Travels.Name) : file.Travels.Name;
                if (!expected.TryAdd(name, file)) continue; // two packages share it
                incomplete.Add(name);
                TotalSize += file.Travels.Size;
            }
            UpdateState();
            Schedule();
        }
    }

    void Schedule()
    {
        foreach (string name in incomplete)
        {
            if (downloads_.Count >= concurrence_download_number) return;
            if (downloads_.Exists(download => download.LocalName == name)) continue;
            var file = expected[name];
            bool isPacked = Compress.IsCompressFile(name);
            var next = new HttpAsyDownload(url) { Size = file.Travels.Size, Md5 = isPacked ? null : file.Md5, IsProven = !string.IsNullOrEmpty(file.Md5), TakesBack = isPacked };
            downloads_.Add(next);
            next.Start(Root, name, _DownloadNotify, _DownloadError, _DownloadBegin);
        }
    }

    void UpdateState()
    {
        if (failed.Count > 0) ErrorCode = emErrorCode.DownloadFailed;
        isDone = incomplete.Count == 0;
    }

    void _DownloadBegin(long last_time_complete_size) => Interlocked.Add(ref completedSize, last_time_complete_size);

    void _DownloadNotify(HttpAsyDownload d, long size)
    {
        if (size == 0) End(d, Unpack(d.LocalName));
        else
        {
            lock (lock_obj_)
            {
                if (!downloads_.Contains(d)) return; // aborted
                completedSize += size;
            }
        }
        _onNotify?.Invoke(this, size);
    }

    void _DownloadError(HttpAsyDownload d) => End(d, isGood: false);

    void End(HttpAsyDownload d, bool isGood)
    {
        lock (lock_obj_)
        {
            if (!downloads_.Remove(d)) return;
            if (!isGood) Log.Error("Assetbundle失败:" + d.LocalName);
            incomplete.Remove(d.LocalName);
            (isGood ? complete : failed).Add(d.LocalName);
            Schedule();
            UpdateState();
        }
    }

    /// <summary>Says whether the file is good.</summary>
    bool Unpack(string name)
    {
        if (!Compress.IsCompressFile(name)) return true;
        string packed = $"{Root}/{name}", plain = $"{Root}/{Compress.GetDefaultFileName(name)}", unproven = plain + ".unproven";
        try
        {
            Expected? file;
            lock (lock_obj_) file = expected.GetValueOrDefault(name);
            if (!Compress.DecompressFile(packed, unproven, file?.Size ?? 0)) return false;
            if (file?.Md5 is { Length: > 0 } md5 && !md5.Equals(FileHelper.GetMd5(unproven), StringComparison.OrdinalIgnoreCase)) return false;
            File.Move(unproven, plain, overwrite: true);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
        finally
        {
            File.Delete(packed);
            File.Delete(unproven);
        }
    }

    List<string> Copy(List<string> names)
    {
        lock (lock_obj_) return [.. names];
    }

    /// <param name="Travels">The file on the server, which may be packed.</param>
    /// <param name="Size">Of the unpacked file, in bytes; 0 if it isn't known.</param>
    /// <param name="Md5">Of the unpacked file.</param>
    sealed record Expected(AssetDownloadItem Travels, long Size = 0, string? Md5 = null);
}
