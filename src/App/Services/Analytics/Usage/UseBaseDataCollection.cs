using System.Runtime.CompilerServices;
using System.Text;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace UserLogCollection;

/// <summary>
/// How often and how long the app is used. Each value is kept in the main store and in the one that outlives a reinstall;
/// usage.tsv holds their keys and their names in the summary.
/// </summary>
public static partial class UseBaseDataCollection
{
    /// <summary>Of the last time in the background.</summary>
    public static int pauseTimeLength;
    static int pauseStartTime;

    static readonly Lazy<Dictionary<string, UsageValue>> values = new(static () =>
        TextTable.Read(typeof(UsageValue), "usage.tsv").Select(static row => new UsageValue(row[0], row[1], row[2], row[3])).ToDictionary(static value => value.Name));

    static string SummaryFile => Folders.Persistent + "/useLoginData.json";

    public static bool isNeedResetData
    {
        get => StreamPrefs.GetBool("是否需要重置数据");
        set => StreamPrefs.SetBool("是否需要重置数据", value);
    }

    /// <summary>For the first start on a day. Week and month begin anew on their first day, or later if the app wasn't used then.</summary>
    public static void EveryDayResetData()
    {
        DateTime today = Time.Date.Date, last = onceAppStartTime == 0 ? today : TimeOf(onceAppStartTime);
        dayLoginCount = 0;
        if (today.DayOfWeek == DayOfWeek.Monday || last < today.AddDays(-((int)today.DayOfWeek + 6) % 7)) weeksLoginCount = 0;
        if (today.Day == 1 || last < today.AddDays(1 - today.Day)) monthLoginCount = 0;
        dayUseTimeLength = 0;
    }

    public static void PauseBegin()
    {
        if (pauseStartTime != 0) return;
        pauseStartTime = CommonFuntion.GetNowTimeToConvertDate();
        if (!BasicEntry.Ins.IsIOSPlatform) DebugBuild.LogError("-----------PauseBegin--------开始计时: " + TimeText(pauseStartTime));
    }

    public static void PauseEnd()
    {
        if (pauseStartTime == 0) return;
        pauseTimeLength = CommonFuntion.GetNowTimeToConvertDate() - pauseStartTime;
        pauseStartTime = 0;
    }

    /// <summary>Writes all values for people to read.</summary>
    public static void SaveLoginData()
    {
        var entries = values.Value.Values.Where(static value => value.Entry != "-").Select(static value => Line(value.Entry, TextOf(value)))
            .Append(Line("版本号", typeof(UseBaseDataCollection).Assembly.GetName().Version!.ToString(3)));
        string text = $"{{\n{Quoted("用户登录行为")}:{{\n{string.Join(",\n", entries)}\n}}\n}}";
        try { SafeFile.Write(SummaryFile, Encoding.UTF8.GetBytes(text)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Exception(error); }
    }

    /// <summary>Sets all counts to 0. Times stay.</summary>
    public static void ClearLoginData()
    {
        foreach (var value in values.Value.Values)
            if (value.Form == "count") Set(0, value.Name);
        SaveLoginData();
    }

    static string Line(string name, string value) => $"{Quoted(name)}:{Quoted(value)}";
    static string Quoted(string text) => LmJson.Serialize(text, LmJsonOptions.Readable);

    static string TextOf(UsageValue value)
    {
        int number = value.Key == "" ? pauseTimeLength : Get(value.Name);
        return value.Form switch
        {
            "time" => TimeText(number),
            "length" => CommonFuntion.SecondsToTimeTypeString(number),
            _ => Text(number),
        };
    }

    static string TimeText(int seconds) => TimeOf(seconds).ToString("yyyy-MM-dd HH:mm:ss", System.Globalization.CultureInfo.InvariantCulture);
    static DateTime TimeOf(int seconds) => CommonFuntion.GetTime(Text(seconds));
    static string Text(int number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);

    static int Get([CallerMemberName] string name = "") =>
        KeyOf(name) is var key && StreamPrefs.HasKey(key) ? StreamPrefs.GetInt32(key) : KeychainPrefs.GetInt32(key);

    static void Set(int value, [CallerMemberName] string name = "")
    {
        StreamPrefs.SetInt32(KeyOf(name), value);
        KeychainPrefs.SetInt32(KeyOf(name), value);
    }

    static string KeyOf(string name) => values.Value[name].Key;
}
