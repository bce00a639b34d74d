namespace Lumetto.Product.SuperApp;

/// <summary>A module, by the name of its sub-package.</summary>
public class SelfADConfigModule
{
    public string? name;
}
