/*
 * Checks RealtimeStopwatch, which logs its time when disposed, and the conversion between local
 * time and seconds since 1970 held in a uint. A hand-set clock in Time.Calendar makes the measured
 * time exact.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class ClockTests
{
    sealed class Hand : TimeProvider
    {
        public DateTimeOffset Now = new(2024, 7, 1, 12, 0, 0, TimeSpan.Zero);
        public override DateTimeOffset GetUtcNow() => Now;
    }

    [GameFact]
    public void PausesDoNotCount()
    {
        using var log = new LogRecorder();
        var clock = new Hand();
        Time.Calendar = clock;
        using (var watch = new RealtimeStopwatch("soup"))
        {
            clock.Now += TimeSpan.FromSeconds(1);
            watch.Pause();
            clock.Now += TimeSpan.FromSeconds(5);
            watch.Resume();
            clock.Now += TimeSpan.FromSeconds(2);
        }
        // One second before the pause and two after it make 3; the five in between are left out.
        // Both texts are formatted in the same culture, so the decimal sign matches.
        Assert.Equal($"soup\ntook: {3.0:F4} seconds.", Assert.Single(log.Lines).Text);
        Assert.Throws<InvalidOperationException>(new RealtimeStopwatch("cold", startImmediately: false).Pause);
    }

    /// <summary>
    /// A summer and a winter date have different offsets in many time zones, so using the wrong one
    /// would shift the result.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1_704_110_400)] // in winter
    [InlineData(1_719_835_200)] // in summer
    public void TimestampsSurviveTheLocalClock(uint seconds) => Assert.Equal(seconds, TimeUtil.ToTimeStamp(TimeUtil.FromTimeStamp(seconds)));

    /// <summary>
    /// The result of -1 doesn't fit a uint and becomes 4294967295 instead of an exception.
    /// </summary>
    [Fact]
    public void TheSecondBefore1970WrapsAround() => Assert.Equal(uint.MaxValue, TimeUtil.ToTimeStamp(TimeUtil.FromTimeStamp(0).AddSeconds(-1)));
}
