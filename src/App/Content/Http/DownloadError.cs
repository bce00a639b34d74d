namespace Lumetto.CodingTools;

/// <summary>Why a download failed. Scripts know the numbers.</summary>
public enum DownloadError
{
    /// <summary>The server or the way to it, though the device has a network.</summary>
    Null,
    NotReachable,
    Abort,
    Md5,
    ParentVerify,
    NoSpace,
    /// <summary>What came isn't what was asked for, or is gone again.</summary>
    DataError,
    CloseProgressTip,
}
