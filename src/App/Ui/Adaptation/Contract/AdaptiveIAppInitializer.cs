using Lumetto.Yiro;

namespace Lumetto.Zorbly;

/// <summary>Notes in the log when the app begins to fit itself to screens. Everything else happens scene by scene.</summary>
[YiroExecutionOrder(30)]
public class AdaptiveIAppInitializer : IAppInitializer
{
    public void Initialize() => DebugBuild.Log("-----------特殊分辨率适配初始化------------");
}
