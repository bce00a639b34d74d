using System.Globalization;

/// <summary>Local times as seconds and milliseconds, and durations as texts.</summary>
public class CommonFuntion : Component
{
    static TimeSpan Offset => Time.Calendar.LocalTimeZone.GetUtcOffset(DateTime.UnixEpoch);

    /// <summary>The beginning of 1970 as clocks here showed it. All times below count from it.</summary>
    static DateTime LocalEpoch => DateTime.SpecifyKind(DateTime.UnixEpoch + Offset, DateTimeKind.Unspecified);

    /// <summary>Milliseconds.</summary>
    public static long ConvertDateTimeToLong(DateTime time) => (time - LocalEpoch).Ticks / TimeSpan.TicksPerMillisecond;

    /// <summary>Seconds.</summary>
    public static int ConvertDateTime(DateTime time) => (int)((time - LocalEpoch).Ticks / TimeSpan.TicksPerSecond);

    /// <summary>Milliseconds since the local midnight of 1970 as the world's clock showed it: twice the zone's offset more.</summary>
    public static long ConvertDateTimeForMillise(DateTime time) => (time - (DateTime.UnixEpoch - Offset)).Ticks / TimeSpan.TicksPerMillisecond;

    public static int GetNowTimeToConvertDate() => ConvertDateTime(Time.Date);

    /// <summary>Back from the text of a number of seconds.</summary>
    public static DateTime GetTime(string timeStamp) =>
        LocalEpoch + new TimeSpan(checked(long.Parse(timeStamp, CultureInfo.InvariantCulture) * TimeSpan.TicksPerSecond));

    public static int GetTimeDifference(int convertA, int convertB) => (int)Math.Abs((long)convertA - convertB);
    public static int GetTimeDifference(DateTime timeA, DateTime timeB) => (int)((timeA - timeB).Duration().Ticks / TimeSpan.TicksPerSecond);

    /// <summary>"05:07", from an hour on "1:01:05".</summary>
    public static string SecondsToTimeTypeString(int seconds)
    {
        string rest = $"{seconds / 60 % 60:00}:{seconds % 60:00}";
        return seconds < 3600 ? rest : $"{seconds / 3600}:{rest}";
    }

    /// <summary>Orders days; months count 30, so the number isn't exact at their ends.</summary>
    public static int GetMyCumulativeDay(DateTime dateTime) => dateTime.Year * 360 + dateTime.Month * 30 + dateTime.Day;

    public static void CleanListObject(List<SceneObject>? list)
    {
        foreach (var thing in list ?? [])
            if (thing != null) thing.Destroy();
        list?.Clear();
    }
}
