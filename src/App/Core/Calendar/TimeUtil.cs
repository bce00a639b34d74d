using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>Local date-times to and from 32-bit Unix timestamps, as the host, the servers and JSON exchange them.</summary>
public static class TimeUtil
{
    /// <summary>Reads the clock as local time, whatever its kind says.</summary>
    public static uint ToTimeStamp(DateTime dt)
    {
        double seconds = (DateTime.SpecifyKind(dt, DateTimeKind.Local).ToUniversalTime() - DateTime.UnixEpoch).TotalSeconds;
        // Moments before 1970 wrap around, as readers of these timestamps expect.
        return seconds < 0 ? unchecked((uint)(int)seconds) : (uint)seconds;
    }

    public static DateTime FromTimeStamp(uint timeStamp) => DateTime.UnixEpoch.AddSeconds(timeStamp).ToLocalTime();

    public static string TimeStampToString(DateTime dt) => ToTimeStamp(dt).ToString(CultureInfo.InvariantCulture);

    public static DateTime TimeStampFromString(string timeStamp) => FromTimeStamp(uint.Parse(timeStamp, CultureInfo.InvariantCulture));
}
