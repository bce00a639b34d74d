/*
 * Compares the current time with the days of the holidays and answers whether one is on, whether
 * it has just passed, or what it is called. Holidays of several days build a HolidayWindow for the
 * year and ask its Has, which leaves out both end midnights; single days compare month and day
 * instead. Nothing is kept between calls: the properties read DateNow anew, so two reads around
 * midnight can differ. Several answers can be true at once, as IsChristmasDayPush and
 * IsChristmasGamePush are on 25 December.
 */
using System.Globalization;
using Lumetto.Framework.Extension;
using Zorbly.Home;

// Which holiday it is, by the device's clock.
public partial class TimePushManager
{
    /// <summary>Keys for scripts.</summary>
    public static string isEnterMoonDay = "isEnterMoonDay", isEnterNationDay = "isEnterNationDay", isEnterChristmasDay = "isEnterChristmasDay",
        isEnterNewYearDay = "isEnterNewYearDay", isEnterLanternDay = "isEnterLanternDay", isEnterArborDay = "isEnterArborDay", isEnterLaborDay = "isEnterLaborDay";

    /// <summary>
    /// A day in this list makes IsNewVideoDayPush true for its whole date, until the flag of that
    /// date is set: 20 December 2017 has the key isPushNewVideo20171220.
    /// </summary>
    static readonly DateTime[] newVideoDays = [new(2017, 12, 20)];

    public static DateTime DateNow => Time.Date;

    /// <summary>
    /// With the festival on 17 September the window runs from the 13th to the midnight that begins
    /// the 21st, so the 20th is its last day.
    /// </summary>
    public static bool IsMoonDayPush => HolidayWindow.Moon(Year).Has(DateNow);
    public static bool IsNationDayPush => HolidayWindow.Nation(Year).Has(DateNow);
    public static bool IsChristmasDayPush => Christmas.Has(DateNow);
    public static bool IsNewYearDayPush => HolidayWindow.NewYear(Year).Has(DateNow);
    public static bool IsLanternDayPush => HolidayWindow.Lantern(Year).Has(DateNow);
    public static bool IsArborDayPush => HolidayWindow.Arbor(Year).Has(DateNow);
    public static bool IsLaborDayPush => HolidayWindow.Labor(Year).Has(DateNow);
    public static bool IsChristmasGamePush => HolidayWindow.ChristmasTree(Year).Has(DateNow);

