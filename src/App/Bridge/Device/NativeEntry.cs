/*
 * Passes requests for device features on to LumoAndroid, LumoAndroidExpand or LumoIOS, so that
 * callers needn't know the platform. BasicEntry decides the branch at each call, and where neither
 * platform holds, the branching methods make no host call and give a fixed or empty result.
 * Advertisement records and disk sizes come from the host as text and are parsed here. Two pieces
 * of state outlive a call: the time of the last accepted video list opening, and the action kept
 * for the closing of the store's sheet.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>The host's features, whatever the device is.</summary>
public partial class NativeEntry : LazyEasyAccess<NativeEntry>
{
    /// <summary>Seconds between two openings of the video list: small fingers tap twice.</summary>
    const float VideoListRest = 2;

    /// <summary>
    /// The same number as RecordRequest in SystemPlugin, which asks for the same permission.
    /// </summary>
    const int RecordRequest = 2100;

    /// <summary>
    /// In the seconds of Time.RealNow, and written only when PlayVideoList lets a call through.
    /// </summary>
    static float lastClickTime;

    /// <summary>
    /// Both this and IsIOS can be false, so an else branch must not take one for the opposite of
    /// the other.
    /// </summary>
    static bool IsAndroid => BasicEntry.Ins.IsAndroidPlatform;
    static bool IsIOS => BasicEntry.Ins.IsIOSPlatform;

    /// <summary>Runs when the store's sheet has closed.</summary>
    public Action? showAppStoreFinishAction { get; set; }

    /// <summary>
    /// Without either platform the answer is "1", so SharedPreferences sees its switches as on.
    /// </summary>
    public string GetStringForKey(string key) =>
        IsAndroid ? LumoAndroid.GetStringForKey(key) : IsIOS ? LumoIOS.GetLmAdStateForKey(key) : "1";

    // ---- advertisements ----

    public LumoAdvertismentData?[]? GetAdvertisementData(ADType type)
    {
        // The shortest usable texts are "{}" and "[]", so null, "" and single characters end here
        // as no advertisement.
        string? text = IsAndroid ? LumoAndroid.GetAdvertisementData(type) : IsIOS ? LumoIOS.GetAdvertisementData(type) : "";
        if (text is not { Length: >= 2 }) return null;
        bool isList = text.StartsWith('[') && text.EndsWith(']');
        // A bare list is wrapped to fit NativeDataList, which reads its records from a member
        // called array: [{"a":1}] becomes {"array":[{"a":1}]}.
        if (isList) text = $"{{\"array\":{text}}}";
        try
        {
            var json = LmJson.Deserialize(text) ?? throw new FormatException("The host's record is no JSON.");
            // A single record comes back as a list of one, so callers handle one shape. An empty
            // list gives null instead, and only STARTUP lists go through the helper.
            if (!isList) return [json.To<LumoAdvertismentData>()];
            if (json.To<NativeDataList<LumoAdvertismentData>>()?.array is not { Length: > 0 } records) return null;
            return type == ADType.STARTUP ? LumoAdDataHelper.StartUpData(records) : records;
        }
        catch (Exception error)
        {
            // Logs the text as it was parsed, so a list shows up here with its wrapping. Bad input
            // ends as null and doesn't reach the caller as an exception.
            Log.Info("json = " + text);
            Log.Exception(error);
            return null;
        }
    }

    /// <summary>
    /// The iOS branch has no place for showNum and drops it.
    /// </summary>
    public void WriteShowTime(string key, string updateTime, string showNum)
    {
        if (IsAndroid) LumoAndroid.WriteShowTime(key, updateTime, showNum);
        else if (IsIOS) LumoIOS.WriteShowTime(key, updateTime);
    }

    public void ShowAdView(ADPosition layout = ADPosition.TOP_CENTER)
    {
        if (IsAndroid) LumoAndroid.ShowAdView(layout);
        else if (IsIOS) LumoIOS.ShowAdView(layout);
    }

    public void HideAdView()
    {
        if (IsAndroid) LumoAndroid.HideAdView();
        else if (IsIOS) LumoIOS.HideAdView();
    }

    public void ShowAdWebView(int kind)
    {
        if (IsAndroid) LumoAndroid.AddAdWebView(kind);
        else if (IsIOS) LumoIOS.AddAdWebView(kind);
    }

    public void ShowAdVideoView()
    {
        if (IsAndroid) LumoAndroid.AddAdVideoView();
        else if (IsIOS) LumoIOS.AddAdVideoView();
    }

    public void ShowAdPlane()
    {
        // Set on every call, also when the conditions below keep the image from being shown.
        NativePluginEventHandler.IsCloseAdPlane = true;
        if (SharedPreferences.GetNaturalState() && IsAndroid && BasicEntryInternalExt.Channel() == LumoChannel.A023) LumoAndroid.ShowNativeAdImage();
    }

    // ---- other apps ----

    public bool IsAppInstalled(string packageName) =>
        packageName == BasicEntry.Ins.Identifier
        || IsAndroid && LumoAndroidExpand.IsAppInstalled(packageName)
        || IsIOS && LumoIOS.IsAppInstalled(packageName);

    public bool IsApkExists(string key, out string? path)
    {
        // The path is built from the key alone, so on Android it is filled in even when the method
        // returns false. Elsewhere it is null.
        path = IsAndroid ? PathUtil.Build(LumoAndroid.GetSDCardLumettoPath(), "apks", key + ".apk") : null;
        return IsApkExsists(key);
    }

    public bool IsApkExsists(string key) => IsAndroid && LumoAndroid.ExistsApk(key);

    public void LaunchApp(string packageName) { if (IsAndroid) LumoAndroidExpand.LaunchApp(packageName); }
    public void InstallApp(string path) { if (IsAndroid) LumoAndroidExpand.InstallApp(path); }
    public void UnInstallApp(string appKey) { if (IsAndroid) LumoAndroidExpand.UnInstallApp(appKey); }
    public void LaunchMarket(string id) { if (IsAndroid) LumoAndroid.LaunchMarket(id, "", ""); }
    public void JoinQQGroup() { if (IsAndroid) LumoAndroid.JoinQQGroup(); }

    /// <summary>Only telephones of the other kind have such a page.</summary>
    public void OpenStoreScore() { }

    /// <summary>The game stands still until the store's sheet has closed.</summary>
    public void ShowAppStore(string? identifier, Action? finishAction = null)
    {
        showAppStoreFinishAction = finishAction;
        // A plain number is used as it is. Otherwise the digits after the first "id" that has some
        // are taken, so "app/id123456" gives "123456". Null or a text without such a part is
        // logged and returns before the sound and the clock are touched.
        if (!long.TryParse(identifier, CultureInfo.InvariantCulture, out _))
        {
            if (StoreNumber().Match(identifier ?? "") is not { Success: true } found)
            {
                Log.Error($"identifier [{identifier}] Error");
                return;
            }
            identifier = found.Groups[1].Value;
        }
        // The mute and the zero time scale outlast this method, which undoes neither. Whoever
        // handles the closing of the sheet has to restore both.
        LmAudio.SetMuteAll(true);
        Time.Scale = 0;
        LumoIOS.ShowAppStore(identifier, NativeMessageHandlerConsts.GAME_OBJECT_NAME);
        LumoIOS.SetStatusBarHidden();
    }

    // ---- videos and pages ----

    public void PlayVideoList(string iqyId = "")
    {
        // After an opening at 10.0, a call at 11.5 is ignored and one at 12.0 passes, since
        // exactly two seconds are enough. Ignored calls don't move the time, so steady tapping
        // can't block the list for good.
        if (Time.RealNow - lastClickTime < VideoListRest) return;
        lastClickTime = Time.RealNow;
        Log.Error("clickTime:" + lastClickTime.ToString(CultureInfo.InvariantCulture));
        string url = $"{LmServerDataExchange.ServerBaseUrl}/api.php?s=/Apps2d/get_app_video_list/app_key/{BasicEntry.Ins.Identifier}/lang/zh";
        HideAdView();
        if (IsAndroid) LumoAndroid.PlayVideoList(url, iqyId);
        else if (IsIOS) LumoIOS.PlayVideoList(url);
    }

    public void PlayVideoMovie(string path, bool isFullScreen = false)
    {
        Log.Info("PlayVideoMovie: " + path);
        if (IsAndroid) LumoAndroid.PlayVideoMovie(path, isFullScreen);
    }

    public void PlayBoxVideo(string backObj, string method)
    {
        string language = BasicEntryInternalExt.GetLanguage();
        // "zh" gets the Chinese film in any case, "zht" only if IsChineseInternational agrees, and
        // any other language the English one.
        bool isChinese = language == "zh" || language == "zht" && BasicEntryInternalExt.IsChineseInternational();
        string name = isChinese ? "lumetto_start_zh.mp4" : "lumetto_start_en.mp4";
        // backObj and method are used on the iOS branch alone; the Android call has no way to
        // report back through them.
        if (IsAndroid) LumoAndroid.PlayBoxVideo(name);
        else if (IsIOS) LumoIOS.PlayBoxVideo(name, backObj, method);
    }

    public void AddLumettoWebView()
    {
        if (IsAndroid) LumoAndroid.AddLumettoWebView();
        else if (IsIOS) LumoIOS.AddLumettoWebView();
    }

    public void OpenYouTubeWebView(string? url = null) { if (IsAndroid) LumoAndroid.PlayYouTuBeList(null, "back.png"); }

    // ---- the device ----

    public void RequestRecordPermission() => Activity.RequestPermission(PermissionStrings.RECORD_AUDIO, RecordRequest);

    public void OpenSettings()
    {
        if (!Yiro.Device.IsEditor) Activity.StartActivity(SettingStrings.ACTION_SETTINGS);
    }

    /// <summary>
    /// The long factor makes the product 64 bits wide: 3,000,000 MB gives 3,000,000,000, which an
    /// int couldn't hold. Off Android the fixed answer is 1024 * 1024.
    /// </summary>
    public string GetFreeDiskSpaceInKb() =>
        IsAndroid ? (LumoAndroid.GetSDCardAvailableSizeInMB() * 1000L).ToString(CultureInfo.InvariantCulture) : "1048576";

    public string GetTotalDiskSpaceInKb() => IsAndroid && LumoAndroid.GetSDTotalSize() is { Length: > 0 } size ? GetSpaceInKb(size) : "";

    /// <summary>"1.5G" and "300 M" in kilobytes. A number without such a unit counts as 0.</summary>
    public string GetSpaceInKb(string? text)
    {
        // Null or a text without digits gives "", which callers must tell apart from "0".
        if (text is null || Number().Match(text) is not { Success: true } number) return "";
        // Looks for the mark anywhere in the text and for the megabyte first, so a text with both
        // marks counts as megabytes. "1.5G" gives 1.5 * 1048576 = 1572864, and "300 M" gives 300 *
        // 1024 = 307200.
        int unit = Has("m") || Has("兆") ? 1024 : Has("g") || Has("吉") ? 1024 * 1024 : 0;
        return (double.Parse(number.Value, CultureInfo.InvariantCulture) * unit).ToString(CultureInfo.InvariantCulture);

        bool Has(string mark) => text.Contains(mark, StringComparison.OrdinalIgnoreCase);
    }

    [GeneratedRegex("id([0-9]+)")] private static partial Regex StoreNumber();
    /// <summary>
    /// The first match counts. A dot belongs to the number only with digits behind it, so "2.G" is
    /// read as 2.
    /// </summary>
    [GeneratedRegex(@"([1-9]\d*|0)(\.\d{1,9})?")] private static partial Regex Number();
}
