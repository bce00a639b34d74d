namespace Engine;

/// <summary>Follows one finger, or the mouse, from what the device tells to one state for each frame.</summary>
sealed class Finger(int number)
{
    const float TapPause = 0.3f;   // seconds
    const float TapReach = 60;     // screen units

    readonly Queue<(TouchPhase Phase, Vector2 Position)> waiting = new();
    Vector2 tapPosition;
    float tapTime = float.NegativeInfinity;
    int taps;

    public int Number => number;

    /// <summary>The mouse is there also while nothing is pressed.</summary>
    public bool IsMouse { get; private set; }
    public Vector2 Position { get; private set; }
    public Vector2 Delta { get; private set; }
    public bool IsDown { get; private set; }

    /// <summary>Null while it isn't on the screen.</summary>
    public TouchPhase? Phase { get; private set; }

    public Touch Touch => new(number, Phase!.Value, Position, Phase == TouchPhase.Began ? default : Delta, taps);

    public void Tell(TouchPhase phase, Vector2 position, bool isMouse)
    {
        IsMouse = isMouse;
        waiting.Enqueue((phase, position));
    }

    /// <summary>
    /// Takes up what happened since the last frame, up to the first press, or to where a finger went before its release: the
    /// rest waits for the next frame. So a swipe within one slow frame is still seen as press, way and release.
    /// </summary>
    public void Advance()
    {
        var before = Position;
        bool hasMoved = false;
        TouchPhase? change = null;
        while (change is null && waiting.TryPeek(out var next))
        {
            if (hasMoved && IsDown && next.Phase is (TouchPhase.Ended or TouchPhase.Canceled)) break;
            waiting.Dequeue();
            hasMoved |= next.Position != Position;
            Position = next.Position;
            bool isPress = next.Phase == TouchPhase.Began;
            if (next.Phase == TouchPhase.Moved || isPress == IsDown) continue;
            change = next.Phase;
            IsDown = isPress;
            if (isPress) CountTap();
            else (tapPosition, tapTime) = (Position, Time.RealNow);
        }
        Delta = change == TouchPhase.Began && !IsMouse ? default : Position - before;
        Phase = change ?? (IsDown ? hasMoved ? TouchPhase.Moved : TouchPhase.Stationary : null);
    }

    void CountTap()
    {
        bool isAgain = Time.RealNow - tapTime < TapPause && Vector2.Distance(Position, tapPosition) < TapReach;
        taps = isAgain ? taps + 1 : 1;
    }
}
