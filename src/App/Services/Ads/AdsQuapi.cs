/*
 * Hands each call to the class that does the work: BannerAD, PluginRewardVideo, ShowNativeAD or
 * ShowInsertAD. The last two are objects made on first use and kept across scenes.
 */
namespace Lumetto.Product;

/// <summary>Advertisements as scripts reach them, by name.</summary>
public static class AdsQuapi
{
    public static void BannerADShow() => BannerAD.Show(ADPosition.TOP_CENTER);
    public static void BannerADHide() => BannerAD.Hide();
    /// <summary>
    /// Tells what the app wants, not what is on the screen: it is also true while BannerAD holds a
    /// request back.
    /// </summary>
    public static bool BannerADIsShown() => BannerAD.IsShown;

    public static bool RewardVideoEnabled() => PluginRewardVideo.IsEnabled();
    public static bool RewardVideoLoaded(string sceneID) => PluginRewardVideo.IsVideoADLoaded(sceneID);
    public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback) => RewardVideoShow(sceneID, rewardCallback, closeCallback, true, true);
    public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback, bool openNetworkValidation, bool openTrafficValidation) =>
        PluginRewardVideo.ShowVideoAD(sceneID, rewardCallback, closeCallback, openNetworkValidation, openTrafficValidation);
    public static void RewardVideoReportAllow(string sceneID) => PluginRewardVideo.ReportAdAllow(sceneID);
    public static void RewardVideoReportReject(string sceneID) => PluginRewardVideo.ReportAdRejected(sceneID);

    /// <summary>
    /// Reaches the host only where DisableNativeADV2 is on, while InsertVideoShow stops at once
    /// there, so one setting decides which of the two can work.
    /// </summary>
    public static void InsertADShow() => ShowNativeAD.Instance.ShowOlderAgeNative();
    public static void InsertVideoShow() => ShowInsertAD.Instance.BeginShowInsertAD();
}
