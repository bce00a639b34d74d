namespace Testing;

/// <summary>Plays fingers on the screen, in screen units from the bottom left.</summary>
public static class Fingers
{
    /// <summary>Down and up again, and on until the game has seen both.</summary>
    public static void Tap(float x, float y, int finger = 0)
    {
        InputFeed.Touch(finger, TouchPhase.Began, new(x, y));
        InputFeed.Touch(finger, TouchPhase.Ended, new(x, y));
        Play.Frames(2);
    }

    /// <summary>The middle of something.</summary>
    public static void Tap(Component thing) => Tap(PlaceOf(thing).X, PlaceOf(thing).Y);

    /// <summary>Where something of the world or of a screen is seen.</summary>
    public static System.Numerics.Vector2 PlaceOf(Component thing)
    {
        var point = thing.Transform.Position;
        var canvas = thing.Object.GetInParents<Canvas>();
        if ((canvas is null ? Camera.Main : canvas.Viewer) is { } eye) point = eye.WorldToScreen(point);
        return new(point.X, point.Y);
    }

    /// <summary>A key, down and up again.</summary>
    public static void Press(Key key)
    {
        InputFeed.TurnKey(key, true);
        Play.Frames(2);
        InputFeed.TurnKey(key, false);
    }

    /// <summary>From one point to the other in so many frames, and lifted there.</summary>
    public static void Drag(System.Numerics.Vector2 from, System.Numerics.Vector2 to, int frames = 10, int finger = 0)
    {
        InputFeed.Touch(finger, TouchPhase.Began, from);
        Play.Frames();
        for (int frame = 1; frame <= frames; frame++)
        {
            InputFeed.Touch(finger, TouchPhase.Moved, from + (to - from) * frame / frames);
            Play.Frames();
        }
        InputFeed.Touch(finger, TouchPhase.Ended, to);
        Play.Frames();
    }
}
