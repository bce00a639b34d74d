namespace Lumetto.Yiro;

/// <summary>A group of sounds: one bundle, or one for each language.</summary>
public class AudioABConfigData
{
    public string? name;
    public bool isLocalizedData;
    public List<AudioABConfigSubData> subDataList = [];
    [LmJsonIgnore] public string? prefix;

    /// <summary>Never set: the manifest has the folder.</summary>
    [LmJsonIgnore] public string? baseUrl;

    public AudioABConfigSubData? GetSubDataByKey(string? key) => subDataList.Find(data => data.key == key);
}
