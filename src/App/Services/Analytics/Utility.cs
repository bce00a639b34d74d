/*
 * Passes the events, pages and levels that callers report by name on to Analytics. Events sent
 * through Send have their name turned into an id by GetEventID and are dropped when the id is
 * empty; SendBrisks looks the id up too, but sends whatever comes back. Page calls come in pairs,
 * and the static list _pageAnalytics holds the pages begun and not yet ended. On the way many
 * calls write a line to the developers' window, in ShowTest only where IsUMTEST holds.
 */
using Lumetto.Framework.Extension;
using Lumetto.Product;
using Lumetto.Yiro;

// What older games tell statistics, by the names of events. Those for which EventMapping has no number aren't sent.
public partial class Utility
{
    /// <summary>
    /// Holds names as the caller gave them, before ReplaceEvenName, so PageEnd must get the same
    /// spelling as PageBegin.
    /// </summary>
    static readonly List<string> _pageAnalytics = [];

    /// <summary>The developers' window shows what is told.</summary>
    public static bool IsUMTEST => YiroCfg.App.GetBool("is_for_UmTest") || YiroCfg.App.GetBool("is_for_PrivateTest") || BasicEntry.Ins.IsDebugBuild;

    /// <summary>
    /// Turns "a-b" into "a_b"; null and empty come back as they are. Send applies it before the
    /// lookup, so names spelled with either sign find the same entry.
    /// </summary>
    public static string ReplaceEvenName(string name) => string.IsNullOrEmpty(name) ? name : name.Replace('-', '_');

    public static string GetEventID(string description)
    {
        string id = EventMapping.GetEventID(description);
        DebugBuild.Log($"{id}---------获取真正的事件id---------{description}");
        return id;
    }

    /// <summary>
    /// With id 7 and label "x" the result is "7,", the description, then ": x"; without a label the
    /// colon goes too.
    /// </summary>
    public static string UmengGetEventDescription(string id, string label) =>
        $"{id},{EventMapping.GetEventDescription(id)}{(string.IsNullOrEmpty(label) ? "" : ": " + label)}";

    // ---- events that aren't told any more ----

    public static void Event(string name) { }
    public static void Event(string name, string label) { }
    public static void EventToFinishAge(string name, string label) { }
    public static void UMSetGameOnceFinish(string gameName, bool isFinished) { }
    public static void ScenePageBegin() { }
    public static void ScenePageEnd() { }

    // ---- events with a number ----

    public static void Event(string name, Dictionary<string, string> attributes) =>
        Send(name, id => $"自定义事件-{name}-{id}", id => Analytics.Event(id, attributes));

    public static void Event(string name, Dictionary<string, string> attributes, int value) =>
        Send(name, null, id => Analytics.Event(id, attributes, value));

    /// <summary>
    /// The window line goes through Show, not ShowTest, so it doesn't depend on IsUMTEST; it is
    /// written only once Send has found an id.
    /// </summary>
    public static void EventWithDic(string name, string parameter, object value) => Send(name, null, id =>
    {
        Show($"友盟新接口-{id}-参数: {parameter}-参数值: {value}");
        Analytics.EventWithDic(id, new() { [parameter] = value });
    });

    /// <summary>
    /// Unlike the overload above, this passes the name on as it stands, with no lookup and no
    /// underscores put in.
    /// </summary>
    public static void EventWithDic(string name, Dictionary<string, object> attributes) => Analytics.EventWithDic(name, attributes);

    public static void EventBegin(string name) => Send(name, id => $"页面路径开始-{name}-{id}", static id => Analytics.EventBegin(id));
    public static void EventBegin(string name, string label) =>
        Send(name, id => $"页面路径开始-{name}-{id}: {ReplaceEvenName(label)}", id => Analytics.EventBegin(id, ReplaceEvenName(label)));

    public static void EventEnd(string name) => Send(name, id => $"页面路径结束-{name}-{id}", static id => Analytics.EventEnd(id));
    public static void EventEnd(string name, string label) =>
        Send(name, id => $"页面路径结束-{name}-{id}: {ReplaceEvenName(label)}", id => Analytics.EventEnd(id, ReplaceEvenName(label)));

    public static void EventDuration(string name, int milliseconds) => Send(name, static id => id, id => Analytics.EventDuration(id, milliseconds));
    public static void EventDuration(string name, string label, int milliseconds) =>
        Send(name, static id => id, id => Analytics.EventDuration(id, ReplaceEvenName(label), milliseconds));

    // ---- the maker's own service, which takes them without a number too ----

    public static void EventBrisks(string name, string label1, string label2) =>
        SendBrisks("经分计数-", name, label1, label2, Analytics.onEvent4Brisks, Analytics.onEvent4Brisks, Analytics.onEvent4Brisks);

