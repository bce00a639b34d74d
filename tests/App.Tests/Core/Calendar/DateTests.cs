/*
 * Tests one-line calendar pages, clock texts and timestamps. A page joins animal, cyclic year
 * name, lunar year, lunar date, solar term and festivals. The timestamp test sets Time.Calendar to
 * a fixed moment, so that methods which ask for the current time give known results.
 */
using Lumetto.CodingTools;

namespace App.Tests.Core;

public class DateTests
{
    static DateTime Date(string text) => DateTime.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>
    /// The year is the lunar one, so 9 February 2024 still shows 2023. 除夕 is the last day of the
    /// year, be it the 30th or, as in January 2025, the 29th.
    /// </summary>
    [Theory]
    [InlineData("2024-02-10", "[龙]甲辰2024 正月初一 春节")]
    [InlineData("2024-02-09", "[兔]癸卯2023 腊月三十 除夕")]
    [InlineData("2025-01-28", "[龙]甲辰2024 腊月廿九 除夕")]
    [InlineData("2024-02-04", "[兔]癸卯2023 腊月廿五 (立春)")]
    [InlineData("2024-12-21", "[龙]甲辰2024 十一月廿一 (冬至)")]
    [InlineData("2023-04-05", "[兔]癸卯2023 闰二月十五 (清明)")]
    [InlineData("2023-03-23", "[兔]癸卯2023 闰二月初二")] // the festival was a month ago
    [InlineData("2020-06-25", "[鼠]庚子2020 五月初五 端午节")] // the leap month came before
    [InlineData("2020-10-01", "[鼠]庚子2020 八月十五 国庆节 中秋节")]
    [InlineData("1901-02-19", "[牛]辛丑1901 正月初一 (雨水) 春节")]
    [InlineData("2101-01-28", "[猴]庚申2100 腊月廿九 除夕")]
    public void CalendarPages(string date, string page) => Assert.Equal(page, ChinaDate.GetChinaDate(Date(date)));

    [Theory]
    [InlineData("1901-02-18")]
    [InlineData("2101-01-29")]
    public void DatesOutsideTheTableAreRefused(string date)
    {
        var error = Assert.Throws<ArgumentOutOfRangeException>(() => ChinaDate.GetChinaDate(Date(date)));
        // An ArgumentOutOfRangeException adds the parameter's name to its message when it is given
        // one, so this exact text holds only without a name.
        Assert.Equal("日期超出范围！必须在1901-02-19到2101-01-28之间！", error.Message);
    }

    /// <summary>
    /// Hours have at least two digits and may grow to three; they do not roll over into days. A
    /// negative time shows as zero.
    /// </summary>
    [Theory]
    [InlineData(59, "00:00:59")]
    [InlineData(3725, "01:02:05")]
    [InlineData(360000, "100:00:00")]
    [InlineData(-5, "00:00:00")]
    public void ClockTexts(int seconds, string text) => Assert.Equal(text, TimeUtility.TimeFormat(seconds));

    [GameFact]
    public void TimestampsCountTheLocalWallClock()
    {
        // One day after the start of 1970 by the local clock is 86,400, with no shift for the time
        // zone.
        Assert.Equal(86400, TimeUtility.DateTimeToTimeStamp(TimeUtility.GetDateTime(1970, 1, 2)));
        var noon = TimeUtility.GetDateTime(2024, 7, 1, 12, 30, 15);
        Assert.Equal(noon, TimeUtility.TimeStampToDateTime(TimeUtility.DateTimeToTimeStamp(noon)));

        Time.Calendar = new Noon(noon);
        long now = TimeUtility.GetCurrentTimeStamp();
        Assert.Equal(TimeUtility.DateTimeToTimeStamp(noon), now);
        // The span is 7,439 seconds, which is 123 minutes and 59 seconds; the rest is dropped, not
        // rounded up.
        Assert.Equal(123, TimeUtility.GetTimeDifferenceToMinute(now - (2 * 3600) - (3 * 60) - 59));
        Assert.Equal([true, false, true], new[] { 0, now, now - 86400 }.Select(TimeUtility.IsNewDay));
    }

    /// <summary>
    /// Gives the wall-clock time as UTC. The inherited local zone is the machine's own and turns it
    /// back, so the test does not depend on where it runs.
    /// </summary>
    sealed class Noon(DateTime local) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => local.ToUniversalTime();
    }
}
