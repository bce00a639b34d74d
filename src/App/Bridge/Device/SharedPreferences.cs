/*
 * Reads switches by key through NativeEntry, which picks the platform's source; nothing is cached
 * here, so each call asks again. Yes-or-no switches count everything except "0" as on, while the
 * others hand the text through. Where IsChineseInternational holds, some switches are off without
 * the host being asked.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The host's switches. "0" is off.</summary>
public static class SharedPreferences
{
    public static bool GetBannerState() => IsOn("banner");
    public static bool GetStartupState() => IsOn("startup_state");
    public static bool GetShutdownState() => IsOn("shutdown_state");
    public static bool GetInfixState() => IsOn("infix_state");
    public static bool GetGameReState() => IsOn("game_re_state");
    public static bool GetPushState() => IsOn("push_state");
    public static bool GetNaturalState() => IsOn("natural_state");
    public static bool GetBoxState() => !BasicEntryInternalExt.IsChineseInternational() && IsOn("box_state");
    public static bool GetIntroductionState() => !BasicEntryInternalExt.IsChineseInternational() && IsOn("introduction_state");

    public static string GetYoutubeState() => Get("youtube_state");
    public static string GetMVState() => BasicEntryInternalExt.IsChineseInternational() ? "0" : Get("mv_state");

    /// <summary>The one with more than two states.</summary>
    public static string GetWelcomReState()
    {
        if (BasicEntryInternalExt.IsChineseInternational()) return "0";
        // On iOS any language but "zh" gets "2" directly; "zh" goes the usual way and gets
        // LumoIOS's "1".
        return BasicEntry.Ins.IsIOSPlatform && BasicEntryInternalExt.GetLanguage() != "zh" ? "2" : Get("welcome_re_state");
    }

    static string Get(string key) => NativeEntry.Ins.GetStringForKey(key);
    static bool IsOn(string key) => Get(key) != "0";
}
