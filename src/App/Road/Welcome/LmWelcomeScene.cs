using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Lets a scene end the host's splash without a line of its own.</summary>
[ScriptExecutionOrder(-1000)]
public class LmWelcomeScene : Component
{
    protected override void OnCreated()
    {
        Log.Info("LmWelcomeScene");
        Object.Add<LmWelcomeCloseSplashScreen>();
    }
}
