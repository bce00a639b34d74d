namespace Lumetto.Product.SuperApp;

/// <summary>The modules of one app that its siblings may promote.</summary>
public class SelfADConfig
{
    public List<SelfADConfigModule> availableModules = [];
}
