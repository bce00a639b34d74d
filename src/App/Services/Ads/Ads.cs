using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Advertisements as game code sees them.</summary>
public static class Ads
{
    /// <summary>Whether games may ask for the banner. Hiding it is always allowed.</summary>
    public static bool BannerADOpenState { get; private set; } = true;

    /// <summary>Stands for the banner in test editions.</summary>
    public static SceneObject? FakeAD { get; set; }

    public static void BannerADOpen() => BannerADOpenState = true;
    /// <summary>
    /// Stops later calls of BannerADShow only. A banner that is already up stays until
    /// BannerADHide.
    /// </summary>
    public static void BannerADClose() => BannerADOpenState = false;

    public static void BannerADShow()
    {
        if (!BannerADOpenState) return;
        if (FakeAD != null && Device.Identifier.Contains("test", StringComparison.Ordinal)) FakeAD.Active = true;
        AdsQuapi.BannerADShow();
    }

    public static void BannerADHide()
    {
        if (FakeAD != null) FakeAD.Active = false;
        AdsQuapi.BannerADHide();
    }

    public static bool BannerADIsShown() => AdsQuapi.BannerADIsShown();

    public static bool RewardVideoEnabled() => AdsQuapi.RewardVideoEnabled();
    public static bool RewardVideoLoaded(string sceneID) => AdsQuapi.RewardVideoLoaded(sceneID);
    /// <summary>
    /// Both validations are on here, because AdsQuapi fills in true for each.
    /// </summary>
    public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback) => AdsQuapi.RewardVideoShow(sceneID, rewardCallback, closeCallback);
    public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback, bool openNetworkValidation, bool openTrafficValidation) =>
        AdsQuapi.RewardVideoShow(sceneID, rewardCallback, closeCallback, openNetworkValidation, openTrafficValidation);
    public static void RewardVideoReportAllow(string sceneID) => AdsQuapi.RewardVideoReportAllow(sceneID);
    public static void RewardVideoReportReject(string sceneID) => AdsQuapi.RewardVideoReportReject(sceneID);

    public static void InsertVideoShow() => AdsQuapi.InsertVideoShow();
    public static void InsertADShow() => AdsQuapi.InsertADShow();
}
