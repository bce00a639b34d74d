using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// The open save file: small values by key, one file for each story or tool. Changes are written when a scene ends, when
/// the app pauses or quits, and before another file is opened.
/// </summary>
public static class DataSave
{
    /// <summary>What isn't written yet, by file. Beside the open one these are files whose save has failed.</summary>
    static readonly Dictionary<string, MyBinaryDataStorage> changed = [];

    static MyBinaryDataStorage? _appSettingsProvider;
    static string _dataFileName = "";

    /// <summary>The file of the store, also after it was closed.</summary>
    static string storeName = "";
    static AutoSaveData? saver;

    static MyBinaryDataStorage? Open
    {
        get
        {
            saver ??= new SceneObject("[AutoSaveData]").Add<AutoSaveData>();
            if (_dataFileName.Length == 0) Log.Error("未初始化！！！");
            return _appSettingsProvider;
        }
    }

    public static void Init(string dataFileName)
    {
        saver ??= new SceneObject("[AutoSaveData]").Add<AutoSaveData>();
        if (dataFileName == _dataFileName) return;
        var provider = new AssignAppSettingsPersistantProvider(dataFileName);
        Save();
        if (!changed.TryGetValue(dataFileName, out _appSettingsProvider))
        {
            _appSettingsProvider = new();
            _appSettingsProvider.Load(provider);
        }
        _dataFileName = storeName = dataFileName;
    }

    public static bool HasKey(string key) => Open?.HasKey(key) ?? false;
    public static string? GetString(string key, string? defaultValue = null) => GetObject(key, defaultValue);
    public static bool GetBool(string key, bool defaultValue = false) => GetObject(key, defaultValue);
    public static int GetInt(string key, int defaultValue = 0) => GetObject(key, defaultValue);
    public static float GetFloat(string key, float defaultValue = 0) => GetObject(key, defaultValue);
    public static T? GetObject<T>(string key, T? defaultValue) => Open is { } store ? store.GetObject(key, defaultValue) : defaultValue;

    public static void SetValue<T>(string key, T? value)
    {
        if (Open is not { } store) return;
        store.SetValue(key, value);
        changed[storeName] = store;
    }

    public static void DeleteKey(string key)
    {
        if (Open is not { } store) return;
        store.DeleteKey(key);
        changed[storeName] = store;
    }

    /// <summary>False when changes couldn't be written. They are kept, and the next save tries again.</summary>
    public static bool Save()
    {
        foreach (var (name, store) in changed)
        {
            if (Platform.IsDebug) Log.Error("保存数据:" + name);
            if (store.Save(new AssignAppSettingsPersistantProvider(name))) changed.Remove(name);
            else Log.Error($"The save file {name} couldn't be written.");
        }
        return changed.Count == 0;
    }

    /// <summary>Empties a file, which is then the open one.</summary>
    public static void Delete(string fileName)
    {
        Init(fileName);
        _appSettingsProvider!.Clear();
        changed[fileName] = _appSettingsProvider;
        Save();
    }

    /// <summary>Empties and closes the open file.</summary>
    public static void Delete()
    {
        if (_dataFileName.Length == 0) return;
        Delete(_dataFileName);
        _dataFileName = "";
    }

    /// <summary>Writes the open map to another file as well. False when it couldn't.</summary>
    public static bool SaveAs(string fileName)
    {
        if (Open is not { } store) return false;
        var copy = new MyBinaryDataStorage();
        copy.SetDict(store.GetDict());
        bool isSaved = copy.Save(new AssignAppSettingsPersistantProvider(fileName));
        if (copy.GetBytes() is { } bytes) LmFileUtil.WriteAllBytes(PathUtil.Build(Folders.Persistent, fileName), bytes);
        return isSaved;
    }
}
