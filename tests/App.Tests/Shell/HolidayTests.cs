/*
 * Holds the calendar at one moment and asks TimePushManager what it makes of it. The calendar has
 * to be set before the questions, since the answers depend on the time at which they are asked.
 */
using System.Globalization;

namespace App.Tests.Shell;

public sealed class HolidayTests
{
    /// <summary>Both ends belong to it, and every month has a day 30.</summary>
    [GameTheory]
    [InlineData("2026-02-28", "2026-02-30", true)]
    [InlineData("2025-12-31", "2027-01-01", true)]
    [InlineData("2026-03-01", "2026-03-02", false)]
    [InlineData("today", "2026-2", false)]
    public void ARangeOfDaysIsReadFromTexts(string from, string to, bool isNow)
    {
        // At noon on 28 February the first range has begun, the second spans two turns of the year
        // and the third begins a day later. A text that is no date gives false, not an exception.
        Time.Calendar = new HeldCalendar(new(2026, 2, 28, 12, 0, 0));
        Assert.Equal(isNow, TimePushManager.IsInDayTimeRange(from, to));
    }

    /// <summary>
    /// The first moment of a holiday doesn't belong to it: at midnight there is none, a second
    /// later there is Moon. Lunar holidays move from year to year, and in 2200 the answer has to be
    /// none, without an exception.
    /// </summary>
    [GameTheory]
    [InlineData("2021-09-17 00:00:00", "")]
    [InlineData("2021-09-17 00:00:01", "Moon")]
    [InlineData("2026-09-24 12:00:00", "Moon")] // the day before the full moon
    [InlineData("2026-02-18 12:00:00", "NewYear")]
    [InlineData("2021-02-27 12:00:00", "Lantern")]
    [InlineData("2026-10-10 12:00:00", "AfterNation")]
    [InlineData("2026-12-25 12:00:00", "Christmas 圣诞节")]
    [InlineData("2027-01-05 12:00:00", "Christmas 圣诞节")] // the winter began last year
    [InlineData("2027-01-12 12:00:00", "AfterChristmas")]
    [InlineData("2026-11-01 12:00:00", "万圣节")]
    [InlineData("2026-11-26 12:00:00", "感恩节")]
    [InlineData("2200-07-01 12:00:00", "")] // the lunar calendar has ended
    public void EachYearHasItsHolidays(string now, string expected)
    {
        Time.Calendar = new HeldCalendar(DateTime.Parse(now, CultureInfo.InvariantCulture));
        (string Name, bool Is)[] all =
        [
            ("AfterChristmas", TimePushManager.IsAfterChristmasDayPush), ("AfterNation", TimePushManager.IsAfterNationDayPush),
            ("AfterNewYear", TimePushManager.IsAfterNewYearDayPush), ("Christmas", TimePushManager.IsChristmasDayPush),
            ("Lantern", TimePushManager.IsLanternDayPush), ("Moon", TimePushManager.IsMoonDayPush), ("NewYear", TimePushManager.IsNewYearDayPush),
            (TimePushManager.GetCurrentHoliday, TimePushManager.GetCurrentHoliday != ""),
        ];
        // Seven flags and the name of the current holiday are joined, so a row also fails if one
        // too many is true. Christmas has both a flag and a name, 万圣节 and 感恩节 only a name, and
        // Moon only a flag.
        Assert.Equal(expected, string.Join(' ', all.Where(static one => one.Is).Select(static one => one.Name)));
    }
}
