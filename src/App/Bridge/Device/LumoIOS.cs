/*
 * Answers the calls that NativeEntry makes when the platform is iOS, without reaching any host.
 * The questions get fixed replies, a few of which depend on whether the app runs in an editor, and
 * callers build their own fallbacks on these. Two methods do more than that: the switch query logs
 * its key, and the video list mutes the sound.
 */
namespace Lumetto.Product;

/// <summary>The host's operations on a telephone that this edition isn't made for: they do nothing, or answer something fixed.</summary>
public class LumoIOS : Component
{
    /// <summary>
    /// Each key gets "1", which SharedPreferences reads as on because only "0" means off to it.
    /// </summary>
    public static string GetLmAdStateForKey(string key)
    {
        Log.Error("_getLmAdStateForKey返回的是空 " + key);
        return "1";
    }

    /// <summary>
    /// The address isn't used; muting is the whole effect, with no exception asked for LmAudio.
    /// </summary>
    public static void PlayVideoList(string url) => LmAudio.SetMuteAll(true, exceptLmAudio: false);
    /// <summary>
    /// Null and "" both mean no advertisement to NativeEntry, which rejects texts shorter than two
    /// characters.
    /// </summary>
    public static string? GetAdvertisementData(ADType type) => Yiro.Device.IsEditor ? null : "";
    public static bool IsAppInstalled(string packageName) => !Yiro.Device.IsEditor;
    public static string? GetKeychainValue(string key) => null;
    public static string GetSelfAppleId() => "";

    public static void Eventid(string eventId, bool isBrisks) { }
    public static void Eventid(string eventId, string label, bool isBrisks) { }
    public static void Eventid(string eventId, string label, string label_1, bool isBrisks) { }
    public static void RegisterReceiveMemoryWarnningNotification() { }
    public static void StartWithTalkingData() { }
    public static void StartWithUmeng() { }
    public static void SetDataWithKeyAndValue(string key, string value) { }
    public static void PlayBoxVideo(string videoName, string backObj, string backMethod) { }
    public static void WriteShowTime(string key, string updateTime) { }
    public static void ShowAppStore(string identifier, string callbackObj) { }
    public static void AddAdWebView(int kind) { }
    public static void AddAdVideoView() { }
    public static void ShowVerify(VerifyType type, string callback) { }
    public static void ShowKidVerify(string callback) { }
    public static void ShowParentCenter(string call) { }
    public static void ShowRest(string callback) { }
    public static void SetKeychainValue(string key, string value) { }
    public static void DeleteKeychain(string key) { }
    public static void ShowAdView(ADPosition layout) { }
    public static void HideAdView() { }
    public static void JumpYouTubeChannel() { }
    public static void AddLumettoWebView() { }
    public static void SetStatusBarHidden() { }
    public static void ShowToast(string message) { }
    public static void ChangeEnterRest(string state) { }
}
