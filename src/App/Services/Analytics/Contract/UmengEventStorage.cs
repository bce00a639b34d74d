/*
 * Turns what scenes report into numbered events, choosing number and label by platform, channel,
 * language, network and edition. The public methods make that choice, partly through helpers such
 * as TellPicture and TellLearning, and end in Tell, which looks up the id and calls
 * Analytics.Event. The table of ids is read once, at the first lookup; nothing else is kept, so
 * the conditions are asked anew at each call. One call may send several events or none.
 */
using Lumetto.Yiro;
using static Lumetto.Product.UmengStringHelper;

namespace Lumetto.Product;

/// <summary>
/// What older scenes tell of the shell around the games: the page on copyright, the button with the car, pictures that
/// lead to other apps. events.tsv holds the services' ids by the numbers here.
/// </summary>
public static class UmengEventStorage
{
    const string carButton = "柯沃车按钮", noPicture = "默认图", wifi = "WIFI", isOff = "关闭自媒体";

    /// <summary>
    /// First column is the number as text, second the id. A number that occurs twice makes
    /// ToDictionary throw, and Lazy then throws the same again at each later lookup.
    /// </summary>
    static readonly Lazy<Dictionary<string, string>> ids = new(static () =>
        TextTable.Read(typeof(UmengEventStorage), "events.tsv").ToDictionary(static row => row[0], static row => row[1]));

    static bool IsInternational => BasicEntryInternalExt.IsChannelInternational();
    static bool IsIOS => BasicEntry.Ins.IsIOSPlatform;
    static bool JumpsElsewhere => isTurnChannel() && !IsIOS;
    static string ChannelAndNet => $"{(isTurnChannel() ? "跳转渠道" : "非跳转渠道")}_{internetStateValue}";

    // ---- the page on copyright ----

    public static void CopyRightEvent(string state)
    {
        // var repeats the network while the startup state is on, and is isOff otherwise; ReasonOf
        // tells the two cases apart by that text.
        string net = internetStateValue, var = SharedPreferences.GetStartupState() ? net : isOff;
        if (IsInternational)
        {
            Tell(1, net, LanguageSwitch());
            CopyRightAppearReason_International(net, var);
        }
        else CopyRightAppearReason_Domestic(net, var, state);
    }

    public static void CopyRightAppearReason_International(string net, string var) => Tell(2, ReasonOf(net, var, ""));
    public static void CopyRightAppearReason_Domestic(string net, string var, string handwriteState) => Tell(3, ChannelAndNet, ReasonOf(net, var, handwriteState));

    // ---- the button with the car ----

    public static void CorvoCarVerifyPassEvent() => Tell(4, GetLocalDataOrKids());

    public static void CorvoCarClickTimesEvent()
    {
        // This row is keyed by a word instead of a number, so it bypasses Id and Tell and goes to
        // the maker's own statistics.
        Analytics.onEvent4Brisks(ids.Value["car"]);
        TellCar(5, 6, 7);
        SelfChannel_KidsVersion_Click(carButton, null, null);
    }

    public static void CorvoCarButtonExposureEvent()
    {
        TellCar(9, 10, 11);
        SelfChannel_KidsVersion_Exposure(carButton, "", "");
    }

    // ---- the kids' edition ----

    public static void SelfChannel_KidsVersion_Click(string state, string? ID, string? packetName) => TellKids(8, state, ID, packetName);
    public static void SelfChannel_KidsVersion_Exposure(string state, string? ID, string? packetName) => TellKids(12, state, ID, packetName);

    // ---- the picture in the lower left corner ----

    public static void LeftLogoClickEventUmeng(LumoAdvertismentData data)
    {
        if (BasicEntryInternalExt.GetLanguage() != "zh") return;
        // On such a channel the click counts twice, as 13 for the channel and as 14 for the total.
        if (JumpsElsewhere) TellPicture(13, data, data.mediaAge is null);
        TellPicture(14, data, data.mediaAge is null);
    }

    public static void LeftLogoClickEventUmeng_International(LumoAdvertismentData data) => TellAbroad(15, 16, data);
    public static void LeftLogoExposureInternational(LumoAdvertismentData data) => TellAbroad(17, 18, data);

    public static void LeftLogoExposureDomestic(LumoAdvertismentData data)
    {
        if (string.IsNullOrEmpty(data.localApkPath) && BasicEntryInternalExt.GetLanguage() == "zh") TellPicture(19, data, string.IsNullOrEmpty(data.mediaAge));
    }

    public static void Console_LeftExposureUmeng(LumoAdvertismentData data)
    {
        // Both are called because each checks its own conditions: the first wants an international
        // channel or iOS, the second Chinese and no local package. On iOS in Chinese both can
        // send.
        LeftLogoExposureInternational(data);
        LeftLogoExposureDomestic(data);
        if (JumpsElsewhere) TellPicture(34, data, data.adType == AdKind.DEFAULTAD);
        SelfChannel_KidsVersion_Exposure("左下角", data.AdID, data.appKey);
    }