    public static void StartEvent(string name, string label1, string label2) =>
        SendBrisks("经分计时开始-", name, label1, label2, Analytics.StartEvent, Analytics.StartEvent, Analytics.StartEvent);

    /// <summary>
    /// Uses the same lookup as StartEvent, without ReplaceEvenName, so the same spelling in both
    /// calls leads to the same id.
    /// </summary>
    public static void EndEvent(string name)
    {
        ShowTest("经分计时结束-" + name);
        Analytics.EndEvent(GetEventID(name));
    }

    public static void EventActivateView(string sceneName, string? elementName)
    {
        Show(string.IsNullOrEmpty(elementName) ? "经分页面统计-" + sceneName : $"经分点击物件统计-{sceneName}: {elementName}");
        Analytics.ActivateView(sceneName, elementName);
    }

    // ---- pages and levels ----

    public static void PageBegin(string pageName)
    {
        // A page begun twice is listed once, though Analytics hears of both, so a single PageEnd
        // closes it here.
        if (!_pageAnalytics.Contains(pageName)) _pageAnalytics.Add(pageName);
        ShowTest("页面路径开始-" + pageName);
        Analytics.PageBegin(ReplaceEvenName(pageName));
    }

    public static void PageEnd(string pageName)
    {
        // Remove tests and closes in one step: a page not begun, or ended already, is only logged
        // and Analytics isn't called.
        if (!_pageAnalytics.Remove(pageName))
        {
            DebugBuild.LogError("---------PageEnd--但是没有Begin--return-----" + pageName);
            return;
        }
        if (pageName.Contains("场景时长")) CleanScenePageData();
        ShowTest("页面路径结束-" + pageName);
        DebugBuild.LogWarning("---------PageEnd---------" + ReplaceEvenName(pageName));
        Analytics.PageEnd(ReplaceEvenName(pageName));
    }

    public static void CleanScenePageData()
    {
        StreamPrefs.SetString("当前场景时长项home开始时间: ", "");
        StreamPrefs.SetString("当前页面访问路径-场景时长项为", "");
    }

    public static void StartLevel(string level)
    {
        ShowTest("进入关卡-" + level);
        Analytics.StartLevel(level);
    }

    public static void FinishLevel(string level)
    {
        ShowTest("通过关卡-" + level);
        Analytics.FinishLevel(level);
    }

    public static void FailLevel(string level)
    {
        ShowTest("未通过关卡（失败）-" + level);
        Analytics.FailLevel(level);
    }

    public static void SetUserLevel(int level)
    {
        ShowTest($"玩家等级统计-{level}");
        Analytics.SetUserLevel(level);
    }

    // ---- events of many values ----

    /// <returns>Whether it was sent.</returns>
    public static bool AnalyticsEvent(string name, Dictionary<string, object> attributes)
    {
        bool isSent = false;
        try
        {
            Analytics.EventWithDic(name, attributes);
            // Reached only if the call above didn't throw. On platforms other than Android the
            // result stays false although the call was made.
            isSent = BasicEntry.Ins.IsAndroidPlatform;
        }
        catch (Exception error) { Log.Exception(error); }
        DebugBuild.Log($"{name}------------Event----------data: {attributes}--结果：{(isSent ? "Ok" : "NotSent")}");
        return isSent;
    }

    public static bool AnalyticsEvent(string name, string label) => AnalyticsEvent(name, new Dictionary<string, object> { ["value"] = label });

    static void Send(string name, Func<string, string>? shown, Action<string> send)
    {
        string id = GetEventID(ReplaceEvenName(name));
        // Tested before the window line is built, so an event without an id doesn't show up there
        // either.
        if (id == "") return;
        if (shown is not null) ShowTest(shown(id));
        send(id);
    }

    static void SendBrisks(string kind, string name, string label1, string label2,
        Action<string> one, Action<string, string> two, Action<string, string, string> three)
    {
        string id = GetEventID(name);
        bool hasFirst = !string.IsNullOrEmpty(label1), hasSecond = !string.IsNullOrEmpty(label2);
        // Labels "a" and "b" give "-二级: a-三级: b"; with only the second, the 二级 part is still
        // written, with nothing after it.
        ShowTest(kind + name + (hasFirst || hasSecond ? "-二级: " + label1 : "") + (hasSecond ? "-三级: " + label2 : ""));
        // The last filled label decides: with only label2 given, the call with three arguments
        // runs and passes label1 on empty or null, so label2 keeps its place.
        if (hasSecond) three(id, label1, label2);
        else if (hasFirst) two(id, label1);
        else one(id);
    }

    static void ShowTest(string line)
    {
        if (IsUMTEST) Show(line);
    }

    /// <summary>Few scenes have such a window.</summary>
    static void Show(string line) => SceneObject.First<Lumetto.Tessel.WindowDebug>()?.WinDebug(line);
}
