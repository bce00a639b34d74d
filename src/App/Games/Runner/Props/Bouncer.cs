using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>A soft mushroom on the road that throws the car into the air, each time.</summary>
public sealed class Bouncer : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        DriveCar.Instance.Bounce();
        Tweens.Of(Transform).Kill();
        Transform.LocalScale = new(1.35f, 0.35f, 1.35f);
        Transform.ScaleTo(1, 0.7f).Ease(Ease.OutElastic);
    }
}
