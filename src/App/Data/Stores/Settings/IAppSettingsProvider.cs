namespace Lumetto.Yiro;

/// <summary>A store of settings by text key, kept as one file.</summary>
public interface IAppSettingsProvider
{
    /// <summary>Raised after each change, unless silenced by <see cref="SetAutoSave"/>.</summary>
    event EventHandler? OnSave;

    bool Load(AppSettingsPersistantProvider provider);
    bool HasKey(string key);
    string? GetString(string key, string? defaultValue);
    bool GetBool(string key, bool defaultValue);
    int GetInt(string key, int defaultValue);
    float GetFloat(string key, float defaultValue);
    T? GetObject<T>(string key, T? defaultValue);
    void SetValue<T>(string key, T? value);
    void DeleteKey(string key);

    /// <summary>False when nothing could be written; the changes then stay in memory.</summary>
    bool Save(AppSettingsPersistantProvider provider);

    /// <summary>True tells the store that its owner saves by itself: changes raise no event.</summary>
    void SetAutoSave(bool flag);
}
