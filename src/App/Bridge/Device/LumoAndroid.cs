using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>What the device's host can do for the app, an operation for each. Elsewhere they do nothing.</summary>
public static partial class LumoAndroid
{
    /// <summary>Any static method of the host by name.</summary>
    public static void CallStatic(string method, params object?[] args) => CallStatic<object>(method, args);

    public static T? CallStatic<T>(string method, params object?[] args) =>
        Yiro.Device.HasHost ? AndroidHost.Call<T>(AndroidHost.PlatformSystem, method, args) : default;

    /// <summary>Sends one address of <see cref="Product.OpenProtocol"/> and gives the reply as it came.</summary>
    public static string? OpenProtocol(string protocol) => CallStatic<string>("openProtocol", protocol);

    /// <summary>With an answer for where there is no host.</summary>
    static T? Ask<T>(string method, T? withoutHost, params object?[] args) => Yiro.Device.HasHost ? CallStatic<T>(method, args) : withoutHost;

    static string Text(int number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);

    static void Guarded(string method, params object?[] args)
    {
        try { CallStatic(method, args); }
        catch (Exception error) { Log.Exception(error); }
    }

    // ---- switches ----

    /// <summary>"0" for off. A switch of which the host says nothing is on.</summary>
    public static string GetStringForKey(string key)
    {
        if (!Yiro.Device.HasHost) return "0";
        const string Recommendations = "welcome_re_state"; // the one with more than two states
        string? reply = null;
        try { reply = CallStatic<string>("getStringForKey", key); }
        catch (Exception) { Log.Info("GetStringForKey is Error : " + key); }
        if (string.IsNullOrEmpty(reply))
        {
            if (key == Recommendations) return "2";
            Log.Info("获取到的广告开关的key值为空，安卓默认为开启所以返回1");
            return "1";
        }
        if (reply == "0") return "0";
        if (key != Recommendations) return "1";
        Log.Info("welcome_re_state0：" + reply);
        return reply;
    }

    // ---- the keychain ----

    public static void SetKeyChain(string key, string value) => Product.OpenProtocol.InvokeDirectly("base/setKeyChain", new { key, value });

    public static string GetKeyChain(string key)
    {
        Log.Error("GetKeyChain:" + key);
        return Product.OpenProtocol.Invoke("base/getKeyChain", new { key }, out var data) ? data?.AsString() ?? "" : "";
    }

    public static bool DeleteKeyChain(string key)
    {
        Log.Error("DeleteKeyChain:" + key);
        Product.OpenProtocol.InvokeDirectly("base/deleteKeyChain", new { key });
        return true;
    }

    // ---- screens of the host ----

    public static void ShowToast(string str)
    {
        Log.Info("TOAST: " + str);
        CallStatic("showToast", str);
    }

    /// <summary>Asks whether to leave the app.</summary>
    public static void ShowClosingAdvertisement()
    {
        YLog.Info("showExitGameDialog");
        CallStatic("showExitGameDialog");
    }

    public static string? ShowUpdateBabyInfoDialog()
    {
        if (!Yiro.Device.IsEditor) return CallStatic<string>("showUpdateBabyInfoDialog");
        Log.Info("首页显示宝宝信息修改弹窗");
        NativePluginEventHandler.Ins?.CLOSE_UPDATEBABYINFODIALOG_CALLBACK("(null)");
        return "1";
    }

    /// <summary>A small task that only an adult solves. The answer comes as an event.</summary>
    public static void ShowVerify(VerifyType type, string place) => CallStatic("showVerify", (int)type, place);
    public static void ShowRest() => CallStatic("showRest");
    public static void ShowParentCenter() => CallStatic("showParentCenter");

    // ---- videos, pages, people ----

    public static void AddLumettoWebView() => CallStatic("openWebNavigator", "", 0);

    public static void PlayVideoList(string urlList, string iqyId)
    {
        RequestAdList((int)ADType.MV);
        CallStatic("playVideoList", urlList, iqyId, "", "res/back.png", "");
    }

    public static void PlayVideoMovie(string path, bool isFullScreen) => Guarded("playLocalVideo", path, isFullScreen);
    public static void PlayBoxVideo(string videoName) => Guarded("playBoxMovie", "assets/" + videoName);

    public static void ShareToSocialPlatform(int platform, string title, string text, string imagePath, string url) =>
        CallStatic("shareOne", platform, title, text, imagePath, url, 0, 0);
    public static void DirectShare(string text, string imagePath, string title, string targeturl, int platform, object listener) =>
        CallStatic("directShare", text, imagePath, title, targeturl, platform, listener);
    public static void OpenShareWithImagePath(int[] platforms, string text, string imagePath, string title, string targeturl, object listener) =>
        CallStatic("openShareWithImagePath", platforms, text, imagePath, title, targeturl, listener);
    public static void HuaWeiSignIn() => CallStatic("accountSignIn");
    public static void HuaWeiSignOut() => CallStatic("accountSignOut");
    public static void JoinQQGroup() => CallStatic("joinQQGroup");
}
