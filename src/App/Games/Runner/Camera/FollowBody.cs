namespace Zorbly.Runner;

/// <summary>Where a <see cref="FollowCamera"/> is.</summary>
[Serializable]
public sealed class FollowBody
{
    /// <summary>From what it follows, in that one's own turned space.</summary>
    public Vector3 FollowOffset;
}
