/*
 * Builds the texts of a Chinese calendar page from a Gregorian date. GetChinaDate joins the parts,
 * and each part can also be had alone through its own method. Year, month, day and lunar festivals
 * come from the shared .NET lunisolar calendar, solar terms from SolarTerms, and Gregorian
 * festivals and weekdays from the date itself. The public methods pass their argument through
 * OrToday, so leaving it out means today.
 */
using System.Globalization;

namespace Lumetto.CodingTools;

/// <summary>A date as a Chinese calendar page shows it. Without a date, today.</summary>
public static class ChinaDate
{
    // Counted from 1, hence the blanks.
    const string Stems = " 甲乙丙丁戊己庚辛壬癸", Branches = " 子丑寅卯辰巳午未申酉戌亥", Animals = " 鼠牛虎兔龙蛇马羊猴鸡狗猪";
    const string Months = "正二三四五六七八九十", Tens = "初十廿三", Units = "一二三四五六七八九十";

    static readonly ChineseLunisolarCalendar china = new();
    static readonly string[] week = ["星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"];

    static readonly Dictionary<(int Month, int Day), string> gHoliday = new()
    {
        [(1, 1)] = "元旦", [(2, 14)] = "情人节", [(3, 5)] = "志愿者服务日", [(3, 8)] = "妇女节", [(3, 12)] = "植树节",
        [(3, 15)] = "消费者权益日", [(4, 1)] = "愚人节", [(5, 1)] = "劳动节", [(5, 4)] = "青年节", [(5, 10)] = "母亲节",
        [(6, 1)] = "儿童节", [(6, 21)] = "父亲节", [(7, 1)] = "建党节", [(8, 1)] = "建军节", [(9, 10)] = "教师节",
        [(10, 1)] = "国庆节", [(12, 24)] = "平安夜", [(12, 25)] = "圣诞节",
    };

    /// <summary>
    /// Keyed by the month's name as MonthOf gives it, not by the calendar's running number. 除夕
    /// isn't here because the last month may have 29 or 30 days.
    /// </summary>
    static readonly Dictionary<(int Month, int Day), string> nHoliday = new()
    {
        [(1, 1)] = "春节", [(1, 15)] = "元宵节", [(2, 2)] = "龙抬头", [(5, 5)] = "端午节",
        [(7, 7)] = "七夕节", [(8, 15)] = "中秋节", [(9, 9)] = "重阳节", [(12, 8)] = "腊八节",
    };

    /// <summary>"[龙]甲辰2024 正月初一 春节", with the solar term in brackets before the festivals.</summary>
    public static string GetChinaDate(DateTime dt = default)
    {
        // Resolved once, so that all parts describe the same day even when midnight passes
        // meanwhile; the OrToday in each helper then changes nothing.
        dt = OrToday(dt);
        if (dt < china.MinSupportedDateTime || dt > china.MaxSupportedDateTime)
            throw new ArgumentOutOfRangeException(null, $"日期超出范围！必须在{china.MinSupportedDateTime:yyyy-MM-dd}到{china.MaxSupportedDateTime:yyyy-MM-dd}之间！");
        string text = $"{GetYear(dt)} {GetMonth(dt)}{GetDay(dt)}";
        if (GetSolarTerm(dt) is { Length: > 0 } term) text += $" ({term})";
        if (GetHoliday(dt) is { Length: > 0 } festival) text += " " + festival;
        if (GetChinaHoliday(dt) is { Length: > 0 } lunarFestival) text += " " + lunarFestival;
        return text;
    }

    public static string GetYear(DateTime dt = default)
    {
        dt = OrToday(dt);
        // The cycle number, 1 to 60, belongs to the lunar year, as does the year printed at the
        // end. 9 February 2024 is thus still [兔]癸卯2023, and the next day begins [龙]甲辰2024.
        int year = china.GetSexagenaryYear(dt);
        int branch = china.GetTerrestrialBranch(year);
        return $"[{Animals[branch]}]{Stems[china.GetCelestialStem(year)]}{Branches[branch]}{china.GetYear(dt)}";
    }

    public static string GetMonth(DateTime dt = default)
    {
        var (month, isLeap) = MonthOf(OrToday(dt));
        string name = month switch { 11 => "十一", 12 => "腊", _ => Months[month - 1].ToString() };
        return $"{(isLeap ? "闰" : "")}{name}月";
    }

    public static string GetDay(DateTime dt = default)
    {
        int day = china.GetDayOfMonth(OrToday(dt));
        // Counting from day - 1 keeps 10 with the first ten: 10 gives 初十, 11 十一 and 21 廿一. 20 and
        // 30 would come out as 十十 and 廿十, hence their own cases.
        return day switch { 20 => "二十", 30 => "三十", _ => $"{Tens[(day - 1) / 10]}{Units[(day - 1) % 10]}" };
    }

    public static string GetSolarTerm(DateTime dt = default) => SolarTerms.Of(OrToday(dt));

    public static string GetHoliday(DateTime dt = default)
    {
        dt = OrToday(dt);
        return gHoliday.GetValueOrDefault((dt.Month, dt.Day), "");
    }

    /// <summary>The festival by the lunar date. Leap months have none, except for the eve of the new year.</summary>
    public static string GetChinaHoliday(DateTime dt = default)
    {
        dt = OrToday(dt);
        // Comes before the leap month test, so that the year's last day counts in whatever month
        // it lies.
        if (china.GetDayOfYear(dt) == china.GetDaysInYear(china.GetYear(dt))) return "除夕";
        var (month, isLeap) = MonthOf(dt);
        return isLeap ? "" : nHoliday.GetValueOrDefault((month, china.GetDayOfMonth(dt)), "");
    }

    public static string GetWeek(DateTime dt = default) => week[(int)OrToday(dt).DayOfWeek];

    static DateTime OrToday(DateTime dt) => dt == default ? Time.Date : dt;

    /// <summary>The month by its name: a leap month repeats the one before it.</summary>
    static (int Month, bool IsLeap) MonthOf(DateTime dt)
    {
        int month = china.GetMonth(dt), leap = china.GetLeapMonth(china.GetYear(dt));
        // The calendar numbers months straight through, up to 13 in a leap year, and GetLeapMonth
        // gives the leap month's place in that count. In 2023 it is 3: month 3 becomes (2, true),
        // month 4 becomes (3, false).
        return (leap != 0 && month >= leap ? month - 1 : month, month == leap);
    }
}
