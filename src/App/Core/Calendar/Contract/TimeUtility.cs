using System.Diagnostics;
using System.Globalization;

namespace Lumetto.CodingTools;

/// <summary>
/// A stopwatch for logs, clock texts, and timestamps that count the seconds of the local wall clock since 1970. Those
/// are ahead of Unix time by the offset of the time zone; stored ones rely on that.
/// </summary>
public static class TimeUtility
{
    public readonly record struct HourMinuteSecond(int Hour, int Minute, int Second);

    static readonly DateTime timeStampStartTime = GetDateTime(1970, 1, 1);
    static Stopwatch _stopwatch = new();

    public static void Start() => _stopwatch = Stopwatch.StartNew();

    public static void Stop(string desc = "")
    {
        _stopwatch.Stop();
        Log(desc);
    }

    /// <summary>As an error, so that every view of the log shows it.</summary>
    public static void Log(string desc = "") => Engine.Log.Error(desc + _stopwatch.Elapsed.TotalSeconds.ToString("#0.00000000秒"));

    /// <summary>"01:02:05"; hours have no limit.</summary>
    public static string TimeFormat(int s)
    {
        var (hour, minute, second) = Split(s);
        return $"{timeCv(hour)}:{timeCv(minute)}:{timeCv(second)}";
    }

    /// <summary>At least two digits, and none below zero.</summary>
    public static string timeCv(int v) => v < 0 ? "00" : v.ToString("00", CultureInfo.InvariantCulture);

    public static DateTime GetDateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0) =>
        new(year, month, day, hour, minute, second, DateTimeKind.Local);

    public static long GetCurrentTimeStamp() => DateTimeToTimeStamp(DateTime.SpecifyKind(Time.Date, DateTimeKind.Local));

    /// <summary>Takes a date that doesn't say where it belongs as UTC.</summary>
    public static long DateTimeToTimeStamp(DateTime dt) => (dt.ToLocalTime() - timeStampStartTime).Ticks / TimeSpan.TicksPerSecond;

    public static DateTime TimeStampToDateTime(long ts) => timeStampStartTime.AddSeconds(ts);

    /// <summary>Whether today is another day than that of the timestamp. 0 stands for never.</summary>
    public static bool IsNewDay(long ts) => ts == 0 || TimeStampToDateTime(ts).Date != Time.Date.Date;

    /// <summary>How long ago that was; nothing for what is still to come.</summary>
    public static HourMinuteSecond GetTimeDifference(long ts) => Split(unchecked((int)(GetCurrentTimeStamp() - ts)));

    public static int GetTimeDifferenceToMinute(long ts)
    {
        var ago = GetTimeDifference(ts);
        return (ago.Hour * 60) + ago.Minute;
    }

    static HourMinuteSecond Split(int s) => s < 0 ? default : new(s / 3600, s % 3600 / 60, s % 60);
}
