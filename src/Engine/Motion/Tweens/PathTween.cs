namespace Engine;

/// <summary>Moves along a path at an even speed.</summary>
sealed class PathTween(Transform subject, PointPath path, bool inWorld, float lookAhead, float seconds) : Tween<Transform>(subject, seconds)
{
    Vector3 shift;

    private protected override float? Distance => path.Length;

    protected override void Begin() => shift = IsRelative ? (inWorld ? Subject.Position : Subject.LocalPosition) - path.At(0) : Vector3.Zero;

    protected override void Apply(float share)
    {
        var place = path.At(share) + shift;
        if (inWorld) Subject.Position = place;
        else Subject.LocalPosition = place;
        if (lookAhead <= 0) return;
        // At the very end there is nothing ahead: it keeps looking where it looked.
        var ahead = path.At(share + lookAhead) + shift - place;
        if (ahead.LengthSquared() < 1e-10f) return;
        var rotation = Quaternion.Looking(ahead, Vector3.UnitY);
        if (inWorld) Subject.Rotation = rotation;
        else Subject.LocalRotation = rotation;
    }
}
