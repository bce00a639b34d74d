using Lumetto.Yiro;
using Lumetto.zorblyV2;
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
        Task.Run(GlobalData.GetSubpackage2AssetInfos); // home asks at once which games there are, and the first XML takes long
    }
}
