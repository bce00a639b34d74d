namespace Engine;

/// <summary>A line with a beginning. Distances along it are in lengths of its direction.</summary>
readonly struct Ray(Vector3 origin, Vector3 direction)
{
    public readonly Vector3 Origin = origin, Direction = direction;
    readonly Vector3 inverse = new(Invert(direction.X), Invert(direction.Y), Invert(direction.Z));

    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Where it enters a box, 0 when it begins inside, infinite if it misses.</summary>
    public float Enter(Vector3 low, Vector3 high)
    {
        Vector3 a = (low - Origin) * inverse, b = (high - Origin) * inverse;
        Vector3 first = Vector3.Min(a, b), last = Vector3.Max(a, b);
        float enter = MathF.Max(MathF.Max(first.X, first.Y), MathF.Max(first.Z, 0));
        float leave = MathF.Min(MathF.Min(last.X, last.Y), last.Z);
        // Many boxes are flat: rounding must not let a ray slip through.
        return enter <= leave * 1.00001f ? enter : float.PositiveInfinity;
    }

    // Huge instead of infinite: 0 times infinity would be nothing to compare.
    static float Invert(float value) => MathF.Abs(value) < 1e-20f ? 1e20f : 1 / value;
}
