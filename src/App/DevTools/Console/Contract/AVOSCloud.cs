/// <summary>Once sent the log to a server. Nothing is sent any more.</summary>
public class AVOSCloud : Component
{
    public void AddLogToAVOSCloud(string logString, string stackTrace, int type) { }
}
