using System.Diagnostics;

/// <summary>Times something often and takes the best: whatever else the machine does only makes it slower.</summary>
static class Timing
{
    /// <summary>In milliseconds.</summary>
    /// <param name="rounds">How often.</param>
    /// <param name="work">What is timed.</param>
    /// <param name="prepare">Runs before each round and isn't timed. It gets the round's number.</param>
    public static double Best(int rounds, Action work, Action<int>? prepare = null)
    {
        double best = double.MaxValue;
        for (int round = 0; round < rounds; round++)
        {
            prepare?.Invoke(round);
            long start = Stopwatch.GetTimestamp();
            work();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
