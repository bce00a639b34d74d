namespace Zorbly.Stories;

/// <summary>The finger that plays: the one that came down last, or another that moves while that one rests. So a thumb may rest on the screen.</summary>
public sealed class PlayingFinger
{
    const float trembling = 2;   // screen units in a frame that are no play

    int number;
    Touch? touch;

    public bool IsDown => touch is { Phase: TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary };

    /// <summary>It has begun to play.</summary>
    public bool WentDown { get; private set; }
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
        touch = null;
        WentDown = false;
        foreach (var each in Input.Touches)
            if (each.Finger == number) touch = each;
        foreach (var each in Input.Touches)
        {
            bool takesOver = each.Phase == TouchPhase.Moved && each.Finger != number && Rests && each.Delta.Length() > trembling;
            if (each.Phase != TouchPhase.Began && !takesOver) continue;
            touch = each;
            WentDown = true;
        }
        if (touch is { } found) (number, Position) = (found.Finger, found.Position);
        Idle.Count(WentDown || Delta.Length() > trembling);
    }

    bool Rests => touch?.Phase is null or TouchPhase.Moved or TouchPhase.Stationary && Delta.Length() <= trembling;
}
