namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>
/// Opens the bundles that the manifest lists, together with those they depend on. A permanent one stays open; any other is
/// closed again after what it was opened for, or moves into the cache.
/// </summary>
public partial class AssetBundleManager : BehaviourSingleton<AssetBundleManager>
{
    // A bundle that can't be opened stands here as none, and isn't tried again until its set is closed.
    readonly Dictionary<string, Bundle?> permanent = [], cache = [], temporary = [];

    /// <summary>Voices may come in packs of a store.</summary>
    public static bool EnableGoogleBundle { get; set; }

    /// <summary>Of the manifest.</summary>
    public int Version { get; private set; }
    public bool IsReady { get; private set; }
    public emErrorCode ErrorCode { get; private set; }
    public bool IsFailed => ErrorCode != emErrorCode.None;
    public ResourcesManifest? ResourcesManifest { get; private set; }
    public ResourcesPackages? ResourcesPackages { get; private set; }

    /// <summary>Places for code that prepares newer lists. The manager doesn't read them.</summary>
    public ResourcesManifest? TempResourcesManifest { get; set; }
    public ResourcesPackages? TempResourcesPackages { get; set; }

    /// <summary>The launch has ended, well or not.</summary>
    public bool WaitForLaunch() => IsReady || IsFailed;

    /// <summary>Reads the lists in the background. Until then there is nothing to be had.</summary>
    public void Launch() => StartRoutine(LaunchNotAnd());
    public IEnumerator LaunchNotAnd()
    {
        BeginLaunch();
        var reading = Task.Run(Read);
        while (!reading.IsCompleted) yield return null;
        EndLaunch(reading.Result);
    }

    /// <summary>On the device itself. What came with the app lies in plain files there too.</summary>
    public IEnumerator LaunchAnd() => LaunchNotAnd();

    /// <summary>The same here and now.</summary>
    public void LaunchSync()
    {
        BeginLaunch();
        EndLaunch(Read());
    }

    public bool Relaunch()
    {
        if (!WaitForLaunch()) return false;
        ShutDown();
        Launch();
        return true;
    }

    public void ShutDown() => UnloadAllAssetBundle(true);

    /// <summary>Takes newer lists into use. Open bundles stay as they are.</summary>
    public void RefreshConfig(ResourcesManifest? manifest, ResourcesPackages? packages)
    {
        if (manifest is not null && manifest.Md5String != ResourcesManifest?.Md5String)
        {
            ResourcesManifest = manifest;
            Log.Info("更新ResourcesManifest,新MD5:" + manifest.Md5String);
        }
        if (packages is not null && packages.Md5String != ResourcesPackages?.Md5String)
        {
            ResourcesPackages = packages;
            Log.Info("更新PackageManifest,新MD5:" + packages.Md5String);
        }
    }

    /// <summary>Remembers the error and puts it into words.</summary>
    public string ErrorStr(emErrorCode ec, string? message)
    {
        ErrorCode = ec;
        return $"[AssetBundleError] - {ec}" + (string.IsNullOrEmpty(message) ? "" : "\n" + message);
    }

    public void Error(emErrorCode ec, string? message) => Log.Warning(ErrorStr(ec, message));

    protected override void OnAwake()
    {
        Object.Keep();
        if (YiroCfg.App.GetBool("is_copy_streamingassets_ab")) StartRoutine(CopyNativeBundles());
    }

    protected override void OnDestroying() => ShutDown();

    static Lists Read()
    {
        var (manifest, packages) = (new ResourcesManifest(), new ResourcesPackages());
        return new(manifest, Try(() => manifest.Load(Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME))),
            packages, Try(() => packages.Load(Common.GetInitialFileFullName(Common.RESOURCES_PACKAGE_FILE_NAME))));
    }

    static bool Try(Func<bool> read)
    {
        try { return read(); }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    void BeginLaunch()
    {
        IsReady = false;
        ErrorCode = emErrorCode.None;
    }

    void EndLaunch(Lists lists)
    {
        (ResourcesManifest, ResourcesPackages) = (lists.Manifest, lists.Packages);
        if (!lists.IsRead) Log.Error(ErrorStr(emErrorCode.LoadResourcesManiFestFailed, "加载主配置文件失败"));
        if (!lists.ArePackagesRead) Log.Warning("没有正确加载Packge配置文件");
        Version = ResourcesManifest.Data.Version;
        IsReady = !IsFailed;
        Log.Info("res_full_name 路径: " + Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME));
        Log.Info("数据量：" + ResourcesManifest.Data.AssetBundles.Count);
    }

    /// <summary>For code that reads the files itself. The manager goes on with the ones that came with the app.</summary>
    IEnumerator CopyNativeBundles()
    {
        while (!WaitForLaunch()) yield return null;
        foreach (var bundle in ResourcesManifest!.Data.AssetBundles.Values.Where(static bundle => bundle.IsNative))
        {
            string file = bundle.AssetBundleNameWithVersion();
            if (!File.Exists(Common.GetFileFullName(file))) yield return Common.StartCopyInitialFile(file);
        }
    }

    readonly record struct Lists(ResourcesManifest Manifest, bool IsRead, ResourcesPackages Packages, bool ArePackagesRead);
}
