/*
 * Records the calls that the statistics classes make to the host and compares them, written out as
 * text, with what is expected. Listen installs the handler, which adds the method name and its
 * arguments to told; the tests then call the QPA facade, Analytics or UmengEventStorage. Age
 * labels are checked apart from that, as plain results.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Services;

/// <summary>What reaches the host when something is told to statistics.</summary>
public sealed class AnalyticsTests
{
    /// <summary>
    /// With true as the last argument of Event, the host gets this MD5 in place of the name.
    /// </summary>
    static readonly string hashed = LmFileUtil.GetMD5Hash("fed");

    static readonly Dictionary<string, string> pairs = new() { ["carrot"] = "2", ["\"hay\""] = "1" };

    readonly List<string> told = [];

    [GameFact]
    public void ScriptsTellTheHostThroughTheFacade()
    {
        // The cases below pair a call with the text it must leave in told. Several host calls are
        // joined by commas, and an empty text means that the host hears nothing, as with a null
        // map or key. Pay hands on its second and third argument in swapped order.
        Listen();
        (Action Tell, string Heard)[] cases =
        [
            (static () => QPA.Umeng.Event("fed"), "sendEventUMeng fed"),
            (static () => QPA.Umeng.Event("fed", "hare", true), $"sendEventUMeng {hashed} hare False"),
            (static () => QPA.Umeng.Event("fed", pairs, true), $"sendEventWithMap {hashed} carrot 2 False, sendEventWithMap {hashed} \"hay\" 1 False"),
            (static () => QPA.Umeng.EventWithDict("fed", pairs), "sendEventWithMap fed carrot 2 False, sendEventWithMap fed \"hay\" 1 False"),
            (static () => QPA.Umeng.Event("fed", pairs, 3), "sendEventUMeng fed [carrot, 2]+[\"hay\", 1] 3"),
            (static () => QPA.Umeng.EventBegin("fed", "hare"), "onEventBegin fed hare null"),
            (static () => QPA.Umeng.EventBgin("fed", "hare", "hay", false), "onEventBegin fed hare hay"),
            (static () => QPA.Umeng.EventEnd("fed"), "onEventEnd fed null null"),
            (static () => QPA.Umeng.EventDuration("fed", 1500), "sendDurationUMeng fed null 1500"),
            (static () => QPA.Umeng.Bonus("hay", 2, 2.5f, 3), "ugBonus hay 2 2.5 3"),
            (static () => QPA.Umeng.Pay(1, 2, 3), "ugPay 1 3 2"),
            (static () => QPA.Brisks.Event("fed", "hare", "hay", "2"), "recordEvent fed hare hay 2"),
            (static () => QPA.Brisks.TrackMap("fed", "the \"hare\"", "hay"), """startTrackMap fed {"the \"hare\"":"hay"}"""),
            (static () => QPA.Brisks.EventEnd("fed"), "endEvent fed"),
            (static () => Analytics.Event("fed", (Dictionary<string, string>)null!), ""),
            (static () => Analytics.Event("fed", null!, "hay"), ""),
        ];
        Assert.All(cases, one =>
        {
            told.Clear();
            one.Tell();
            Assert.Equal(one.Heard, string.Join(", ", told));
        });
    }

    [GameFact]
    public void TheHostHearsAgainWhereTheChildIsWhenTheAppIsBack()
    {
        Listen();
        QPA.Brisks.ActivateView("barn");
        QPA.Brisks.ActivateView("barn", "hare");
        Analytics.ReSubmitActivateView();
        // The repeat names the view alone, without the second argument of the last call.
        Assert.Equal(["viewActivating barn", "viewActivating barn hare", "viewActivating barn"], told);
    }

    /// <summary>The desktop's channel leads to other apps, and counts as a Chinese one.</summary>
    [GameFact]
    public void OlderScenesTellWhatTheyShowWithTheSituation()
    {
        Listen();
        var record = new LumoAdvertismentData { adId = "7", appKey = "sibling", mediaAge = "3", mediaType = LumoAdMediaType.ONE_AGE, localApkPath = "a.apk" };
        UmengEventStorage.DoctorHatClick("numbers");
        UmengEventStorage.Console_LeftExposureUmeng(record);
        UmengEventStorage.Console_Left_UninstallApk_Exposure(record, "seen");
        UmengEventStorage.CorvoCarVerifyPassEvent();
        // The question for the channel lands in told as well, hence the filter. Cutting off the
        // method and the event name leaves the label and the flag; the last label is empty, so its
        // text starts with the space.
        Assert.Equal(["numbers False", "2-3岁 7 False", "seen sibling False", " False"],
            told.Where(static one => one.StartsWith("send", StringComparison.Ordinal)).Select(static one => string.Join(' ', one.Split(' ')[2..])));
    }

    [GameFact]
    public void AnAgeOutsideTheTableIsLoggedAndStillHasALabel()
    {
        using var log = new LogRecorder();
        Assert.Equal(("通龄", "5+岁", "8+周岁"), (UmengStringHelper.GetAdAgeString("0"), UmengStringHelper.GetAdAgeString("7"), UmengStringHelper.GetYearsOld("10")));
        log.HasNoErrors();
        // Beyond the table the label is built from the number itself, and one error is logged.
        Assert.Equal("年龄参数为:8", UmengStringHelper.GetAdAgeString("8"));
        Assert.Single(log.Errors);
    }

    void Listen() => AndroidHost.Handler = (_, method, args) =>
    {
        // A null argument would be written as nothing, so a "null" in the expected texts is a word
        // that was passed. A map is written as its pairs joined by +.
        told.Add(string.Join(' ', args.Select(static arg => arg is Dictionary<string, string> map ? string.Join('+', map) : FormattableString.Invariant($"{arg}")).Prepend(method)));
        return args is ["UMENG_CHANNEL", ..] ? "A004" : null;
    };
}
