/*
 * Answers questions about the app's edition, nearly all of them by reading one key of the
 * configuration. The forms without arguments pass YiroCfg.App to the extension of the same name;
 * the later switches exist only as extensions, so their callers need the object. The code name is
 * the one value that is judged as well as read: IsCodeNameValid builds on CodeName.
 */
namespace Lumetto.Yiro;

/// <summary>The app's code name and the switches of its editions.</summary>
public static class YiroConfExtLumettoEntry
{
    const string Unused = "Nothing asks for it any more";

    public static string? CodeName() => YiroCfg.App.CodeName();
    public static string? CodeName(this YiroCfg.AppClass app) => app.GetString("code_name");

    /// <summary>
    /// Null and empty names fail, and so does one wrapped in parentheses: "(none)" is invalid,
    /// while "(beta) app" passes because both ends must match.
    /// </summary>
    public static bool IsCodeNameValid() => YiroCfg.App.IsCodeNameValid();

    /// <summary>A name in parentheses is a placeholder.</summary>
    public static bool IsCodeNameValid(this YiroCfg.AppClass app) =>
        app.CodeName() is { Length: > 0 } name && !(name.StartsWith('(') && name.EndsWith(')'));

    public static bool NoLumettoAtAll() => YiroCfg.App.NoLumettoAtAll();
    public static bool NoLumettoAtAll(this YiroCfg.AppClass app) => app.GetBool("no_lumetto");

    public static bool IsSuperApp() => YiroCfg.App.IsSuperApp();
    public static bool IsSuperApp(this YiroCfg.AppClass app) => app.GetBool("super_app");

    /// <summary>
    /// A constant: no configuration key can turn it off.
    /// </summary>
    [Obsolete(Unused)] public static bool HasAd(this YiroCfg.AppClass app) => true;
    public static bool IsForKids(this YiroCfg.AppClass app) => app.GetBool("is_for_kids");
    [Obsolete(Unused)] public static bool UGameEnabled(this YiroCfg.AppClass app) => app.GetBool("enable_ugame");
    public static bool IsFamilyCategory(this YiroCfg.AppClass app) => app.GetBool("is_family_category");
    public static bool IsZorblyLittleGame(this YiroCfg.AppClass app) => app.GetBool("zorbly_little_game");
    public static bool OnlineMvPlayerEnabled(this YiroCfg.AppClass app) => app.GetBool("enable_online_mv_player");
    public static bool YoutubeVideoEnabled(this YiroCfg.AppClass app) => app.GetBool("enable_youtube_video");
    public static bool IsNotYiroAudio(this YiroCfg.AppClass app) => app.GetBool("is_not_yiro_audio");
    public static bool NoNativeAd(this YiroCfg.AppClass app) => app.GetBool("disable_native_ad");
    public static bool DisableNativeADV2(this YiroCfg.AppClass app) => app.GetBool("disable_native_ad_v2");
}