    public static void Console_Left_UninstallApk_Exposure(LumoAdvertismentData data, string state)
    {
        // The counterpart of LeftLogoExposureDomestic, which sends only when localApkPath is
        // empty.
        if (!string.IsNullOrEmpty(data.localApkPath)) Tell(35, state, data.appKey);
    }

    // ---- learning ----

    public static void DoctorHatExposure(string nextAppId) => TellLearning(20, isiOSForKids, nextAppId);
    public static void DoctorHatClick(string nextAppId) => TellLearning(23, isiOSForKids, nextAppId);
    public static void DoctorHat_TixiPageExposure(string nextAppId) => TellLearning(26, TurnToString(), nextAppId);

    public static void NextLearnTarget_Click(string nextAppId)
    {
        // The label is the channel on Android and the edition on iOS, with the network as fallback
        // for both. Other platforms send nothing.
        if (BasicEntry.Ins.IsAndroidPlatform) Tell(29, isTurnChannel() ? "跳转渠道" : internetStateValue, nextAppId);
        else if (IsIOS) Tell(29, YiroCfg.App.IsForKids() ? "儿童榜" : internetStateValue, nextAppId);
    }

    public static void NextLearnTarget_Install_Btn_Click(string nextAppId) => Tell(30, nextAppId);
    public static void NextLearnTarget_Open_Btn_Click(string nextAppId) => Tell(31, nextAppId);
    public static void SendUM4LearnSystemRecomend(string state) => Tell(36, ChannelAndNet, state);

    // ---- the picture at the start ----

    public static void StartUpPic_Exposure(string defaultPicADkey)
    {
        if (IsInternational || IsIOS) Tell(32, GetLanguageGroup(), $"{LanguageSwitch()}_{defaultPicADkey}");
        else Tell(33, noPicture, defaultPicADkey);
    }

    static void Tell(int number, string label) => Analytics.Event(Id(number), label);
    static void Tell(int number, string key, string? value) => Analytics.Event(Id(number), key, value ?? "");
    /// <summary>
    /// Looked up before Analytics.Event is entered, so its guard doesn't cover a missing row: each
    /// number used here needs one in events.tsv.
    /// </summary>
    static string Id(int number) => ids.Value[FormattableString.Invariant($"{number}")];

    static string ReasonOf(string net, string var, string state)
    {
        // The order decides: without wifi the switch isn't looked at, and only with wifi and the
        // switch on does the given state count. An empty state falls back to "竖屏" in portrait,
        // else to "".
        if (net != wifi) return "无wifi";
        if (var == isOff) return "关闭自媒体开关";
        return !string.IsNullOrEmpty(state) ? state : BasicEntry.Ins.IsPortrait ? "竖屏" : "";
    }

    static void TellCar(int abroad, int athome, int jumping)
    {
        string label = GetDataKidsOffWifi();
        // Exactly one of the first two numbers is sent, and the third comes on top where the
        // channel leads elsewhere. A click at home on such a channel gives 6 and 7.
        if (IsInternational) Tell(abroad, label, LanguageSwitch());
        else Tell(athome, label);
        if (JumpsElsewhere) Tell(jumping, internetStateValue);
    }

    static void TellKids(int number, string state, string? id, string? package)
    {
        if (BasicEntry.Ins.IsAndroidPlatform || !YiroCfg.App.IsForKids()) return;
        // The button has neither id nor package, so what callers pass for them is ignored. Other
        // states prefer the id and use the package only if it is empty.
        if (state == carButton) Tell(number, carButton);
        else Tell(number, state, string.IsNullOrEmpty(id) ? package : id);
    }

    static void TellPicture(int number, LumoAdvertismentData data, bool isDefault)
    {
        if (isDefault) Tell(number, noPicture, data.appKey);
        else Tell(number, AgeOf(data), data.AdID);
    }

    static void TellAbroad(int advertiser, int own, LumoAdvertismentData data)
    {
        if (!IsInternational && !IsIOS) return;
        bool isOwn = data.adType == AdKind.DEFAULTAD;
        // A default picture is known by its appKey, an advertiser's by its AdID. For an exposure,
        // called with 17 and 18, the default one is sent as 18.
        Tell(isOwn ? own : advertiser, GetLanguageGroup(), $"{LanguageSwitch()}_{(isOwn ? data.appKey : data.AdID)}");
    }

    /// <param name="ios">The first of three numbers; the next are for channels that lead to other apps, and for all others.</param>
    static void TellLearning(int ios, string iosLabel, string nextAppId)
    {
        if (IsIOS) Tell(ios, iosLabel);
        else Tell(isTurnChannel() ? ios + 1 : ios + 2, nextAppId);
    }
}
