/*
 * Pairs lunar months and days with festival names and holds a fixed table of them.
 */
namespace Lumetto.Yiro;

/// <summary>A festival with its day in the lunar year.</summary>
public class LunarHoliday(int m, int d, string n)
{
    public int Month { get; set; } = m;
    public int Day { get; set; } = d;
    public string Name { get; set; } = n;

    /// <summary>
    /// The entries are shared and can be changed, so a value set on one shows for every reader of
    /// the table.
    /// </summary>
    internal static readonly LunarHoliday[] _lHolidayInfo =
    [
        new(1, 1, "春节"),
        new(1, 15, "元宵节"),
        new(5, 5, "端午节"),
        new(7, 7, "七夕情人节"),
        new(7, 15, "中元节 盂兰盆节"),
        new(8, 15, "中秋节"),
        new(9, 9, "重阳节"),
        new(12, 8, "腊八节"),
        new(12, 23, "北方小年(扫房)"),
        new(12, 24, "南方小年(掸尘)"),
    ];
}
