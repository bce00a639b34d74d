namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Lets an animation or a button end the sparks of a red light.</summary>
public sealed class RedLight : Component
{
    ParticleSystem? sparks;

    public void Test() => sparks?.Rate = 0;

    protected override void OnCreated() => sparks = Get<ParticleSystem>();
}
