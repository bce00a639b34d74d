using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Lets the car jump. Up there it flies over roadblocks, and meets what hangs in the air.</summary>
public sealed class Jump : Component
{
    const float gravity = 21;

    /// <summary>The part of the height by which the eye comes along.</summary>
    const float followed = 0.6f;

    /// <summary>What rises, while the road and the car's place on it stay below.</summary>
    public Transform Lifted = null!;
    public BoxCollider Hull = null!;
    Vector3 rest;
    float height, speed;

    public bool IsInAir => height > 0;

    /// <param name="high">How high it gets, in units.</param>
    public void Begin(float high) => speed = MathF.Max(speed, MathF.Sqrt(2 * gravity * high));

    protected override void OnCreated() => rest = Hull.Center;

    protected override void OnFrame()
    {
        if (speed == 0) return;
        height = MathF.Max(0, height + speed * Time.Delta);
        speed -= gravity * Time.Delta;
        if (height == 0 && speed < 0)
        {
            speed = 0;
            DriveCar.Instance.leftTween.Restart("14");
        }
        Lifted.LocalPosition = new(0, height, 0);
        Hull.Center = rest + Lifted.LocalPosition;
        TestUpAndDown.Instance.camera.Rise = height * followed;
    }
}
