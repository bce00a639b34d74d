namespace Lumetto.Yiro;

/// <summary>The app's usual store: a map in binary form.</summary>
public class BinaryDataStorage : DictionaryBasedDataStorageProvider
{
    public BinaryDataStorage() { }
    public BinaryDataStorage(AppSettingsPersistantProvider provider) : base(provider) { }

    /// <exception cref="ArgumentException">The file can't hold such a value.</exception>
    public override void SetValue<T>(string key, T? value) where T : default => base.SetValue(key, StoredValue.Kept(key, value));

    protected override bool Deserialize(byte[] bytes)
    {
        if (BinaryUtility.DeserializeBinary<Dictionary<string, object?>>(bytes) is not { } map) return false;
        _dataDict = map;
        return true;
    }

    protected override byte[]? Serialize() => BinaryUtility.SerializeBinary(_dataDict);
}
