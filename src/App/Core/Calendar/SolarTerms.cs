namespace Lumetto;

/// <summary>The 24 solar terms of the Chinese year, by an approximation that is a day off at most.</summary>
static class SolarTerms
{
    const double MinutesOfYear = 525948.76;

    /// <summary>The first term of 1900.</summary>
    static readonly DateTime start = new(1900, 1, 6, 2, 5, 0);

    // Minutes after the year's first term.
    static readonly (string Name, int Minutes)[] terms =
    [
        ("小寒", 0), ("大寒", 21208), ("立春", 42467), ("雨水", 63836), ("惊蛰", 85337), ("春分", 107014),
        ("清明", 128867), ("谷雨", 150921), ("立夏", 173149), ("小满", 195551), ("芒种", 218072), ("夏至", 240693),
        ("小暑", 263343), ("大暑", 285989), ("立秋", 308563), ("处暑", 331033), ("白露", 353350), ("秋分", 375494),
        ("寒露", 397447), ("霜降", 419210), ("立冬", 440795), ("小雪", 462224), ("大雪", 483532), ("冬至", 504758),
    ];

    /// <summary>The name of the term that falls on this day, or an empty text.</summary>
    public static string Of(DateTime date)
    {
        foreach (var (name, minutes) in terms)
            if (start.AddMinutes(((date.Year - 1900) * MinutesOfYear) + minutes).DayOfYear == date.DayOfYear) return name;
        return "";
    }
}
