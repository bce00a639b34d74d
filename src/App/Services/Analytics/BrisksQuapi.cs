/*
 * Passes calls on to Analytics unchanged and keeps nothing itself: single events, events with a
 * begin and an end, views, and tracks with or without a key and value. Parameters are all strings,
 * so the number of arguments alone picks the overload, and adding or dropping one reaches another
 * method of Analytics without a compile error.
 */
namespace Lumetto.Product;

/// <summary>The maker's own statistics, as scripts reach them by name.</summary>
public static class BrisksQuapi
{
    public static void Event(string par0) => Analytics.onEvent4Brisks(par0);
    public static void Event(string par0, string par1) => Analytics.onEvent4Brisks(par0, par1);
    public static void Event(string par0, string par1, string par2) => Analytics.onEvent4Brisks(par0, par1, par2);
    public static void Event(string par0, string par1, string par2, string par3) => Analytics.onEvent4Brisks(par0, par1, par2, par3);
    public static void EventBegin(string par0) => Analytics.StartEvent(par0);
    public static void EventBegin(string par0, string par1) => Analytics.StartEvent(par0, par1);
    public static void EventBegin(string par0, string par1, string par2) => Analytics.StartEvent(par0, par1, par2);
    /// <summary>
    /// Takes only the first string: details given to EventBegin aren't repeated at the end, so
    /// EventCollect.BrisksEventEnd passes just that one.
    /// </summary>
    public static void EventEnd(string par0) => Analytics.EndEvent(par0);
    public static void ActivateView(string sceneName) => Analytics.ActivateView(sceneName);
    public static void ActivateView(string sceneName, string elemName) => Analytics.ActivateView(sceneName, elemName);
    public static void Track(string par0, string par1) => Analytics.StartTrack(par0, par1);
    public static void Track(string par0, string par1, string par2) => Analytics.StartTrack(par0, par1, par2);
    public static void TrackMap(string par0, string key, string value) => Analytics.StartTrackMap(par0, key, value);
    public static void TrackMap(string par0, string par1, string key, string value) => Analytics.StartTrackMap(par0, par1, key, value);
}
