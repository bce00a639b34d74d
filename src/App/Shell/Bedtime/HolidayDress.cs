namespace Zorbly.Home;

/// <summary>What home wears on holidays. On other days it isn't there.</summary>
public sealed class HolidayDress : Component
{
    static bool IsHoliday => TimePushManager.GetCurrentHoliday != "" || TimePushManager.IsMoonDayPush || TimePushManager.IsNationDayPush
        || TimePushManager.IsNewYearDayPush || TimePushManager.IsLanternDayPush || TimePushManager.IsLaborDayPush || TimePushManager.IsChildrenDayPush;

    protected override void OnCreated() => Object.Active = IsHoliday;
}
