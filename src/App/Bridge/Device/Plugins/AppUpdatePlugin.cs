using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Lets the host look for newer versions of the app.</summary>
public static class AppUpdatePlugin
{
    public static void SelfUpdate(bool needProgressDialog)
    {
        if (!BasicEntryInternalExt.IsChineseInternational())
            ThreadHelper.QueueOnMainThread(() => LumoAndroid.CallStatic("selfUpdate", needProgressDialog));
    }

    /// <summary>The answer is the address of the newer version. It comes on a thread of the host's, and never in an editor.</summary>
    public static void GetUpdateInfo(string packageName, int versionCode, Action<string>? appUpdateListener)
    {
        if (Yiro.Device.IsEditor) return;
        if (BasicEntryInternalExt.IsChineseInternational()) appUpdateListener?.Invoke("");
        else ThreadHelper.QueueOnMainThread(() => LumoAndroid.CallStatic("getUpdateInfo", packageName, versionCode, new AppUpdateListener(appUpdateListener)));
    }

    public static void StartDownload(string url, object downloadListener) { }
}
