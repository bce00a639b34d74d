using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>Brings what the window hears of mouse and keys to the game.</summary>
static class WindowInput
{
    // Raylib only tells how things are at each look, so a press shorter than the time between two is lost.
    const double TimeBetweenLooks = 0.004;

    static readonly List<Key> held = [];
    static Vector2 mouse;
    static bool hasSecondFinger, hasJoined;

    /// <summary>Waits for the next frame and listens meanwhile.</summary>
    public static void Rest(double seconds)
    {
        if (!hasJoined)
        {
            // A frame may take longer than a quick tap.
            Game.During(FramePhase.Tweens, Look);
            Game.During(FramePhase.Present, Look);
        }
        hasJoined = true;
        for (; seconds > 0; seconds -= TimeBetweenLooks)
        {
            Raylib.WaitTime(Math.Min(seconds, TimeBetweenLooks));
            Look();
        }
        Look();
    }

    /// <summary>Leaving the window pauses the game like minimising it.</summary>
    public static void FollowFocus()
    {
        bool isHere = Raylib.IsWindowFocused() && !Raylib.IsWindowMinimized();
        Game.Focus(isHere);
        Game.Pause(!isHere);
    }

    static void Look()
    {
        Raylib.PollInputEvents();
        LookAtMouse();
        LookAtKeys();
    }

    static void LookAtMouse()
    {
        var position = Raylib.GetMousePosition();
        bool hasMoved = position != mouse;
        mouse = position;
        var point = Screen.FromWindow(position / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        if (hasMoved) InputFeed.MoveMouse(point);
        // The button counts as released when the player goes to another window.
        if (Raylib.IsMouseButtonReleased(MouseButton.Left) && !Raylib.IsWindowFocused()) InputFeed.CancelMouse(point);
        for (int button = 0; button < 3; button++)
        {
            if (Raylib.IsMouseButtonPressed((MouseButton)button)) InputFeed.TurnButton(button, true, point);
            if (Raylib.IsMouseButtonReleased((MouseButton)button)) InputFeed.TurnButton(button, false, point);
        }
        MoveSecondFinger(point, hasMoved);
        var scroll = Raylib.GetMouseWheelMoveV();
        if (scroll != Vector2.Zero) InputFeed.Scroll(scroll);
    }

    /// <summary>With the control key, the mouse plays two fingers: the second one mirrors it about the middle of the screen.</summary>
    static void MoveSecondFinger(Vector2 point, bool hasMoved)
    {
        var mirrored = new Vector2(Screen.Width, Screen.Height) - point;
        if (!hasSecondFinger && Raylib.IsMouseButtonPressed(MouseButton.Left) && held.Contains(Key.LeftControl))
        {
            hasSecondFinger = true;
            InputFeed.Touch(1, TouchPhase.Began, mirrored);
        }
        else if (hasSecondFinger && Raylib.IsMouseButtonReleased(MouseButton.Left))
        {
            hasSecondFinger = false;
            InputFeed.Touch(1, TouchPhase.Ended, mirrored);
        }
        else if (hasSecondFinger && hasMoved) InputFeed.Touch(1, TouchPhase.Moved, mirrored);
    }

    static void LookAtKeys()
    {
        for (int i = held.Count - 1; i >= 0; i--)
        {
            var key = held[i];
            if (Raylib.IsKeyPressedRepeat((KeyboardKey)key)) InputFeed.TurnKey(key, true);
            if (Raylib.IsKeyDown((KeyboardKey)key)) continue;
            InputFeed.TurnKey(key, false);
            held.RemoveAt(i);
        }
        for (int pressed; (pressed = Raylib.GetKeyPressed()) != 0;)
        {
            InputFeed.TurnKey((Key)pressed, true);
            held.Add((Key)pressed);
        }
        for (int letter; (letter = Raylib.GetCharPressed()) != 0;) InputFeed.Write(new Rune(letter).ToString());
    }
}
