namespace Engine;

/// <summary>What an object wants from the layout that holds it, beside what its text or image wants.</summary>
public sealed class LayoutElement : Component
{
    /// <summary>Never smaller than this.</summary>
    public Vector2 Least;

    /// <summary>Its usual size; -1 leaves that to its content.</summary>
    public Vector2 Best = new(-1);

    /// <summary>How much of the room left over it takes, against the others' shares.</summary>
    public Vector2 Share;

    /// <summary>The layout doesn't count it.</summary>
    public bool IsFree;

    protected override void OnEnabled() => Layouts.IsStale = true;
    protected override void OnDisabled() => Layouts.IsStale = true;
}
