namespace Lumetto.Product.SuperApp;

/// <summary>Which app promotes which, and what the device knows of the promoted one.</summary>
public interface ISelfADAppInfo
{
    string? TargetAppKey { get; }

    /// <summary>Its number in stores that have numbers.</summary>
    string? TargetAppNumID { get; }
    string SelfAppKey { get; }
    bool IsAppInstalled(string? key);
    bool IsAppUpToDate(string? key, SelfADServerData[]? serverData);

    /// <summary>Too old for single modules to be promoted.</summary>
    bool IsAppVersionTooOld(string? key);
}
