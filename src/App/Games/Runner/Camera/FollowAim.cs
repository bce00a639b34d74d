namespace Zorbly.Runner;

/// <summary>Where a <see cref="FollowCamera"/> looks.</summary>
[Serializable]
public sealed class FollowAim
{
    /// <summary>From the thing it looks at to the point it frames, in that one's own turned space.</summary>
    public Vector3 TrackedOffset;

    /// <summary>Share of the picture's width in which that point may wander before the camera turns after it.</summary>
    public float DeadZoneWidth;
}
