/*
 * Tests single features that lean on the host: holding back a banner, free space, the choice of a
 * record for the start, and crash reports. Where the host is needed, a test sets
 * AndroidHost.Handler first and then looks at the calls it received or at the result built from
 * its reply.
 */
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

    /// <summary>
    /// 1.5 × 1024 × 1024 = 1572864 and 300 × 1024 = 307200; the space before the unit does no harm.
    /// </summary>
    [GameTheory]
    [InlineData("1.5G", "1572864")]
    [InlineData("300 M", "307200")]
    public void TheRoomLeftIsToldInKilobytes(string told, string kilobytes) =>
        Assert.Equal(kilobytes, NativeEntry.Ins.GetSpaceInKb(told));

    /// <summary>
    /// In the first row the record with mediaType 3 is passed over. In the second adId wins over
    /// adID, and iconPath supplies the picture. In the third a path that climbs with ../ comes back
    /// empty.
    /// </summary>
    [GameTheory]
    [InlineData("""[{"adID":"1","mediaType":"3"},{"adId":"2","mediaType":"1"}]""", "2 ")]
    [InlineData("""[{"adId":"1","mediaType":"1"},{"adId":"2","adID":"3","adType":"ad","iconPath":"/pictures/a.png"}]""", "2 /pictures/a.png")]
    [InlineData("""[{"adID":"1","mediaType":"1","adType":"default","localImagePath":"../../a.png"}]""", "1 ")]
    public void OneOfTheHostsRecordsIsChosenForTheStart(string records, string chosen)
    {
        using var log = new LogRecorder();
        AndroidHost.Handler = (_, method, _) => method == "getADData" ? records : null;
        var record = NativeEntry.Ins.GetAdvertisementData(ADType.STARTUP)![0]!;
        Assert.Equal(chosen, $"{record.AdID} {record.LocalImagePath}");
    }

    /// <summary>Elsewhere the app lives on after an error, and tells one a second.</summary>
    [GameFact]
    public void AnErrorThatEndsTheProgramIsToldBefore()
    {
        var told = new List<string>();
        AndroidHost.Handler = (_, _, args) =>
        {
            told.Add((string)args[0]!);
            return """{"Status":1}""";
        };
        LmCrashReport.Initialize();
        LmCrashReport.OnUnHandledException(null, new(new InvalidOperationException("first"), false));
        Assert.Empty(told);
        // No frame passes between the two calls, so the first error is still waiting; the
        // terminating one must send both, in their order.
        LmCrashReport.OnUnHandledException(null, new(new InvalidOperationException("last"), true));
        LmCrashReport.UnInitialize();
        Assert.Collection(told, static one => Assert.Contains("first", one), static one => Assert.Contains("last", one));
    }
}
