using System.Diagnostics;

namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Brings the bundles of packages onto the device, as far as they are missing.</summary>
public sealed class PackageDownloader : Component
{
    public enum emState { None, VerifyURL, DownloadAssetBundle, Completed, Failed, Cancel, Abort, Max }

    /// <summary>For both attempts together: a child is waiting.</summary>
    const float verifySeconds = 3;

    const int signedSeconds = 1800;

    [NotAuthored] public Action<PackageDownloader>? OnUpdate, OnDone, OnSuccessDone, OnFailDone;

    /// <summary>A package counts as there only with its icon.</summary>
    public bool IsNeedDownIcon;

    string current_url_ = "";
    List<string> url_group_ = [];
    List<string>? packages_name_;
    AssetBundleDownloader? ab_download_;
    FileDownloader? fileDownloader;
    Routine? running;

    public emState CurrentState { get; private set; }
    public emErrorCode ErrorCode { get; private set; }
    public bool IsFailed => ErrorCode != emErrorCode.None;
    public bool IsDone { get; private set; }

    // Of the present state: bytes while bundles come.
    public float CurrentStateCompleteValue { get; private set; }
    public float CurrentStateTotalValue { get; private set; }

    string FirstPackage => packages_name_ is [var first, ..] ? first : "";

    /// <param name="url_group">Content servers. The first is used.</param>
    /// <param name="onUpdate">Called in each frame while bundles come. Like the other listeners it stays for later runs.</param>
    /// <returns>False while another run goes on, or before the lists of bundles are read.</returns>
    public bool StartDownload(List<string> url_group, List<string>? pack_list, Action<PackageDownloader>? onUpdate = null, Action<PackageDownloader>? onDone = null)
    {
        if (!AssetBundleManagerQuapi.IsReady() || !IsDone && CurrentState != emState.None) return false;
        Reset();
        url_group_ = url_group;
        packages_name_ = pack_list;
        OnUpdate += onUpdate;
        OnDone += onDone;
        running = StartRoutine(Downloading());
        return true;
    }

    public void AbortDownload() => End(emState.Abort, emErrorCode.Abort);

    public void Reset()
    {
        IsDone = false;
        ErrorCode = emErrorCode.None;
        CurrentState = emState.None;
        CurrentStateCompleteValue = CurrentStateTotalValue = 0;
        current_url_ = "";
    }

    public void RemoveAction() => OnUpdate = OnDone = null;
    public void RemoveDownAction() => OnSuccessDone = OnFailDone = null;

    public void UpdateState(emState state)
    {
        CurrentState = state;
        OnUpdate?.Invoke(this);
    }

    public void UpdateCompleteValue(float current) => UpdateCompleteValue(current, CurrentStateTotalValue);

    public void UpdateCompleteValue(float current, float total)
    {
        CurrentStateCompleteValue = current;
        CurrentStateTotalValue = total;
        OnUpdate?.Invoke(this);
    }

    public static List<string> GetAssetbundlesFromPackageName(List<string> packages) =>
        AssetBundleManager.Ins is { IsReady: true } manager
            ? [.. packages.SelectMany(package => manager.ResourcesPackages!.FindAssetBundles(package, manager.ResourcesManifest!) ?? [])]
            : [];

    /// <summary>Takes those out of the list that are on the device.</summary>
    public static List<string> GetNeedDownAssetbundles(List<string> ab_list)
    {
        ab_list.RemoveAll(static name => AssetBundleManagerQuapi.CheckBundleExists(name) || File.Exists(Common.GetFileFullName(name)));
        return ab_list;
    }

    public bool DownloadSuccessfullyBefore(List<string> packNames)
    {
        string first = packNames is [var name, ..] ? name : "";
        if (IsNeedDownIcon && !IsDownedIcoon(first)) return false;
        var bundles = GetAssetbundlesFromPackageName(packNames);
        if (bundles.Count > 0) return GetNeedDownAssetbundles(bundles).Count == 0;
        Log.Error("Packgage包:" + first + "没有包含Assetbundle文件，请检查");
        return false;
    }

    public static bool IsDownedIcoon(string PackageName)
    {
        if (PackageName != "") return File.Exists(Common.GetFileFullName(PackageName + "/" + Common.PACKAGEICON_NAME));
        Log.Error("PackageName没有，icon是否下载成功没法判断");
        return true;
    }

