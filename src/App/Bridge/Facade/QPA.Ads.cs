/*
 * Offers scripts the host's advertisements by forwarding each call to the method of the same name
 * in AdsQuapi. Nothing is kept or caught here, so results and exceptions come straight from there.
 */
using Lumetto.Product;

public static partial class QPA
{
    /// <summary>The host's advertisements.</summary>
    public static class Ads
    {
        public static void BannerADShow() => AdsQuapi.BannerADShow();
        public static void BannerADHide() => AdsQuapi.BannerADHide();
        public static bool BannerADIsShown() => AdsQuapi.BannerADIsShown();

        public static bool RewardVideoEnabled() => AdsQuapi.RewardVideoEnabled();
        public static bool RewardVideoLoaded(string sceneID) => AdsQuapi.RewardVideoLoaded(sceneID);
        /// <summary>
        /// Leaves both validation choices to the matching overload of AdsQuapi, so no default for
        /// them is set here.
        /// </summary>
        public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback) => AdsQuapi.RewardVideoShow(sceneID, rewardCallback, closeCallback);
        /// <summary>
        /// The two flags have the same type, so the compiler won't notice if their order is
        /// swapped: network first, then traffic.
        /// </summary>
        public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback, bool openNetworkValidation, bool openTrafficValidation) =>
            AdsQuapi.RewardVideoShow(sceneID, rewardCallback, closeCallback, openNetworkValidation, openTrafficValidation);
        public static void RewardVideoReportAllow(string sceneID) => AdsQuapi.RewardVideoReportAllow(sceneID);
        public static void RewardVideoReportReject(string sceneID) => AdsQuapi.RewardVideoReportReject(sceneID);

        public static void InsertVideoShow() => AdsQuapi.InsertVideoShow();
        public static void InsertADShow() => AdsQuapi.InsertADShow();
    }
}
