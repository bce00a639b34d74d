namespace Lumetto.Yiro;

/// <summary>One moment in the Chinese calendar, with the usual texts. Covers 12 February 1888 to the end of 2111.</summary>
public class ChineseLunisolarCalendar
{
    public const int GanZhiStartYear = 1864; // a 甲子 year
    public const int AnimalStartYear = 1900; // a year of the rat
    public const string HZNum = "零一二三四五六七八九";
    public static readonly DateTime GanZhiStartDay = new(1899, 12, 22); // a 甲子 day

    const string _ganStr = "甲乙丙丁戊己庚辛壬癸";
    const string _zhiStr = "子丑寅卯辰巳午未申酉戌亥";
    const string _animalStr = "鼠牛虎兔龙蛇马羊猴鸡狗猪";
    const string _nStr1 = "日一二三四五六七八九";
    const string _nStr2 = "初十廿卅";
    static readonly string[] _monthString = ["出错", "正月", "二月", "三月", "四月", "五月", "六月", "七月", "八月", "九月", "十月", "十一月", "腊月"];

    public ChineseLunisolarCalendar(DateTime dt)
    {
        OriginDateTime = dt;
        if (dt.Year >= LunarYears.End || dt < LunarYears.NewYear(LunarYears.First))
            throw new ChineseLunisolarCalendarException($"{dt:yyyy-MM-dd} is outside the years {LunarYears.First} to {LunarYears.End - 1}");

        Year = dt < LunarYears.NewYear(dt.Year) ? dt.Year - 1 : dt.Year;
        int months = LunarYears.Months(Year), leap = GetBitInt(months, 4, 13);
        Day = (dt.Date - LunarYears.NewYear(Year)).Days + 1;
        Month = 1;
        for (int length; Day > (length = 29 + GetBitInt(months, 1, 13 - Month)); Month++) Day -= length;

        IsChineseLeapYear = leap != 0;
        if (leap == 0 || Month <= leap) return;
        Month--;
        IsLeapMonth = Month == leap;
    }

    public DateTime OriginDateTime { get; }
    public int Year { get; }
    public int Month { get; }
    public int Day { get; }

    /// <summary>The day lies in a month that repeats the one before, and its number.</summary>
    public bool IsLeapMonth { get; }
    public bool IsChineseLeapYear { get; }

    /// <summary>1 for the rat. Changes with the first of January.</summary>
    public int Animal => AnimalIndex + 1;
    public string AnimalString => _animalStr[AnimalIndex].ToString();

    public string GanZhiYearString => GanZhi(Year - GanZhiStartYear) + "年";

    public string GanZhiMonthString
    {
        get
        {
            // Five years' months take up the ten stems six times; the first month of a 甲 year is a 丙寅 month.
            int stem = (YearStem % 5 * 2 + 1 + Month) % 10;
            return $"{_ganStr[stem]}{_zhiStr[(Month + 1) % 12]}月";
        }
    }

    public string GanZhiDayString => GanZhi(DayNumber) + "日";
    public string GanZhiDateString => GanZhiYearString + GanZhiMonthString + GanZhiDayString;
    public string HourInChinese => GetChineseHour(OriginDateTime);

    public string YearInChinese => string.Concat($"{Year}年".Select(static c => char.IsAsciiDigit(c) ? ConvertNumToChineseNum(c) : c.ToString()));
    public string MonthInChinese => _monthString[Month];

    public string DayInChinese => Day switch
    {
        10 => "初十",
        20 => "二十",
        30 => "三十",
        _ => $"{_nStr2[Day / 10]}{_nStr1[Day % 10]}",
    };

    public string DateInChinese => "农历" + YearInChinese + (IsLeapMonth ? "闰" : "") + MonthInChinese + DayInChinese;

    /// <summary>The solar term that begins on this day, or nothing.</summary>
    public string ChineseTwentyFourDay => SolarTerms.Of(OriginDateTime);

    int YearStem => (Year - GanZhiStartYear) % 10;

    int DayNumber => OriginDateTime >= GanZhiStartDay
        ? (OriginDateTime - GanZhiStartDay).Days
        : throw new ChineseLunisolarCalendarException($"Days are counted from {GanZhiStartDay:yyyy-MM-dd}");

    int AnimalIndex => OriginDateTime.Year >= AnimalStartYear
        ? (OriginDateTime.Year - AnimalStartYear) % 12
        : throw new ChineseLunisolarCalendarException($"Animals are counted from {AnimalStartYear}");

    /// <summary>The double hour of a clock time, on this object's day. A new one begins a minute after the odd hour.</summary>
    public string GetChineseHour(DateTime dt)
    {
        int branch = (dt.Hour + (dt.Minute == 0 ? 0 : 1)) / 2 % 12;
        return $"{_ganStr[(DayNumber % 10 * 2 + branch) % 10]}{_zhiStr[branch]}";
    }

    public static string ConvertNumToChineseNum(char c) => char.IsAsciiDigit(c) ? HZNum[c - '0'].ToString() : "";

    /// <summary>So many bits of a number from a place on.</summary>
    public static int GetBitInt(int data, int length, int shift) => data >> shift & (1 << length) - 1;

    /// <summary>Numbers the days of the Gregorian calendar one after the other.</summary>
    public static long SolarToInt(int y, int m, int d)
    {
        m = (m + 9) % 12;
        y -= m / 10;
        return 365L * y + y / 4 - y / 100 + y / 400 + (m * 306 + 5) / 10 + (d - 1);
    }

    static string GanZhi(int number) => $"{_ganStr[number % 10]}{_zhiStr[number % 12]}";
}
