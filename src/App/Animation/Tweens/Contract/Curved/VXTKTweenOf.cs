using Lumetto;

namespace VXTK.Tween;

/// <summary>A tween of one value. What needs a single number uses x.</summary>
public abstract class VXTKTweenOf<T> : VXTKTweenBase where T : Component
{
    /// <summary>Null: there is nothing to move.</summary>
    private protected abstract T? Subject { get; }
    private protected abstract ObjectValue<T, Vector3> Value { get; }

    protected override void PreStart()
    {
        if (Subject is { } subject) BeginFrom(Value.Get(subject));
    }

    public override void UpdateTweener()
    {
        if (HasBegun && Subject is { IsDestroyed: false } subject) Value.Set(subject, currentValue);
    }
}
