// What older games tell statistics. No event of theirs has a number there, so nothing is sent.
public static partial class Utility
{
    public static void Event(string name) { }
    public static void Event(string name, string label) { }
    public static void EventWithDic(string name, string parameter, object value) => DebugBuild.LogError("友盟采集-错误的映射:" + name);
}
