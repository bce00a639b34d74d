/// <summary>Moments of a child's day.</summary>
public enum DailyPushType
{
    /// <summary>
    /// NONE is 0, so a field of this type, such as TimePushManager.nowPushType, starts with it.
    /// </summary>
    NONE, NightSleepingTime, DaySleepingTime, DayGetUpTime, DayWashTime, BreakfastTime, LunchTime, LunchBreakTime, LunchSleepingTime,
    LunchGetUpTime, LunchSleepGameTime, AfternoonTeaTime, DinnerTime, NightWashTime, NightSleepTime, RandomTime,
}
