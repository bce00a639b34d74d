/*
 * Keeps operations callable that have no effect: the commands have empty bodies, and the questions
 * answer with empty text or false. Nothing here reaches the host, so no callback follows a call.
 * Scripts may call these members, so their names and parameters have to stay even though the
 * arguments are ignored.
 */
namespace Lumetto.Product;

// Operations that scripts may call and that do nothing in this edition.
public static partial class LumoAndroid
{
    public static void CreateNotification() { }
    public static void OpenLink(string link, bool jump, string key, string shortName, string ad_type, int openType) { }
    public static void OpenMarketOrTip(string key, string name, string adInfo) { }
    public static void OpenLocalLink(string url, bool jump) { }
    public static void PlayYouTuBeList(string? url, string backButtonPath) { }
    public static void AddWebViewAtGame(int x, int y, int width, int height) { }
    public static void RemoveWebViewFromGame() { }
    public static void Update4WX() { }
    public static void AddAdWebView(int kind) { }
    public static void AddAdVideoView() { }
    public static void AddWelfareWebView(int x, int y, int width, int height) { }
    public static void RemoveWelfareWebView() { }
    public static void ShowNativeAdImage() { }
    /// <summary>
    /// Empty text rather than null, so a caller can read its length without a check.
    /// </summary>
    public static string GetAdvertisementDefaultData(ADType type) => "";
    public static string GetUninstallApkData() => "";
    public static void ShowNoWifiTipAct() { }
    public static void InstallApkWithInfo(string appKey, string info) { }
    /// <summary>
    /// A caller that asks this before ShowAdVideo never gets as far as showing one.
    /// </summary>
    public static bool AdIsReady() => false;
    public static bool VungleIsReady() => false;
    public static void ShowAdVideo() { }
    public static bool HasAD(ADType type) => false;
    public static void CallFeedBack() { }
    public static string GetDeviceManufacturer() => "";
    /// <summary>
    /// The same for each device, so it can't tell two apart; GetAndroidID asks the host for an
    /// identifier.
    /// </summary>
    public static string GetDeviceID() => "";
    public static void LaunchMarket(string id, string name, string info) { }
    public static void OnGamePlayScene() { }
    public static void ChangeEnterRest(string state) { }
    public static void JumpYouTubeChannel() { }
    public static void AddComShowTime(string id, int adType) { }
    public static void RemoveComShowTime(string id, int adType) { }
    /// <summary>
    /// Stays empty after AddComShowTime too, since no count is kept.
    /// </summary>
    public static string GetComShowTime(string id, int adType) => "";
    public static void ShowOpenScreen() { }
    public static void ExitGameEvents() { }
    public static void SetApplicationBroughtToBackground(bool isForeground) { }
    public static void RemoveSplashView() { }
    /// <summary>
    /// The answer is text, not a bool, so callers have to compare it.
    /// </summary>
    public static string SummerAct2018IsShow() => "";
    public static void SummerAct2018ShowActivity() { }
    public static string SummerAct2018GetCode() => "";
}
