using System.Globalization;

/// <summary>One line that the log console keeps.</summary>
public class AutoLog(string logString, string stackTrace, int type)
{
    public const int Error = 0, Warning = 2, Log = 3, Exception = 4, Umeng = 5;

    public readonly string LogString = logString, StackTrace = stackTrace;
    public readonly int type = type;
    public readonly DateTime time = Time.Date;
    public readonly Color color = GetLogColor(type);

    public static Color GetLogColor(int type) => type switch
    {
        Warning => Color.Yellow,
        Log => Color.White,
        Umeng => Color.Green,
        _ => Color.Red,
    };

    public override string ToString() => $"{time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)}\n{LogString}\n{StackTrace}";
}
