namespace Lumetto.Yiro;

/// <summary>The older list of sound bundles, as its file holds it.</summary>
public class AudioManifest
{
    public List<AudioABConfigData>? dataList;

    /// <summary>The code name of the game.</summary>
    public string? prefix;

    /// <summary>The folder of the file.</summary>
    [LmJsonIgnore] public string? baseUrl;

    public void Optimize()
    {
        foreach (var data in dataList ?? []) data.prefix = prefix;
    }
}
