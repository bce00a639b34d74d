using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Lets games find their way home from the first one on.</summary>
public class HomeFlowInitializer : IAppInitializer
{
    public void Initialize() => new SceneObject("[HomeFlow]").Add<HomeFlow>().Add<Zorbly.TimerManage>();
}
