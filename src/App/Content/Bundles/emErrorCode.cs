namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What went wrong with bundles or their download. The names stand in log lines.</summary>
public enum emErrorCode
{
    None,
    ParameterError,
    TimeOut,
    PreprocessError,
    NotReachable,
    WifiVerifyError,
    Abort,
    ChangeWifiToxG,
    NoSpace,

    LoadMainManifestFailed = 101,
    LoadResourcesManiFestFailed,
    LoadResourcesPackagesFailed,
    LoadNewMainManifestFailed,
    LoadNewResourcesManiFestFailed,

    NotFindAssetBundle = 201,

    InvalidURL = 1000,
    InvalidCommonURL,
    ServerNoResponse,
    DownloadFailed,
    DownloadMainConfigFileFailed,
    DownloadAssetBundleFailed,
    DownloadIconFailed,

    InvalidPackageName = 2001,
}
