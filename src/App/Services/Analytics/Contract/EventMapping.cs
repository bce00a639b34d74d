/// <summary>The services' numbers of events that older games tell by name. None has a number in this app.</summary>
public static class EventMapping
{
    static readonly Dictionary<string, string> items = [];

    public static void InitEventMapping() { }

    /// <summary>Empty for an event without a number.</summary>
    public static string GetEventID(string description)
    {
        if (description is not null && items.TryGetValue(description, out string? id)) return id;
        DebugBuild.LogError("友盟采集-错误的映射:" + description);
        return "";
    }

    public static string GetEventDescription(string id) => items.FirstOrDefault(item => item.Value == id).Key ?? id;
}
