using System.Globalization;
using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>
/// The app's main store of flags, counters and texts. It is read on first use and stays in memory; callers save after
/// changes that matter, and the app when it pauses or ends. A backup stands beside the file.
/// </summary>
public static partial class StreamPrefs
{
    const string AssetInfos = ".assetInfos";

    /// <summary>Modules whose losses developers want to hear of.</summary>
    static readonly string[] watchedModules = ["博乐岛", "星港城", "星港城合包"];

    static Dictionary<string, object?>? _dictionary;
    static string? path;
    static bool _isHasLoad;
    static UnreadMap? unread;

    public static Dictionary<string, object?> dictionary
    {
        get
        {
            if (_dictionary is null)
            {
                _dictionary = [];
                Load(DataPrefs.PrefPath, false);
            }
            else if (unread is not null)
            {
                ReadAgain(unread);
            }
            return _dictionary;
        }
        set => _dictionary = value;
    }

    public static List<string> Keys => [.. dictionary.Keys];

    /// <summary>The name under which earlier versions kept the file. It is only read.</summary>
    static string OlderPath => Folders.Persistent + "/StreamPrefs";

    /// <summary>False when this file is loaded already and needn't be read again.</summary>
    public static bool Load(string path, bool reload)
    {
        if (path == StreamPrefs.path && !reload) return false;
        StreamPrefs.path = path;
        bool exists = File.Exists(path);
        DebugBuild.LogError(exists ? "streamprefs 加载新路径" : File.Exists(OlderPath) ? "streamprefs 加载老路径" : "streamprefs 没有持久化数据");
        unread = null;
        bool isUnread = false;
        _dictionary = BinaryUtility.LoadMap(path, ref isUnread) ?? BinaryUtility.DeserializeBinary<Dictionary<string, object?>>(OlderPath) ?? [];
        DebugBuild.LogError($"{path}-----------------加载内置数据-------------------{_dictionary.Count}-----{exists}");
        if (!_isHasLoad) Game.Saving += static () => Save();
        _isHasLoad = true;
        CleanUp(isLoading: true);
        if (isUnread) unread = new(_dictionary);
        return true;
    }

    /// <summary>Writes everything, an emptied map too. False when it couldn't, or when nothing was loaded yet.</summary>
    public static bool Save()
    {
        if (!_isHasLoad || string.IsNullOrEmpty(path)) return false;
        CleanUp(isLoading: false);
        if (!BinaryUtility.SaveMap(path, dictionary)) return false;
        unread = null;
        return true;
    }

    public static bool HasKey(string key) => dictionary.ContainsKey(key);
    public static int GetKeyCount() => dictionary.Count;

    public static void DeleteKey(string key)
    {
        if (!HasKey(key))
        {
            DebugBuild.LogError("streamprefs想要删除key，但不存在:" + key);
            return;
        }
        foreach (string module in watchedModules.Where(key.Contains))
            DebugBuild.LogError($"streamprefs----博乐岛----{module}啥持久化被删了------ {key}");
        DebugBuild.LogError("streamprefs删除key:" + key);
        dictionary.Remove(key);
    }

    /// <summary>In memory; the next save makes it last.</summary>
    public static void DeleteAll()
    {
        dictionary.Clear();
        unread = null;
    }

    /// <summary>Empties the file at once. What is set afterwards lasts only for this run.</summary>
    public static void ClearData()
    {
        DeleteAll();
        if (Save()) StoreFile.DeleteCopies(path!);
        path = "";
    }

    public static T? GetObject<T>(string key, T? defaultValue) =>
        dictionary.TryGetValue(key, out object? value) ? (value is null ? default : StoredValue.As<T>(value)) : defaultValue;

    /// <exception cref="ArgumentException">The file can't hold such a value.</exception>
    public static void SetObject(string key, object? value)
    {
        StoredValue.Check(key, value);
        dictionary[key] = value;
    }

    /// <summary>Enumeration values are kept as their names.</summary>
    public static T GetEnum<T>(string key, T defaultValue = default) where T : struct, Enum =>
        dictionary.TryGetValue(key, out object? value) ? (value as string).ToEnum(defaultValue) : defaultValue;

    public static DateTime GetDateTime(string key, DateTime defaultValue = default) =>
        dictionary.GetValueOrDefault(key) is string text
        && (DateTime.TryParseExact(text, "o", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date)
            || DateTime.TryParse(text, CultureInfo.CurrentCulture, out date)) ? date : defaultValue; // earlier versions wrote it as the region did

    public static void SetDateTime(string key, DateTime value) => dictionary[key] = value.ToString("o", CultureInfo.InvariantCulture);

    /// <summary>Moves a value to another key, or starts that key anew.</summary>
    public static void ReplaceKey<T>(string oldKey, string newKey, T? newStartValue, bool isKeepData)
    {
        if (!HasKey(oldKey)) return;
        SetObject(newKey, isKeepData ? GetObject<T>(oldKey, default) : newStartValue);
        DeleteKey(oldKey);
    }

    static T? Get<T>(string key, T? defaultValue) => dictionary.TryGetValue(key, out object? value) ? StoredValue.As<T>(value) : defaultValue;

    static void ReadAgain(UnreadMap missed)
    {
        var current = _dictionary!;
        Load(path!, reload: true);
        if (unread is null) missed.PutChanges(current, _dictionary!);
        else (_dictionary, unread) = (current, missed);
    }

    /// <summary>Drops what must not reach the file.</summary>
    static void CleanUp(bool isLoading)
    {
        foreach (var (key, value) in dictionary.ToArray())
        {
            if (value is null)
            {
                DebugBuild.LogError(key + "---数据测试--null--移除null--continue-- ");
            }
            else if (value is Enum)
            {
                DebugBuild.LogError($"{key}---数据测试--null--移除Enum--- {value}");
                if (isLoading) DebugBuild.LogError($"{key}---数据测试--null--other移除Enum--- {value}");
            }
            else if (key.Contains(AssetInfos))
            {
                DebugBuild.LogError($"{key}---数据测试--null--移除.assetInfos--- {value}");
            }
            else
            {
                continue;
            }
            DeleteKey(key);
        }
    }
}
