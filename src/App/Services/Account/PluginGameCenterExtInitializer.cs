using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Asks once at the start who is signed in.</summary>
public class PluginGameCenterExtInitializer : IAppInitializer
{
    public void Initialize() => PluginGameCenterExt.ReadLoginStat();
}
