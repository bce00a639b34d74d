using Lumetto.Zorbly;

// Play times in whole seconds, as older games tell them.
public partial class Utility
{
    /// <summary>Longer than anything is played: the tablet was forgotten.</summary>
    internal const int LongestPlayTime = 3000;

    public static void UMEventGameTimerLength(int time) => TellTime(time, PlayTimeBand.Game, "游戏模块时长", "GameTimeLength");
    public static void UMEventStoryTimerLength(int time) => TellTime(time, PlayTimeBand.Story, "故事模块时长", "StoryTimeLength");
    public static void UMEventBolleTimerLength(int time) => TellTime(time, PlayTimeBand.Story, "博乐岛模块时长", "BolleTimeLength");
    public static void UMEventStellportTimerLength(int time) => TellTime(time, PlayTimeBand.City, "星港城模块时长", "StellportTimeLength");
    public static void UMEventPetTimerLength(int time) => TellTime(time, PlayTimeBand.Game, "宠物模块时长", "PetTimeLength");
    public static void UMEventVideoTimerLength(int time) => TellTime(time, PlayTimeBand.Game, "动画模块时长", "VideoTimeLength");
    public static string GetUMEventStellportStarTimerLength(int time) => time == 0 ? "" : PlayTimeBand.City.Of(time);

    public static void UMEventTotalTimerLength(string eventName, int time)
    {
        if (time == 0) return;
        DebugBuild.LogError($"-------UMEventTotalTimerLength----单次总时长统计----------{time}");
        EventToFinishAge("", PlayTimeBand.Visit.Of(time));
    }

    public static void UMEventWelcomePageTimerLength(string eventName, int time)
    {
        if (time != 0) DebugBuild.LogError($"-------UMEventWelcomePageTimerLength----欢迎页时长统计----------{time}");
    }

    static void TellTime(int time, PlayTimeBand band, string eventName, string parameter)
    {
        if (time == 0) return;
        EventToFinishAge("", band.Of(time));
        if (time <= LongestPlayTime) EventWithDic(eventName, parameter, time);
    }
}
