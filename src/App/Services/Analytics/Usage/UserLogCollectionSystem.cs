using System.Text;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;
using Lumetto.Zorbly;

namespace UserLogCollection;

/// <summary>
/// Adds up how long things last that a child does, by name, and keeps how they ended. Both are sent together after a
/// long use of the app, and wait in a file until then.
/// </summary>
public class UserLogCollectionSystem : Singleton<UserLogCollectionSystem>
{
    const string eventName = "操作行为采集", lengthsKey = "总时长数据", resultsKey = "互动是否完成数据";

    /// <summary>What one event holds.</summary>
    const int batch = 9;

    /// <summary>Seconds of use from which on there is something to tell.</summary>
    const int longUse = 1800;

    /// <summary>Seconds in the background after which the app may not come back soon enough to send later.</summary>
    const int longPause = 30;

    // All in the order in which they came, which a plain dictionary loses once something was removed.

    /// <summary>Running measurements, by their beginning on the machine's clock.</summary>
    static readonly OrderedDictionary<string, float> running = [];

    /// <summary>Those that the last pause has ended.</summary>
    static readonly List<string> pauseDictionary = [];

    static readonly OrderedDictionary<string, int> _timeLengthDic = [];
    static readonly OrderedDictionary<string, string> _timePushFinishDic = [];

    /// <summary>The file of earlier runs is part of the tables.</summary>
    static bool isLoaded;

    public static bool isNeedSave, isNeedPauseTimer = true;

    /// <summary>For scripts.</summary>
    public static bool isAuto, isSkip;

    public static OrderedDictionary<string, float> dictionary => running;

    static string LogFile => Folders.Persistent + "/controlCollection.json";

    public static bool HasKey(string key) => running.ContainsKey(key);
    public static void DeleteKey(string key) => running.Remove(key);
    public static void DeleteAll() => running.Clear();

    public static void EventBegin(string key)
    {
        if (!running.TryAdd(key, Time.RealNow)) DebugBuild.LogError("-------------重复计时或者计时结束未清计时数据---------------" + key);
    }

    /// <summary>False if it wasn't running.</summary>
    public static bool EventEnd(string key)
    {
        if (!running.Remove(key, out float start))
        {
            DebugBuild.LogError("-------------无开始计时数据，计时无效---------------" + key);
            return false;
        }
        EventTimeLength(key, (int)(Time.RealNow - start), false);
        return true;
    }

    public static void EventTimeLength(string key, int timeLength, bool isSave)
    {
        isNeedSave = true;
        int total = _timeLengthDic[key] = _timeLengthDic.GetValueOrDefault(key) + timeLength;
        DebugBuild.LogError($"{key}---------------本次时长：{timeLength}-------------累计时长：{total}----- {Time.RealNow}");
    }

    public static void TimePushFinishEvent(string key, string finishResults)
    {
        _timePushFinishDic[key] = finishResults;
        if (!BasicEntry.Ins.IsIOSPlatform) DebugBuild.LogError($"{key}---------------完成情况：{finishResults}");
    }

    /// <summary>Whether something was measured whose name has both words in it. The second may be empty.</summary>
    public static bool HasTimeLength(string traditional, string otherKeyword) => Find(traditional, otherKeyword) is not null;
    public static int GetTimeLength(string traditional, string otherKeyword) => Find(traditional, otherKeyword) is { } key ? _timeLengthDic[key] : 0;

    /// <summary>Sends everything if the app was used for long. What can't be sent is kept.</summary>
    public static void SendControlEvent()
    {
        LoadData();
        if (UseBaseDataCollection.onceAppTimeLength < longUse || _timeLengthDic.Count + _timePushFinishDic.Count == 0) return;
        var entries = new Dictionary<string, object>();
        foreach (var (key, seconds) in _timeLengthDic) entries[key] = seconds;
        foreach (var (key, result) in _timePushFinishDic) entries[_timeLengthDic.ContainsKey(key) ? key + "-完成情况" : key] = result;

        int lengths = _timeLengthDic.Count, sent = 0, number = 0;
        foreach (var part in entries.Chunk(batch))
        {
            if (!Utility.AnalyticsEvent(number == 0 ? eventName : $"{eventName}{number}", new Dictionary<string, object>(part))) break;
            sent += part.Length;
            number++;
        }
        foreach (string key in _timeLengthDic.Keys.Take(sent).ToArray()) _timeLengthDic.Remove(key);
        foreach (string key in _timePushFinishDic.Keys.Take(Math.Max(0, sent - lengths)).ToArray()) _timePushFinishDic.Remove(key);
        SaveData();
    }

