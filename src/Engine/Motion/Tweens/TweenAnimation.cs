namespace Engine;

/// <summary>Tweens authored in a scene, played together or by their ids.</summary>
public sealed class TweenAnimation : Component
{
    public List<TweenStep> Steps = [];
    public bool PlaysAtStart;

    readonly Dictionary<TweenStep, Tween?> tweens = [];

    /// <summary>Runs the steps of that id, or all, from where they first started.</summary>
    public void Restart(string? id = null)
    {
        foreach (var step in Steps)
        {
            if (id is not null && step.Id != id) continue;
            if (tweens.TryGetValue(step, out var tween)) tween?.Restart();
            else tweens[step] = step.Start(Transform);
        }
    }

    /// <summary>What runs jumps to its end.</summary>
    public void Complete()
    {
        foreach (var tween in tweens.Values) tween?.Complete();
    }

    public void Stop()
    {
        foreach (var tween in tweens.Values) tween?.Kill();
    }

    protected override void OnStarted() { if (PlaysAtStart) Restart(); }
    protected override void OnDestroyed() => Stop();
}
