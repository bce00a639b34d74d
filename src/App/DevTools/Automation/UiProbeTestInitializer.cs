using UiProbe;

namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Starts the test server, in development builds whose configuration asks for it.</summary>
[YiroExecutionOrder(20)]
public class UiProbeTestInitializer : IAppInitializer
{
    UiProbeManager? server;

    public virtual void Initialize()
    {
        if (!Device.IsDevelopment || !YiroCfg.App.GetBool("uiprobetest")) return;
        server?.Object.DestroyNow();
        var home = new SceneObject("[UiProbeManager]");
        home.Keep();
        server = home.Add<UiProbeManager>();
        server.OnCommandReceived += static (_, _, _) => { }; // so tools hear that their command has arrived
    }
}
