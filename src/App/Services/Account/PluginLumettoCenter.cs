namespace Lumetto.Product;

/// <summary>Passes on what the host tells about the account. The texts are the host's own.</summary>
public static class PluginLumettoCenter
{
    static Action<string>? loginCallback, userStateUpdateCallback, updateAccountDataCallback;

    public static void SetLoginCallBack(Action<string>? callback) => loginCallback = callback;
    public static void SetUserStateUpdateCallBack(Action<string>? callback) => userStateUpdateCallback = callback;
    public static void SetUpdateAccountDataCallBack(Action<string>? callback) => updateAccountDataCallback = callback;

    public static void LoginCall(string message) => loginCallback?.Invoke(message);
    public static void UserStateUpdate(string message) => userStateUpdateCallback?.Invoke(message);
    public static void UserAccountDataUpdate(string message) => updateAccountDataCallback?.Invoke(message);
}
