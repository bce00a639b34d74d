namespace Engine;

/// <summary>
/// Where the window, or a test, tells what the player does. It counts from the next frame on; what goes down and up
/// again before that is spread over two frames.
/// </summary>
public static class InputFeed
{
    /// <param name="finger">The smallest number that no other finger on the screen has.</param>
    /// <param name="position">In screen units from the bottom left.</param>
    public static void Touch(int finger, TouchPhase phase, Vector2 position)
    {
        if (finger == 0 || Input.MultiTouch || phase != TouchPhase.Began) Input.FingerOf(finger).Tell(phase, position, isMouse: false);
    }

    public static void MoveMouse(Vector2 position) => Input.FingerOf(0).Tell(TouchPhase.Moved, position, isMouse: true);

    /// <param name="button">0 left, 1 right, 2 in the middle.</param>
    public static void TurnButton(int button, bool down, Vector2 position)
    {
        if (button == 0) Input.FingerOf(0).Tell(down ? TouchPhase.Began : TouchPhase.Ended, position, isMouse: true);
        else Input.ButtonOf(button).Turn(down);
    }

    /// <summary>The mouse was taken away while it was pressed: what it held is let go without a click.</summary>
    public static void CancelMouse(Vector2 position) => Input.FingerOf(0).Tell(TouchPhase.Canceled, position, isMouse: true);

    /// <param name="steps">x to the right, y up.</param>
    public static void Scroll(Vector2 steps) => Input.Add(steps);

    /// <summary>Pressing a key that is held already repeats it.</summary>
    public static void TurnKey(Key key, bool down) => Input.KeyOf(key).Turn(down);

    public static void Write(string letters) => Input.Add(letters);
}
