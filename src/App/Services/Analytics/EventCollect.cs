/*
 * Reports play to the usual statistics through UmengQuapi, to the maker's own mostly through
 * BrisksQuapi, or to both, and then shows the same in the debug window. Report methods call the
 * service first and Show last, so the window's newest line belongs to the report just made, and
 * Append can explain it. Nothing here remembers which events or pages have begun, so the caller
 * has to end them under the name they began with.
 */
using Lumetto.Product;

namespace Lumetto.CodingTools;

/// <summary>
/// What games report about how they are played, to one or both of the host's statistics. Development builds show it in
/// a window.
/// </summary>
public static class EventCollect
{
    /// <summary>That window shows what is reported, whatever the build.</summary>
    public static bool AlwaysShow;

    /// <summary>
    /// Asked at each line, so setting AlwaysShow takes effect from the next report on.
    /// </summary>
    public static bool _isPrintLog => AlwaysShow || Platform.IsDebug;

    /// <summary>Reported with the child's age.</summary>
    public static void SendEvent(string id)
    {
        UmengQuapi.Event(id, Analytics.GetAgeString6());
        Show($"友盟事件ID:{id}");
    }

    public static void SendEvent(string id, string desc)
    {
        // Here the age is the key and desc its value, whereas the overload without desc sends the
        // age as the label.
        UmengQuapi.Event(id, new Dictionary<string, string> { [Analytics.GetAgeString6()] = desc });
        Show($"友盟事件ID:{id}-事件明细:{desc}");
    }

    // ---- to both ----

    public static void Sends(string id)
    {
        // The services are told one after the other: if the first call raises, the second service
        // and the window get nothing.
        UmengQuapi.Event(id);
        BrisksQuapi.Event(id);
        Show($" 经分+友盟:事件ID:{id}");
    }

    public static void Sends(string id, string desc)
    {
        UmengQuapi.Event(id, desc);
        BrisksQuapi.Event(id, desc);
        Show($" 经分+友盟-事件ID:{id},事件明细:{desc}");
    }

    public static void Sends(string id, string desc1, string desc2)
    {
        UmengQuapi.Event(id, desc1, desc2);
        BrisksQuapi.Event(id, desc1, desc2);
        Show($" 经分+友盟-事件ID:{id},事件明细:{desc1},二级明细:{desc2}");
    }

    // ---- to the maker's own ----

    public static void SendBrisk(string id)
    {
        BrisksQuapi.Event(id);
        Show($" 经分:事件ID:{id}");
    }

    public static void SendBrisk(string id, string desc)
    {
        BrisksQuapi.Event(id, desc);
        Show($" 经分-事件ID:{id},事件明细:{desc}");
    }

    public static void SendBrisk(string id, string desc1, string desc2)
    {
        BrisksQuapi.Event(id, desc1, desc2);
        Show($" 经分-事件ID:{id},事件明细:{desc1},二级明细:{desc2}");
    }

    /// <param name="sceneName">Where the child is.</param>
    /// <param name="elementName">What it touches there, if anything.</param>
    public static void PagePath(string sceneName, string? elementName = null)
    {
        // Goes to Analytics directly, as elementName may be null here. The window then shows
        // nothing after the last colon.
        Analytics.ActivateView(sceneName, elementName);
        Show($"页面路径-场景名称:{sceneName},元素名称:{elementName}");
    }

    public static void BrisksEventBegin(string par0)
    {
        // UMengEventControl begins a game's time this way with "游戏时长_" and the game's name, and
        // builds the same text again for BrisksEventEnd.
        BrisksQuapi.EventBegin(par0);
        Show($"经分开始事件:{par0}");
    }

    public static void BrisksEventBegin(string par0, string par1)
    {
        BrisksQuapi.EventBegin(par0, par1);
        Show($"经分开始事件:{par0},{par1}");
    }

    public static void BrisksEventBegin(string par0, string par1, string par2)
    {
        BrisksQuapi.EventBegin(par0, par1, par2);
        Show($"经分开始事件:{par0},{par1},{par2}");
    }

    public static void BrisksEventEnd(string par0)
    {
        // Only the first string is passed, even if the event began with two or three.
        BrisksQuapi.EventEnd(par0);
        Show($"经分结束事件:{par0}");
    }

