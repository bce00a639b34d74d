using Lumetto.Yiro;

namespace Zorbly.Home;

/// <summary>What home wears on holidays. On other days it isn't there, so that it stays something special.</summary>
public sealed class HolidayDress : Component
{
    static bool IsHoliday => TimePushManager.IsChristmasGamePush || TimePushManager.GetHolidayDayPush != "" || TimePushManager.IsMoonDayPush
        || TimePushManager.IsNationDayPush || TimePushManager.IsNewYearDayPush || TimePushManager.IsLanternDayPush || TimePushManager.IsChildrenDayPush
        || HolidayUtil.GetHoliday(Time.Date) is ChineseHoliday.元旦 or ChineseHoliday.劳动节;

    protected override void OnCreated() => Object.Active = IsHoliday;
}
