namespace Lumetto.zorblyV2;

/// <summary>Writes to the log when something happens.</summary>
public static class EnterTimeTest
{
    public static void DebugTime(string info) => DebugHelper.LogError($"{info}----time测试----realtime:{Time.RealNow}");
    public static string GetDateTime(DateTime now) => $"{now.Hour}:{now.Minute}:{now.Second}";
}
