/*
 * Fixes both ends of a turn once, when the first step comes, then blends between them in world or
 * local space.
 */
namespace Engine;

/// <summary>Turns a transform the short way.</summary>
sealed class RotationTween(Transform subject, bool inWorld, Func<Transform, Quaternion> end, float seconds) : Tween<Transform>(subject, seconds)
{
    Quaternion from, to;

    protected override void Begin()
    {
        from = inWorld ? Subject.Rotation : Subject.LocalRotation;
        to = end(Subject);
        // Here the end is a turn added to the start; swapping the factors would change its axes.
        if (IsRelative) to = from * to;
    }

    protected override void Apply(float share)
    {
        var rotation = Quaternion.Slerp(from, to, share);
        if (inWorld) Subject.Rotation = rotation;
        else Subject.LocalRotation = rotation;
    }
}
