using Lumetto.Yiro;

namespace Zorbly.Home;

/// <summary>The days around a holiday. Both ends are midnights that don't belong to it.</summary>
readonly record struct HolidayWindow(DateTime Begin, DateTime End)
{
    public static HolidayWindow Moon(int year) => Around(MidAutumn(year), -4, 4);
    public static HolidayWindow Nation(int year) => new(new(year, 10, 1), new(year, 10, 8));
    public static HolidayWindow ChristmasTree(int year) => new(new(year, 12, 21), new(year, 12, 29));
    public static HolidayWindow NewYear(int year) => Around(SpringFestival(year), 0, 14);
    public static HolidayWindow Lantern(int year) => Around(SpringFestival(year), 14, 22);
    public static HolidayWindow Arbor(int year) => new(new(year, 3, 9), new(year, 3, 21));
    public static HolidayWindow Labor(int year) => new(new(year, 4, 28), new(year, 5, 8));

    /// <summary>Christmas of the winter that begins in this year.</summary>
    public static HolidayWindow Christmas(int year) => new(new(year, 12, 6), new(year + 1, 1, 10));

    public bool Has(DateTime now) => Begin < now && now < End;

    /// <summary>The days after it, until the next one begins.</summary>
    public HolidayWindow After(int days, DateTime next) => new(End, next < End.AddDays(days) ? next : End.AddDays(days));

    /// <summary>Empty in years that the lunar calendar doesn't cover.</summary>
    static HolidayWindow Around(DateTime? day, int from, int to) => day is { } known ? new(known.AddDays(from), known.AddDays(to)) : default;

    static DateTime? SpringFestival(int year) => IsCovered(year) ? LunarYears.NewYear(year) : null;

    /// <summary>The 15th day of the eighth month.</summary>
    static DateTime? MidAutumn(int year)
    {
        if (!IsCovered(year)) return null;
        var day = new DateTime(year, 9, 5);
        while (new ChineseLunisolarCalendar(day) is not { Month: 8, Day: 15, IsLeapMonth: false }) day = day.AddDays(1);
        return day;
    }

    static bool IsCovered(int year) => year >= LunarYears.First && year < LunarYears.End;
}
