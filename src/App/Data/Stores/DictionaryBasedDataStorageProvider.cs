namespace Lumetto.Yiro;

/// <summary>A store that holds its map in memory and reads and writes it whole.</summary>
public abstract class DictionaryBasedDataStorageProvider : IAppSettingsProvider
{
    bool _autoSave;
    readonly AppSettingsPersistantProvider? _provider;
    protected Dictionary<string, object?> _dataDict = [];

    protected DictionaryBasedDataStorageProvider() { }

    protected DictionaryBasedDataStorageProvider(AppSettingsPersistantProvider provider)
    {
        _provider = provider;
        Load();
    }

    public virtual event EventHandler? OnSave;

    public bool Load() => Load(_provider!);

    /// <summary>Takes the first file that reads, or else its backup. Without any the map stays as it is.</summary>
    public virtual bool Load(AppSettingsPersistantProvider provider)
    {
        foreach (string path in provider.FilePaths)
        {
            if (Reads(provider.Load(path, false)) || Reads(provider.Load(path, true))) return true;
        }
        return false;
    }

    public virtual bool HasKey(string key) => _dataDict.ContainsKey(key);
    public virtual string? GetString(string key, string? defaultValue) => GetObject(key, defaultValue);
    public virtual bool GetBool(string key, bool defaultValue) => GetObject(key, defaultValue);
    public virtual int GetInt(string key, int defaultValue) => GetObject(key, defaultValue);
    public virtual float GetFloat(string key, float defaultValue) => GetObject(key, defaultValue);

    /// <summary>A value of another type is an invalid cast.</summary>
    public virtual T? GetObject<T>(string key, T? defaultValue) => _dataDict.TryGetValue(key, out object? value) ? StoredValue.As<T>(value) : defaultValue;

    public virtual void SetValue<T>(string key, T? value)
    {
        _dataDict[key] = value;
        RaiseSave();
    }

    public virtual void DeleteKey(string key)
    {
        _dataDict.Remove(key);
        RaiseSave();
    }

    public bool Save() => Save(_provider!);

    public virtual bool Save(AppSettingsPersistantProvider provider)
    {
        if (Serialize() is not { } bytes) return false;
        provider.ReadsWell = ReadsWell;
        return provider.FilePaths.Any(path => provider.Save(path, bytes));
    }

    public virtual void SetAutoSave(bool flag) => _autoSave = flag;

    /// <summary>Takes the map from a file's bytes; false leaves it as it is.</summary>
    protected abstract bool Deserialize(byte[] bytes);

    /// <summary>The file's bytes, or null after logging why there are none.</summary>
    protected abstract byte[]? Serialize();

    bool Reads(byte[]? bytes) => bytes is { Length: > 0 } && Deserialize(bytes);

    bool ReadsWell(byte[] bytes)
    {
        var current = _dataDict;
        _dataDict = [];
        try
        {
            return Reads(bytes);
        }
        finally
        {
            _dataDict = current;
        }
    }

    void RaiseSave()
    {
        if (!_autoSave) OnSave?.Invoke(this, EventArgs.Empty);
    }
}
