namespace Lumetto.CodingTools;

/// <summary>Advertisements as game code sees them.</summary>
public static class Ads
{
    /// <summary>Whether the banner takes its part of the screen.</summary>
    public static bool BannerADOpenState { get; private set; } = true;

    public static void BannerADOpen() => BannerADOpenState = true;
    public static void BannerADClose() => BannerADOpenState = false;
}
