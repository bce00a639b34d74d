/// <summary>Waits that routines share, for the whole life of the app.</summary>
public static class Yielders
{
    /// <summary>Durations closer to each other than this are the same.</summary>
    const float Tolerance = 0.00001f;

    static readonly List<(float Seconds, Wait Wait)> _waitForSecondsYielders = new(100);

    /// <summary>While off, each timed wait is a new one.</summary>
    public static bool Enabled { get; set; } = true;

    public static Wait EndOfFrame => Wait.EndOfFrame;
    public static Wait PhysicsStep => Wait.PhysicsStep;

    public static Wait GetWaitForSeconds(float seconds)
    {
        if (!Enabled) return Wait.Seconds(seconds);
        for (int i = _waitForSecondsYielders.Count - 1; i >= 0; i--)
            if (MathF.Abs(_waitForSecondsYielders[i].Seconds - seconds) <= Tolerance) return _waitForSecondsYielders[i].Wait;
        var wait = Wait.Seconds(seconds);
        _waitForSecondsYielders.Add((seconds, wait));
        return wait;
    }

    public static void ClearWaitForSeconds() => _waitForSecondsYielders.Clear();
}
