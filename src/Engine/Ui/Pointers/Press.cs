namespace Engine;

/// <summary>From the touch of a finger until it is lifted.</summary>
public sealed class Press
{
    /// <summary>From just before <see cref="IPointerUp"/> is told.</summary>
    public bool IsLifted { get; internal set; }

    /// <summary>From just before <see cref="IEndDrag"/> is told, or would be.</summary>
    public bool HasLetGo { get; internal set; }
}
