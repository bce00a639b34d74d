using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// The open save file: small values by key, one file for each story or tool. Changes are written when a scene ends, when
/// the app pauses or quits, and before another file is opened.
/// </summary>
public static class DataSave
{
    static MyBinaryDataStorage? _appSettingsProvider;
    static AssignAppSettingsPersistantProvider? _assignAppSettingsPersistantProvider;
    static string _dataFileName = "";
    static bool _isNeedSave;

    static DataSave() => new SceneObject("[AutoSaveData]").Add<AutoSaveData>();

    static MyBinaryDataStorage? Open
    {
        get
        {
            if (_dataFileName.Length == 0) Log.Error("未初始化！！！");
            return _appSettingsProvider;
        }
    }

    public static void Init(string dataFileName)
    {
        if (dataFileName == _dataFileName) return;
        var provider = new AssignAppSettingsPersistantProvider(dataFileName);
        Save();
        _assignAppSettingsPersistantProvider = provider;
        _appSettingsProvider = new MyBinaryDataStorage();
        _appSettingsProvider.Load(provider);
        _isNeedSave = false;
        _dataFileName = dataFileName;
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
        _isNeedSave = true;
        store.SetValue(key, value);
    }

    public static void DeleteKey(string key)
    {
        if (Open is not { } store) return;
        store.DeleteKey(key);
        _isNeedSave = true;
    }

    /// <summary>False when changes couldn't be written. They are kept, and the next save tries again.</summary>
    public static bool Save()
    {
        if (!_isNeedSave) return true;
        if (BasicEntry.Ins.IsDebugBuild) Log.Error("保存数据:" + _dataFileName);
        _isNeedSave = !_appSettingsProvider!.Save(_assignAppSettingsPersistantProvider!);
        if (_isNeedSave) Log.Error($"The save file {_dataFileName} couldn't be written.");
        return !_isNeedSave;
    }

    /// <summary>Empties a file, which is then the open one.</summary>
    public static void Delete(string fileName)
    {
        Init(fileName);
        _appSettingsProvider!.Clear();
        _isNeedSave = true;
        Save();
    }

    /// <summary>Empties and closes the open file.</summary>
    public static void Delete()
    {
        if (_dataFileName.Length == 0) return;
        Delete(_dataFileName);
        _dataFileName = "";
    }

    /// <summary>Writes the open map to another file as well.</summary>
    public static void SaveAs(string fileName)
    {
        if (Open is not { } store) return;
        var copy = new MyBinaryDataStorage();
        copy.SetDict(store.GetDict());
        copy.Save(new AssignAppSettingsPersistantProvider(fileName));
        if (copy.GetBytes() is { } bytes) LmFileUtil.WriteAllBytes(PathUtil.Build(Folders.Persistent, fileName), bytes);
    }
}
