/*
 * Opens the feedback page through one plug-in class, always setting it up with debug mode off
 * first. Without a host nothing happens, and appKey isn't passed on.
 */
using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>The host's page on which parents write to the maker.</summary>
public static class UmengFeedbackPlugin
{
    public static void SetUpUmengFeedback(bool isDebugMode) => Call("setUpUmengFeedback", isDebugMode);

    public static void StartFeedbackActivity(string appKey)
    {
        SetUpUmengFeedback(false);
        Call("startFeedbackActivity");
    }

    static void Call(string method, params object?[] args)
    {
        if (Device.HasHost) AndroidHost.Call<object>("com.tavrin.lumetto.plugins.PluginUmengFeedback", method, args);
    }
}
