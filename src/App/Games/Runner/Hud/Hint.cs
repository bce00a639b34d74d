namespace Zorbly.Runner;

/// <summary>Says what to do as soon as it is seen, and again as long as nothing happens. Time may stand still meanwhile.</summary>
public sealed class Hint : Component
{
    /// <summary>The line's id among the runner's voices.</summary>
    public string Line = "";

    /// <summary>Seconds from one time to the next.</summary>
    public float Every = 7;

    /// <summary>Seconds until the first time.</summary>
    public float After;

    readonly IdleClock idle = new();

    protected override void OnEnabled() => idle.Restart(Every - After);

    protected override void OnFrame()
    {
        idle.Count(false, Time.RealDelta);
        if (idle.Rings(Every)) RunnerSound.Say(Line);
    }
}
