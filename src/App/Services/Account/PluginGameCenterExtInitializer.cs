using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Asks once at the start who is signed in.</summary>
[YiroExecutionOrder(40)]
public class PluginGameCenterExtInitializer : IAppInitializer
{
    public void Initialize() => PluginGameCenterExt.ReadLoginStat();
}
