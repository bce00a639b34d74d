/*
 * Turns byte counts into KB and MB in steps of 1024, as numbers or as text with a decimal point in
 * any culture, and logs the progress of the current request in debug builds.
 */
using System.Globalization;

namespace Lumetto.CodingTools;

/// <summary>Sizes as developers read them.</summary>
public sealed partial class DownloadTool
{
    const float unit = 1024;

    public static float ConvertToKB(float length) => length / unit;
    public static float ConvertToMB(float length) => length / (unit * unit);
    public static string ConvertToKBString(float length) => ConvertToKB(length).ToString("0.0", CultureInfo.InvariantCulture) + "KB";
    public static string ConvertToMBString(float length) => ConvertToMB(length).ToString("0.0", CultureInfo.InvariantCulture) + "MB";
    /// <summary>
    /// 1536 bytes give "1.5KB===0.0MB".
    /// </summary>
    public static string ConvertToKBMB(float length) => ConvertToKBString(length) + "===" + ConvertToMBString(length);

    public void LogByteKB()
    {
        // Once the request has been released, the count is logged as 0.
        if (Platform.IsDebug) Log.Info("已下载KB数===" + ConvertToKB(Request?.ReceivedBytes ?? 0));
    }

    public void LogByteMB()
    {
        if (Platform.IsDebug) Log.Info("已下载MB数===" + ConvertToMB(Request?.ReceivedBytes ?? 0));
    }
}
