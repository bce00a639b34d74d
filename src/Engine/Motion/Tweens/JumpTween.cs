namespace Engine;

/// <summary>Hops to a point in the world. The way over the ground is eased, the hops are even.</summary>
sealed class JumpTween(Transform subject, Vector3 end, float height, int jumps, float seconds) : Tween<Transform>(subject, seconds)
{
    Vector3 from, way;

    protected override void Begin()
    {
        from = Subject.Position;
        way = IsRelative ? end : end - from;
    }

    protected override void Apply(float share)
    {
        float hop = share * jumps;
        hop -= MathF.Floor(hop);
        Subject.Position = from + way * share + Vector3.UnitY * (4 * height * hop * (1 - hop));
    }
}
