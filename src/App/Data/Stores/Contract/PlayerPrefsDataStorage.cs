namespace Lumetto.Yiro;

/// <summary>A store without a file of its own: it keeps texts, integers, floats and booleans in the engine's prefs.</summary>
public class PlayerPrefsDataStorage : IAppSettingsProvider
{
    bool _autoSave;

    public virtual event EventHandler? OnSave;

    public virtual bool Load(AppSettingsPersistantProvider provider) => true;
    public virtual bool Save(AppSettingsPersistantProvider provider) => Prefs.Save();
    public virtual bool HasKey(string key) => Prefs.Has(key);
    public virtual string? GetString(string key, string? defaultValue) => Prefs.Has(key) ? Prefs.GetText(key) : defaultValue;
    public virtual int GetInt(string key, int defaultValue) => Prefs.GetInt(key, defaultValue);
    public virtual float GetFloat(string key, float defaultValue) => Prefs.GetFloat(key, defaultValue);

    /// <summary>Booleans are kept as text; what isn't one gives the default.</summary>
    public virtual bool GetBool(string key, bool defaultValue) => bool.TryParse(Prefs.GetText(key), out bool value) ? value : defaultValue;

    public virtual T? GetObject<T>(string key, T? defaultValue) => (T?)GetObject(key, typeof(T), defaultValue);

    object? GetObject(string key, Type type, object? defaultValue)
    {
        if (type == typeof(string)) return GetString(key, (string?)defaultValue);
        if (type == typeof(int)) return GetInt(key, (int)defaultValue!);
        if (type == typeof(float)) return GetFloat(key, (float)defaultValue!);
        if (type == typeof(bool)) return GetBool(key, (bool)defaultValue!);
        throw Unsupported();
    }

    public virtual void SetValue<T>(string key, T? value)
    {
        // By the asked type, not the value's own: what was stored as an object couldn't be asked for again.
        if (typeof(T) == typeof(string)) Prefs.Set(key, (string?)(object?)value ?? "");
        else if (typeof(T) == typeof(int)) Prefs.Set(key, (int)(object)value!);
        else if (typeof(T) == typeof(float)) Prefs.Set(key, (float)(object)value!);
        else if (typeof(T) == typeof(bool)) Prefs.Set(key, value!.ToString()!);
        else throw Unsupported();
        RaiseSave();
    }

    public virtual void DeleteKey(string key)
    {
        Prefs.Delete(key);
        RaiseSave();
    }

    public virtual void SetAutoSave(bool flag) => _autoSave = flag;

    void RaiseSave()
    {
        if (!_autoSave) OnSave?.Invoke(this, EventArgs.Empty);
    }

    static NotSupportedException Unsupported() => new("PlayerPrefs不支持获取其它类型的数据");
}
