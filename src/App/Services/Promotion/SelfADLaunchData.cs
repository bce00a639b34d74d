namespace Lumetto.Product.SuperApp;

/// <summary>What an app hands to the sibling that it opens.</summary>
public class SelfADLaunchData
{
    public string? fromAppKey, subPackageName;
}
