using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>A friend beside the road: looks out for the car, is happy when it comes, and jumps when touched.</summary>
public sealed class Onlooker : Component, IPointerDown
{
    const float near = 46;          // units from which it sees the car
    const float jump = 1.3f;        // units
    const float halfJump = 0.22f;   // seconds up, and the same down

    /// <summary>Each has a voice of its own.</summary>
    public float Pitch = 1;

    /// <summary>The motion with which it greets the car.</summary>
    public string Greeting = "happy";
    bool isHappy;
    float ground = float.NaN;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (float.IsNaN(ground)) ground = Transform.LocalPosition.Y;
        Tweens.Of(Transform).Kill();
        Transform.LocalPosition = Transform.LocalPosition with { Y = ground };
        Transform.LocalMoveYTo(ground + jump, halfJump).Ease(Ease.OutQuad).Yoyo(4);
        RunnerSound.Play(RoadSounds.Boing, pitch: Pitch);
        Get<Animator>()?.CrossFade("happy", 0.1f);
    }

    protected override void OnFrame()
    {
        var car = DriveCar.Instance.Transform.Position;
        bool now = Vector3.DistanceSquared(Transform.Position, car) < near * near;
        if (now == isHappy) return;
        isHappy = now;
        Get<Animator>()?.CrossFade(now ? Greeting : "idle", 0.2f);
    }
}
