using Lumetto.Framework.Extension;

namespace Lumetto.Zorbly.Mellowby;

/// <summary>How often each story of the street was opened and completed.</summary>
public static class MellowbyUtility
{
    const string Opened = "打开次数", Completed = "完成次数";

    public static bool _isFirstStoryUser(string description) => GetStroyUserEnterUM(description) == 1;

    public static int GetStroyUserEnterUM(string StroyName)
    {
        int times = StreamPrefs.GetInt32(StroyName + Opened);
        Log.Error("获取StroyName打开次数:" + times);
        return times;
    }

    public static void SetStroyUserEnterUM(string StroyName, int times) => Keep(StroyName + Opened, times);

    public static int GetStroyUserCompleteUM(string StroyName) => StreamPrefs.GetInt32(StroyName + Completed);
    public static void SetStroyUserCompleteUM(string StroyName, int times) => Keep(StroyName + Completed, times);

    /// <summary>Counts a completion, as long as the story was opened at most three times.</summary>
    public static void StoryUserCompleteUM(string storyName)
    {
        if (GetStroyUserEnterUM(storyName) == 0 | GetStroyUserEnterUM(storyName) > 3) return; // each question leaves its line in the log
        int times = GetStroyUserCompleteUM(storyName) + 1;
        Utility.Event("各故事前3次_完成数", $"{storyName}_{times}次");
        SetStroyUserCompleteUM(storyName, times);
    }

    static void Keep(string key, int times)
    {
        StreamPrefs.SetInt32(key, times);
        StreamPrefs.Save();
    }
}
