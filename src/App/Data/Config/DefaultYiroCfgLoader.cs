namespace Lumetto.Yiro;

/// <summary>Takes the configuration from the built-in resources, for builds that have no other loader.</summary>
public class DefaultYiroCfgLoader : IYiroCfgLoader
{
    public string? Load() => Resources.Load<TextAsset>(YiroCfg.BUILD_EXPORT_PATH)?.Text;
}
