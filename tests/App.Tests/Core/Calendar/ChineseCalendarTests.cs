/*
 * Tests a lunar calendar class and the holiday lookup. Known dates fix the texts and the limits of
 * the range, and a day-by-day walk compares year, month, day and leap month with the calendar of
 * .NET. Further tests cover the cyclic names of years, months, days and hours, the solar terms,
 * and which holiday wins when several fit.
 */
using Lumetto.Yiro;
using CultureInfo = System.Globalization.CultureInfo;
using RuntimeCalendar = System.Globalization.ChineseLunisolarCalendar;

namespace App.Tests.Core;

public class ChineseCalendarTests
{
    sealed class In2024 : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(2024, 6, 1, 0, 0, 0, TimeSpan.Zero);
    }

    /// <summary>
    /// The first and last rows are the limits of the range. In 2023 the leap second month runs from
    /// 22 March to 19 April, 29 days, and the ordinary third month follows it.
    /// </summary>
    [Theory]
    [InlineData("1888-02-12", "农历一八八八年正月初一")]
    [InlineData("2023-03-22", "农历二零二三年闰二月初一")]
    [InlineData("2023-04-19", "农历二零二三年闰二月廿九")]
    [InlineData("2023-04-20", "农历二零二三年三月初一")]
    [InlineData("2024-02-09", "农历二零二三年腊月三十")]
    [InlineData("2024-02-10", "农历二零二四年正月初一")]
    [InlineData("2025-07-24", "农历二零二五年六月三十")]
    [InlineData("2025-07-25", "农历二零二五年闰六月初一")]
    [InlineData("2111-02-08", "农历二一一一年正月初一")]
    [InlineData("2111-12-31", "农历二一一一年腊月初一")]
    public void KnownDates(string date, string expected) =>
        Assert.Equal(expected, new ChineseLunisolarCalendar(DateTime.Parse(date, CultureInfo.InvariantCulture)).DateInChinese);

    [Theory]
    [InlineData("1888-02-11")]
    [InlineData("2112-01-01")]
    [InlineData("0001-01-01")]
    public void DatesOutsideTheTableAreRefused(string date) =>
        Assert.Throws<ChineseLunisolarCalendarException>(() => new ChineseLunisolarCalendar(DateTime.Parse(date, CultureInfo.InvariantCulture)));

    [Fact]
    public void EveryDayOfTwoCenturiesAgreesWithTheRuntime()
    {
        var runtime = new RuntimeCalendar();
        // The walk stops one day before the last day the runtime supports.
        for (var day = runtime.MinSupportedDateTime.Date; day < runtime.MaxSupportedDateTime.Date; day = day.AddDays(1))
        {
            var ours = new ChineseLunisolarCalendar(day);
            int year = runtime.GetYear(day), month = runtime.GetMonth(day), leap = runtime.GetLeapMonth(year);
            // The runtime numbers months through, with the leap month as one of them, while ours
            // repeats the number. In 2023 its leap month is 3: its month 3 becomes our leap 2, and
            // its month 4 becomes our 3.
            if (leap > 0 && month >= leap) month--;
            // IsLeapMonth of the runtime needs its own month number, not the lowered one.
            Assert.Equal((year, month, runtime.GetDayOfMonth(day), runtime.IsLeapMonth(year, runtime.GetMonth(day))), (ours.Year, ours.Month, ours.Day, ours.IsLeapMonth));
        }
    }

    [Fact]
    public void StemsBranchesAndAnimals()
    {
        var winter = new ChineseLunisolarCalendar(new(2024, 1, 15));
        // In mid January 2024 the lunar year is still 癸卯, yet the animal is already 龙, that of
        // 2024. The two therefore change on different days.
        Assert.Equal((5, "龙", "癸卯年"), (winter.Animal, winter.AnimalString, winter.GanZhiYearString));
        // The first six characters are year and month; the day that follows is cut off.
        Assert.Equal("甲辰年丙寅月", new ChineseLunisolarCalendar(new(2024, 2, 10)).GanZhiDateString[..6]);
        // The eleventh month is always 子: five years run through ten stems.
        Assert.Equal(["丙子月", "戊子月", "庚子月", "壬子月", "甲子月"],
            Enumerable.Range(2024, 5).Select(year => new ChineseLunisolarCalendar(new(year, 12, 31)) is { Month: 11 or 12 } late
                ? Eleventh(late) : "").ToArray());

        var day = new ChineseLunisolarCalendar(new(2000, 1, 1));
        Assert.Equal("戊午日", day.GanZhiDayString);
        // The double hour 子 begins at 23:00, but its stem still comes from the day object: 23:01
        // gives 壬子 just as midnight does, not the stem of the next day.
        Assert.Equal(["壬子", "戊午", "壬子"], new[] { new DateTime(2000, 1, 1), new(2000, 1, 1, 12, 30, 0), new(2000, 1, 1, 23, 1, 0) }.Select(day.GetChineseHour));

        // Steps back from 31 December, which falls in month 11 or 12, until the eleventh month is
        // reached.
        static string Eleventh(ChineseLunisolarCalendar date)
        {
            while (date.Month != 11) date = new(date.OriginDateTime.AddDays(-1));
            return date.GanZhiMonthString;
        }
    }

    /// <summary>
    /// A term is named on its own day alone; the day after gives an empty text.
    /// </summary>
    [Theory]
    [InlineData("2024-02-04", "立春")]
    [InlineData("2024-02-05", "")]
    [InlineData("2024-12-21", "冬至")]
    public void SolarTerms(string date, string expected) =>
        Assert.Equal(expected, new ChineseLunisolarCalendar(DateTime.Parse(date, CultureInfo.InvariantCulture)).ChineseTwentyFourDay);

    /// <summary>
    /// A named holiday wins over the weekend: 30 June 2024 is a Sunday but gives 暑假. Mid-autumn
    /// wins on 1 October 2020. The row of 2009 is the fifth day of the leap fifth month, which
    /// counts like the ordinary one.
    /// </summary>
    [GameTheory]
    [InlineData("2024-02-10", "寒假_春节")]
    [InlineData("2025-06-01", "端午节")]
    [InlineData("2020-10-01", "中秋节")]
    [InlineData("2009-06-27", "端午节")]
    [InlineData("2024-06-30", "暑假")]
    [InlineData("2024-09-01", "暑假")]
    [InlineData("2024-03-09", "周末")]
    [InlineData("2024-03-08", "无")]
    public void Holidays(string date, string expected)
    {
        Time.Calendar = new In2024();
        Assert.Equal(expected, HolidayUtil.GetHoliday(DateTime.Parse(date, CultureInfo.InvariantCulture)).ToString());
    }
}
