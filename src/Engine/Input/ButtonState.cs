namespace Engine;

/// <summary>A key or button. It changes once a frame at most, so that a short press isn't missed.</summary>
sealed class ButtonState
{
    readonly Queue<bool> waiting = new();

    public bool IsDown { get; private set; }
    public bool WentDown { get; private set; }
    public bool WentUp { get; private set; }

    /// <summary>Held so long that it counts as pressed again.</summary>
    public bool Repeats { get; private set; }

    public void Turn(bool down) => waiting.Enqueue(down);

    public void Advance()
    {
        WentDown = WentUp = Repeats = false;
        if (!waiting.TryDequeue(out bool down)) return;
        WentDown = down && !IsDown;
        WentUp = !down && IsDown;
        Repeats = down && IsDown;
        IsDown = down;
    }
}
