using Lumetto.Yiro;
using UserLogCollection;

namespace Zorbly.Home;

/// <summary>Lets games find their way home from the first one on.</summary>
public class HomeFlowInitializer : IAppInitializer
{
    public void Initialize()
    {
        var flow = new SceneObject("[HomeFlow]");
        flow.Add<HomeFlow>();
        flow.Add<Lumetto.Zorbly.TimerManage>();
        flow.Add<UserLogCollectionSystem>();
        flow.Add<PlayReports>();
    }
}
