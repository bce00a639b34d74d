namespace Engine;

/// <summary>
/// What fingers, mouse and keys do in this frame. The pressed mouse is also touch 0, and the first finger is also the
/// mouse's button 0. Positions are in screen units from the bottom left.
/// </summary>
public static class Input
{
    static readonly List<Finger> fingers = [];
    static readonly List<Touch> touches = [];
    static readonly ButtonState[] buttons = [new(), new(), new()]; // the first is finger 0
    static readonly Dictionary<Key, ButtonState> keys = [];
    static Vector2 waitingScroll;
    static string waitingLetters = "";

    static Input() => Game.During(FramePhase.Input, Update);

    /// <summary>The fingers on the screen, those just lifted included.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>While off, only the first finger counts.</summary>
    public static bool MultiTouch { get; set; } = true;

    public static Vector2 MousePosition => fingers.Count > 0 ? fingers[0].Position : default;
    public static Vector2 MouseDelta => fingers.Count > 0 ? fingers[0].Delta : default;

    /// <summary>Steps of the wheel: x to the right, y up.</summary>
    public static Vector2 Scroll { get; private set; }

    /// <summary>Buttons of the mouse: 0 left, 1 right, 2 in the middle.</summary>
    public static bool IsDown(int button = 0) => button == 0 ? fingers.Count > 0 && fingers[0].IsDown : buttons[button].IsDown;
    public static bool WentDown(int button = 0) => button == 0 ? FirstPhase == TouchPhase.Began : buttons[button].WentDown;
    public static bool WentUp(int button = 0) => button == 0 ? FirstPhase is TouchPhase.Ended or TouchPhase.Canceled : buttons[button].WentUp;

    /// <summary>The device's back key is <see cref="Key.Escape"/>.</summary>
    public static bool IsDown(Key key) => keys.TryGetValue(key, out var found) && found.IsDown;
    public static bool WentDown(Key key) => keys.TryGetValue(key, out var found) && found.WentDown;
    public static bool WentUp(Key key) => keys.TryGetValue(key, out var found) && found.WentUp;

    static TouchPhase? FirstPhase => fingers.Count > 0 ? fingers[0].Phase : null;

    // ---- what InputFeed brings ----

    internal static Finger FingerOf(int number)
    {
        while (fingers.Count <= number) fingers.Add(new(fingers.Count));
        return fingers[number];
    }

    internal static ButtonState ButtonOf(int button) => buttons[button];

    internal static ButtonState KeyOf(Key key)
    {
        if (!keys.TryGetValue(key, out var found)) keys.Add(key, found = new());
        return found;
    }

    internal static void Add(Vector2 scroll) => waitingScroll += scroll;
    internal static void Add(string letters) => waitingLetters += letters;

    // ---- once a frame ----

    static void Update()
    {
        (Scroll, waitingScroll) = (waitingScroll, default);
        touches.Clear();
        foreach (var finger in fingers)
        {
            finger.Advance();
            if (finger.Phase is not null) touches.Add(finger.Touch);
        }
        foreach (var button in buttons) button.Advance();
        foreach (var key in keys.Values) key.Advance();
        // Handlers come last, when everything they may ask for is in its new state.
        for (int i = 0; i < fingers.Count; i++) FeedPointer(fingers[i]);
        FeedSelection();
    }

    static void FeedPointer(Finger finger)
    {
        if (finger.Phase is null && !finger.IsMouse) return;
        var phase = finger.Phase switch
        {
            null => PointerPhase.Hover,
            TouchPhase.Began => PointerPhase.Down,
            TouchPhase.Ended => PointerPhase.Up,
            TouchPhase.Canceled => PointerPhase.Cancel,
            _ => PointerPhase.Held,
        };
        Pointers.Feed(new(finger.Number, phase, finger.Position, finger.Number == 0 ? Scroll : default) { IsTouch = !finger.IsMouse });
    }

    static void FeedSelection()
    {
        if (waitingLetters != "") Selection.Write(waitingLetters);
        waitingLetters = "";
        foreach (var (key, state) in keys)
            if (state.WentDown || state.Repeats) FeedSelection(key);
    }

    static void FeedSelection(Key key)
    {
        switch (key)
        {
            case Key.Backspace: Selection.Press(EditKey.Back); break;
            case Key.Delete: Selection.Press(EditKey.Delete); break;
            case Key.Home: Selection.Press(EditKey.Home); break;
            case Key.End: Selection.Press(EditKey.End); break;
            case Key.Escape: Selection.Cancel(); break;
            case Key.Up: Selection.Move(Vector2.UnitY); break;
            case Key.Down: Selection.Move(-Vector2.UnitY); break;
            case Key.Left:
                Selection.Press(EditKey.Left);
                Selection.Move(-Vector2.UnitX);
                break;
            case Key.Right:
                Selection.Press(EditKey.Right);
                Selection.Move(Vector2.UnitX);
                break;
            case Key.Enter or Key.KeypadEnter: Selection.Enter(); break;
        }
    }
}
