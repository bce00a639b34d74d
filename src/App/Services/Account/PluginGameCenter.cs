namespace Lumetto.Product;

/// <summary>Opens the host's parent centre, and hears who is signed in there.</summary>
public static class PluginGameCenter
{
    static Action<string>? userCallback;

    public static void ShowParentCenter()
    {
        DebugBuild.LogError("家长中心展示");
        OpenProtocol.Invoke("business/showParentCenter", null);
    }

    /// <param name="mode">Older callers name a page; there is one.</param>
    public static void Launch(string mode) => ShowParentCenter();
    public static void ShowUserInfo() => ShowParentCenter();
    public static void ShowContactUs() => ShowParentCenter();

    public static bool IsLogin()
    {
        DebugBuild.LogError("是否已经注册");
        return OpenProtocol.InvokeDirectly("account/isLogin", null)?.To<bool>() == true;
    }

    /// <summary>Called now with "1" or "0" for whether a player is signed in, and at each change with what the host says.</summary>
    public static void setUserCallback(Action<string>? callback)
    {
        userCallback = callback;
        callback?.Invoke(IsLogin() ? "1" : "0");
    }

    /// <summary>The host's event.</summary>
    public static void UserCallback(string message) => userCallback?.Invoke(message);

    /// <summary>Pages that older callers name.</summary>
    public static class LaunchMode
    {
        public const string GAMECENTER = "", CONTACT_US = "-1";
    }
}
