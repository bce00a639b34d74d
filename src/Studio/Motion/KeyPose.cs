namespace Studio;

/// <summary>
/// Where a joint or thing is at a moment of its motion: an offset, a turn in degrees, or a size. Motions have long rows of
/// them, so each may be written as (seconds, x, y, z).
/// </summary>
public readonly record struct KeyPose(float Time, float X, float Y, float Z)
{
    public static implicit operator KeyPose((float Time, float X, float Y, float Z) key) => new(key.Time, key.X, key.Y, key.Z);
}
