namespace Lumetto.Product.SuperApp;

/// <summary>For scripts that try promotions without a device: its answers are set.</summary>
public class MockSelfADAppInfo : ISelfADAppInfo
{
    public string? TargetAppKey { get; set; }
    public string? TargetAppNumID { get; set; }
    public string SelfAppKey { get; set; } = "";
    public bool Installed { get; set; }
    public bool UpToDate { get; set; }
    public bool TooOld { get; set; }

    public bool IsAppInstalled(string? key) => Installed;
    public bool IsAppUpToDate(string? key, SelfADServerData[]? serverData) => UpToDate;
    public bool IsAppVersionTooOld(string? key) => TooOld;
}
