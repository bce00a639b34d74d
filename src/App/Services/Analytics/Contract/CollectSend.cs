/*
 * Wraps calls to EventCollect so that a report can carry an explanation for the debug window and a
 * line for the log. The public methods hand their report as a lambda to Send, which runs it, then
 * appends the message, then logs. Where no logged text is given the log is left alone, and nothing
 * is kept between calls.
 */
using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary><see cref="EventCollect"/> with a message for the developers' window.</summary>
public static class CollectSend
{
    public static void CollectSendBrisk(string id, string desc1, string desc2, string? message = null) =>
        Send(() => EventCollect.SendBrisk(id, desc1, desc2), message);

    public static void CollectSendBriskBegin(string id, string desc1, string? desc2 = null, string? message = null) => Send(() =>
    {
        // A null desc2 picks the overload with two strings, while an empty one still goes out as a
        // third.
        if (desc2 is null) EventCollect.BrisksEventBegin(id, desc1);
        else EventCollect.BrisksEventBegin(id, desc1, desc2);
    }, message);

    public static void CollectSendBriskEnd(string id, string? message = null) => Send(() => EventCollect.BrisksEventEnd(id), message);
    public static void CollectSendUA(string id, string? message) => Send(() => EventCollect.Sends(id), message, id);
    public static void CollectSendUA(string id, string desc1, string? message) => Send(() => EventCollect.Sends(id, desc1), message, id + desc1);
    public static void CollectSendUA(string id, string desc1, string desc2, string? message) => Send(() => EventCollect.Sends(id, desc1, desc2), message);
    public static void CollectSendUmeng(string id, string? message) => Send(() => EventCollect.SendEvent(id), message);

    public static void CollectSendBriskPagePath(string sceneName, string? elementName = null) =>
        Send(() => EventCollect.PagePath(sceneName, elementName), null, sceneName);
    public static void CollectSendUmengPageBegin(string umengSceneName) => Send(() => EventCollect.PageBegin(umengSceneName), null, umengSceneName);
    public static void CollectSendUmengPageEnd(string umengSceneName) => Send(() => EventCollect.PageEnd(umengSceneName), null, umengSceneName);

    static void Send(Action send, string? message, string? logged = null)
    {
        // Has to run first: the report writes the window's line that Append then explains. If it
        // raises, message and log are skipped.
        send();
        if (!string.IsNullOrEmpty(message)) EventCollect.Append(message);
        if (logged is not null) DebugHelper.Log(logged);
    }
}
