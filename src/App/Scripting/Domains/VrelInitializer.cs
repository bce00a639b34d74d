/*
 * Runs the bootstrap's early step at once and its late step when the first scene has loaded.
 */
using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Starts the script layer with the first scene.</summary>
[YiroExecutionOrder(-2000)]
public class VrelInitializer : IAppInitializer
{
    public void Initialize()
    {
        Scenes.Loaded += FirstSceneLoaded;
        VrelBootstrap.RunBeforeSceneLoad();
    }

    static void FirstSceneLoaded(Scene scene, SceneMode mode)
    {
        // Later scenes must not run the late step again.
        Scenes.Loaded -= FirstSceneLoaded;
        VrelBootstrap.RunAfterSceneLoad();
    }
}
