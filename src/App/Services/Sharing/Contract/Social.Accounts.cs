namespace Lumetto.Product;

// Operations on accounts, of which this host has none: scripts may call them, and no answer comes.
public static partial class Social
{
    const string noAccounts = "请设置appkey";

    public delegate void AuthDelegate(Platform platform, int stCode, Dictionary<string, string> message);
    public delegate void ShareBoardDismissDelegate();

    public static void SetPlatforms(List<Platform> platforms) => Log.Error(noAccounts);
    public static void Authorize(Platform platform, AuthDelegate? callback) => SetPlatforms([platform]);
    public static void DeleteAuthorization(Platform platform, AuthDelegate? callback) => Log.Error(noAccounts);
    public static bool IsAuthorized(Platform platform) => false;
    public static void setDismissDelegate(ShareBoardDismissDelegate? callback) { }

    // What a host of another kind would call.
    public static void AuthCallback(Platform platform, int stCode, Dictionary<string, string> message) { }
    public static void ShareCallback(Platform platform, int stCode, string errorMsg) { }
    public static void ShareBoardCallback() { }

    public class AndroidAuthListener(AuthDelegate authDelegate) : JavaProxy("com.lumetto.listeners.AuthListener")
    {
        /// <param name="platform">Its number.</param>
        /// <param name="stCode">How it ended.</param>
        /// <param name="key">The names of the message's parts, with commas between them.</param>
        /// <param name="value">Their values, written in the same way.</param>
        public void onAuth(int platform, int stCode, string key, string value)
        {
            var message = new Dictionary<string, string>();
            foreach (var (name, text) in key.Split(',').Zip(value.Split(','))) message[name] = text;
            MainThread.Post(() => authDelegate((Platform)platform, stCode, message));
        }
    }

    public class AndroidDismissListener(ShareBoardDismissDelegate dismissDelegate) : JavaProxy("com.lumetto.listeners.ShareBoardDismissListener")
    {
        public void onDismiss() => MainThread.Post(dismissDelegate.Invoke);
    }
}
