/*
 * Decides when the play times in SelfADData are to be cleared. Calculate first looks whether the
 * latest times are steady, and only if they aren't compares today's holiday with the stored one.
 * Reset stores the holiday together with the clearing, so the next call on the same holiday
 * doesn't clear again.
 */
using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

/// <summary>Forgets what was learned of a child's play times when they have settled, and when a holiday begins or ends.</summary>
public static class SelfADReset
{
    /// <summary>How many are kept.</summary>
    public const int MAX_PLAY_TIME_COUNT = 8;

    /// <summary>How many are compared.</summary>
    public const int PLAY_TIME_CHECK_NUM = 4;

    /// <summary>Seconds.</summary>
    const float tolerance = 180;

    public static void Calculate(SelfADData data)
    {
        if (data.averagePlayTimes.Count >= PLAY_TIME_CHECK_NUM)
        {
            var last = data.averagePlayTimes.TakeLast(PLAY_TIME_CHECK_NUM).ToArray();
            // 600, 650, 700 and 760 are steady, with a spread of 160; with 790 as the last it is
            // 190 and they stay.
            bool isSteady = last.All(SelfADUtil.CheckPlayTimeCondition) && last.Max() - last.Min() <= tolerance;
            YLog.Info("SelfAD 4次游玩时间小于3min：", isSteady);
            if (isSteady)
            {
                // Leaves holidayIndex alone, so a holiday's change is noticed by a later call.
                data.averagePlayTimes.Clear();
                return;
            }
        }
        var today = HolidayUtil.GetHoliday(SelfADServiceProvider.WatchDog.CurrentTime);
        var before = (ChineseHoliday)Math.Max(data.holidayIndex, 0);
        if (today != ChineseHoliday.无)
        {
            YLog.Info(before != ChineseHoliday.无 ? "SelfAD 继续节日:" : "SelfAD 进入节日:", today);
            if (before == ChineseHoliday.无) Reset(data, today);
        }
        else if (before == ChineseHoliday.无) YLog.Info("SelfAD 非节日");
        else
        {
            YLog.Info("SelfAD 离开节日:", before);
            Reset(data, ChineseHoliday.无);
        }
    }

    public static void Reset(SelfADData data, ChineseHoliday holiday)
    {
        data.holidayIndex = (int)holiday;
        data.averagePlayTimes.Clear();
        YLog.Info("SelfAD 节日清空AT:", holiday);
    }
}
