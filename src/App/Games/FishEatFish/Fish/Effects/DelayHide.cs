namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Its object is switched off some real seconds after it was switched on.</summary>
public sealed class DelayHide : Component
{
    public float delayHideDuration = 1;

    protected override void OnEnabled() => Tweens.DelayedCall(delayHideDuration, () => Object.Active = false, this);
}
