/*
 * Combines connection, channel, the host's stored states and the app's configuration into yes or
 * no. MVButtonEnabled goes through its refusals first and asks YoutubeEntryEnabled only in its
 * last case. Nothing is remembered, so each call asks anew.
 */
using System.Reflection;
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>Decides whether the shell offers its videos.</summary>
public class LmProductSwitches : LazyEasyAccess<LmProductSwitches>
{
    /// <summary>
    /// Looked at on Android only.
    /// </summary>
    static readonly LumoChannel[] withoutVideos =
    [
        LumoChannel.A029, LumoChannel.A005, LumoChannel.A023_1, LumoChannel.A016_1, LumoChannel.A017_1, LumoChannel.A028_1, LumoChannel.A004_1,
    ];

    public LmProductSwitches()
    {
        // Finds this class's own public bool methods without parameters and calls each for the
        // log. A new method of that shape is therefore run during construction as well.
        var switches = typeof(LmProductSwitches).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(static method => method.ReturnType == typeof(bool) && method.GetParameters().Length == 0);
        Log.Info("LmProductSwitch:" + string.Concat(switches.Select(method => $"\n\t{method.Name}: {method.Invoke(this, null)}")));
    }

    public bool MVButtonEnabled()
    {
        var app = BasicEntry.Ins;
        if (app.InternetReachability == 0) return false;
        if (app.IsAndroidPlatform && (withoutVideos.Contains(BasicEntryInternalExt.Channel()) || SharedPreferences.GetMVState() != "1")) return false;
        if (!YiroCfg.App.GetBool(LmProductConsts.KEY_MV_BUTTON) || LumoChannelHelper.IsPurePackeageChannel(BasicEntryInternalExt.Channel())) return false;
        // Here the videos are allowed, except on Android with IsChineseInternational true, where
        // the YouTube entry decides.
        return !app.IsAndroidPlatform || !BasicEntryInternalExt.IsChineseInternational() || YoutubeEntryEnabled();
    }

    /// <summary>
    /// The stored state counts on Android only, and anything but "1" there, null included, means
    /// no.
    /// </summary>
    public bool YoutubeEntryEnabled() =>
        (!BasicEntry.Ins.IsAndroidPlatform || SharedPreferences.GetYoutubeState() == "1")
        && YiroCfg.App.YoutubeButtonEnabled()
        && BasicEntryInternalExt.IsChannelInternational()
        && !LumoChannelHelper.IsPurePackeageChannel(BasicEntryInternalExt.Channel());
}