    /// <summary>The tree still has something to say: it speaks three times in all, and once a day.</summary>
    public static bool IsChristmasTreePush => IsChristmasGamePush && StreamPrefs.GetInt32("ChristmasTreeAudioCount") <= 2
        && !StreamPrefs.GetBool("ChristmasTreeAudio" + DateNow.Day.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// A festival on 29 September keeps its own window open until 3 October. The start then lies
    /// behind the end, and this is false all that year.
    /// </summary>
    public static bool IsAfterMoonDayPush => IsDuringDay(HolidayWindow.Moon(Year).End, HolidayWindow.Nation(Year).Begin);
    public static bool IsAfterNationDayPush => HolidayWindow.Nation(Year).After(7, HolidayWindow.Christmas(Year).Begin).Has(DateNow);
    public static bool IsAfterChristmasDayPush => HolidayWindow.Christmas(Year - 1).After(7, HolidayWindow.NewYear(Year).Begin).Has(DateNow);
    /// <summary>
    /// The lantern window begins at the very midnight where this one ends, so After leaves no time
    /// between them and the answer is false.
    /// </summary>
    public static bool IsAfterNewYearDayPush => HolidayWindow.NewYear(Year).After(7, HolidayWindow.Lantern(Year).Begin).Has(DateNow);
    /// <summary>
    /// With the spring festival on 10 February of a leap year, the lantern days end on 3 March.
    /// Seven days more would reach the 10th, but Arbor's window cuts them off at the 9th.
    /// </summary>
    public static bool IsAfterLanternDayPush => HolidayWindow.Lantern(Year).After(7, HolidayWindow.Arbor(Year).Begin).Has(DateNow);
    public static bool IsAfterArborDayPush => IsDuringDay(HolidayWindow.Arbor(Year).End, HolidayWindow.Labor(Year).Begin);
    /// <summary>
    /// DateTime.MaxValue stands for no next holiday, so the ten days are never cut short.
    /// </summary>
    public static bool IsAfterLaborDayPush => HolidayWindow.Labor(Year).After(10, DateTime.MaxValue).Has(DateNow);

    public static bool IsChildrenDayPush => DateNow is { Month: 6, Day: 1 };
    public static bool IsHalloweenDayPush => DateNow is { Month: 11, Day: 1 };
    public static bool IsNewVideoDayPush => Array.Exists(newVideoDays, IsDay)
        && !StreamPrefs.GetBool("isPushNewVideo" + DateNow.ToString("yyyyMMdd", CultureInfo.InvariantCulture));

    /// <summary>From five in the morning to six in the evening.</summary>
    public static bool IsInDayTime => IsDuringTime(5 * 60, 18 * 60);

    /// <summary>Empty on other days.</summary>
    public static string GetCurrentHoliday => GetHolidayDayPush is { Length: > 0 } day ? day : IsChristmasDayPush ? "圣诞节" : "";

    /// <summary>The holidays of single days. Some that move are only written to the log.</summary>
    public static string GetHolidayDayPush
    {
        get
        {
            // Read once, so that the month, the weekday count and the comparison below belong to
            // the same moment.
            var now = DateNow;
            switch (now.Month)
            {
                // The day is logged but the text stays empty, so GetCurrentHoliday doesn't name
                // it.
                case 5: Tell("母亲节", Nth(2, DayOfWeek.Sunday)); return "";
                case 6: Tell("父亲节", Nth(3, DayOfWeek.Sunday)); return "";
                case 11:
                    int thanksgiving = Nth(4, DayOfWeek.Thursday);
                    Tell("感恩节", thanksgiving);
                    return now.Day == 1 ? "万圣节" : now.Day == thanksgiving ? "感恩节" : "";
                default: return "";
            }

            // Adding 7 keeps the remainder from being negative. November 2024 begins on a Friday
            // (5), so its first Thursday (4) is 1 + (4 - 5 + 7) % 7 = 7, and the fourth is 7 + 21
            // = 28.
            int Nth(int count, DayOfWeek weekday) => 1 + (weekday - new DateTime(now.Year, now.Month, 1).DayOfWeek + 7) % 7 + 7 * (count - 1);
            void Tell(string holiday, int day) => DebugBuild.LogError($"{now.Year}----{holiday}--Day-----{day}");
        }
    }

    static int Year => DateNow.Year;
    /// <summary>
    /// The window crosses the new year, so January belongs to the one begun in the year before: 5
    /// January 2025 is tested against 6 December 2024 to 10 January 2025.
    /// </summary>
    static HolidayWindow Christmas => HolidayWindow.Christmas(DateNow.Month == 1 ? Year - 1 : Year);

    public static bool IsDuringDay(DateTime start, DateTime end) => new HolidayWindow(start, end).Has(DateNow);
    public static bool IsDuringDay(DateTime start) => DateNow > start;
    public static bool IsDay(DateTime day) => DateNow.Date == day.Date;

    /// <summary>Both in minutes after midnight. The end doesn't belong to it.</summary>
    public static bool IsDuringTime(int startMin, int endMin) => DateNow.Hour * 60 + DateNow.Minute is var now && startMin <= now && now < endMin;

    /// <summary>Both as year-month-day, and both belong to it. Other texts are no range. Every month has a day 30.</summary>
    public static bool IsInDayTimeRange(string startDay, string endDay) =>
        Count(startDay) is { } start && Count(endDay) is { } end && Count(DateNow.Year, DateNow.Month, DateNow.Day) is var now && start <= now && now <= end;

    /// <summary>
    /// Null unless there are exactly three whole numbers between the dashes. Their ranges aren't
    /// checked, so a month 13 is counted like any other.
    /// </summary>
    static int? Count(string day) =>
        day.Split('-') is [var years, var months, var days] && int.TryParse(years, CultureInfo.InvariantCulture, out int year)
        && int.TryParse(months, CultureInfo.InvariantCulture, out int month) && int.TryParse(days, CultureInfo.InvariantCulture, out int number)
            ? Count(year, month, number) : null;

    /// <summary>
    /// Good for comparing, not for counting days between dates. 31 January and 1 February both add
    /// 61 to the year's part, so a range that begins on the one also begins on the other.
    /// </summary>
    static int Count(int year, int month, int day) => year * 365 + month * 30 + day;
}
