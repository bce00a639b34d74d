namespace Lumetto.Product.SuperApp;

/// <summary>The services that the engine works with. The start-up sets them, or a test.</summary>
public static class SelfADServiceProvider
{
    public static ISelfADWatchDog WatchDog { get; set; } = null!;
    public static ISelfADAppInfo AppInfo { get; set; } = null!;
    public static ISelfADDataService DataService { get; set; } = null!;
}
