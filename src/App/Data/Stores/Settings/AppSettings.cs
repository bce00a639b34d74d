namespace Lumetto.Yiro;

/// <summary>The app-wide settings: loaded on first use, written after every change.</summary>
public static class AppSettings
{
    static IAppSettingsProvider? _current;

    /// <summary>The type of store to make. Counts until the first use of <see cref="Current"/>.</summary>
    public static Type DefaultAppSettingsProviderType { get; set; } = typeof(BinaryDataStorage);

    /// <summary>Where the store is loaded from and saved to.</summary>
    public static AppSettingsPersistantProvider PersistProvider { get; set; } = new();

    public static IAppSettingsProvider Current => _current ??= Open();

    static IAppSettingsProvider Open()
    {
        if (!typeof(IAppSettingsProvider).IsAssignableFrom(DefaultAppSettingsProviderType))
            throw new InvalidCastException("DefaultAppSettingsProviderType is not assignable from \"IAppSettingsProvider\"");
        var store = (IAppSettingsProvider)Activator.CreateInstance(DefaultAppSettingsProviderType)!;
        store.Load(PersistProvider);
        store.OnSave += (_, _) =>
        {
            if (!store.Save(PersistProvider)) Log.Error("The app's settings couldn't be saved; the next change tries again.");
        };
        return store;
    }
}
