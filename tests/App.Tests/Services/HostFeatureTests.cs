using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Services;

public class HostFeatureTests
{
    [GameFact]
    public void ABannerThatWasHeldBackReturnsWhenItIsReleased()
    {
        var asked = new List<string>();
        AndroidHost.Handler = (_, method, _) =>
        {
            if (method is "addAd" or "removeAd") asked.Add(method);
            return null;
        };
        BannerAD.SuppressADFromShowing(true);
        BannerAD.Show(ADPosition.TOP_CENTER);
        Assert.Empty(asked);
        BannerAD.SuppressADFromShowing(false);
        Assert.Equal(["addAd"], asked);
    }

    [GameTheory]
    [InlineData("1.5G", "1572864")]
    [InlineData("300 M", "307200")]
    public void TheRoomLeftIsToldInKilobytes(string told, string kilobytes) =>
        Assert.Equal(kilobytes, NativeEntry.Ins.GetSpaceInKb(told));
}
