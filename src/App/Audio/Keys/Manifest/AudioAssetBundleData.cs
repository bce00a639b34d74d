namespace Lumetto.Yiro;

/// <summary>One bundle of sounds: where each file lies, by its name without ending.</summary>
public class AudioAssetBundleData(string name, bool isLocalized)
{
    public string Name { get; } = name;
    public bool IsLocalized { get; } = isLocalized;

    /// <summary>Null if there are languages.</summary>
    public Dictionary<string, string>? Files { get; } = isLocalized ? null : [];

    /// <summary>By language first.</summary>
    public Dictionary<string, Dictionary<string, string>>? LocalizedFiles { get; } = isLocalized ? [] : null;
}
