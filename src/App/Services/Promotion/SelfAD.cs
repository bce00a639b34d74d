using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product.SuperApp;

/// <summary>
/// Promotes one sibling app to children who have played as long as they usually do. A game asks whether a promotion is due,
/// shows it in its own way, and tells what the child chose. Only one edition has it; in others every operation does nothing.
/// </summary>
public partial class SelfAD
{
    /// <summary>So many refusals end the promotions of a run.</summary>
    const byte MAX_FAIL_TIMES = 2;

    /// <summary>The last run's length in whole seconds, until it is added to the others.</summary>
    const string PLAY_TIME_KEY = "SELF_AD_PLAY_TIME";

    const string trackedEvent = "ZMT014";

    SelfADData? _data;

    /// <summary>What the game has been given and hasn't ended yet.</summary>
    SelfADOutputData? _session;
    SelfADServerData[]? _serverData;

    /// <summary>The child has gone to the other app or the store.</summary>
    bool _acceptPending;

    SelfAD()
    {
        if (!IsAvailable) return;
        WatchDog.AppPause += OnAppPause;
        WatchDog.AppQuit += OnAppQuit;
        LoadData();
        int lastRun = AppSettings.Current.GetInt(PLAY_TIME_KEY, 0);
        if (lastRun < 1) return;
        Data.averagePlayTimes.Add(lastRun);
        SaveData();
        AppSettings.Current.SetValue(PLAY_TIME_KEY, -1);
    }

    /// <summary>Null before <see cref="Init"/>.</summary>
    public static SelfAD? Ins { get; private set; }

    public bool IsAvailable
    {
        get
        {
            if (!BasicEntryInternalExt.IsKindofInternational() && BasicEntryInternalExt.GetLanguage() == "zh"
                && SharedPreferences.GetWelcomReState() != "0" && YiroCfg.App.IsSuperApp()) return true;
            YLog.Info("不符合SelfAD的运算条件");
            return false;
        }
    }

    public bool TargetAppInstalled => AppInfo.IsAppInstalled(AppInfo.TargetAppKey);
    public bool TargetAppUpdateToDate => AppInfo.IsAppUpToDate(AppInfo.TargetAppKey, _serverData);
    public bool TargetAppVersionTooOld => AppInfo.IsAppVersionTooOld(AppInfo.TargetAppKey);

    static ISelfADWatchDog WatchDog => SelfADServiceProvider.WatchDog;
    static ISelfADAppInfo AppInfo => SelfADServiceProvider.AppInfo;
    static ISelfADDataService DataService => SelfADServiceProvider.DataService;

    SelfADData Data => _data ??= DataService.LoadData();

    public static void Init() => Ins ??= new();

    public void LoadData()
    {
        if (!IsAvailable) return;
        _data = DataService.LoadData();
        DataService.LoadServerData(AppInfo.TargetAppKey, records =>
        {
            YLog.Info("SelfADServerData Loaded:", records.Length);
            _serverData = records;
        });
    }

    public void SaveData()
    {
        if (!IsAvailable) return;
        int surplus = Data.averagePlayTimes.Count - SelfADReset.MAX_PLAY_TIME_COUNT;
        if (surplus > 0) Data.averagePlayTimes.RemoveRange(0, surplus);
        DataService.SaveData(Data);
    }

    /// <summary>Runs once at the start of the app.</summary>
    public void CheckResetTimeData()
    {
        if (!IsAvailable) return;
        Data.normalChannelDisabled = false;
        Data.installChannelDisabled = Data.installChannelDisableTimes > 0;
        Data.updateChannelDisabled = Data.updateChannelDisableTimes > 0;
        if (Data.installChannelDisabled) Data.installChannelDisableTimes--;
        if (Data.updateChannelDisabled) Data.updateChannelDisableTimes--;
        SelfADReset.Calculate(Data);
        SaveData();
    }

    public void RecordPlayTime()
    {
        if (!IsAvailable) return;
        int seconds = (int)WatchDog.UpTime;
        AppSettings.Current.SetValue(PLAY_TIME_KEY, seconds);
        YLog.Info("SelfAD 统计游玩时间：", seconds);
    }

    public void OnAppQuit() => RecordPlayTime();

    /// <summary>On the way back from the store it turns out whether the child's parents got the app there.</summary>
    public void OnAppPause(bool pauseState)
    {
        if (pauseState) RecordPlayTime();
        else if (IsAvailable && _session is not null && _acceptPending)
        {
            YLog.Info("SelfAD接受返回判断开始");
            switch (_session.adType)
            {
                case SelfADType.Install when !TargetAppInstalled:
                    YLog.Info("SelfAD安装失败");
                    Data.installChannelDisabled |= HasFailedAgain(ref Data.installFailTimes, ref Data.installChannelDisableTimes);
                    break;
                case SelfADType.Update when !TargetAppUpdateToDate:
                    YLog.Info("SelfAD更新失败");
                    Data.updateChannelDisabled |= HasFailedAgain(ref Data.updateFailTimes, ref Data.updateChannelDisableTimes);
                    break;
            }
            EndAD(true);
        }
    }

    /// <summary>The second failure, and each later one, closes its channel for this run and the next two.</summary>
    bool HasFailedAgain(ref byte failures, ref byte runs)
    {
        if (failures < byte.MaxValue) failures++;
        if (failures < MAX_FAIL_TIMES) return false;
        Data.normalChannelDisabled = true;
        runs = 2;
        YLog.Info("SelfAD停止推送2轮");
        return true;
    }
}
