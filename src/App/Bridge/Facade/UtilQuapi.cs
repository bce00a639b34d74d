/*
 * Hands path, thread and time calls on to the framework's helpers and keeps no state. Timestamps
 * are whole uint seconds underneath, so the millisecond forms drop the last three digits when
 * reading and write zeros there.
 */
using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>Paths, threads and timestamps as the service facade finds them, by these very names.</summary>
public static partial class UtilQuapi
{
    public static string BuildPath(string path0, params string[] paths) => PathUtil.Build(path0, paths);

    public static void RunInNewThread(WaitCallback? job, object? threadState) => ThreadHelper.QueueOnThreadPool(job, threadState);
    public static void RunInMainThread(Action? job) => ThreadHelper.QueueOnMainThread(job);

    public static DateTime DateTimeFromTimestamp(uint timestamp) => TimeUtil.FromTimeStamp(timestamp);

    /// <summary>
    /// A negative number, a fraction or a value above 4294967295 fails the parse and throws.
    /// </summary>
    public static DateTime DateTimeFromTimestamp(string timestamp) =>
        uint.TryParse(timestamp, NumberStyles.Integer, CultureInfo.InvariantCulture, out uint seconds)
            ? TimeUtil.FromTimeStamp(seconds)
            : throw new ArgumentException("无法转换的timestamp");

    /// <summary>
    /// Integer division drops the rest: 1999 ms gives 1 second.
    /// </summary>
    public static DateTime DateTimeFromTimestampMS(long timestampMs) => TimeUtil.FromTimeStamp(unchecked((uint)(timestampMs / 1000)));
    /// <summary>
    /// Cuts the text itself: "1700000000999" becomes "1700000000", and fewer than three characters
    /// throw.
    /// </summary>
    public static DateTime DateTimeFromTimestampMS(string timestampMs) => DateTimeFromTimestamp(timestampMs[..^3]);

    public static string DateTimeToTimeStamp(DateTime datetime) => TimeUtil.TimeStampToString(datetime);
    public static string DateTimeToTimeStampMS(DateTime datetime) => DateTimeToTimeStamp(datetime) + "000";
}
