namespace Zorbly.Stories;

/// <summary>The finger that plays: the one that came down last. A thumb that rests on the screen is no longer asked then.</summary>
public sealed class PlayingFinger
{
    const float trembling = 2;   // screen units in a frame that are no play

    int number;
    Touch? touch;

    public bool IsDown => touch is { Phase: TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary };
    public bool WentDown => touch is { Phase: TouchPhase.Began };
    public bool WentUp => touch is { Phase: TouchPhase.Ended or TouchPhase.Canceled };

    /// <summary>In screen units from the bottom left. It stays where the finger was lifted.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>Its way since the last frame.</summary>
    public Vector2 Delta => touch?.Delta ?? default;

    /// <summary>Seconds since it came down or moved. To be restarted when the child has something new to do.</summary>
    public IdleClock Idle { get; } = new();

    /// <summary>To be called in each frame, before the others are asked.</summary>
    public void Follow()
    {
        foreach (var each in Input.Touches)
            if (each.Phase == TouchPhase.Began) number = each.Finger;
        touch = null;
        foreach (var each in Input.Touches)
            if (each.Finger == number) touch = each;
        if (touch is { } found) Position = found.Position;
        Idle.Count(WentDown || Delta.Length() > trembling);
    }
}
