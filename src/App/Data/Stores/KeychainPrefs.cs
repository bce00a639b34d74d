using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>
/// A store that outlives a reinstall: beside the app's own file it keeps a copy on the device's shared storage, and the
/// later of the two counts. It is loaded on the main thread, by this component or by the first use of the map.
/// </summary>
public partial class KeychainPrefs : Component
{
    const string lastSaveTimeKey = "keychain-lastSaveTime";

    static Dictionary<string, object?>? _dictionary;
    static string? key;
    static string sdcardPath = "";
    static bool isHaveSDCardPermission;

    static UnreadMap? unread;

    /// <summary>What other threads set before the first load. The load puts it on top of what it reads.</summary>
    static readonly Dictionary<string, object?> early = [];

    public static Dictionary<string, object?>? dictionary
    {
        get
        {
            if (!ThreadHelper.IsMainThread) return _dictionary;
            if (_dictionary is null) LoadNew();
            else if (unread is not null) ReadAgain(unread);
            return _dictionary;
        }
        set => _dictionary = value;
    }

    public static bool _isHasDic => _dictionary is not null;
    public static List<string> Keys => [.. dictionary?.Keys ?? Enumerable.Empty<string>()];

    static string keyTemp => "keychain-" + BasicEntry.Ins.Identifier;
    static string path => LocalPath(keyTemp);

    static Dictionary<string, object?> Known => dictionary ?? early;

    static string LocalPath(string name) => Folders.Persistent + "/" + name;

    public static int GetKeyCount() => dictionary?.Count ?? 0;
    public static bool HasKey(string key) => Known.ContainsKey(key);

    /// <summary>In memory; the next save makes it last.</summary>
    public static void DeleteKey(string key) => Known.Remove(key);
    public static void DeleteAll()
    {
        Known.Clear();
        unread = null;
    }

    /// <summary>Empties all copies; the next load reads them again.</summary>
    public static void ClearData()
    {
        DeleteAll();
        if (Save())
        {
            StoreFile.DeleteCopies(path);
            if (sdcardPath.Length > 0) StoreFile.DeleteCopies(sdcardPath);
        }
        key = "";
    }

    public static T? GetObject<T>(string key, T? defaultValue) =>
        Known.TryGetValue(key, out object? value) ? (value is null ? default : StoredValue.As<T>(value)) : defaultValue;

    /// <exception cref="ArgumentException">The file can't hold such a value.</exception>
    public static void SetObject(string key, object? value) => Known[key] = StoredValue.Kept(key, value);

    public static void ReplaceKey<T>(string oldKey, string newKey)
    {
        if (!HasKey(oldKey)) return;
        SetObject(newKey, GetObject<T>(oldKey, default));
        DeleteKey(oldKey);
    }

    /// <summary>Hands a value over to the host's keychain.</summary>
    public static void ReplaceStringData(string oldKey, string oldValue)
    {
        DebugBuild.LogError(oldKey + "----映射到新的数据----" + oldValue);
        KeyChainPrefs.SetKeyChain(oldKey, oldValue);
        DeleteKey(oldKey);
    }

    public static void LoadNew()
    {
        if (!isHaveSDCardPermission)
        {
            DebugBuild.Log("----加载Keychain内置数据--加载数据新接口--有存储权限--- ");
            isHaveSDCardPermission = true;
        }
        GetSDCardPathAndLoad();
    }

    public static void GetSDCardPathAndLoad() => GetSDCardPath(() => Load(false));

    /// <summary>Finds the copy on shared storage. The action runs in any case: without an answer the local file has to do.</summary>
    public static void GetSDCardPath(Action action)
    {
        if (sdcardPath.Length == 0 && BasicEntry.Ins.IsAndroidPlatform && OpenProtocol.Invoke("base/getSDCardPath", null, out var data))
        {
            string root = data?.ToString() ?? "";
            DebugBuild.Log("----GetSDCardPath---获取sd卡路径--------" + root);
            if (root.Length > 0) sdcardPath = root + "/com.tavrin.lumetto/" + keyTemp;
        }
        action();
    }

    public static void Load(bool reload)
    {
        if (!isHaveSDCardPermission || (key == keyTemp && !reload)) return;
        DebugBuild.Log("-------加载Keychain内置数据--Load--start--- " + sdcardPath);
        key = keyTemp;
        bool isUnread = false;
        _dictionary = Later(BinaryUtility.LoadMap(path, ref isUnread), sdcardPath.Length > 0 ? BinaryUtility.LoadMap(sdcardPath, ref isUnread) : null) ?? [];
        unread = isUnread ? new(_dictionary) : null;
        foreach (var (name, value) in early) _dictionary[name] = value;
        early.Clear();
        foreach (var (name, value) in _dictionary) DebugBuild.Log($"{name}-------加载Keychain内置数据-------- {value}");
    }

    /// <summary>Writes all copies. False when one of them couldn't be written.</summary>
    public static bool Save()
    {
        try
        {
            if (dictionary is not { } map) return false;
            map[lastSaveTimeKey] = DateTime.SpecifyKind(Time.Date, DateTimeKind.Local);
            if (!Write(map, path, sdcardPath)) return false;
            unread = null;
            DebugBuild.LogError($"{path}----#####----存储Keychain内置数据----#####----- {map.Count}");
            foreach (var (name, value) in map) DebugBuild.Log($"{name}-------存储Keychain内置数据-------- {value}");
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    /// <summary>Writes the texts alone under a test name, beside the real copies.</summary>
    public static void SaveTest2()
    {
        var texts = new Dictionary<string, object?>();
        foreach (var (name, value) in Known)
        {
            if (value is not string text) continue;
            DebugBuild.Log($"{name}-------数据存储测试SaveTest2---string----{text}");
            texts.Add(name, text);
        }
        string test = keyTemp + "-Test";
        Write(texts, LocalPath(test), sdcardPath.Length > 0 ? Path.GetDirectoryName(sdcardPath) + "/" + test : "");
    }

    protected override void OnCreated()
    {
        Object.Keep();
        if (!isHaveSDCardPermission) LoadNew();
    }

    protected override void OnQuit() => Save();

    static T? Get<T>(string key, T? defaultValue) => Known.TryGetValue(key, out object? value) ? StoredValue.As<T>(value) : defaultValue;

    static void ReadAgain(UnreadMap missed)
    {
        var current = _dictionary!;
        Load(reload: true);
        if (unread is null) missed.PutChanges(current, _dictionary!);
        else (_dictionary, unread) = (current, missed);
    }

    static bool Write(Dictionary<string, object?> map, string local, string mirror)
    {
        if (BinaryUtility.SerializeBinary(map) is not { } bytes) return false;
        bool isWritten = BinaryUtility.SaveMap(local, bytes);
        return (mirror.Length == 0 || BinaryUtility.SaveMap(mirror, bytes)) && isWritten;
    }

    /// <summary>A copy without a time is older than any other; of equally old ones the mirror counts.</summary>
    static Dictionary<string, object?>? Later(Dictionary<string, object?>? local, Dictionary<string, object?>? mirror)
    {
        DebugBuild.LogError($"{path}----#####----加载Keychain内置数据----#####-----1:{local?.Count ?? 0}-----2:{mirror?.Count ?? 0}");
        if (local is null || mirror is null) return local ?? mirror;
        return SaveTime(local) > SaveTime(mirror) ? local : mirror;
    }

    static long SaveTime(Dictionary<string, object?> map) => map.GetValueOrDefault(lastSaveTimeKey) is DateTime time ? time.Ticks : -1;
}
