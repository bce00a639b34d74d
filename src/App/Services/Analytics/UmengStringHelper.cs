using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>The words by which statistics know a situation: the network, the language, the kind of edition, for whom an advertisement is.</summary>
public static class UmengStringHelper
{
    const string carrier = "数据网络", kids = "儿童榜", allAges = "通龄", noPicture = "默认图", jumps = "跳转渠道";

    /// <summary>Each by its kind and key, as labels.tsv has them.</summary>
    static readonly Lazy<Dictionary<string, string>> labels = new(static () =>
        TextTable.Read(typeof(UmengStringHelper), "labels.tsv").ToDictionary(static row => $"{row[0]} {row[1]}", static row => row[2]));

    /// <summary>Channels whose apps lead to other apps.</summary>
    static readonly LumoChannel[] jumpChannels =
        [LumoChannel.A002, LumoChannel.A004, LumoChannel.A005, LumoChannel.A016, LumoChannel.A022, LumoChannel.A023, LumoChannel.A023_SDK, LumoChannel.A030];

    static bool IsForKids => YiroCfg.App.IsForKids();
    static bool IsCarrier => BasicEntry.Ins.InternetReachability == 1;

    public static string internetStateValue => Find("net", BasicEntry.Ins.InternetReachability) ?? "";
    public static string isiOSForKids => IsForKids ? kids : "教育榜";
    public static string AOO5orNormal => BasicEntryInternalExt.IsChannelInternational() && YiroCfg.App.IsFamilyCategory() ? "非家庭专区" : "家庭专区";

    public static bool isTurnChannel() => jumpChannels.Contains(BasicEntryInternalExt.Channel());
    public static string TurnToString() => isTurnChannel() ? jumps : "无跳转渠道";

    public static string OpenType(int openType) => Find("opens", openType) ?? "";
    public static string GetOpenTypeString(int openType) => Find("action", openType) ?? "";
    public static string GetAdTypeByID(int id) => Find("place", id) ?? "";

    public static string GetDataKidsOffWifi() => IsCarrier ? carrier : IsForKids ? kids : internetStateValue;
    public static string GetLocalDataOrKids() => IsCarrier ? carrier : IsForKids ? kids : "";

    /// <summary>What happens when another app is wanted.</summary>
    public static string GetActiveType(string appkey)
    {
        if (isTurnChannel()) return jumps;
        if (NativeEntry.Ins.IsAppInstalled(appkey)) return "打开";
        return LumoAndroid.ExistsApk(appkey) ? "安装" : "下载";
    }

    public static string LanguageSwitch() => OfLanguage("language");

    public static string GetLanguageGroup()
    {
        Log.Info("语言" + BasicEntryInternalExt.GetLanguage());
        return OfLanguage("languageGroup");
    }

    public static string GetAdAgeString(string? age)
    {
        if (Find("adAge", age) is { } label) return label;
        Log.Error("年龄参数有误：" + age);
        return "年龄参数为:" + age;
    }

    public static string GetYearsOld(string? age)
    {
        Log.Info("age==" + age);
        return Find("years", age) ?? "";
    }

    public static string GetAgeDeafultPicStartUp(string? AdMediaType, string? MediaAge, bool isDeafultPic)
    {
        Log.Info($"AdMediaType=={AdMediaType}   MediaAge=={MediaAge}");
        return AdMediaType switch
        {
            LumoAdMediaType.ALL_AGE => allAges,
            LumoAdMediaType.ONE_AGE => GetAdAgeString(MediaAge),
            LumoAdMediaType.INDEPENDENT => "独立开屏",
            _ => isDeafultPic ? noPicture : "-1",
        };
    }

    public static string GetTurnDataKidsInternetAge(LumoAdvertismentData? data) => Situation ?? (data is null ? noPicture : AgeOf(data));

    public static string GetByString_TurnDataKidsInternetAge(LumoAdvertismentData? data, string? age)
    {
        Log.Error($"data= {data}age== {age}");
        if (Situation is { } situation) return situation;
        if (data is { mediaType: LumoAdMediaType.ALL_AGE } or { mediaAge: not null }) return AgeOf(data);
        return string.IsNullOrEmpty(age) ? noPicture : GetAdAgeString(age);
    }

    public static string Get_Left_kidsDeafultYearsAD(LumoAdvertismentData? data)
    {
        if (IsForKids) return kids;
        if (data is { adType: AdKind.AD }) return AdKind.AD;
        return data is { mediaType: LumoAdMediaType.ALL_AGE } or { mediaAge.Length: > 0 } ? AgeOf(data) : noPicture;
    }

    /// <summary>For whom an advertisement is.</summary>
    internal static string AgeOf(LumoAdvertismentData data) => data.mediaType == LumoAdMediaType.ALL_AGE ? allAges : GetAdAgeString(data.mediaAge);

    /// <summary>What says more than an age, if anything does.</summary>
    static string? Situation => isTurnChannel() ? jumps : IsForKids ? kids : BasicEntry.Ins.InternetReachability != 2 ? internetStateValue : null;

    static string OfLanguage(string kind) =>
        BasicEntryInternalExt.GetLanguage() is var code && Find(kind, code) is { } label ? label : $"语言缩写为{code}未转换为中文";

    static string? Find(string kind, object? key) => labels.Value.GetValueOrDefault(FormattableString.Invariant($"{kind} {key}"));
}
