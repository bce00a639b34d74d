using System.Diagnostics;
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>Brings what the window hears of mouse and keys to the game.</summary>
static class WindowInput
{
    const double TimeBetweenLooks = 0.004;

    static readonly List<Key> held = [];
    static Vector2 mouse;
    static bool hasSecondFinger, hasJoined, isClosing, hadFocus, isFocused;
    static int clicksSeen, clicksHeard;

    /// <summary>Waits for the next frame and listens meanwhile.</summary>
    public static void Rest(double seconds)
    {
        if (!hasJoined)
        {
            hasJoined = true;
            // Raylib only reports the state at each poll, and a frame may take long.
            Game.During(FramePhase.Tweens, Look);
            Game.During(FramePhase.Present, Look);
            QuickClicks.Begin();
        }
        long start = Stopwatch.GetTimestamp();
        while (seconds - Stopwatch.GetElapsedTime(start).TotalSeconds is > 0 and var rest)
        {
            Raylib.WaitTime(Math.Min(rest, TimeBetweenLooks));
            Look();
        }
        Look();
    }

    /// <summary>Whether the player closed the window since this was last asked.</summary>
    public static bool TakeClosing()
    {
        bool was = isClosing;
        isClosing = false;
        if (was) FollowFocus(); // the click on the button may have brought the window back to the front
        return was;
    }

    /// <summary>Leaving the window pauses the game like minimising it. A window that opens behind others plays until it first has the focus.</summary>
    public static void FollowFocus()
    {
        hadFocus |= Raylib.IsWindowFocused();
        bool isHere = Window.IsStarting || (Raylib.IsWindowFocused() || !hadFocus) && !Raylib.IsWindowMinimized();
        Game.Focus(isHere);
        Game.Pause(!isHere);
    }

    static void Look()
    {
        QuickClicks.Listen();
        Raylib.PollInputEvents();
        isClosing |= Raylib.WindowShouldClose(); // it says so at one look only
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
        bool wasFocused = isFocused;
        isFocused = Raylib.IsWindowFocused();
        // The button counts as released when the player goes to another window.
        if (Raylib.IsMouseButtonReleased(MouseButton.Left) && wasFocused && !isFocused) InputFeed.CancelMouse(point);
        // Without a window manager, a click doesn't bring the focus.
        if (Raylib.IsMouseButtonPressed(MouseButton.Left) && !isFocused) Raylib.SetWindowFocused();
        for (int button = 0; button < 3; button++)
        {
            if (Raylib.IsMouseButtonPressed((MouseButton)button)) InputFeed.TurnButton(button, true, point);
            if (Raylib.IsMouseButtonReleased((MouseButton)button)) InputFeed.TurnButton(button, false, point);
        }
        MakeUpForMissedClicks(point);
        MoveSecondFinger(point, hasMoved);
        var scroll = Raylib.GetMouseWheelMoveV();
        if (scroll != Vector2.Zero) InputFeed.Scroll(scroll);
    }

    static void MakeUpForMissedClicks(Vector2 point)
    {
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) clicksSeen++;
        // Those heard at the last look, as Raylib may learn of the newest a moment later.
        int missed = clicksHeard - clicksSeen;
        clicksHeard = QuickClicks.Count;
        if (missed <= 0 || Raylib.IsMouseButtonDown(MouseButton.Left)) return;
        clicksSeen += missed;
        if (!Raylib.IsCursorOnScreen()) return; // it was for another window
        if (!isFocused) Raylib.SetWindowFocused();
        InputFeed.TurnButton(0, true, point);
        InputFeed.TurnButton(0, false, point);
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
