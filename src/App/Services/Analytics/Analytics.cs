using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>
/// Tells the host's statistics what the child does, to the usual service or to the maker's own, "Brisks". A failure is
/// logged and never reaches the game. In the editor the log shows what would be sent.
/// </summary>
public static partial class Analytics
{
    /// <summary>Stands for a label that isn't given.</summary>
    const string None = "null";

    /// <param name="eventName">The event's id at the service.</param>
    /// <param name="toHash">Sends the name's MD5 text in its place.</param>
    public static void Event(string eventName, bool toHash = false, bool isBrisks = false) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        Send("sendEventUMeng", name, name);
    });

    /// <param name="eventName">The event's id at the service.</param>
    /// <param name="label">What distinguishes this one from others of its kind.</param>
    /// <param name="toHash">Sends the name's MD5 text in its place.</param>
    /// <param name="isBrisks">For the maker's own service instead of the usual one.</param>
    public static void Event(string eventName, string label, bool toHash = false, bool isBrisks = false) => Guarded(() =>
    {
        Engine.Log.Info($"{eventName} {label}");
        string name = Name(eventName, toHash);
        Send("sendEventUMeng", $"{name}:{label}", name, label, isBrisks);
    });

    /// <summary>An event for each pair.</summary>
    public static void Event(string eventName, Dictionary<string, string> attributes, bool toHash = false, bool isBrisks = false) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        foreach (var (key, value) in attributes)
            if (BasicEntry.Ins.IsAndroidPlatform) Event(name, key, value, false, isBrisks);
    });

    public static void Event(string eventName, string key, string value, bool toHash = false, bool isBrisks = false) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        if (key is null) throw new ArgumentNullException(nameof(key), $"Event {eventName} has no key for its value.");
        Send("sendEventWithMap", $"{name}:{key}:{value}", name, key, value, isBrisks);
    });

    /// <summary>For developers: what the statistics are told.</summary>
    internal static event Action<string>? Sent;

    /// <summary>One event for all pairs, with a number.</summary>
    public static void Event(string eventName, Dictionary<string, string> attributes, int value, bool toHash = false) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        string pairs = string.Concat((attributes ?? []).Select(pair => $"\t{name}:{pair.Key}:{pair.Value}\t\n"));
        Send("sendEventUMeng", $"{name}:{value}\t\n{pairs}", name, new Dictionary<string, string>(attributes!), value);
    });

    /// <summary>Unlike all others it raises what fails.</summary>
    public static void EventWithDic(string eventName, Dictionary<string, object> attributes)
    {
        string json = LmJson.Serialize(attributes, LmJsonOptions.Readable);
        if (BasicEntry.Ins.IsAndroidPlatform) LumoAndroid.CallStatic("sendEventUMengWithJson", eventName, json);
    }

    public static void EventBegin(string eventName, string label, bool toHash = false) => EventBegin(eventName, toHash, label);
    public static void EventBegin(string eventName, bool toHash = false, string key = None, string value = None) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        Send("onEventBegin", $"事件开始({name}:{key}:{value})", name, key, value);
    });

    public static void EventEnd(string eventName, string label, bool toHash = false) => EventEnd(eventName, toHash, label);
    public static void EventEnd(string eventName, bool toHash = false, string key = None, string value = None) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        Send("onEventEnd", $"事件结束({name}:{key}:{value})", name, key, value);
    });

    public static void EventDuration(string eventName, int milliseconds, bool toHash = false) => EventDuration(eventName, None, milliseconds, toHash);
    public static void EventDuration(string eventName, string label, int milliseconds, bool toHash = false) => Guarded(() =>
    {
        string name = Name(eventName, toHash);
        Send("sendDurationUMeng", $"事件时长({name}:{label}:{milliseconds})", name, label, milliseconds);
    });

    public static void PageBegin(string pageName) => Send("beginPage", "页面开始:" + pageName, pageName);
    public static void PageEnd(string pageName) => Send("endPage", "页面结束:" + pageName, pageName);

    /// <summary>The child's age as statistics group it.</summary>
    public static string GetAgeString6() => ParentCenterData.BabyAge switch
    {
        < 0 => "未设置",
        <= 6 and var age => FormattableString.Invariant($"{age}岁"),
        _ => "6+岁",
    };

    /// <param name="method">The host's.</param>
    /// <param name="shown">What the editor's log shows.</param>
    static void Send(string method, string? shown, params object?[] args)
    {
        Sent?.Invoke($"{method} {shown ?? string.Join(' ', args)}");
        Guarded(() =>
        {
            if (BasicEntry.Ins.IsAndroidPlatform) LumoAndroid.CallStatic(method, args);
            else if (shown is not null) Log(shown);
        });
    }

    /// <summary>Shows in the editor what would be sent.</summary>
    public static void Log(string text)
    {
        if (Yiro.Device.IsEditor) Engine.Log.Info(text);
    }

    static void Guarded(Action send)
    {
        try { send(); }
        catch (Exception error) { Engine.Log.Exception(error); }
    }

    static string Name(string eventName, bool toHash) => toHash ? LmFileUtil.GetMD5Hash(eventName) : eventName;
}
