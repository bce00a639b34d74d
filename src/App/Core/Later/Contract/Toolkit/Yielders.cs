namespace Lumetto.CodingTools;

/// <summary>Waits that routines share, so that a step needn't make a new one. Durations are forgotten when the scene changes.</summary>
public static class Yielders
{
    static readonly Dictionary<float, Wait> _waitForSecondsYielders = [];

    static Yielders() => Scenes.ActiveChanged += static (_, _) => _waitForSecondsYielders.Clear();

    public static Wait EndOfFrame => Wait.EndOfFrame;
    public static Wait PhysicsStep => Wait.PhysicsStep;

    public static Wait GetWaitForSeconds(float seconds)
    {
        if (!_waitForSecondsYielders.TryGetValue(seconds, out var wait)) _waitForSecondsYielders[seconds] = wait = Wait.Seconds(seconds);
        return wait;
    }
}
