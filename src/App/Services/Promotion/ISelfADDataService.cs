namespace Lumetto.Product.SuperApp;

/// <summary>Keeps the engine's records and fetches the server's.</summary>
public interface ISelfADDataService
{
    SelfADConfig? LoadConfig(string appKey);
    void SaveConfig(string appKey, SelfADConfig config);
    SelfADData LoadData();
    void SaveData(SelfADData data);
    void LoadServerData(string? targetAppKey, Action<SelfADServerData[]> onComplete);
}
