/*
 * Derives the app's channel, region and language from the package's metadata, the platform and
 * Localizer.Current. The region tests build on Channel and GetLanguage and ask again on each call,
 * so a change of language shows at the next one. Most extensions ignore their entry and call the
 * static form; IsArabicApp does read the entry.
 */
using Lumetto.Yiro.Internal;

namespace Lumetto.Yiro;

/// <summary>What the app is as a product: its name, its distribution channel, its language. Scripts call the forms without arguments.</summary>
public static class BasicEntryInternalExt
{
    /// <summary>
    /// Filled by the first call of IsArabicApp and kept for the whole process, whichever entry is
    /// passed later.
    /// </summary>
    static bool? isArabicApp;

    public static string? CodeName() => YiroConfExtLumettoEntry.CodeName();
    public static string? CodeName(this BasicEntry entry) => CodeName();

    /// <summary>A package that names no channel is the plain one.</summary>
    public static LumoChannel Channel() =>
        ApplicationMetaData.GetString("UMENG_CHANNEL", "") is { Length: > 0 } name ? LumoChannelHelper.FromString(name) : LumoChannel.A000;
    public static LumoChannel Channel(this BasicEntry entry) => Channel();
    /// <summary>
    /// A name that the enum lacks makes FromString throw, and Channel lets that through to its
    /// callers.
    /// </summary>
    public static string ChannelString() => Channel().ToString();

    /// <summary>
    /// On iOS the language decides, and "zht" counts as international because only "zh" is
    /// excluded. Elsewhere the package's IS_GOOGLE flag decides.
    /// </summary>
    public static bool IsChannelInternational() =>
        BasicEntry.Ins.IsIOSPlatform ? GetLanguage() != "zh" : LumoChannelHelper.IsInternationalChannel(Channel());
    public static bool IsChannelInternational(this BasicEntry entry) => IsChannelInternational();

    /// <summary>
    /// Both conditions must hold: channel A004 with language "en" gives true, with "zh" false, and
    /// A005 gives false in any language.
    /// </summary>
    public static bool IsChineseInternational()
    {
        var channel = Channel();
        return GetLanguage() != "zh" && LumoChannelHelper.GetChineseInternationalChannels().Contains(channel);
    }
    public static bool IsChineseInternational(this BasicEntry entry) => IsChineseInternational();

    public static bool IsKindofInternational() => IsChannelInternational() || IsChineseInternational();
    public static bool IsKindofInternational(this BasicEntry entry) => IsKindofInternational();

    /// <summary>
    /// Goes by the channel lists, not by the language or the IS_GOOGLE flag. On Android, A000 is in
    /// neither list and gives true, while A004 and A005 give false.
    /// </summary>
    public static bool IsSimplifiedChineseOnly()
    {
        if (!BasicEntry.Ins.IsAndroidPlatform) return false;
        var channel = Channel();
        return !LumoChannelHelper.GetChineseInternationalChannels().Contains(channel) && !LumoChannelHelper.GetInternationalChannels().Contains(channel);
    }
    public static bool IsSimplifiedChineseOnly(this BasicEntry entry) => IsSimplifiedChineseOnly();

    public static bool IsLanguageKindofChinese() => GetLanguage() is "zh" or "zht";
    public static bool IsLanguageKindofChinese(this BasicEntry entry) => IsLanguageKindofChinese();

    public static string GetLanguage() => Localizer.Current.GetLanguageString();
    public static string GetLanguage(this BasicEntry entry) => GetLanguage();

    [Obsolete("The Arabic edition is the same app now")]
    public static bool IsArabicApp(this BasicEntry entry) => isArabicApp ??= entry.Identifier.EndsWith(".ar", StringComparison.Ordinal);

    public static float IOSSystemVersion(this BasicEntry entry) => 9;
}
