using System.Text;
using System.Text.Json;

namespace Lumetto.Yiro;

/// <summary>A store whose file is a JSON object that people can read.</summary>
public class JsonDataStorage : DictionaryBasedDataStorageProvider
{
    public JsonDataStorage() { }
    public JsonDataStorage(AppSettingsPersistantProvider provider) : base(provider) { }

    public override T? GetObject<T>(string key, T? defaultValue) where T : default =>
        Map.TryGetValue(key, out object? value) ? ((LmJsonObject)value!).To<T>() : defaultValue;

    public override void SetValue<T>(string key, T? value) where T : default
    {
        // As the file will give it back. What it can't hold, such as an object that contains itself, raises here and not at each save.
        base.SetValue(key, LmJson.Deserialize(LmJson.Serialize(new object?[] { value }))!.AsList()![0]);
    }

    protected override bool Deserialize(byte[] bytes)
    {
        try
        {
            ReadOnlyMemory<byte> text = bytes.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? bytes.AsMemory(Encoding.UTF8.Preamble.Length) : bytes;
            // The app's own reader takes half a text for a whole one, and the good backup would then be replaced.
            using (JsonDocument.Parse(text, new() { AllowTrailingCommas = true, MaxDepth = LmJson.MaxDepth })) { }
            if (LmJson.Deserialize(Encoding.UTF8.GetString(text.Span))?.AsDictionary() is not { } members) return false;
            foreach (var (key, value) in members) _dataDict[key] = value;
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
