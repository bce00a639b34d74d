using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

/// <summary>Starts the engine with its services. In editions without promotions it stays idle.</summary>
public class SelfADInitializer : IAppInitializer
{
    public void Initialize()
    {
        var watchDog = new SceneObject("[SuperAppSelfAD]").Add<SelfADWatchDog>();
        watchDog.Object.Keep();
        SelfADServiceProvider.WatchDog = watchDog;
        SelfADServiceProvider.AppInfo = new SelfADAppInfo();
        SelfADServiceProvider.DataService = new SelfADDataService();
        SelfAD.Init();
        SelfAD.Ins!.CheckResetTimeData();
    }
}
