namespace Zorbly.Runner;

/// <summary>Says what to do as soon as it is seen, and again as long as nothing happens. Time may stand still meanwhile.</summary>
public sealed class Hint : Component
{
    /// <summary>The line's id among the runner's voices.</summary>
    public string Line = "";
    public float Every = 7, After;
    float wait;

    protected override void OnEnabled() => wait = After;

    protected override void OnFrame()
    {
        wait -= Time.RealDelta;
        if (wait > 0) return;
        wait = Every;
        RunnerSound.Say(Line);
    }
}
