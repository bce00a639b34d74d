namespace Lumetto.Product;

/// <summary>Advertisements as scripts reach them, by name.</summary>
public static class AdsQuapi
{
    public static void BannerADShow() => BannerAD.Show(ADPosition.TOP_CENTER);
    public static void BannerADHide() => BannerAD.Hide();
    public static bool BannerADIsShown() => BannerAD.IsShown;
    public static void InsertADShow() => ShowNativeAD.Instance.ShowOlderAgeNative();
    public static void InsertVideoShow() => ShowInsertAD.Instance.BeginShowInsertAD();
}
