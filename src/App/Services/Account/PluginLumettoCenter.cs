namespace Lumetto.Product;

/// <summary>Passes on what the host tells about the account. The texts are the host's own.</summary>
public static class PluginLumettoCenter
{
    static Action<string>? loginCallback, userStateUpdateCallback, updateAccountDataCallback;

    public static void SetLoginCallBack(Action<string>? callback) => loginCallback = callback;
    public static void SetUserStateUpdateCallBack(Action<string>? callback) => userStateUpdateCallback = callback;
    public static void SetUpdateAccountDataCallBack(Action<string>? callback) => updateAccountDataCallback = callback;

    public static void LoginCall(string message) => Tell("loginCallback :", loginCallback, message);
    public static void UserStateUpdate(string message) => Tell("UserStateUpdate :", userStateUpdateCallback, message);
    public static void UserAccountDataUpdate(string message) => Tell("UserAccountDataUpdate :", updateAccountDataCallback, message);

    /// <summary>The message itself may hold who the user is, so the log gets its size only.</summary>
    static void Tell(string what, Action<string>? callback, string message)
    {
        Log.Info($"{what}{message.Length}");
        callback?.Invoke(message);
    }
}
