using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

/// <summary>Rules about play times and the server's records.</summary>
public static class SelfADUtil
{
    const float shortest = 300;   // seconds of a usual visit; who plays shorter isn't disturbed
    const float longest = 1800;   // nor who plays longer

    /// <summary>Of the last two runs. 0 unless both were usual visits.</summary>
    public static float CalculateAveragePlayTime(SelfADData data)
    {
        if (data.averagePlayTimes is not [.., var before, var last]) return 0;
        YLog.Info("SelfAD Most Recent Play Time:", before, last);
        float average = CheckPlayTimeCondition(before) && CheckPlayTimeCondition(last) ? (before + last) / 2 : 0;
        YLog.Info("SelfAD APT:", average);
        return average;
    }

    public static bool CheckPlayTimeCondition(float time) => time is >= shortest and <= longest;

    /// <summary>The latest version that is announced at present.</summary>
    public static SelfADServerData? GetLatestVersionUpdateData(SelfADServerData[]? serverData)
    {
        uint now = TimeUtil.ToTimeStamp(SelfADServiceProvider.WatchDog.CurrentTime);
        SelfADServerData? latest = null;
        foreach (var record in serverData ?? [])
        {
            if (record.type != SelfADServerDataType.UPDATE) continue;
            if (now < record.starttime || record.endtime < now)
                YLog.Info("更新数据时间不吻合，更新版本：", record.version, "，开始时间：", record.starttime, "，当前时间：", now, "，结束时间：", record.endtime);
            else if (DottedVersion.Compare(record.version, latest?.version) > 0) latest = record;
        }
        return latest;
    }
}
