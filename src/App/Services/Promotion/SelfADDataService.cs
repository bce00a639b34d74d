using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

/// <summary>
/// Keeps the engine's state in the app's settings and the lists of modules in the host's keychain, where sibling apps
/// read them. What is promoted comes from the maker's server.
/// </summary>
public class SelfADDataService : ISelfADDataService
{
    const string stateKey = "super_app_self_ad", configKey = "superapp_selfad_3d_";
    const int mostRetries = 3;

    /// <summary>Seconds until the first retry. The second takes twice as long, and so on.</summary>
    const float patience = 60;

    /// <summary>Lists that the host couldn't read. Written now, they would lose what is in them.</summary>
    readonly HashSet<string> unread = [];

    Action<SelfADServerData[]>? onServerDataComplete;
    string? targetAppKey;
    int serverDataRetryTimes, requests;
    SimpleTimer? retry;

    public SelfADConfig? LoadConfig(string appKey)
    {
        if (!KeyChainPrefs.TryGetKeyChain(KeyOf(appKey), out string? text))
        {
            unread.Add(appKey);
            return null;
        }
        unread.Remove(appKey);
        return LmJson.DeserializeOrNull(text)?.To<SelfADConfig>();
    }

    public void SaveConfig(string appKey, SelfADConfig config)
    {
        if (unread.Contains(appKey)) YLog.Error("The modules of " + appKey + " couldn't be read, so they aren't written.");
        else KeyChainPrefs.SetKeyChain(KeyOf(appKey), LmJson.Serialize(config));
    }

    public SelfADData LoadData()
    {
        string? text = AppSettings.Current.GetString(stateKey, null);
        if (string.IsNullOrEmpty(text)) return new();
        YLog.Info("SelfAD Load Data:\n" + text);
        return LmJson.DeserializeOrNull(text)?.To<SelfADData>() ?? new();
    }

    public void SaveData(SelfADData data)
    {
        string text = LmJson.Serialize(data);
        YLog.Info("SelfAD Save Data:\n" + text);
        AppSettings.Current.SetValue(stateKey, text);
    }

    /// <summary>Takes the place of a request that still runs. After the last retry the callback isn't called.</summary>
    public void LoadServerData(string? targetAppKey, Action<SelfADServerData[]> onComplete)
    {
        if (retry is not null) TimerSystem.RemoveTimer(retry);
        onServerDataComplete = onComplete;
        this.targetAppKey = targetAppKey;
        serverDataRetryTimes = 0;
        Request();
    }

    void Request()
    {
        int request = ++requests;
        var payload = new { app_key = targetAppKey, platform = BasicEntry.Ins.IsIOSPlatform ? 1 : 2 };
        _ = new LmServerDataExchange("v4/version_notifi", LmJson.Serialize(payload),
            answer => { if (request == requests) Receive(answer); },
            _ => { if (request == requests) Retry(); });
    }

    void Receive(List<LmJsonObject?>? answer)
    {
        if (answer is null) return;
        var complete = onServerDataComplete;
        onServerDataComplete = null;
        targetAppKey = null;
        complete?.Invoke([.. answer.Select(static record => record?.To<SelfADServerData>()).OfType<SelfADServerData>()]);
    }

    void Retry()
    {
        if (serverDataRetryTimes < mostRetries) retry = TimerSystem.Timeout(++serverDataRetryTimes * patience, Request);
    }

    /// <summary>By the last part of the app's key.</summary>
    static string KeyOf(string appKey) => configKey + appKey[(appKey.LastIndexOf('.') + 1)..];
}
