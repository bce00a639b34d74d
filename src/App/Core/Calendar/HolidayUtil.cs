/*
 * Sorts a day into one ChineseHoliday by trying a list of rules in order. GetHoliday converts the
 * date to its lunar month and day and hands both pairs to each condition; IsInHoliday and
 * ComplexMatch only wrap its answer.
 */
namespace Lumetto.Yiro;

/// <summary>Tells in which holiday a day lies.</summary>
public static class HolidayUtil
{
    /// <summary>Month and day, then lunar month and day.</summary>
    delegate bool Condition(int m, int d, int lm, int ld);

    readonly record struct HolidayRules(ChineseHoliday holiday, Condition condition);

    // The first that holds decides.
    static readonly HolidayRules[] rules =
    [
        new(ChineseHoliday.寒假_春节, static (_, _, lm, ld) => lm == 12 && ld >= 16 || lm == 1 && ld <= 15),
        new(ChineseHoliday.端午节, static (_, _, lm, ld) => lm == 5 && ld is >= 5 and <= 7),
        new(ChineseHoliday.中秋节, static (_, _, lm, ld) => lm == 8 && ld is >= 15 and <= 17),
        new(ChineseHoliday.元旦, static (m, d, _, _) => m == 1 && d <= 3),
        new(ChineseHoliday.清明节, static (m, d, _, _) => m == 4 && d is >= 5 and <= 7),
        new(ChineseHoliday.劳动节, static (m, d, _, _) => m == 5 && d <= 3),
        new(ChineseHoliday.儿童节, static (m, d, _, _) => m == 6 && d <= 3),
        new(ChineseHoliday.暑假, static (m, d, _, _) => m is 7 or 8 || m == 6 && d >= 29 || m == 9 && d == 1),
        new(ChineseHoliday.国庆节, static (m, d, _, _) => m == 10 && d <= 7),
        new(ChineseHoliday.周末, static (m, d, _, _) => IsWeekendThisYear(m, d)),
    ];

    public static ChineseHoliday GetHoliday(DateTime dt)
    {
        // Throws ChineseLunisolarCalendarException for dates which that calendar doesn't cover, so
        // the methods built on this one do too.
        var lunar = new ChineseLunisolarCalendar(dt);
        // Order matters where periods overlap: 1 October 2020 was also the 15th of the eighth
        // lunar month, and gives 中秋节, not 国庆节.
        foreach (var rule in rules)
            if (rule.condition(dt.Month, dt.Day, lunar.Month, lunar.Day)) return rule.holiday;
        return ChineseHoliday.无;
    }

    public static bool IsInHoliday(DateTime dt) => GetHoliday(dt) != ChineseHoliday.无;

    public static bool ComplexMatch(DateTime dt, Action<bool, ChineseHoliday> matchResult)
    {
        var holiday = GetHoliday(dt);
        // Runs before the method returns and also when there is no holiday, then with false and 无.
        matchResult(holiday != ChineseHoliday.无, holiday);
        return holiday != ChineseHoliday.无;
    }

    static bool IsWeekendThisYear(int m, int d)
    {
        int year = Time.Date.Year;
        // The length test comes first because the DateTime constructor would throw for 29 February
        // in a year of 28 days.
        return d <= DateTime.DaysInMonth(year, m) && new DateTime(year, m, d).DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
    }
}
