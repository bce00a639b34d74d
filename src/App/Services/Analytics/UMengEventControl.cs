using Lumetto.CodingTools;
using Lumetto.Framework.Extension;

namespace Lumetto.Zorbly;

/// <summary>Knows what the child plays, for how long, and how far it has come with the app.</summary>
public static class UMengEventControl
{
    const string playTime = "游戏时长_";

    /// <summary>Names by which statistics know the games.</summary>
    static readonly Dictionary<string, string> englishNames = new() { ["凌风车手"] = "runner", ["大鱼吃小鱼"] = "fish", ["钓鱼"] = "fishing", ["主街道"] = "street" };

    public static string _currentModule = "", _currentStroy = "";
    public static List<string> _hasEventModule = [];
    public static bool _isCurrentGameFirstFinish, _firstEnterAppForMainRoom;

    static string _currentGame = "";

    /// <summary>The game that is played, by its name in the catalogue. Empty ends the measurement of its time.</summary>
    public static string CurrentGame
    {
        get => _currentGame;
        set
        {
            string old = _currentGame;
            DebugBuild.LogError($"{old}--------游戏时长_当前游戏--------{value}----IsNull:{string.IsNullOrEmpty(value)}");
            _currentGame = value ?? "";
            if (TimerManage.Instance is not { } timers) return;
            if (_currentGame == "")
            {
                if (old == "") return;
                EventCollect.BrisksEventEnd(playTime + old);
                timers.EndTime(playTime + old);
                return;
            }
            string name = _currentGame;
            EventCollect.BrisksEventBegin(playTime + name);
            timers.StartAddTime(playTime + name, time => Report(name, time));
        }
    }

    /// <summary>The same under the name that older games use.</summary>
    public static string currentGame => _currentGame;

    public static bool _firstEnterApp
    {
        get => StreamPrefs.GetBool("是否是第一次进入应用");
        set => Keep("是否是第一次进入应用", value);
    }

    /// <summary>In Unix seconds, like the next one.</summary>
    public static int _firstEnterNowDay
    {
        get => StreamPrefs.GetInt32("采集-首次进入应用当日");
        set => Keep("采集-首次进入应用当日", value);
    }

    public static int _finishIntroduceEntryTime
    {
        get => StreamPrefs.GetInt32("采集-完成新手引导时间点");
        set
        {
            if (_isFirstEnterNowDay) Utility.Event("当日新用户（完成新手引导）");
            Utility.Event("完成新手引导");
            Keep("采集-完成新手引导时间点", value);
        }
    }

    public static bool _isCanEventFinishIntroduceEntryTime
    {
        get => StreamPrefs.GetBool("是否可以采集完成新手引导多少日", true);
        set => Keep("是否可以采集完成新手引导多少日", value);
    }

    public static int _finishIntroduceEntryEnterCount
    {
        get => StreamPrefs.GetInt32("采集-完成新手引导后启动次数");
        set => Keep("采集-完成新手引导后启动次数", value);
    }

    public static bool _isFirstEnterNowDay => DayOf(_firstEnterNowDay) == Time.Date.Date;

    public static string GetEnglishName(string title) => englishNames.GetValueOrDefault(title, "");

    public static void GameFinishEvent(Action replayAction) => GameEvent.ModuleComplete(_currentGame, replayAction);

    public static bool GetIsHasEventModule() => _hasEventModule.Contains(_currentModule);
    public static void AddEventModule() => _hasEventModule.Add(_currentModule);

    /// <summary>Looks once how long after the introduction the app is still used.</summary>
    public static void FinishIntroduceEntryTimeUMEvent()
    {
        if (_finishIntroduceEntryTime == 0 || !_isCanEventFinishIntroduceEntryTime) return;
        _isCanEventFinishIntroduceEntryTime = false;
        int days = (Time.Date.Date - DayOf(_finishIntroduceEntryTime)).Days;
        if (days >= 30) Utility.Event("完成新手引导1个月以后");
        if (days <= 3) Utility.Event("完成新手引导后3日内");
    }

    public static void FinishIntroduceEntryEnterCountUMEvent()
    {
        if (_finishIntroduceEntryTime == 0) return;
        int count = ++_finishIntroduceEntryEnterCount;
        Utility.Event(count is >= 1 and <= 5 ? "完成新手引导后启动1到6次" : "完成新手引导后启动6次以后");
    }

    /// <param name="time">In seconds, until now if the app is only left for a while.</param>
    static void Report(string game, int time)
    {
        if (time > Utility.LongestPlayTime) return;
        Utility.EventWithDic(playTime + game, GetEnglishName(game), time);
        EventCollect.EventDuration(playTime + game, PlayTimeBand.Game.Of(time), time * 1000);
    }

    static DateTime DayOf(int seconds) => CommonFuntion.GetTime(seconds.ToString(System.Globalization.CultureInfo.InvariantCulture)).Date;

    static void Keep(string key, object value)
    {
        StreamPrefs.SetObject(key, value);
        StreamPrefs.Save();
    }
}
