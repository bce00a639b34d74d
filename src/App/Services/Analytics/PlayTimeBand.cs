namespace Lumetto.Zorbly;

/// <summary>Groups play times for statistics: "61-120s", and "601+" for what is longer than the last group.</summary>
/// <param name="ends">The last second of each group.</param>
sealed class PlayTimeBand(params int[] ends)
{
    public static readonly PlayTimeBand
        Game = new(60, 120, 180, 240, 300, 420, 600),
        Story = new(60, 180, 300, 600, 780, 1080),
        City = new(60, 120, 180, 240, 300, 420, 600, 900),
        Visit = new(180, 600, 1200, 1800, 2400, 3000, 3600);

    public string Of(int seconds)
    {
        int band = Array.FindIndex(ends, end => seconds <= end);
        return band switch
        {
            < 0 => $"{ends[^1] + 1}+",
            0 => $"0-{ends[0]}s",
            _ => $"{ends[band - 1] + 1}-{ends[band]}s",
        };
    }
}
