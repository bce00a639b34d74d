namespace Lumetto.Yiro;

/// <summary>Makes the way back to the main thread.</summary>
[YiroExecutionOrder(-990)]
public class ThreadHelperInitializer : IAppInitializer
{
    public void Initialize() => new SceneObject("{ThreadHelper}").Add<ThreadHelper>();
}
