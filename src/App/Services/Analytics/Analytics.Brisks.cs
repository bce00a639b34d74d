/*
 * Turns events, tracks and the child's place into calls of Send, each with the name of a method,
 * an optional readable text and the values. Most go through SendBrisks, which builds that text
 * from the values; the one-text StartEvent and EndEvent pass null for it. ActivateView also
 * remembers the last place, so that ReSubmitActivateView can tell it again.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

// The maker's own service: counted and timed events, tracks, and the place where the child is.
public static partial class Analytics
{
    /// <summary>
    /// Null until a place has been sent, and then ReSubmitActivateView does nothing.
    /// </summary>
    static string? lastViewName;

    public static void onEvent4Brisks(string str1) => SendBrisks("recordEvent", str1);
    public static void onEvent4Brisks(string str1, string str2) => SendBrisks("recordEvent", str1, str2);
    public static void onEvent4Brisks(string str1, string str2, string str3) => SendBrisks("recordEvent", str1, str2, str3);
    public static void onEvent4Brisks(string str1, string str2, string str3, string str4) => SendBrisks("recordEvent", str1, str2, str3, str4);

    public static void StartTrack(string str1, string str2) => SendBrisks("startTrack", str1, str2);
    public static void StartTrack(string str1, string str2, string str3) => SendBrisks("startTrack", str1, str2, str3);
    /// <summary>
    /// The key and value travel as one JSON text, so two values are sent here, not three.
    /// </summary>
    public static void StartTrackMap(string str1, string dictkey, string dictvalue) => SendBrisks("startTrackMap", str1, Pair(dictkey, dictvalue));
    public static void StartTrackMap(string str1, string str2, string dictkey, string dictvalue) =>
        SendBrisks("startTrackMap", str1, str2, Pair(dictkey, dictvalue));

    public static void StartEvent(string str1) => Send("startEvent", null, str1);
    public static void StartEvent(string str1, string str2) => SendBrisks("startEvent", str1, str2);
    public static void StartEvent(string str1, string str2, string str3) => SendBrisks("startEvent", str1, str2, str3);
    public static void EndEvent(string str1) => Send("endEvent", null, str1);

    /// <param name="sceneName">Where the child is.</param>
    /// <param name="elementName">What it touches there, if anything.</param>
    public static void ActivateView(string sceneName, string? elementName = null)
    {
        // Elsewhere the place is not remembered either, so there is nothing to tell anew.
        if (!BasicEntry.Ins.IsAndroidPlatform) return;
        Engine.Log.Info("页面统计：" + sceneName);
        if (!string.IsNullOrEmpty(elementName))
        {
            // Returns before the place is stored: after "home" and then "game" with "door",
            // ReSubmitActivateView still tells "home".
            Send("viewActivating", null, sceneName, elementName);
            return;
        }
        lastViewName = sceneName;
        Send("viewActivating", null, sceneName);
    }

    /// <summary>Called when the app is back on the screen: tells anew where the child is.</summary>
    public static void ReSubmitActivateView()
    {
        if (!string.IsNullOrEmpty(lastViewName)) ActivateView(lastViewName);
    }

    /// <summary>
    /// StartTrack("a", "b") gives the text "Brisks(a:b)", and the values still go along separately.
    /// </summary>
    static void SendBrisks(string method, params string[] texts) => Send(method, $"Brisks({string.Join(':', texts)})", texts);

    /// <summary>
    /// Serializing each side quotes and escapes it, so a quotation mark in a value can't break the
    /// object. "level" and "3" give {"level":"3"}, and null counts as an empty text.
    /// </summary>
    static string Pair(string key, string value) => $"{{{LmJson.Serialize(key ?? "", LmJsonOptions.Readable)}:{LmJson.Serialize(value ?? "", LmJsonOptions.Readable)}}}";
}
