namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Its object ends some seconds after it was switched on.</summary>
public sealed class DelayDestroy : Component
{
    public float delayTime = 1;

    protected override void OnEnabled() => Object.Destroy(delayTime);
}
