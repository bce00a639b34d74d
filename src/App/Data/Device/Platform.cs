using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>What the toolkit knows of the build and the device. The app is always the device's edition, also on a desktop.</summary>
public class Platform
{
    public static readonly bool IsDebug = BasicEntry.Ins.IsDebugBuild;

    public static bool IsAndroid => true;
    public static bool IsEditor => false;
    public static bool IsiOS => false;
    public static bool HasBanner => Ads.BannerADOpenState;

    public static bool IsChannelInternational() => BasicEntryInternalExt.IsChannelInternational();

    /// <summary>A code such as "zh", "zht" or "en".</summary>
    public static string GetLanguage() => BasicEntryInternalExt.GetLanguage();
}
