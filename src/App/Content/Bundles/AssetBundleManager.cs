namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>
/// Opens the bundles that the manifest lists, together with those they depend on. A permanent one stays open; any other is
/// closed again after what it was opened for, or moves into the cache.
/// </summary>
public partial class AssetBundleManager : BehaviourSingleton<AssetBundleManager>
{
    // A bundle that can't be opened stands here as none, and isn't tried again until its set is closed.
    readonly Dictionary<string, Bundle?> permanent = [], cache = [], temporary = [];

    /// <summary>What each load in the background may still read from.</summary>
    readonly List<Bundle[]> held = [];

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

    static string ManifestFile => Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME);
    static string PackagesFile => Common.GetInitialFileFullName(Common.RESOURCES_PACKAGE_FILE_NAME);

    /// <summary>The launch has ended, well or not.</summary>
    public bool WaitForLaunch() => IsReady || IsFailed;

    /// <summary>Reads the lists in the background. Until then there is nothing to be had.</summary>
    public void Launch() => StartRoutine(BasicEntry.Ins.IsAndroidPlatform ? LaunchAnd() : LaunchNotAnd());

    /// <summary>On the device itself. It also makes the folder for what is added later.</summary>
    public IEnumerator LaunchAnd() => Launch(ReadOnDevice);
    public IEnumerator LaunchNotAnd() => Launch(Read);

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
        Log.Info("res_full_name 路径: " + ManifestFile);
        return new(manifest, FaultOf(() => manifest.Load(ManifestFile)) is null ? null : "加载主配置文件失败",
            packages, FaultOf(() => packages.Load(PackagesFile)) is null ? null : "没有正确加载Packge配置文件");
    }

    static Lists ReadOnDevice()
    {
        var (manifest, packages) = (new ResourcesManifest(), new ResourcesPackages());
        FaultOf(static () => Directory.CreateDirectory(Common.PATH).Exists);
        YLog.Info("initial_full_name 路径: ", ManifestFile);
        string? fault = FaultOf(() => manifest.LoadFromBytes(File.ReadAllBytes(ManifestFile)));
        YLog.Info("initial_pkg_full_name 路径: ", PackagesFile);
        return new(manifest, fault is null ? null : "加载主配置文件失败:" + fault,
            packages, !File.Exists(PackagesFile) || FaultOf(() => packages.LoadFromBytes(File.ReadAllBytes(PackagesFile))) is null ? null : "加载Package配置文件失败");
    }

    /// <summary>Null if all went well.</summary>
    static string? FaultOf(Func<bool> step)
    {
        try { return step() ? null : "无法转换数据"; }
        catch (Exception error)
        {
            Log.Exception(error);
            return error.Message;
        }
    }

    IEnumerator Launch(Func<Lists> read)
    {
        BeginLaunch();
        var reading = Task.Run(read);
        while (!reading.IsCompleted) yield return null;
        EndLaunch(reading.Result);
    }

    void BeginLaunch()
    {
        IsReady = false;
        ErrorCode = emErrorCode.None;
    }

    void EndLaunch(Lists lists)
    {
        (ResourcesManifest, ResourcesPackages) = (lists.Manifest, lists.Packages);
        if (lists.ManifestFault is { } fault) Log.Error(ErrorStr(emErrorCode.LoadResourcesManiFestFailed, fault));
        if (lists.PackagesFault is { } lesser) Log.Warning(lesser);
        Version = ResourcesManifest.Data.Version;
        IsReady = !IsFailed;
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

    readonly record struct Lists(ResourcesManifest Manifest, string? ManifestFault, ResourcesPackages Packages, string? PackagesFault);
}
