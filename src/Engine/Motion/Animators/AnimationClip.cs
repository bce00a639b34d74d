namespace Engine;

/// <summary>A recorded motion: values of a hierarchy's objects over time, and calls at given moments.</summary>
public sealed class AnimationClip : Asset
{
    /// <summary>In seconds.</summary>
    public float Length;
    public bool IsLooping;
    public ClipTrack[] Tracks = [];

    /// <summary>They may change at any time, and hold for every animator that plays the clip.</summary>
    public List<ClipEvent> Events = [];
}
