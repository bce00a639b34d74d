using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Videos that the host shows for a reward. Each of its two answers, the reward and the end, comes once.</summary>
public static class PluginRewardVideo
{
    public const string SUCCESS = "1";
    const string closed = "callback";

    public static Action<bool>? OnRewardCallback;
    public static Action? OnCloseCallback;

    public static bool IsEnabled() => OpenProtocol.InvokeDirectly("business/isInspireOpen", null)?.To<bool>() == true;

    /// <param name="sceneId">For callers. The host offers the same everywhere.</param>
    public static bool IsVideoADLoaded(string sceneId) => OpenProtocol.InvokeDirectly("business/isPlayInspireVideo", null)?.To<bool>() == true;

    /// <summary>Only the host's answers end it: without a host, nobody is called.</summary>
    public static void ShowVideoAD(string sceneId, Action<bool>? rewardCallback, Action? onCloseCallback, bool openNetworkValidation, bool openTrafficValidation)
    {
        if (Yiro.Device.IsEditor) return;
        (OnRewardCallback, OnCloseCallback) = (rewardCallback, onCloseCallback);
        OpenProtocol.Invoke("business/showInspireVideo", new { isOpenNetworkValidation = openNetworkValidation, isOpenTrafficValidation = openTrafficValidation });
    }

    public static void ReportAdAllow(string sceneId) => OpenProtocol.Invoke("business/allowInspireVideo", null);
    public static void ReportAdRejected(string sceneId) => OpenProtocol.Invoke("business/rejectedInspireVideo", null);

    /// <summary>The host's event.</summary>
    public static void NativeCallback(string callback)
    {
        Log.Error("激励视频回调：" + callback);
        // Forgotten before they hear of it: they may ask for the next one.
        if (callback == closed)
        {
            var close = OnCloseCallback;
            OnCloseCallback = null;
            close?.Invoke();
        }
        else
        {
            var reward = OnRewardCallback;
            OnRewardCallback = null;
            reward?.Invoke(callback == SUCCESS);
        }
    }
}
