/*
 * Takes one promotion from the question whether it is due to its end. ShowSelfAD checks the time
 * and the channels, picks the kind by what the device says of the target app, and keeps the result
 * in _session; AcceptAD and RejectAD act on that session and do nothing without one. A refusal
 * ends it at once through EndAD, whereas an accepted one usually stays pending until OnAppPause
 * hears of the return to the app and calls EndAD. Channel states and counters live in Data, which
 * EndAD and GetRegular save.
 */
using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

// One promotion, from the game's question to the child's answer.
public partial class SelfAD
{
    /// <summary>
    /// Both are needed: the setting alone changes nothing on a device that isn't for development.
    /// </summary>
    static bool SkipsTimeTest => Yiro.Device.IsDevelopment && YiroCfg.App.GetInt("super_app_debug_selfad") == 1;

    /// <summary>Null if none is due. One that still ran is forgotten.</summary>
    public SelfADOutputData? ShowSelfAD()
    {
        if (!IsAvailable) return null;
        // Comes before the time test, so even a question answered with null drops the earlier
        // session.
        Cleanup();
        if (!IsTime()) return null;
        if (Data.normalChannelDisabled)
        {
            YLog.Info("normal channel disabled");
            return null;
        }
        var kind = TargetAppInstalled ? TargetAppUpdateToDate ? SelfADType.Regular : SelfADType.Update : SelfADType.Install;
        if (kind == SelfADType.Install && Data.installChannelDisabled)
        {
            YLog.Info("install channel disabled");
            return null;
        }
        if (kind == SelfADType.Update && Data.updateChannelDisabled)
        {
            YLog.Info("update channel disabled");
            // The app is installed, so it can still be opened in the version it has.
            kind = SelfADType.Regular;
        }
        _session = GetOutputData(kind);
        YLog.Info("SelfAD ShowAD:\n" + LmJson.Serialize(_session));
        return _session;
    }

    /// <param name="pars">Not used.</param>
    public void AcceptAD(string[] pars)
    {
        if (!IsAvailable) return;
        YLog.Info("SelfAD 接受推送0");
        if (_session is null) return;
        // Set before the app is left, since OnAppPause ends the session on return only if this is
        // set.
        _acceptPending = true;
        string? target = AppInfo.TargetAppKey;
        if (_session.adType != SelfADType.Regular)
        {
            Track("跳转渠道");
            if (BasicEntry.Ins.IsAndroidPlatform) OpenProtocol.Invoke("apk/openOtherMarket", new { appKey = target });
            else YLog.Info("SelfAD 接受推送--跳转程序：", AppInfo.TargetAppNumID);
        }
        else if (!TargetAppInstalled) EndAD(true);
        else
        {
            YLog.Info("SelfAD 接受推送--跳转程序：", target);
            Track("打开");
            string launch = LmJson.Serialize(new SelfADLaunchData { fromAppKey = AppInfo.SelfAppKey, subPackageName = _session.moduleName });
            OpenProtocol.Invoke("super_app/launchAppWithParams", new { appKey = target, @params = launch });
        }

        void Track(string what) => Analytics.StartTrackMap(trackedEvent, target ?? "", what);
    }

    /// <param name="pars">Not used.</param>
    public void RejectAD(string[] pars)
    {
        if (!IsAvailable) return;
        YLog.Info("SelfAD 取消推送0");
        if (_session is null) return;
        YLog.Info("SelfAD 取消推送1");
        EndAD(false);
    }

    public void EndAD(bool accept)
    {
        if (_session is null) return;
        if (accept || _session.adType != SelfADType.Regular) Data.normalChannelDisabled = true;
        else
        {
            // Counting from 0, the first refusal gives 1 and leaves the channel open, the second
            // gives 2 and closes it. Stopping at 255 keeps the byte from wrapping to 0 and
            // reaching 2 again.
            if (Data.jumpFailTimes < byte.MaxValue) Data.jumpFailTimes++;
            if (Data.jumpFailTimes == MAX_FAIL_TIMES) Data.normalChannelDisabled = true; // later refusals end only themselves
        }
        YLog.Info("SelfAD结束广告:normalChannel状态:", !Data.normalChannelDisabled);
        SaveData();
        Cleanup();
    }

    /// <summary>Forgets the promotion as if there had been none.</summary>
    public void Cleanup()
    {
        _acceptPending = false;
        _session = null;
    }

    /// <summary>An empty one if the server has none of this kind.</summary>
    public SelfADOutputData GetOutputData(SelfADType type)
    {
        var found = _serverData is null ? null : type switch
        {
            SelfADType.Update => From(SelfADUtil.GetLatestVersionUpdateData(_serverData)),
            SelfADType.Install => From(OfType(SelfADServerDataType.INSTALL).FirstOrDefault()),
            _ => GetRegular(),
        };
        found ??= new();
        // From leaves adType alone, so it is set here, for the empty one too.
        found.adType = type;
        return found;
    }

    public SelfADOutputData? GetProperDataFromModuleName(string? name) =>
        From(OfType(SelfADServerDataType.MODULE).FirstOrDefault(record => record.child_code == name));

    /// <summary>Each of the other app's modules in turn, then the app itself. Without a list, the app in any of its pictures.</summary>
    SelfADOutputData? GetRegular()
    {
        var app = OfType(SelfADServerDataType.REGULAR);
        if (AppInfo.TargetAppKey is not { } target || DataService.LoadConfig(target) is not { availableModules: { Count: > 0 } modules } || TargetAppVersionTooOld)
            return From(app.ToArray().GetRandom());
        int turn = Data.lastJumpModuleIndex;
        YLog.Info("SelfAD GetOutputData Debug:", turn, LmJson.Serialize(modules));
        // With three modules the stored turn runs 0, 1, 2, 3 and back to 0, where 3 stands for the
        // app itself. It is saved before the record is looked up, so a module without one uses up
        // its turn.
        Data.lastJumpModuleIndex = (short)(turn < modules.Count ? turn + 1 : 0);
        SaveData();
        if (turn == modules.Count) return From(app.FirstOrDefault());
        return GetProperDataFromModuleName(modules[turn < modules.Count ? turn : 0].name); // the list may have become shorter
    }

    /// <summary>
    /// Empty until the server's records have arrived, so callers find no match instead of meeting
    /// null.
    /// </summary>
    IEnumerable<SelfADServerData> OfType(string type) => (_serverData ?? []).Where(record => record.type == type);

    static SelfADOutputData? From(SelfADServerData? record) => record is null ? null : SelfADOutputData.From(record);

    /// <summary>The child has played as long as usual, and not too long.</summary>
    bool IsTime()
    {
        if (SkipsTimeTest)
        {
            YLog.Info("SelfAD Debug Mode ON, skip time testing.");
            return true;
        }
        float usual = SelfADUtil.CalculateAveragePlayTime(Data), now = WatchDog.UpTime;
        YLog.Info("SelfAD Current PlayTime:", now);
        // With a usual time of 600 and both values within the condition, 599 is too soon and 600
        // is enough.
        if (SelfADUtil.CheckPlayTimeCondition(now) && SelfADUtil.CheckPlayTimeCondition(usual) && usual <= now) return true;
        YLog.Info("apt doesn't match");
        return false;
    }
}
