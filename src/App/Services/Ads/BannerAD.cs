namespace Lumetto.Product;

/// <summary>The host's banner: whether the app wants it, and where.</summary>
public static class BannerAD
{
    static ADPosition lastPosition = ADPosition.NONE;

    public static bool IsShown { get; set; }

    /// <summary>Requests to show it wait until it is released.</summary>
    public static bool IsSuppressed { get; set; }

    public static void Show(ADPosition position) => Show(position, true);

    public static void Show(ADPosition position, bool changeFlag)
    {
        lastPosition = position;
        if (changeFlag) IsShown = true;
        if (IsSuppressed)
        {
            Log.Info("[BannerAD]:Show being suppressed");
            return;
        }
        NativeEntry.Ins.ShowAdView(position);
        Log.Info("[BannerAD]:Shown");
    }

    public static void Hide() => Hide(true);

    public static void Hide(bool changeFlag)
    {
        NativeEntry.Ins.HideAdView();
        Log.Info("[BannerAD]:Hidden");
        if (changeFlag) IsShown = false;
    }

    /// <summary>Holds requests to show it back, or releases them and brings it to what the app last wanted.</summary>
    public static void SuppressADFromShowing(bool enable)
    {
        IsSuppressed = enable;
        if (enable) return;
        Log.Info("[BannerAD]:Releasing suppress");
        if (IsShown) Show(lastPosition, false);
        else Hide(false);
    }
}
