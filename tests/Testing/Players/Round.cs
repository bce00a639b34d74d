using System.Diagnostics;

namespace Testing;

/// <summary>What a round was like for a child.</summary>
/// <param name="Seconds">Its length in game time.</param>
/// <param name="IsOver">False if it was broken off, because it took too long.</param>
/// <param name="FirstSuccess">In seconds from the start; infinite if there was none.</param>
/// <param name="Longest">The longest time without anything new, in seconds.</param>
/// <param name="Seed">Plays the same round again, as far as background threads let it.</param>
/// <param name="SlowFrame">One frame in a hundred took longer, in milliseconds of real time.</param>
public sealed record Round(float Seconds, bool IsOver, int Successes, float FirstSuccess, float Longest, int Seed, double SlowFrame)
{
    /// <summary>Plays from now on until the guide says that it's over.</summary>
    /// <param name="frame">Runs one frame; a test's own, unless given.</param>
    public static Round Play(IGuide guide, Player player, float atMost = 600, Action? frame = null, int seed = 5)
    {
        Chance.Seed = seed;
        frame ??= static () => Testing.Play.Frames();
        var times = new List<double>();
        float start = Time.RealNow, first = float.PositiveInfinity, longest = 0, lastNews = start;
        (int before, int news) = (guide.Successes, guide.News);
        foreach (var _ in player.Play(guide, new(seed)))
        {
            long began = Stopwatch.GetTimestamp();
            frame();
            times.Add(Stopwatch.GetElapsedTime(began).TotalMilliseconds);
            float now = Time.RealNow;
            if (float.IsInfinity(first) && guide.Successes > before) first = now - start;
            if (guide.News != news)
            {
                news = guide.News;
                lastNews = now;
            }
            longest = Math.Max(longest, now - lastNews);
            if (guide.IsOver || now - start > atMost) break;
            // Background threads read files in real time, and the game waits for them only so long.
            bool isLoading = Scenes.IsChanging || Scenes.Active.BuildIndex > 1;
            if (isLoading || times.Count % 60 == 0) Thread.Sleep(TimeSpan.FromMilliseconds(isLoading ? 10 : 1));
        }
        foreach (int finger in (int[])[0, 1]) InputFeed.Touch(finger, TouchPhase.Ended, default); // it may have been broken off in the middle of a gesture
        times.Sort();
        return new(Time.RealNow - start, guide.IsOver, guide.Successes - before, first, longest, seed, times[times.Count * 99 / 100]);
    }
}
