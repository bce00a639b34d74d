namespace Engine;

/// <summary>The mouse or first finger, and the keys, as the debugging GUI sees them: from the top left, for one frame.</summary>
static class GuiPointer
{
    static bool fieldSeen;

    static GuiPointer() => Game.During(FramePhase.Present, EndFrame);

    public static Vector2 Position { get; private set; }

    /// <summary>Where it was pressed last.</summary>
    public static Vector2 PressPosition { get; private set; } = new(float.NaN);
    public static bool WentDown { get; private set; }
    public static bool WentUp { get; private set; }
    public static bool IsDown { get; private set; }
    public static Vector2 Scroll { get; private set; }

    /// <summary>What was typed into the field that has the keys; "\b" takes a letter away.</summary>
    public static string Letters { get; private set; } = "";

    /// <summary>A text field that has the keys was drawn, so letters go there and nowhere else.</summary>
    public static bool HasField { get; set; }

    public static void Take(in PointerSample sample)
    {
        Position = new(sample.Position.X, Screen.Height - sample.Position.Y);
        Scroll += sample.Scroll;
        if (sample.Phase == PointerPhase.Down)
        {
            WentDown = IsDown = true;
            PressPosition = Position;
        }
        else if (sample.Phase is PointerPhase.Up or PointerPhase.Cancel)
        {
            WentUp = sample.Phase == PointerPhase.Up;
            IsDown = false;
        }
    }

    public static bool TakeLetters(string letters)
    {
        if (!fieldSeen) return false;
        Letters += letters;
        return true;
    }

    static void EndFrame()
    {
        WentDown = WentUp = false;
        Scroll = default;
        Letters = "";
        (fieldSeen, HasField) = (HasField, false);
    }
}
