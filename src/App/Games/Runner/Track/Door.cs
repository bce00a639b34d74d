using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>A gate: driving through gives the child another car, and a full meter.</summary>
public class Door : Component
{
    /// <summary>The new car; at least 1.</summary>
    public int CarIndex = 1;

    /// <summary>Sparks for each new car.</summary>
    public SceneObject[] _changeEffect = [];

    /// <summary>Seconds until the new car is there.</summary>
    public float speed1 = 0.4f;

    /// <summary>Seconds until the sparks are gone.</summary>
    public float speed2 = 1;

    /// <summary>The driver's jump.</summary>
    public TweenAnimation? fenxTween;

    /// <summary>Melts one car into the other, for cars whose materials can do that.</summary>
    public void sat()
    {
        var car = DriveCar.Instance;
        Material[] old = MaterialsOf(car.CarIndex), next = MaterialsOf(CarIndex);
        new Sequence().Then(Blend(old, "_Lerp", 0, 1)).Then(Blend(old, "_Lerp2", 0, 1))
            .Then(Blend(next, "_Lerp2", 1, 0).OnStart(() => car.CarIndex = CarIndex)).Then(Blend(old, "_Lerp", 1, 0));

        Material[] MaterialsOf(int index) => [.. car._cars[index].GetInChildren<Renderer>(includeInactive: true)!.Materials.Take(2)];

        static Tween Blend(Material[] materials, string property, float from, float to) =>
            Tweens.Change(from, to, 0.3f, value => { foreach (var material in materials) material.SetFloat(property, value); });
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        RunnerSound.Say(RoadSounds.NewCar);
        RunnerSound.Play(RoadSounds.Gate);
        PowerManager.Instance.Refill();
        DriveCar.Instance.Exchange(CarIndex, speed1);
        if (CarIndex >= 1 && CarIndex <= _changeEffect.Length)
        {
            var sparks = _changeEffect[CarIndex - 1];
            sparks.Active = true;
            Tweens.DelayedCall(speed2, () => sparks.Active = false, this);
        }
        fenxTween?.Restart();
    }
}
