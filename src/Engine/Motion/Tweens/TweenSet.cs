namespace Engine;

/// <summary>The running tweens that belong together: those of a target, those with an id, or all. Paused ones run too.</summary>
public readonly struct TweenSet
{
    readonly EngineObject? target;
    readonly object? id;

    internal TweenSet(EngineObject? target, object? id) => (this.target, this.id) = (target, id);

    public bool Any
    {
        get
        {
            foreach (var tween in Tweens.Running)
                if (Has(tween)) return true;
            return false;
        }
    }

    /// <summary>Ends them where they are, without a callback.</summary>
    public void Kill() => Each(static tween => tween.Kill());

    /// <summary>Each jumps to its end.</summary>
    public void Complete(bool silently = false)
    {
        if (silently) Each(static tween => tween.Complete(silently: true));
        else Each(static tween => tween.Complete());
    }

    public void Pause() => Each(static tween => tween.Pause());
    public void Resume() => Each(static tween => tween.Resume());

    /// <summary>Each puts its target back to where it started, and waits there.</summary>
    public void Rewind() => Each(static tween => tween.Rewind());
    public void Restart() => Each(static tween => tween.Restart());

    void Each(Action<Tween> act)
    {
        // By index and with the count of before: a callback may start others.
        for (int i = 0, count = Tweens.Running.Count; i < count; i++)
            if (Has(Tweens.Running[i])) act(Tweens.Running[i]);
    }

    bool Has(Tween tween) =>
        !tween.IsOver && tween.Parent is null && (target is null || tween.Concerns(target)) && (id is null || id.Equals(tween.Id));
}
