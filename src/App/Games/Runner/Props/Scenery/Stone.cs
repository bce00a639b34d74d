using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>A stone that falls into the water.</summary>
public class Stone : Component
{
    public Wave bolang = null!;

    /// <summary>The animation of its fall calls this.</summary>
    public void StoneDown()
    {
        RunnerSound.Play(RoadSounds.Splash);
        bolang.Enabled = true;
        bolang.BeginBolang();
    }
}
