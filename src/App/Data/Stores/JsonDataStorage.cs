using System.Text;

namespace Lumetto.Yiro;

/// <summary>A store whose file is a JSON object that people can read.</summary>
public class JsonDataStorage : DictionaryBasedDataStorageProvider
{
    public JsonDataStorage() { }
    public JsonDataStorage(AppSettingsPersistantProvider provider) : base(provider) { }

    public override T? GetObject<T>(string key, T? defaultValue) where T : default =>
        _dataDict.TryGetValue(key, out object? value) ? ((LmJsonObject)value!).To<T>() : defaultValue;

    public override void SetValue<T>(string key, T? value) where T : default => base.SetValue(key, new LmJsonObject(value));

    protected override bool Deserialize(byte[] bytes)
    {
        try
        {
            if (LmJson.Deserialize(Encoding.UTF8.GetString(bytes))?.AsDictionary() is not { } members) return false;
            // A malformed member has no value: it counts as null rather than as a reason to lose the others.
            foreach (var (key, value) in members) _dataDict[key] = value ?? new LmJsonObject(null);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    protected override byte[]? Serialize()
    {
        try
        {
            return LmFileUtil.GetBytes(LmJson.Serialize(_dataDict));
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
