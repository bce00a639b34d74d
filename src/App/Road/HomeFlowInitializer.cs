using Lumetto.Yiro;

namespace Zorbly.Home;

/// <summary>Lets games find their way home from the first one on.</summary>
public class HomeFlowInitializer : IAppInitializer
{
    public void Initialize() => new SceneObject("[HomeFlow]").Add<HomeFlow>().Add<Lumetto.Zorbly.TimerManage>();
}
