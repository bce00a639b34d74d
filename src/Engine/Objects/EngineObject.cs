namespace Engine;

/// <summary>
/// Whatever can be destroyed while references to it remain: objects, components, assets.
/// A destroyed one equals null (<c>==</c>), yet <c>is null</c> still tells it from no reference at all.
/// </summary>
public abstract class EngineObject
{
    static int lastId;

    /// <summary>Unique in this process, rising in order of creation.</summary>
    public int Id { get; } = Interlocked.Increment(ref lastId);

    public virtual string Name { get; set; } = "";

    public bool IsDestroyed { get; private protected set; }

    /// <summary>It is destroyed, or will be at the end of this frame.</summary>
    internal bool IsEnding { get => field || IsDestroyed; set; }

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        if (ReferenceEquals(a, b)) return true;
        return (a is null || a.IsDestroyed) && (b is null || b.IsDestroyed);
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other);
    public override int GetHashCode() => Id;
    public override string ToString() => $"{Name} ({GetType().Name})";
}
