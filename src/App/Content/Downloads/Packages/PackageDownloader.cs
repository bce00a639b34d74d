using System.Diagnostics;

namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Brings the bundles of packages onto the device, as far as they are missing.</summary>
public sealed class PackageDownloader : Component
{
    public enum emState { None, VerifyURL, DownloadAssetBundle, Completed, Failed, Cancel, Abort, Max }

    const int signedSeconds = 1800;

    /// <summary>For both attempts together: a child is waiting.</summary>
    static readonly TimeSpan verifyTime = TimeSpan.FromSeconds(3);

    [NotAuthored] public Action<PackageDownloader>? OnUpdate, OnDone, OnSuccessDone, OnFailDone;

    /// <summary>A package counts as there only with its icon.</summary>
    public bool IsNeedDownIcon;

    string current_url_ = "";
    List<string> url_group_ = [];
    List<string>? packages_name_;
    AssetBundleDownloader? ab_download_;
    FileDownloader? fileDownloader;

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
        StartRoutine(Downloading());
        return true;
    }

    public void AbortDownload()
    {
        if (CurrentState != emState.Abort) End(emState.Abort, emErrorCode.Abort); // listeners may call it as often as they hear
    }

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
        OnUpdate.Tell(this);
    }

    public void UpdateCompleteValue(float current) => UpdateCompleteValue(current, CurrentStateTotalValue);

    public void UpdateCompleteValue(float current, float total)
    {
        CurrentStateCompleteValue = current;
        CurrentStateTotalValue = total;
        OnUpdate.Tell(this);
    }

    public List<string> GetAssetbundlesFromPackageName(List<string> packages) =>
        AssetBundleManager.Ins is { IsReady: true } manager
            ? [.. packages.SelectMany(package => manager.ResourcesPackages!.FindAssetBundles(package, manager.ResourcesManifest!) ?? [])]
            : [];

    /// <summary>Takes those out of the list that are on the device.</summary>
    public List<string> GetNeedDownAssetbundles(List<string> ab_list)
    {
        // What the manifest doesn't know has no version in its file's name.
        ab_list.RemoveAll(static name => AssetBundleManager.Ins!.ResourcesManifest?.Find(name) is null
            ? File.Exists(Common.GetFileFullName(name))
            : AssetBundleManager.Ins.IsExist(name));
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

    public bool IsDownedIcoon(string PackageName)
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

    /// <summary>
    /// Listeners are always followed by a wait: one of them may have ended the run, and those that are added right after the
    /// start hear of its end. A step that breaks off has failed.
    /// </summary>
    IEnumerator Downloading()
    {
        UpdateState(emState.VerifyURL);
        yield return null;
        var error = emErrorCode.InvalidCommonURL;
        var verifying = StartRoutine(StartVerifyURL(code => error = code));
        for (long start = Stopwatch.GetTimestamp(); !verifying.IsOver;)
        {
            if (Stopwatch.GetElapsedTime(start) > verifyTime) End(emState.Failed, error);
            yield return null;
        }
        CurrentStateCompleteValue = CurrentStateTotalValue = 0; // or listeners would take the last step's for this one's
        UpdateState(emState.DownloadAssetBundle);
        yield return null;
        if (error == emErrorCode.None)
        {
            error = emErrorCode.DownloadAssetBundleFailed;
            yield return StartRoutine(StartDownloadPack(code => error = code));
        }
        End(error == emErrorCode.None ? emState.Completed : emState.Failed, error);
    }

    /// <summary>Finds the folder of the bundles. Servers that sign nothing have it at the usual place.</summary>
    IEnumerator StartVerifyURL(Action<emErrorCode> end)
    {
        UpdateCompleteValue(0, 1);
        yield return null;
        if (url_group_ is not [{ Length: > 0 } server, ..])
        {
            end(emErrorCode.InvalidURL);
            yield break;
        }
        string path = LumettoSigner.getResRealUrl == "" ? Common.CommonUrlName : "";
        for (int attempt = 0; attempt < 2 && path == ""; attempt++)
        {
            using var request = LumettoSigner.CreateWWW(Common.CommonUrlName, signedSeconds);
            yield return request;
            if (request.Error == "") path = LumettoSigner.PathOfReply(request.Text);
            else Log.Error(request.Error);
        }
        Common.CommonTrueUrlName = path;
        if (path == "") yield break;
        current_url_ = server.TrimEnd('/') + "/" + path.TrimStart('/');
        end(emErrorCode.None);
        UpdateCompleteValue(1, 1);
    }

    IEnumerator StartDownloadPack(Action<emErrorCode> end)
    {
        UpdateCompleteValue(0, 0);
        yield return null;
        if (packages_name_ is null)
        {
            end(emErrorCode.InvalidPackageName);
            yield break;
        }
        var bundles = GetAssetbundlesFromPackageName(packages_name_);
        bool isKnown = bundles.Count > 0;
        if (GetNeedDownAssetbundles(bundles).Count == 0)
        {
            end(isKnown ? emErrorCode.None : emErrorCode.NotFindAssetBundle);
            yield break;
        }
        var job = ab_download_ = new(current_url_, AssetBundleDownloader.CONCURRENCE_DOWNLOAD_NUMBER);
        job.Start(Common.PATH, bundles, AssetBundleManager.Ins!.ResourcesManifest);
        if (!HasRoom(job))
        {
            end(emErrorCode.NoSpace);
            yield break;
        }
        while (!job.IsDone)
        {
            UpdateCompleteValue(job.CompletedSize, job.TotalSize);
            if (Utility.internetReachability == 0)
            {
                end(emErrorCode.NotReachable);
                yield break;
            }
            yield return null;
        }
        end(!job.IsFailed ? emErrorCode.None : HasRoom(job) ? emErrorCode.DownloadAssetBundleFailed : emErrorCode.NoSpace);
        if (!job.IsFailed) UpdateCompleteValue(job.TotalSize, job.TotalSize);
    }

    /// <summary>For what is still to come.</summary>
    static bool HasRoom(AssetBundleDownloader job) => new DriveInfo(job.Root).AvailableFreeSpace >= job.TotalSize - job.CompletedSize;

    /// <summary>The only way out of a run.</summary>
    void End(emState state, emErrorCode code)
    {
        StopAllRoutines();
        ab_download_?.Abort();
        ab_download_ = null;
        IsDone = false;
        ErrorCode = code;
        UpdateState(state);
        if (IsDone) return; // a listener has aborted it right now
        IsDone = true;
        bool isGood = code == emErrorCode.None; // a listener may begin the next run
        if (isGood) Log.Warning($"Package:{FirstPackage} 下载完成");
        else
        {
            Log.Error(FirstPackage + code);
            Log.Error($"Package:{FirstPackage} 下载失败{code}");
        }
        OnDone.Tell(this);
        if (CurrentState == emState.Abort && state != emState.Abort) return; // a listener has aborted it, and all have heard
        (isGood ? OnSuccessDone : OnFailDone).Tell(this);
    }
}
