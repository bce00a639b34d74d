/*
 * Forwards requests about advertisements, other apps and updates to the host by method name. Only
 * a few members decide something first: banners and advertisement data depend on the host, the
 * channel or the edition, and the update has its own path in the editor. Enum values cross over as
 * numbers, so the order of ADPosition and the values of ADType are part of the agreement with the
 * host.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

// Advertisements, other apps and updates. What of it exists is the host's business.
public static partial class LumoAndroid
{
    public static void ShowAdView(ADPosition layout)
    {
        // All three conditions must hold, otherwise the call does nothing. The position goes over
        // as its number, such as 1 for TOP_LEFT and 6 for BOTTOM_RIGHT.
        if (Yiro.Device.HasHost && BasicEntryInternalExt.Channel() != LumoChannel.A018 && !BasicEntryInternalExt.IsChineseInternational())
            Guarded("addAd", (int)layout);
    }

    public static void HideAdView() => CallStatic("removeAd");
    public static void RequestAdList(int adPlace) => CallStatic("requestAdList", Text(adPlace));

    public static string? GetAdvertisementData(ADType type)
    {
        // Null means that there is no host to ask, while the empty text below means that this
        // edition has no advertisements to offer.
        if (!Yiro.Device.HasHost) return null;
        return BasicEntryInternalExt.IsChineseInternational() ? "" : CallStatic<string>("getADData", Text((int)type));
    }

    public static bool IsOpenLocalBox() => CallStatic<bool>("isOpenLocalBox");
    public static void OpenLocalBox() => CallStatic("openLocalBox");
    public static void WriteShowTime(string key, string updateTime, string showNum) => CallStatic("writeShowTime", key, updateTime, showNum);
    public static string? GetShowTime(string key) => CallStatic<string>("getShowTime", key);
    public static void ShowOlderAgeNative() => CallStatic("showNative");
    public static bool ShowInsertScreenNative() => Ask("showNative4Ly", true);
    public static void RequestParentCenterAd() => CallStatic("requestParentCenterAd");
    public static void HandleLocalData(int adPlace) => CallStatic("handleLocalData", Text(adPlace));
    public static string? GetBoxChannelData() => Ask("getBoxChannelData", "");
    public static string? GetDefaultData(int type) => Ask("getDefaultData", "", Text(type));

    public static void DLApk(string url, string key, string adType, bool rightNow) => CallStatic("dlApk", url, key, adType, rightNow);
    public static string? GetApkDlProgress(string url, string key) => CallStatic<string>("getApkDlProgress", url, key);
    /// <summary>
    /// C# tells names apart by case, so both spellings can be called and give the same answer.
    /// </summary>
    public static string? getApkDlProgress(string url, string key) => GetApkDlProgress(url, key);
    public static bool CheckDownloadMarket() => CallStatic<bool>("checkDownloadMarket");
    public static bool ExistsApk(string appkey) => Ask("existsApk", true, appkey);
    /// <summary>
    /// True in the editor without asking, which lets the editor's branch of LaunchLumettoUpdate be
    /// reached.
    /// </summary>
    public static bool IsUpdate() => Yiro.Device.IsEditor || CallStatic<bool>("isUpdate");
    public static void GiveMePraise(string key) => CallStatic("giveMePraise", key);

    public static void LaunchLumettoUpdate()
    {
        if (Yiro.Device.IsEditor)
        {
            Log.Info("展示强制更新");
            // Stands in for the host's answer. It runs before this method returns, and only if a
            // handler exists; its argument is the literal text "(null)", not a null.
            NativePluginEventHandler.Ins?.LUMETTOUPDATE_CALLBACK("(null)");
        }
        else CallStatic("launchLumettoUpdate");
    }
}
