using System.Globalization;
using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

/// <summary>Reads from the configuration which app is promoted, and asks the host about it.</summary>
public class SelfADAppInfo : ISelfADAppInfo
{
    public string? TargetAppKey => YiroCfg.App.GetString("super_app_selfad_target_" + Platform);
    public string? TargetAppNumID => YiroCfg.App.GetString("super_app_selfad_target_numid");
    public string SelfAppKey => BasicEntry.Ins.Identifier;

    static string Platform => BasicEntry.Ins.IsIOSPlatform ? "ios" : "and";

    public bool IsAppInstalled(string? key)
    {
        if (string.IsNullOrEmpty(key)) return false;
        bool isInstalled = NativeEntry.Ins.IsAppInstalled(key);
        YLog.Info(key, "安装情况", isInstalled);
        return isInstalled;
    }

    /// <summary>Also if the host doesn't know the version: then nothing is urged on the child.</summary>
    public bool IsAppUpToDate(string? key, SelfADServerData[]? serverData)
    {
        if (string.IsNullOrEmpty(key) || serverData.IsNullOrEmpty() || GetVersionCode(key) is not { } current) return true;
        int target = ToCode(SelfADUtil.GetLatestVersionUpdateData(serverData)?.version);
        YLog.Info("判断版本更新， 当前版本:", current, ", 目标版本:", target, ", 匹配情况:", current >= target);
        return current >= target;
    }

    /// <summary>Also if the host doesn't know the version: a module that isn't there can't be opened.</summary>
    public bool IsAppVersionTooOld(string? key)
    {
        if (GetVersionCode(key) is not { } current) return true;
        string? minimum = YiroCfg.App.GetString("super_app_selfad_min_version_" + Platform);
        if (string.IsNullOrEmpty(minimum))
        {
            YLog.Info("判断最小版本，开发者未填最小版本默认返回false");
            return false;
        }
        int least = ToCode(minimum);
        YLog.Info("判断最小版本，当前:", current, ", 最小:", least, ", 匹配情况:", current < least);
        return current < least;
    }

    /// <summary>Null if the host doesn't know.</summary>
    static int? GetVersionCode(string? key) =>
        int.TryParse(OpenProtocol.InvokeDirectly("apk/getApkVersionCode", new { appKey = key })?.AsString(), CultureInfo.InvariantCulture, out int code) && code >= 1
            ? code
            : null;

    /// <summary>The host knows of a version only its code, which is the version without its dots.</summary>
    static int ToCode(string? version) => int.TryParse(version?.Replace(".", ""), CultureInfo.InvariantCulture, out int code) ? code : 0;
}
