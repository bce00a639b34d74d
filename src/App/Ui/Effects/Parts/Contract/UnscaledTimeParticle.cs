/// <summary>Lets particles fly on while the game is frozen.</summary>
public class UnscaledTimeParticle : Component
{
    protected override void OnFrame()
    {
        if (Time.Scale < 0.01f) Get<ParticleSystem>()?.Simulate(Time.RealDelta);
    }
}
