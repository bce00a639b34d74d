/*
 * Sets the stage for the films at the rocket: it stands in the middle, finch left and rabbit
 * right. Films that extend it call base.Build first, since SeatedStar and Seat need the rocket.
 */
namespace Studio.Stars;

/// <summary>All friends stand around the rocket.</summary>
abstract class LaunchPad : StarFilm
{
    protected Transform Rocket = null!;
    protected Actor Rabbit = null!;

    protected static Vector3 Before => new(0, 1.9f, -8.6f);
    protected static Vector3 Middle => new(0, 1.65f, 0);

    /// <summary>On the rocket's nose.</summary>
    protected Vector3 Seat => Rocket.Position + new Vector3(0, 0.85f, 0);

    protected override void Build()
    {
        base.Build();
        Rocket = Put("Rocket", Land, Ground(0, -0.2f) + RocketStands, 1.5f, 180).Transform;
        Finch.Transform.LocalPosition = Ground(-1.7f, -0.4f);
        Finch.Transform.LocalEuler = new(0, 165, 0);
        Rabbit = Stand("Rabbit", 1.7f, -0.4f, 0.95f, 195);
    }

    protected Actor SeatedStar()
    {
        var star = Star("LittleStar", Land, Seat, 0.62f, 1.18f, 0.6f);
        // As the rocket's child the star shakes, climbs and vanishes with it.
        star.Transform.SetParent(Rocket);
        return star;
    }
}
