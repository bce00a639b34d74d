namespace Lumetto.Yiro;

/// <summary>A store that holds its map in memory and reads and writes it whole.</summary>
public abstract class DictionaryBasedDataStorageProvider : IAppSettingsProvider
{
    bool _autoSave;
    readonly AppSettingsPersistantProvider? _provider;
    (AppSettingsPersistantProvider Provider, UnreadMap Map)? unread;
    protected Dictionary<string, object?> _dataDict = [];

    protected DictionaryBasedDataStorageProvider() { }

    protected DictionaryBasedDataStorageProvider(AppSettingsPersistantProvider provider)
    {
        _provider = provider;
        Load();
    }

    public virtual event EventHandler? OnSave;

    /// <summary>The map. A file that couldn't be read when it was loaded is tried again first.</summary>
    protected Dictionary<string, object?> Map
    {
        get
        {
            if (unread is var (provider, missed)) ReadAgain(provider, missed);
            return _dataDict;
        }
    }

    public bool Load() => Load(_provider!);

    /// <summary>Takes the first file that reads, or else its backup. Without any the map stays as it is.</summary>
    public virtual bool Load(AppSettingsPersistantProvider provider)
    {
        bool isLoaded = false, isUnread = false;
        foreach (string path in provider.FilePaths)
        {
            isLoaded = Reads(path, false) || Reads(path, true);
            if (isLoaded) break;
        }
        unread = isUnread ? (provider, new(_dataDict)) : null;
        return isLoaded;

        bool Reads(string path, bool fromBackUp)
        {
            byte[]? bytes = provider.Load(path, fromBackUp);
            isUnread |= provider.IsUnread;
            return this.Reads(bytes);
        }
    }

    public virtual bool HasKey(string key) => Map.ContainsKey(key);
    public virtual string? GetString(string key, string? defaultValue) => GetObject(key, defaultValue);
    public virtual bool GetBool(string key, bool defaultValue) => GetObject(key, defaultValue);
    public virtual int GetInt(string key, int defaultValue) => GetObject(key, defaultValue);
    public virtual float GetFloat(string key, float defaultValue) => GetObject(key, defaultValue);

    /// <summary>A value of another type is an invalid cast.</summary>
    public virtual T? GetObject<T>(string key, T? defaultValue) => Map.TryGetValue(key, out object? value) ? StoredValue.As<T>(value) : defaultValue;

    public virtual void SetValue<T>(string key, T? value)
    {
        Map[key] = value;
        RaiseSave();
    }

    public virtual void DeleteKey(string key)
    {
        Map.Remove(key);
        RaiseSave();
    }

    public bool Save() => Save(_provider!);

    public virtual bool Save(AppSettingsPersistantProvider provider)
    {
        _ = Map;
        if (Serialize() is not { } bytes) return false;
        provider.ReadsWell = ReadsWell;
        if (!provider.FilePaths.Any(path => provider.Save(path, bytes))) return false;
        unread = null;
        return true;
    }

    public virtual void SetAutoSave(bool flag) => _autoSave = flag;

    protected void Empty()
    {
        unread = null;
        _dataDict.Clear();
    }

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

    void ReadAgain(AppSettingsPersistantProvider provider, UnreadMap missed)
    {
        var current = _dataDict;
        _dataDict = [];
        Load(provider);
        if (unread is null) missed.PutChanges(current, _dataDict);
        else (_dataDict, unread) = (current, (provider, missed));
    }

    void RaiseSave()
    {
        if (!_autoSave) OnSave?.Invoke(this, EventArgs.Empty);
    }
}
