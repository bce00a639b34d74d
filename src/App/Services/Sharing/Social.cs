/*
 * Hands shares to LumoAndroid and brings the outcome back to a ShareDelegate. Both ways of sharing
 * wrap their arguments in a lambda for Share, which goes to the host's UI thread, makes the
 * listener there and runs the lambda with it. The host then calls onShare, which posts the outcome
 * to the main thread.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>Shares texts and pictures through the host. Its answers come on the main thread.</summary>
public static partial class Social
{
    /// <summary>The code of a share that arrived.</summary>
    public const int SUCCESS = 200;

    /// <summary>
    /// The numbers go to the host as they are and come back in onShare, and SocialQuapi casts to
    /// them too, so they can't be renumbered.
    /// </summary>
    public enum Platform { SINA = 1, QZONE = 6, FACEBOOK = 10, TWITTER = 11, WEIXIN = 22, WEIXIN_CIRCLE = 23, QQ = 24 }

    public delegate void ShareDelegate(Platform platform, int stCode, string errorMsg);
    /// <summary>
    /// Hides System.Action within this class, though not the generic Action that Share takes.
    /// </summary>
    public delegate void Action();

    public static void DirectShare(Platform platform, string text, string imagePath, string title, string targeturl, ShareDelegate? callback)
    {
        Log.Info($"platform = {platform}, text = {text}, imagePath = {imagePath}, title = {title}, targeturl = {targeturl}");
        Share(callback, listener => LumoAndroid.DirectShare(text, imagePath, title, targeturl, (int)platform, listener));
    }

    /// <summary>Lets the user choose among the platforms.</summary>
    public static void OpenShareWithImagePath(List<Platform>? platforms, string text, string imagePath, string title, string targeturl, ShareDelegate? callback)
    {
        // The editor ends here too, whatever the list holds, and the callback isn't told.
        if (platforms is null || Yiro.Device.IsEditor)
        {
            Log.Error("平台不能为空");
            return;
        }
        int[] numbers = [.. platforms.Select(static platform => (int)platform)];
        Share(callback, listener => LumoAndroid.OpenShareWithImagePath(numbers, text, imagePath, title, targeturl, listener));
    }

    public static void DefaultShareCallbak(Platform platform, int stCode, string errorMsg)
    {
        Log.Info($"DefaultShareCallbak platform={platform} stCode={stCode} errorMsg={errorMsg}");
        // A code other than 200 shows the host's message to the user.
        if (stCode == SUCCESS) Log.Info("分享成功");
        else AlertView.ShowAlert("", errorMsg, "确定", "", null);
    }

    /// <summary>On the thread of the host's screens.</summary>
    public static void Run(Action action) => Activity.RunOnUiThread(action.Invoke);

    static void Share(ShareDelegate? callback, Action<AndroidShareListener> share)
    {
        // Without a host the callback gets no answer.
        if (!Yiro.Device.HasHost) return;
        Run(() =>
        {
            // The try stands within the posted lambda to catch what is thrown on the UI thread.
            // Such an error is only logged; the callback isn't called for it.
            try { share(new(callback ?? DefaultShareCallbak)); }
            catch (Exception error) { Log.Error(error.Message); }
        });
    }

    /// <summary>Hears from the host how a share has ended.</summary>
    public class AndroidShareListener(ShareDelegate shareDelegate) : JavaProxy("com.lumetto.listeners.ShareListener")
    {
        public void onShare(int platform, int stCode, string errorMsg) => MainThread.Post(() => shareDelegate((Platform)platform, stCode, errorMsg));
    }
}