    public void DownLoadIcon()
    {
        fileDownloader?.Abort();
        fileDownloader = new(LumettoSigner.NowStandbyDomainUrl + LumettoSigner.CommonMidUrl + FirstPackage, Common.GetFileFullName(FirstPackage), Common.PACKAGEICON_NAME);
        fileDownloader.Start();
    }

    protected override void OnDestroyed()
    {
        fileDownloader?.Abort();
        if (!IsDone && CurrentState != emState.None) AbortDownload();
    }

    IEnumerator Downloading()
    {
        UpdateState(emState.VerifyURL);
        UpdateCompleteValue(0, 1);
        var error = emErrorCode.None;
        yield return StartRoutine(StartVerifyURL(code => error = code));
        if (error == emErrorCode.None)
        {
            UpdateCompleteValue(1, 1);
            CurrentStateCompleteValue = CurrentStateTotalValue = 0; // or listeners would take the last step's for this one's
            UpdateState(emState.DownloadAssetBundle);
            yield return StartRoutine(StartDownloadPack(code => error = code));
        }
        End(error == emErrorCode.None ? emState.Completed : emState.Failed, error);
    }

    /// <summary>Finds the folder of the bundles. Servers that sign nothing have it at the usual place.</summary>
    IEnumerator StartVerifyURL(Action<emErrorCode> fail)
    {
        if (url_group_ is not [{ Length: > 0 } server, ..])
        {
            fail(emErrorCode.InvalidURL);
            yield break;
        }
        string path = LumettoSigner.getResRealUrl == "" ? Common.CommonUrlName : "";
        long start = Stopwatch.GetTimestamp();
        for (int attempt = 0; attempt < 2 && path == ""; attempt++)
        {
            double left = verifySeconds - Stopwatch.GetElapsedTime(start).TotalSeconds;
            if (left <= 0) break;
            using var request = LumettoSigner.CreateWWW(Common.CommonUrlName, signedSeconds);
            request.Patience = (float)left;
            yield return request.Send();
            if (request.Error == "") path = LumettoSigner.PathOfReply(request.Text);
            else Log.Error(request.Error);
        }
        Common.CommonTrueUrlName = path;
        current_url_ = server.TrimEnd('/') + "/" + path.TrimStart('/');
        if (path == "") fail(emErrorCode.InvalidCommonURL);
    }

    IEnumerator StartDownloadPack(Action<emErrorCode> fail)
    {
        UpdateCompleteValue(0, 0);
        if (packages_name_ is null)
        {
            fail(emErrorCode.InvalidPackageName);
            yield break;
        }
        var bundles = GetAssetbundlesFromPackageName(packages_name_);
        if (bundles.Count == 0) fail(emErrorCode.NotFindAssetBundle);
        if (GetNeedDownAssetbundles(bundles).Count == 0) yield break;
        var job = ab_download_ = new(current_url_, AssetBundleDownloader.CONCURRENCE_DOWNLOAD_NUMBER);
        job.Start(Common.PATH, bundles, AssetBundleManager.Ins!.ResourcesManifest);
        if (!HasRoom(job))
        {
            fail(emErrorCode.NoSpace);
            yield break;
        }
        while (!job.IsDone)
        {
            UpdateCompleteValue(job.CompletedSize, job.TotalSize);
            if (Utility.internetReachability == 0)
            {
                fail(emErrorCode.NotReachable);
                yield break;
            }
            yield return null;
        }
        if (job.IsFailed) fail(HasRoom(job) ? emErrorCode.DownloadAssetBundleFailed : emErrorCode.NoSpace);
        else UpdateCompleteValue(job.TotalSize, job.TotalSize);
    }

    /// <summary>For what is still to come.</summary>
    static bool HasRoom(AssetBundleDownloader job) => new DriveInfo(job.Root).AvailableFreeSpace >= job.TotalSize - job.CompletedSize;

    /// <summary>The only way out of a run.</summary>
    void End(emState state, emErrorCode code)
    {
        running?.Stop();
        running = null;
        ab_download_?.Abort();
        ab_download_ = null;
        ErrorCode = code;
        UpdateState(state);
        IsDone = true;
        if (IsFailed) Log.Error($"Package:{FirstPackage} 下载失败{code}");
        else Log.Info($"Package:{FirstPackage} 下载完成");
        OnDone?.Invoke(this);
        (IsFailed ? OnFailDone : OnSuccessDone)?.Invoke(this);
    }
}