    /// <summary>Older games still call it. What was sent is known without it.</summary>
    public static void SetLastSendTime() { }

    public static void ImmediatelySendData()
    {
        SendControlEvent();
        isNeedSave = true;
    }

    /// <summary>Adds what earlier runs have left, once.</summary>
    public static void LoadData()
    {
        if (isLoaded) return;
        string text;
        try { text = File.Exists(LogFile) ? File.ReadAllText(LogFile) : ""; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Exception(error);
            return;
        }
        isLoaded = true;
        var root = LmJson.DeserializeOrNull(text);
        foreach (var (key, seconds) in Table<int>(root, lengthsKey)) _timeLengthDic[key] = _timeLengthDic.GetValueOrDefault(key) + seconds;
        foreach (var (key, result) in Table<string>(root, resultsKey)) _timePushFinishDic.TryAdd(key, result ?? "");
    }

    /// <summary>Keeps what isn't sent yet. As long as the file can't be read it isn't written either.</summary>
    public static void SaveData()
    {
        LoadData();
        if (!isLoaded) return;
        bool isEmpty = _timeLengthDic.Count + _timePushFinishDic.Count == 0;
        string text = isEmpty ? "" : LmJson.Serialize(new Dictionary<string, object> { [lengthsKey] = _timeLengthDic, [resultsKey] = _timePushFinishDic }, LmJsonOptions.Readable);
        try { SafeFile.Write(LogFile, Encoding.UTF8.GetBytes(text)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Exception(error); }
    }

    /// <summary>Ends all running measurements. <see cref="EventPauseReinstate"/> begins them again.</summary>
    public static void QuitDataRefresh()
    {
        if (running.Count == 0) return;
        pauseDictionary.Clear();
        pauseDictionary.AddRange(running.Keys);
        foreach (string key in pauseDictionary) EventEnd(key);
        StreamPrefs.Save();
    }

    public static void EventPauseReinstate()
    {
        foreach (string key in pauseDictionary)
        {
            if (key == "") continue;
            EventBegin(key);
            if (!BasicEntry.Ins.IsIOSPlatform) DebugBuild.LogError("--------------engine采集恢复-------------" + key);
        }
        pauseDictionary.Clear(); // the next pause may find nothing running
    }

    public void QuitSaveData()
    {
        if (!isNeedSave) return;
        QuitDataRefresh();
        SaveData();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused && UMengEventControl._currentModule != "" && !UMengEventControl.GetIsHasEventModule())
        {
            UMengEventControl.AddEventModule();
            Utility.Event(UMengEventControl._currentModule + "模块跳出数");
        }
        if (!isNeedPauseTimer) return;
        if (paused)
        {
            UseBaseDataCollection.PauseBegin();
            pauseDictionary.Clear(); // what was over before doesn't go on afterwards
            isNeedSave = true;
            QuitSaveData();
            return;
        }
        UseBaseDataCollection.PauseEnd();
        if (UseBaseDataCollection.pauseTimeLength >= longPause) ImmediatelySendData();
        EventPauseReinstate();
    }

    protected override void OnQuit() => QuitSaveData();

    protected override void OnDestroyed()
    {
        QuitSaveData();
        base.OnDestroyed();
    }

    static string? Find(string word, string otherWord) =>
        _timeLengthDic.Keys.FirstOrDefault(key => key.Contains(word, StringComparison.Ordinal) && key.Contains(otherWord ?? "", StringComparison.Ordinal));

    static Dictionary<string, T?> Table<T>(LmJsonObject? root, string name) =>
        root?.AsDictionary()?.GetValueOrDefault(name) is { IsDictionary: true } table ? table.AsDictionary<T>() : [];
}