    // ---- to the usual one ----

    public static void PageBegin(string id)
    {
        UmengQuapi.PageBegin(id);
        Show($"场景时长开始:{id}");
    }

    public static void PageEnd(string id)
    {
        UmengQuapi.PageEnd(id);
        Show($"场景时长结束{id}");
    }

    public static void EventBegin(string id)
    {
        UmengQuapi.EventBegin(id);
        Show($"事件开始:{id}");
    }

    public static void EventEnd(string id)
    {
        UmengQuapi.EventEnd(id);
        Show($"事件结束:{id}");
    }

    public static void EventDuration(string eventName, int milliseconds)
    {
        // Takes milliseconds, while timers tell whole seconds: UMengEventControl multiplies by
        // 1000, so 90 seconds arrive as 90000.
        UmengQuapi.EventDuration(eventName, milliseconds);
        Show($"事件时长统计-事件名:{eventName},毫秒数:{milliseconds}");
    }

    public static void EventDuration(string eventName, int milliseconds, bool toHash)
    {
        // toHash concerns only what the service gets; the window shows the name as it was given.
        UmengQuapi.EventDuration(eventName, milliseconds, toHash);
        Show($"事件时长统计-事件名:{eventName},毫秒数:{milliseconds},哈希:{toHash}");
    }

    public static void EventDuration(string eventName, string label, int milliseconds)
    {
        UmengQuapi.EventDuration(eventName, label, milliseconds);
        Show($"事件时长统计-事件名:{eventName}标签:{label},毫秒数:{milliseconds}");
    }

    public static void EventDuration(string eventName, string label, int milliseconds, bool toHash)
    {
        UmengQuapi.EventDuration(eventName, label, milliseconds, toHash);
        Show($"事件时长统计-事件名:{eventName}标签:{label},毫秒数:{milliseconds}哈希:{toHash}");
    }

    public static void StartLevel(string level)
    {
        UmengQuapi.StartLevel(level);
        Show($"进入关卡:{level}");
    }

    public static void FinishLevel(string id)
    {
        UmengQuapi.FinishLevel(id);
        Show($"完成关卡:{id}");
    }

    public static void FailLevel(string id)
    {
        UmengQuapi.FailLevel(id);
        Show($"关卡失败:{id}");
    }

    public static void SetUserLevel(int level)
    {
        UmengQuapi.SetUserLevel(level);
        Show($"等级：{level}");
    }

    /// <summary>
    /// The default 1 is the number that BonusSource gives to 玩家赠送.
    /// </summary>
    public static void Bonus(float coin, int source = 1)
    {
        UmengQuapi.Bonus(coin, source);
        Show($"金币来源-数量:{coin},来源:{source}");
    }

    /// <summary>
    /// price is for one piece, as the window's 单价 says, so the total isn't worked out here.
    /// </summary>
    public static void Bonus(string id, int amount, float price, int source = 1)
    {
        UmengQuapi.Bonus(id, amount, price, source);
        Show($"道具来源-ID:{id},数量:{amount},单价:{price},来源:{source}");
    }

    public static void Buy(string id, int amount, float price)
    {
        UmengQuapi.Buy(id, amount, price);
        Show($"购买道具-ID:{id},数量:{amount},单价:{price}");
    }

    public static void Use(string id, int amount, float price)
    {
        UmengQuapi.Use(id, amount, price);
        Show($"使用道具-ID:{id},数量:{amount},单价:{price}");
    }

    /// <summary>
    /// cash and coin are both floats on either side of source, so swapping them compiles and
    /// reports wrong sums.
    /// </summary>
    public static void Pay(float cash, int source, float coin)
    {
        UmengQuapi.Pay(cash, source, coin);
        Show($"支付-现金消费:{cash},来源:{source},金币数:{coin}");
    }

    /// <summary>Explains the last line of the window.</summary>
    public static void Append(string message, bool head = true)
    {
        // Call it after the report it explains, as CollectSend does; called earlier, it would land
        // on the line of the report before.
        if (_isPrintLog) WindowDebug.Ins.Append(message, head);
    }

    static void Show(string line)
    {
        // WindowDebug.Ins is touched only when lines are wanted. The text itself is built by the
        // caller either way.
        if (_isPrintLog) WindowDebug.Ins.Log(line);
    }
}
