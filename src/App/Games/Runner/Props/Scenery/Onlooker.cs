namespace Lumetto.Zorbly;

/// <summary>Somebody beside the road: looks out for the car, and is happy when it comes.</summary>
public sealed class Onlooker : Component
{
    const float near = 46;
    bool isHappy;

    protected override void OnFrame()
    {
        var car = DriveCar.Instance.Transform.Position;
        bool now = Vector3.DistanceSquared(Transform.Position, car) < near * near;
        if (now == isHappy) return;
        isHappy = now;
        if (Get<Animator>() is { } animator) animator.CrossFade(!now ? "idle" : animator.LengthOf("wave") > 0 && Object.Name.Length % 2 == 0 ? "wave" : "happy", 0.2f);
    }
}
