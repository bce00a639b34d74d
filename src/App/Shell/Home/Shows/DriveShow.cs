/*
 * Moves the car along X between -13 and 13 and makes the finch a child of its seat for the ride,
 * so moving the car carries both. Play waits for the motions that must be finished and lets the
 * turns run beside them. Car must be assigned and have a seat under "Root/Body/Seat".
 */
namespace Zorbly.Home;

/// <summary>The car comes by, the finch hops in, and off they go, once around the hill.</summary>
public sealed class DriveShow : HomeShow
{
    const float outside = 13;

    public Animator? Car;
    public AudioClip? Engine, Horn, Hop;

    /// <summary>Where the car stops.</summary>
    public Vector3 Stop;

    public override IEnumerator Play(HomeFinch finch)
    {
        var car = Car!.Transform;
        // Both are worked out before the car turns: toChild is the road direction turned by 0.45
        // radians, about 26 degrees, around the vertical.
        Quaternion alongRoad = car.Rotation, toChild = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.45f) * alongRoad;
        var seat = car.Find("Root/Body/Seat")!;
        car.Position = Stop with { X = -outside };
        car.Object.Active = true;
        Car.Play("drive");
        Audio.Play(Engine, 0.6f);
        yield return car.MoveTo(Stop, 1.5f).Ease(Ease.OutCubic);
        Car.CrossFade("talk", 0.1f);
        car.RotateTo(toChild, 0.4f).Ease(Ease.OutBack);
        Audio.Play(Horn);
        yield return Wait.Seconds(0.7f);

        Audio.Play(Hop);
        finch.Do("drive");
        finch.Transform.RotateTo(seat.Rotation, 0.5f);
        yield return finch.JumpTo(seat.Position);
        finch.Transform.SetParent(seat);
        finch.Do("cheer");
        Car.CrossFade("happy", 0.1f);
        yield return Wait.Seconds(1.1f);

        finch.Do("drive");
        Car.CrossFade("boost", 0.1f);
        car.RotateTo(alongRoad, 0.3f);
        Audio.Play(Engine, 0.7f);
        yield return car.MoveXTo(outside, 1.2f).Ease(Ease.InQuad);
        // Out of view at 13, the car is set back to -13 with the finch aboard, which makes the
        // trip around the hill.
        car.Position = Stop with { X = -outside };
        finch.Do("cheer");
        Car.Play("drive");
        Audio.Play(Horn);
        yield return car.MoveXTo(Stop.X, 1.5f).Ease(Ease.OutCubic);

        // Must happen before the car leaves, or the finch would be carried off and switched off
        // with it.
        finch.Transform.SetParent(car.Parent);
        Audio.Play(Hop);
        yield return finch.GoHome();
        Audio.Play(Engine, 0.4f);
        // Play ends without waiting for this; the car switches itself off 1.6 seconds later.
        car.MoveXTo(outside, 1.6f).Ease(Ease.InCubic).OnEnd(() => car.Object.Active = false);
    }
}
