using Lumetto.Product;

namespace Lumetto.CodingTools;

/// <summary>What games report about how they are played, to both of the host's statistics.</summary>
public static class EventCollect
{
    /// <summary>The developers' window shows what is reported, whatever the build.</summary>
    public static bool AlwaysShow;

    public static bool _isPrintLog => AlwaysShow || Platform.IsDebug;

    public static void Sends(string id, string desc)
    {
        Analytics.Event(id, desc);
        Analytics.Event(id, desc, isBrisks: true);
        if (_isPrintLog) WindowDebug.Ins.Log($" 经分+友盟-事件ID:{id},事件明细:{desc}");
    }

    /// <summary>Explains the last line of that window.</summary>
    public static void Append(string message, bool head = true)
    {
        if (_isPrintLog) WindowDebug.Ins.Append(message, head);
    }
}
