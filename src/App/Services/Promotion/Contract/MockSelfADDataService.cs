namespace Lumetto.Product.SuperApp;

/// <summary>The same for what is stored, which it keeps in memory, and for the server's records, which are there at once.</summary>
public class MockSelfADDataService : ISelfADDataService
{
    readonly Dictionary<string, SelfADConfig> configs = [];
    SelfADData? state;

    public SelfADServerData[] ServerData { get; set; } = [];

    public SelfADConfig? LoadConfig(string appKey) => configs.GetValueOrDefault(appKey);
    public void SaveConfig(string appKey, SelfADConfig config) => configs[appKey] = config;
    public SelfADData LoadData() => state ??= new();
    public void SaveData(SelfADData data) => state = data;
    public void LoadServerData(string? targetAppKey, Action<SelfADServerData[]> onComplete) => onComplete(ServerData);
}
