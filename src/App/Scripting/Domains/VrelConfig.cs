namespace Fernhold;

/// <summary>"Vrel/config.json". Its field names are the file's.</summary>
public class VrelConfig
{
    /// <summary>The domain that is there before the first scene. Usually there is none.</summary>
    public string? mainAssemblyName;
    public AppDomainLoaderData? appDomainLoader;
    public InitializerData[]? initializers;
}
